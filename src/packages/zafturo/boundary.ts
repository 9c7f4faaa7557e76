/**
 * All that the host may import of the sports-information package. The session's end passes through here,
 * so nothing below may load a screen before one is opened.
 */
export { InfoRoutes } from './InfoRoutes';
export { setHost, setIsLogin, setLang, setSiteInfo, setThemes } from './infoSettings';
export { type InfoConfig, setConfigInfo } from './setConfigInfo';

/**
 * All that the rest of the app may import of the sports-information package. The start and every end of a session pass
 * through here, so it names screens as `import()` only: none loads before it is opened.
 */
export { InfoRoutes } from './InfoRoutes';
export { setHost, setIsLogin, setLang, setSiteInfo, setThemes } from './infoSettings';
export { type InfoConfig, setConfigInfo } from './setConfigInfo';
export type { InfoTab } from './tabFrame/InfoTabFrame';

/** What the tab for sports information shows. */
export const loadInfoTabFrame = () => import('./tabFrame/InfoTabFrame');

/** Screens that a host can make a page of that tab. */
export const InfoTabs = {
  /** Experts and their tips. */
  BrokeNews: () => import('./tips/BrokeNews'),
  Information: () => import('./news/Information'),
  Schedule: () => import('./schedule/Schedule'),
  Professor: () => import('./experts/Professor'),
  AnchorPage: () => import('./anchors/AnchorPage'),
};

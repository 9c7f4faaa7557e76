/*
 * Builds a new configuration object at each call; its flags are strings, so 'false' is truthy.
 */
import type { NativeSiteConfig } from '../../src/platform/siteConfig/types.ts';

export const siteConfig = (): NativeSiteConfig => ({
  code: 'jy88',
  s: 'c4a1f07e',
  sid: '1088',
  idc: 'A',
  isIntSite: 'true',
  isShowLogo: '1',
  lang: 'zh-CN',
  isLocalhost: 'false',
  recommendUserInputCode: '',
  jpushAppkey: '',
});

import type { MainIndexData } from '../../src/api/types.ts';
import { adverts } from './banners.ts';
import { picture } from './files.ts';
import { say } from './say.ts';

export const SITE_NAME = { chinese: '鲸屿娱乐', english: 'Whalisle' };

/** What the home page and every screen must know of the site. */
export function mainIndex(siteUrl: string, locale = 'zh_CN'): MainIndexData {
  return {
    language: locale,
    languageCurrent: locale,
    languages: [
      { value: 'zh_CN', label: '简体中文', icon: picture('language/zh_CN') },
      { value: 'en_US', label: 'English', icon: picture('language/en_US') },
    ],
    currencySign: '¥',
    currencyUnit: say(locale, '元', 'yuan'),
    currencyCode: 'CNY',
    areaCodes: [
      { phoneAreaCode: '+86', name: say(locale, '中国大陆', 'Mainland China'), code: 'CN' },
      { phoneAreaCode: '+852', name: say(locale, '中国香港', 'Hong Kong, China'), code: 'HK' },
      { phoneAreaCode: '+60', name: say(locale, '马来西亚', 'Malaysia'), code: 'MY' },
      { phoneAreaCode: '+84', name: say(locale, '越南', 'Vietnam'), code: 'VN' },
    ],
    iconUrl: picture('site/icon'),
    logoUrl: picture('site/logo'),
    logoLoginUrl: picture('site/logo'),
    siteUrl,
    siteDomainUrl: siteUrl,
    esportsRecommendedParameter: '',
    tutorial: {},
    siteInfo: { name: say(locale, SITE_NAME.chinese, SITE_NAME.english) },
    siteContacts: [],
    timezone: 'GMT+08:00',
    mobileTraffic: '',
    mobileCustomCode: '',
    mobileCustomSwitch: false,
    customBalanceEnable: false,
    isVipCustom: false,
    phoneDialog: adverts(locale),
  };
}

/*
 * Puts together the site's basic data for one language and currency: names, pictures, languages,
 * area codes and adverts. The currency decides more than the sign: its `home` goes to the area
 * codes, and its time zone becomes the site's.
 */
import type { MainIndexData } from '../../src/api/types.ts';
import { areaCodes } from './areaCodes.ts';
import { adverts } from './banners.ts';
import { type CurrencyCode, currencies } from './currencies.ts';
import { picture } from './files.ts';
import { languages } from './languages.ts';
import { say } from './say.ts';

export const SITE_NAME = { chinese: '鲸屿娱乐', english: 'Whalisle' };

/** What the home page and every screen must know of the site. */
export function mainIndex(siteUrl: string, currencyCode: CurrencyCode, locale = 'zh_CN'): MainIndexData {
  // `unit` is spread into `say` below, so it has to hold the Chinese wording first and the other
  // second.
  const currency = currencies[currencyCode];
  // Both language fields get the same value, as do both addresses and both logos; change them
  // together.
  return {
    language: locale,
    languageCurrent: locale,
    languages: languages.map(([value, label]) => ({ value, label, icon: picture(`language/${value}`) })),
    currencySign: currency.sign,
    currencyUnit: say(locale, ...currency.unit),
    currencyCode,
    areaCodes: areaCodes(currency.home, locale),
    iconUrl: picture('site/icon'),
    logoUrl: picture('site/logo'),
    logoLoginUrl: picture('site/logo'),
    siteUrl,
    siteDomainUrl: siteUrl,
    esportsRecommendedParameter: '',
    tutorial: {},
    siteInfo: { name: say(locale, SITE_NAME.chinese, SITE_NAME.english) },
    siteContacts: [],
    timezone: currency.timezone,
    mobileTraffic: '',
    mobileCustomCode: '',
    mobileCustomSwitch: false,
    customBalanceEnable: false,
    isVipCustom: false,
    phoneDialog: adverts(locale),
  };
}

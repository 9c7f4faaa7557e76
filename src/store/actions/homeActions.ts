import { origin } from '@/api/origin';
import type { MainIndexData } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import type { CacheKeys } from '@/core/cache/keys';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope, CallCache, CallOptions } from '@/core/http/types';
import { FALLBACK } from '@/core/i18n/i18n';
import { isSpoken } from '@/i18n/packs';
import { BASE_TYPES, CONFIG_TYPES, HOMEPAGE_TYPES, TAB_TYPES } from '../actionTypes';
import type { Deferred } from '../createReduxStore';
import { deferred, needed } from '../deferred';
import { hyphened, languageHere } from '../offeredLanguages';
import { done, noAnswer, type Outcome, refused } from '../outcome';
import type { BaseData } from '../slices/baseData';
import type { SiteConfig } from '../slices/config';

export const changeConfig = (fields: Partial<SiteConfig>) => ({
  type: CONFIG_TYPES.UPDATE,
  payload: { ...fields },
});

/** The app's language, with a hyphen. The texts follow it. */
export const setLanguage = (lang: string) => changeConfig({ lang });

export const updateBase = (fields: Partial<BaseData>) => ({
  type: BASE_TYPES.UPDATE,
  payload: { ...fields },
});

export const setHomePageGameTabSelectedIndex = (index: number) => ({
  type: TAB_TYPES.SET_HOMEPAGE_GAMETAB_SELECTED_INDEX,
  payload: index,
});

export const showGameLoad = (value: unknown) => ({
  type: HOMEPAGE_TYPES.ShowGameLoadingType,
  payload: value,
});
export const setRedPacketStyleFn = (value: unknown) => ({
  type: HOMEPAGE_TYPES.SetRedPacket,
  payload: value,
});
export const storeElectGameType = (value: unknown) => ({
  type: HOMEPAGE_TYPES.storeElectGameType,
  payload: value,
});

/** What every form of the main index tells of the site. Times show in the member's zone while one is here. */
function siteOf(data: MainIndexData, memberZone = '') {
  // The pages that offer a choice of language compare the codes as the server writes them.
  const languages = recordsIn(needed(data.languages));
  const dong = data.currencyCode === 'VND';
  return {
    currencySign: data.currencySign ?? '',
    currencyUnit: data.currencyUnit ?? '',
    currencyCode: data.currencyCode ?? '',
    _formatmoney: dong ? '0,000.00d' : '￥0,000.00',
    _formatprecision: dong ? 3 : 2,
    areaCodes: recordsIn(data.areaCodes),
    // A site may list languages that this version of the app has no texts for.
    languages: languages.filter(({ value }) => isSpoken(hyphened(value))),
    global: languages.some(({ value }) => hyphened(value) !== 'zh-CN'),
    iconUrl: data.iconUrl ?? '',
    logoUrl: data.logoUrl ?? '',
    logoLoginUrl: data.logoLoginUrl ?? '',
    siteUrl: data.siteUrl ?? '',
    siteDomainUrl: data.siteDomainUrl ?? '',
    matchParam: data.esportsRecommendedParameter ?? '',
    timezone: memberZone || (data.timezone ?? ''),
    siteTimezone: data.timezone ?? '',
    mobileCustomSwitch: data.mobileCustomSwitch ?? false,
    customBalanceEnable: data.customBalanceEnable,
  } satisfies Partial<SiteConfig>;
}

/** Loads the site's settings, with its language. */
export const getMainIndex = (options?: CallOptions, cache?: CallCache) =>
  deferred(
    async (dispatch, getState): Promise<Outcome<MainIndexData>> => {
      const answer = await origin.getMainIndex({}, options, cache);
      if (!answer) return noAnswer;
      if (answer.code !== '0') return refused(answer);
      const data = needed(answer.data);
      dispatch(
        changeConfig({
          ...siteOf(data, getState().user.timezone),
          lang: hyphened(data.language || data.languageCurrent),
          tutorial: data.tutorial ?? {},
          siteInfo: data.siteInfo,
          siteContacts: data.siteContacts ?? [],
          mobileTraffic: data.mobileTraffic ?? '',
          mobileCustomCode: data.mobileCustomCode ?? '',
        }),
      );
      return done(data);
    },
    () => noAnswer,
  );

/** Waits for an answer and keeps what it brought; nothing at all is a failure, a refusal is not. */
async function kept<Data extends object>(
  key: 'mainIndex' | 'carouse' | 'announcement',
  asked: Promise<ApiEnvelope<Data> | undefined>,
): Promise<ApiEnvelope<Data>> {
  const answer = needed(await asked);
  if (answer.code === '0') void CacheTool.set(key, (answer.data ?? null) as CacheKeys[typeof key]);
  return answer;
}

/** Loads what the home page begins with: settings, banners and announcements. True when all three came. */
export const getHomePageDataNew = (options?: CallOptions, cache?: Omit<CallCache, 'name'>) =>
  loadHome(options, cache);

const loadHome =
  (options?: CallOptions, cache?: Omit<CallCache, 'name'>, isAgain = false): Deferred<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { getMainIndex: mainIndex, getCarouse, getAnnouncement } = origin;
    let isOtherLanguage = false;
    const site = async () => {
      const { code, data } = await kept('mainIndex', mainIndex({}, options, cache));
      if (code !== '0') return;
      const fields = siteOf(needed(data), getState().user.timezone);
      const chosen = await CacheTool.getData('lang');
      const asked = hyphened(chosen || '');
      const lang = languageHere(fields, [asked, hyphened(data?.language)]);
      if (lang && lang !== asked) {
        await CacheTool.set('lang', lang);
        // A device that has no room to keep it would be asked in vain.
        isOtherLanguage = lang !== (asked || FALLBACK) && (await CacheTool.getData('lang')) === lang;
      }
      dispatch(changeConfig({ ...fields, lang, isVipCustom: data?.isVipCustom ?? false }));
    };
    const parts = await Promise.allSettled([
      site(),
      kept('carouse', getCarouse({}, options, cache)),
      kept('announcement', getAnnouncement({}, options, cache)),
    ]);
    const isLoaded = parts.every(({ status }) => status === 'fulfilled');
    // The server writes in the language that is kept: none was, or one that the site hasn't got any more. Its list may
    // follow the language too, so it is taken at its word once.
    return isLoaded && isOtherLanguage && !isAgain ? dispatch(loadHome(options, cache, true)) : isLoaded;
  };

export const getCommunity = (options?: CallOptions, cache?: CallCache) => () =>
  origin.getCommunity({}, options, cache);

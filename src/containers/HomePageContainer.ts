/*
 * Gathers state, store actions and site requests into the container that the home screens draw on.
 * `pick` and `redux` select the state, `actions` and `action` list what can be dispatched, and
 * `services` adds methods built on both. Those methods reach state and actions through `live()`,
 * called anew at each step, and plain requests through `origin`. A refresh goes in a fixed order:
 * the member if there is one, then the site's switches, then the home data.
 */
import type { ProviderQuery } from '@/api/gameTypes';
import type { CallCache, CallOptions, Fields } from '@/core/http/types';
import { leftIndex, rightIndex, update_drawer } from '@/store/actions/drawerActions';
import { electronUpdate, update_electron } from '@/store/actions/electronActions';
import { getUserAssert, recovery, refresh } from '@/store/actions/fundActions';
import { changeConfig, getHomePageDataNew, getMainIndex, updateBase } from '@/store/actions/homeActions';
import {
  getApplyLiveActivityTypes,
  getLiveActivityTypes,
  getLiveBubbleData,
  setApplyLiveActivityFn,
} from '@/store/actions/liveActivityActions';
import * as promotionActions from '@/store/actions/promotionActions';
import { checkActivity, checkGuestActivity } from '@/store/actions/siteSwitches';
import { closeAbnormalFn, setNickName, showLogin, showRegister } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { done, noAnswer, type Outcome } from '@/store/outcome';
import { askGameUrl } from './askGameUrl';
import { createContainer } from './createContainer';
import { userActions } from './userActions';

/**
 * Used by both `pick` and `redux`, so a field added here shows up in both views of the state.
 */
const offers = ({ promotion, baseData, liveStream }: RootState) => ({
  globalIsPoint: promotion.globalIsPoint,
  globalIsNew: promotion.globalIsNew,
  isActivity: promotion.isActivity,
  applyActivityList: promotion.applyActivityList,
  baseData,
  liveActivityIsNew: liveStream.liveActivityIsNew,
  applyLiveActivityList: liveStream.applyLiveActivityList,
});

/**
 * The request wants dotted names: apiId 3 with apiTypeId 2 becomes 'search.apiId': 3 and
 * 'search.apiTypeId': 2.
 */
const providerOf = ({ apiId, apiTypeId }: { apiId: number; apiTypeId: number }): ProviderQuery => ({
  'search.apiId': apiId,
  'search.apiTypeId': apiTypeId,
});

interface Refreshed {
  /** Some of it may have been refused, or lost. */
  isComplete: boolean;
  /** The categories of games come with the main index. */
  useOlderApi: boolean;
}

/** The home tab and the info tab. */
export const HomePageContainer = createContainer({
  // The offers are spread last, so they would win over a user field of the same name.
  pick: (state) => ({ ...state.user, ...offers(state) }),
  redux: (state) => ({ user: state.user, config: state.config, tab: state.tab, ...offers(state) }),
  actions: {
    ...promotionActions,
    ...userActions,
    fundRecovery: recovery,
    getHomePageData: getHomePageDataNew,
    getHomePageDataNew,
    onCloseAbnormal: closeAbnormalFn,
    refresh,
  },
  action: {
    changeConfig,
    checkActivity,
    checkGuestActivity,
    electronUpdate,
    getApplyLiveActivityTypes,
    getLiveActivityTypes,
    getLiveBubbleData,
    getMainIndex,
    getUserAssert,
    leftIndex,
    rightIndex,
    setApplyLiveActivityFn,
    setNickName,
    showLogin,
    showRegister,
    updateBase,
    update_drawer,
    update_electron,
  },
  services: ({ origin }, live) => {
    // Both requests start together, and the result holds their two outcomes in this order.
    const loadMember = () => Promise.all([live().getUserAssert(), live().getUserInfo()]);
    return {
      /** Loads everything that the home page shows, but for the games. */
      async onRefresh(): Promise<Outcome<Refreshed>> {
        // A visitor has no outcomes to check. On the empty list `some` is false and `every` is
        // true, so completeness then rests on the home data alone.
        const member = live().isLogin ? await loadMember() : [];
        // One lost answer is enough to stop before the site is asked. Any other kind that isn't
        // 'done' lets the refresh go on and only makes it incomplete.
        if (member.some(({ kind }) => kind === 'noAnswer')) return noAnswer;
        const site = await live().checkActivity();
        // Passed on as it is, so the caller learns why the switches didn't come.
        if (site.kind !== 'done') return site;
        const isLoaded = await live().getHomePageDataNew();
        // If the home data has loaded but one member request was refused, the refresh still counts
        // as done, with `isComplete` false.
        const isComplete = isLoaded && member.every(({ kind }) => kind === 'done');
        return done({ isComplete, useOlderApi: site.data.useOlderApi });
      },
      /** Brings the money back from the providers once the member has left a game. */
      async recovery(): Promise<void> {
        // The member's data is asked for again only after a recovery that was done. The caller
        // isn't told of any other outcome, as nothing is returned.
        const { kind } = await live().fundRecovery();
        if (kind === 'done') await loadMember();
      },
      gameList: origin.getGameList,
      getGameUrlFn: askGameUrl,
      getAnnouncement: origin.getAnnouncement,
      // The request takes its parameters first. Here they are fixed as empty, so callers begin
      // with the options.
      getCarouse: (options?: CallOptions, cache?: CallCache) => origin.getCarouse({}, options, cache),
      // The same request as `gameList`, but without parameters.
      getApiList: (options?: CallOptions, cache?: CallCache) => origin.getGameList({}, options, cache),
      getSportRecommended: (options?: CallOptions, cache?: CallCache) =>
        origin.getSportRecommended({}, options, cache),
      getEsportRecommended: (options?: CallOptions, cache?: CallCache) =>
        origin.getEsportRecommended({}, options, cache),
      getGameTag: (item: { apiId: number; apiTypeId: number }, options?: CallOptions, cache?: CallCache) =>
        origin.getGameTag(providerOf(item), options, cache),
      getTagsGame: (item: { apiId: number; apiTypeId: number }, options?: CallOptions, cache?: CallCache) =>
        origin.getTagsGame({ ...providerOf(item) }, options, cache),
      getCasinoGame: origin.getCasinoGame,
      // Parameters may be left out, unlike in the two methods above, which need an item to build
      // theirs from.
      getTagCategoryGames: (params: Fields = {}, options?: CallOptions, cache?: CallCache) =>
        origin.getTagCategoryGames(params, options, cache),
      getLotteryTagsGame: origin.getLotteryTagsGame,
      // Wrapped so that arguments from a caller, such as a press event, don't reach the request.
      getUserEventTrackingId: () => origin.getUserEventTrackingId(),
      getDocument: origin.getDocument,
      getLatestBets: origin.getLatestBets,
      getLatestBetsV2: origin.getLatestBetsV2,
      getSearchGameListByName: origin.getSearchGameListByName,
    };
  },
});

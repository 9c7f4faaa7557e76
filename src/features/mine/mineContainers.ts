/*
 * Binds the store and the services to whatever shows the marked and recently played games. The
 * state it picks, the actions and the service calls are all declared here and handed to
 * `createContainer`, so a screen gets them from one place. The calls fall into three groups:
 * games, attention and live streams.
 */
import type { CollectedGame } from '@/api/gameTypes';
import { askGameUrl } from '@/containers/askGameUrl';
import { createContainer } from '@/containers/createContainer';
import { recovery } from '@/store/actions/fundActions';
import { setTabBar } from '@/store/actions/tabActions';
import { getUserInfo } from '@/store/actions/userActions';

/** The games that the member marked, and those played last. */
export const FavoritesContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ timezone: user.timezone, isLogin: user.isLogin }),
  redux: ({ user }) => ({ user }),
  actions: { getUserInfo, recovery, setTabBar },
  services: ({ collect, info, liveStream }) => ({
    /** 0 means the marked games, anything else how to sort those played last. */
    fetchData: (kind: 0 | { sort?: 'loginTime' | 'playCount' } = {}) =>
      kind === 0 ? collect.getMyCollectList() : collect.getMyRecentlyList(kind),
    // The same request as `fetchData(0)`.
    getFavorites: () => collect.getMyCollectList(),
    // Passes no sorting at all, whereas `fetchData()` without an argument passes an empty object.
    getPlayHistory: () => collect.getMyRecentlyList(),
    // Wrapped so that only the game is passed on, whatever else a caller hands over.
    getGameUrl: (game: CollectedGame) => askGameUrl(game),
    setUpdateGameCollect: collect.setUpdateGameCollect,
    getNotAttentionList: info.attention.getNotAttentionList,
    getIsAttentionList: info.attention.getIsAttentionList,
    getSchemeInfoList: info.matchGameInfo.getSchemeInfoList,
    setAttention: info.attention.setAttention,
    randomRecommend: liveStream.randomRecommend,
    followRemove: liveStream.followRemove,
    followAdd: liveStream.followAdd,
    followBatchAdd: liveStream.followBatchAdd,
    followList: liveStream.followList,
  }),
});

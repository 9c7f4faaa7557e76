/*
 * Declares what the game screens get from the store: state, actions and server calls, one
 * container for each screen. The containers hold no logic beyond choosing and renaming, apart from
 * the lobby's getGameTag, which fills in the provider on show.
 */
import type { ProviderQuery } from '@/api/gameTypes';
import type { Id } from '@/api/types';
import { askGameUrl } from '@/containers/askGameUrl';
import { createContainer } from '@/containers/createContainer';
import { electronUpdate, update_electron } from '@/store/actions/electronActions';
import { recovery } from '@/store/actions/fundActions';
import { storeElectGameType } from '@/store/actions/homeActions';
import { getUserInfo, showLogin } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { askGameLink } from '@/store/gameMoney';

/** The screen on which a game runs. */
export const EnterGameContainer = createContainer({
  pick: ({ user }) => ({ user }),
  redux: ({ user }) => ({ user }),
  actions: { showLogin, storeElectGameType },
  action: { recovery },
  // The names on the left are what the screen calls; useFavourite relies on getHasCollect and
  // setGameCollect.
  services: ({ collect }) => ({
    getGameUrl: askGameLink,
    getHasCollect: collect.getHasCollect,
    setGameCollect: collect.setUpdateGameCollect,
  }),
});

export const RecommendGameContainer = createContainer({
  pick: ({ electron, user }) => ({ electron, user }),
  redux: ({ user }) => ({ user }),
  actions: { recovery },
  action: { storeElectGameType: electronUpdate },
  services: ({ origin }) => ({
    getTagGameGroupByApi: origin.getTagGameGroupByApi,
    getGameUrlFn: askGameUrl,
  }),
});

/** The provider whose games a lobby shows. */
interface Provider {
  apiId: Id;
  apiTypeId: Id;
}

export const ElectronicGamesContainer = createContainer({
  // Gives only the login flag, whereas redux below passes the whole user.
  pick: ({ user }) => ({ isLogin: user.isLogin }),
  redux: ({ electron, user }) => ({ electron, user }),
  actions: { getUserInfo, recovery, storeElectGameType },
  action: { update_electron },
  values: (_, { apiId, apiTypeId }: Provider) => ({ apiId, apiTypeId }),
  services: ({ account, origin }, live) => ({
    // The wrapper drops whatever a caller passes, so the request goes out without arguments.
    getHttpCookie: () => account.getHttpCookie(),
    // Each field falls back by itself to the provider on show at the time of the call: given only
    // an apiId of 5, the query has 5 and the live apiTypeId. The isTrial key is added only when
    // true.
    getGameTag({ apiId, apiTypeId, isTrial }: Partial<Provider> & { isTrial?: boolean } = {}) {
      const query: ProviderQuery = {
        'search.apiId': apiId ?? live().apiId,
        'search.apiTypeId': apiTypeId ?? live().apiTypeId,
      };
      return origin.getGameTag(isTrial ? { ...query, isTrial } : query);
    },
    getCasinoGame: origin.getCasinoGame,
    getGameUrl: askGameLink,
    getTagGameGroupByApi: origin.getTagGameGroupByApi,
  }),
});

/**
 * Serves as both pick and redux below, so the two can't drift apart.
 */
const lobbyState = ({ electron, user, config: { useOlderApi } }: RootState) => ({
  electron,
  user,
  useOlderApi,
});

/** The lobby of electronic games. */
export const SubpageContainer = createContainer({
  pick: lobbyState,
  redux: lobbyState,
  actions: { setRecovery: recovery },
  action: { recovery, storeElectGameType: electronUpdate },
});

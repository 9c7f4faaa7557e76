import { WHOLE_LIST } from '@/api/paging';
import { getUserAssert } from '@/store/actions/fundActions';
import * as homeActions from '@/store/actions/homeActions';
import { unreadCount } from '@/store/actions/messageActions';
import * as promotionActions from '@/store/actions/promotionActions';
import { logoutFn } from '@/store/actions/sessionActions';
import { checkActivity, checkGuestActivity } from '@/store/actions/siteSwitches';
import { jumpWithTab, setTabBar } from '@/store/actions/tabActions';
import { getUserInfo, showLogin, showRegister } from '@/store/actions/userActions';
import type { RootState } from '@/store/createReduxStore';
import { createContainer } from './createContainer';

const offers = ({ promotion, liveStream }: RootState) => ({
  globalIsPoint: promotion.globalIsPoint,
  globalIsNew: promotion.globalIsNew,
  applyActivityList: promotion.applyActivityList,
  liveActivityIsNew: liveStream.liveActivityIsNew,
  applyLiveActivityList: liveStream.applyLiveActivityList,
});

/** Whether loads that were started together all got an answer. */
const allAnswered = async (...loads: Promise<{ kind: string }>[]) =>
  (await Promise.all(loads)).every(({ kind }) => kind !== 'noAnswer');

/** The member's own tab, the referral page and the choice of language. */
export const MineContainer = createContainer({
  pick: (state) => ({
    user: state.user,
    languages: state.config.languages,
    unread: state.message.unread,
    ...offers(state),
  }),
  redux: (state) => ({ user: state.user, config: state.config, ...offers(state) }),
  actions: {
    ...homeActions,
    ...promotionActions,
    getUserAssert,
    jumpWithTab,
    setTabBar,
    showLogin,
    showRegister,
    unreadCount,
  },
  action: { checkActivity, checkGuestActivity, getUserInfo, logoutFn },
  services: ({ activity, origin }, live) => ({
    /** Loads again what the server writes in the member's language. True when all of it came. */
    async changeLangDoFn(): Promise<boolean> {
      const isLoaded =
        !live().user.isLogin || (await allAnswered(live().getUserAssert(), live().getUserInfo()));
      return isLoaded && live().getHomePageDataNew();
    },
    /** True when everything about the member came; a visitor has nothing to load. */
    async getRefresh(): Promise<boolean> {
      if (!live().user.isLogin) return true;
      return allAnswered(
        live().getUserAssert(),
        live().getUserInfo(),
        live().checkActivity(),
        live().unreadCount(),
      );
    },
    getRecordList: () => activity.getMyPromo(WHOLE_LIST),
    getSponsors: () => origin.getSponsors(),
  }),
});

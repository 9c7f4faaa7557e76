/*
 * Binds the promotion pages to the store and the server calls, with one container for each group
 * of pages. In each, pick chooses the state a page receives and services chooses its calls, some
 * passed on as they are and others wrapped to fill in fixed arguments or to strip nulls from the
 * answer. A page wrapped by a container finds these members on its store, so renaming one here
 * breaks the pages that read it.
 */
import type { RakebackProcess } from '@/api/backwater';
import { MOVES_MONEY } from '@/api/method';
import { WHOLE_LIST } from '@/api/paging';
import { createContainer } from '@/containers/createContainer';
import type { CallCache, CallOptions } from '@/core/http/types';
import { withoutNulls } from '@/core/http/withoutNulls';
import { i18n } from '@/core/i18n/i18n';
import * as promotionActions from '@/store/actions/promotionActions';
import { jumpWithTab, setTabBar } from '@/store/actions/tabActions';
import { getUserInfo, showLogin, showLoginFn, showRegister } from '@/store/actions/userActions';

/** The promotion tab, and the activities that have pages of their own. */
export const PromotionContainer = createContainer({
  // Several fields of user are also handed out under their own names, beside the whole object, so
  // pages can read isLogin directly.
  pick: ({ user, promotion, liveStream }) => ({
    user,
    guestPlayer: user.guestPlayer,
    username: user.username,
    isLogin: user.isLogin,
    activityList: promotion.activityList,
    applyActivityList: promotion.applyActivityList,
    tabs: promotion.tabs,
    showUpdate: promotion.showUpdate,
    globalIsPoint: promotion.globalIsPoint,
    isActivity: promotion.isActivity,
    currentTab: promotion.currentTab,
    globalIsNew: promotion.globalIsNew,
    liveActivityIsNew: liveStream.liveActivityIsNew,
  }),
  actions: promotionActions,
  // The wrapped calls don't keep the order of arguments: getActivityTypes takes the verb first
  // here but passes it third, after empty fields and the options.
  services: ({ activity }) => ({
    // The language is read at the time of the call, so a list asked for after a change of language
    // comes in the new one.
    getActivityList: () => activity.getActivityList({ language: i18n.language }),
    /** A visitor's are asked for with "get". */
    getActivityTypes: (verb?: string, options?: CallOptions, cache?: CallCache) =>
      withoutNulls(activity.getActivityTypes({}, options, verb, cache)),
    getBindSendTaskDetail: activity.getBindSendTaskDetail,
    setBindCheckUserPhone: activity.setBindCheckUserPhone,
    setBindJackpotApply: activity.setBindJackpotApply,
    bindJackpotPhoneApply: activity.bindJackpotPhoneApply,
    getGift: activity.getGift,
    setApplyActivityGift: activity.setApplyActivityGift,
    setExchangeActivityGift: activity.setExchangeActivityGift,
    getTurntableDetail: activity.getTurntableDetail,
    setRouletteDraw: activity.setRouletteDraw,
    getBonusRecords: activity.getBonusRecords,
    getPersonTurntableRecords: activity.getPersonTurntableRecords,
    setActivityExperience: activity.setActivityExperience,
  }),
});

/** One promotion, and the application for it. */
export const PromotionDetailsContainer = createContainer({
  pick: ({ user, promotion }) => ({ user, promotion }),
  actions: { ...promotionActions, jumpWithTab, setTabBar, showLogin, showLoginFn, showRegister },
  services: ({ activity, other }) => ({
    getActivityById: activity.getActivityById,
    // The argument types are taken from the call itself, so this wrapper follows any change to its
    // signature.
    setToApplyActivity: (...application: Parameters<typeof activity.setToApplyActivity>) =>
      withoutNulls(activity.setToApplyActivity(...application)),
    getApplyState: activity.getApplyState,
    // The paging is filled in here, so callers give only the options and the cache.
    getRecordList: (options?: CallOptions, cache?: CallCache) =>
      activity.getMyPromo(WHOLE_LIST, options, cache),
    // Fills in the empty fields in the same way, which makes the options the first argument.
    getCustomerService: (options?: CallOptions, cache?: CallCache) =>
      other.getCustomerService({}, options, cache),
  }),
});

export const RebateContainer = createContainer({
  pick: ({ user }) => ({ timezone: user.timezone }),
  actions: { getUserInfo },
  services: ({ backwater }) => ({
    // Only the confirm step is sent with MOVES_MONEY. Any other processingType passes undefined
    // and leaves the call at its default.
    rakeBackProcess: (fields: RakebackProcess) =>
      withoutNulls(
        backwater.getRakebackProcess(fields, fields.processingType === 'confirm' ? MOVES_MONEY : undefined),
      ),
    getRealTimeRakebackRecords: backwater.getRealTimeRakebackRecords,
    // Takes no arguments, so whatever a caller hands over, such as a press event, doesn't reach
    // the request.
    checkRealTimeRakeback: () => backwater.setCheckRealTimeRakeback(),
  }),
});

export const VipContainer = createContainer({
  pick: ({ user }) => ({ user }),
  // Looks at the login state alone, although the page receives the whole user; a change to the
  // user's other fields leaves this value the same.
  rebuild: ({ user }) => user.isLogin,
  services: ({ vip }) => ({
    /** 0 means the member's privileges, any other kind the conditions of all grades. */
    fetchData: async (kind: number) => (kind === 0 ? vip.getVipPrivilege() : vip.getVipDetail()),
    // Same request as fetchData(0), for callers that want it by name. getVipDetail below matches
    // any other kind.
    getVipPrivilege: () => vip.getVipPrivilege(),
    getVipDetail: () => vip.getVipDetail(),
    getApplyStatus: vip.setApplyStatus,
    setApplyStatus: vip.setApplyStatus,
  }),
});

export const TaskContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  redux: ({ user, config }) => ({ user, config }),
  action: { showLogin },
  // Renames the task calls for the page: fetchData reads the tasks and taskApply applies for one.
  services: ({ task }) => ({ fetchData: task.getTaskDetail, taskApply: task.setTaskApply }),
});

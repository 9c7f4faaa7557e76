import type { CallCache, CallOptions, Fields } from '@/core/http/types';
import { activityApi, mobileApi } from './apiPaths';
import { mobileApi as mobileApiV7 } from './apiPathsV7';
import { form, query } from './method';
import type { ActivityMsgData } from './types';

const typesForVisitors = query(mobileApi.promotion.getActivityTypes);
const apply = form(mobileApi.promotion.toApplyActivity);
const applyV7 = form(mobileApiV7.promotion.toApplyActivity);
const typesForMembers = form(mobileApi.promotion.getActivityTypes);

export const activity = {
  getActivityList: query(mobileApi.promotion.getActivityList),
  /** Visitors ask by GET, members by POST. */
  getActivityTypes: (params?: Fields, options?: CallOptions, verb = 'post', cache?: CallCache) =>
    (verb === 'get' ? typesForVisitors : typesForMembers)(params, options, cache),
  getApplyActivityTypes: form(activityApi.activity.getActivityCanApply),
  getActivityById: form(mobileApi.promotion.getActivityById),
  getMyPromo: form(mobileApi.promotion.getMyPromo),
  setToApplyActivity: (params?: Fields, options?: CallOptions, cache?: CallCache, isV7 = false) =>
    (isV7 ? applyV7 : apply)(params, options, cache),
  getApplyState: form(mobileApiV7.promotion.getApplyState),
  getActivityMsg: query<ActivityMsgData>(mobileApi.redPacket.getActivityMsg),
  guestActivityMsg: query<ActivityMsgData>(mobileApi.index.guestActivityMsg),
  getCountDrawTimes: form(mobileApi.redPacket.countDrawTimes),
  setGetPacket: form(mobileApi.redPacket.getPacket),
  getFloat: form(mobileApi.redPacket.getFloat),
  getBindSendTaskDetail: query(activityApi.bindSend.bindSendTaskDetail),
  setBindCheckUserPhone: form(activityApi.bindSend.checkUserPhone),
  setBindJackpotApply: form(activityApi.bindSend.bindJackpotApply),
  getGift: query(activityApi.gift.getActivityGiftDetail),
  setApplyActivityGift: form(activityApi.gift.applyActivityGift),
  setExchangeActivityGift: form(activityApi.gift.exchangeActivityGift),
  getTurntableDetail: query(activityApi.turnTable.getTurntableDetail),
  setRouletteDraw: form(activityApi.turnTable.rouletteDraw),
  getBonusRecords: query(activityApi.turnTable.getBonusRecords),
  getPersonTurntableRecords: form(activityApi.turnTable.getPersonTurntableRecords),
  setActivityExperience: form(activityApi.activityExperience.applyActivityExperience),
  bindJackpotPhoneApply: form(activityApi.bindSend.bindJackpotPhoneApply),
};

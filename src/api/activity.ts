/*
 * Prepares the promotion calls from their paths and describes what they answer. Two entries choose
 * between calls made beforehand: `getActivityTypes` by verb, `setToApplyActivity` by version of
 * the path. Calls marked `MOVES_MONEY` are those where a repeated request could pay or charge
 * twice. A red packet draw takes two steps: `getCountDrawTimes` gives the chances and a token, and
 * `setGetPacket` sends that token as `lm.token`.
 */
import type { ApiEnvelope, CallCache, CallOptions, Fields } from '@/core/http/types';
import { activityApi, mobileApi } from './apiPaths';
import { mobileApi as mobileApiV7 } from './apiPathsV7';
import { form, MOVES_MONEY, query, UNASKED } from './method';
import type {
  ActivityMenuItem,
  ActivityMessage,
  ActivityMsgData,
  ActivityType,
  Amount,
  Id,
  Paging,
} from './types';

/**
 * Same path and answer as the next call; only the verb differs, GET here and POST there.
 */
const typesForVisitors = query<ApiEnvelope<ActivityTypes>>(mobileApi.promotion.getActivityTypes);
const typesForMembers = form<ApiEnvelope<ActivityTypes>>(mobileApi.promotion.getActivityTypes);
const apply = form<ApiEnvelope<ApplyResult>, ActivityApplication>(
  mobileApi.promotion.toApplyActivity,
  MOVES_MONEY,
);
/**
 * Takes and answers the same types as `apply`, so the two can be swapped by a flag; only the path
 * differs.
 */
const applyV7 = form<ApiEnvelope<ApplyResult>, ActivityApplication>(
  mobileApiV7.promotion.toApplyActivity,
  MOVES_MONEY,
);

/** Promotions and what goes with them: red packet, bind bonus, gift packs, lucky wheels. */
export const activity = {
  getActivityList: query<ApiEnvelope<ActivityMenuItem[]>>(mobileApi.promotion.getActivityList),
  // The comparison is exact: "get" sends a GET, while "GET", any other text or no verb at all
  // sends a POST.
  getActivityTypes: (params?: Fields, options?: CallOptions, verb = 'post', cache?: CallCache) =>
    (verb === 'get' ? typesForVisitors : typesForMembers)(params, options, cache),
  /** What the member can apply for now. */
  getApplyActivityTypes: form<ApiEnvelope<ActivityMessage[]>>(activityApi.activity.getActivityCanApply),
  getActivityById: form<ApiEnvelope<ActivityDetail>, { searchId: Id }>(mobileApi.promotion.getActivityById),
  getMyPromo: form<ApiEnvelope<PromotionRecords>, Paging>(mobileApi.promotion.getMyPromo),
  // Without the flag the older path is used. The flag comes fourth, so a caller who sets it passes
  // options and cache too.
  setToApplyActivity: (params: ActivityApplication, options?: CallOptions, cache?: CallCache, isV7 = false) =>
    (isV7 ? applyV7 : apply)(params, options, cache),
  getApplyState: form(mobileApiV7.promotion.getApplyState),
  getActivityMsg: query<ActivityMsgData>(mobileApi.redPacket.getActivityMsg, UNASKED),
  guestActivityMsg: query<ActivityMsgData>(mobileApi.index.guestActivityMsg, UNASKED),
  getCountDrawTimes: form<ApiEnvelope<DrawChances>, { activityMessageId: Id }>(
    mobileApi.redPacket.countDrawTimes,
  ),
  setGetPacket: form<ApiEnvelope<RedPacketOpenResult>, { activityMessageId: Id; 'lm.token': string }>(
    mobileApi.redPacket.getPacket,
    MOVES_MONEY,
  ),
  getFloat: form<ApiEnvelope<RedPacketStyle>>(mobileApi.redPacket.getFloat),
  getBindSendTaskDetail: query<ApiEnvelope<{ activityBindBonusConfs?: BindBonusConf[] }>>(
    activityApi.bindSend.bindSendTaskDetail,
  ),
  setBindCheckUserPhone: form(activityApi.bindSend.checkUserPhone),
  setBindJackpotApply: form(activityApi.bindSend.bindJackpotApply, MOVES_MONEY),
  getGift: query<ApiEnvelope<{ VActivityGiftConfig?: GiftPackConfig[] }>>(
    activityApi.gift.getActivityGiftDetail,
  ),
  setApplyActivityGift: form<ApiEnvelope<{ money?: Amount }>, { 'result.activityGiftConfigId': string }>(
    activityApi.gift.applyActivityGift,
    MOVES_MONEY,
  ),
  setExchangeActivityGift: form<ApiEnvelope<{ money?: Amount }>, { 'result.code': string }>(
    activityApi.gift.exchangeActivityGift,
    MOVES_MONEY,
  ),
  getTurntableDetail: query<ApiEnvelope<TurntableDetail>, { language: string }>(
    activityApi.turnTable.getTurntableDetail,
  ),
  setRouletteDraw: form<ApiEnvelope<{ money?: Amount }>, { 'result.rotaryType': RotaryType }>(
    activityApi.turnTable.rouletteDraw,
    MOVES_MONEY,
  ),
  getBonusRecords: query<ApiEnvelope<{ realTimeRecording?: WinnerRecord[] }>>(
    activityApi.turnTable.getBonusRecords,
  ),
  /** `integral`: the points that the member can draw with. */
  getPersonTurntableRecords: form<ApiEnvelope<{ personalRecords?: { integral?: Amount } }>, Paging>(
    activityApi.turnTable.getPersonTurntableRecords,
  ),
  setActivityExperience: form(activityApi.activityExperience.applyActivityExperience, MOVES_MONEY),
  bindJackpotPhoneApply: form(activityApi.bindSend.bindJackpotPhoneApply, MOVES_MONEY),
};

interface ActivityTypes {
  activityTypeApps?: ActivityType[];
  activityMessages?: ActivityMessage[];
}

export interface ActivityDetail {
  /** HTML. */
  code?: string;
  /** The id of the red packet that goes with the promotion. */
  name?: string;
}

export interface PromotionRecords {
  list?: PromotionRecordRow[];
  totalCount?: Id;
}

export interface PromotionRecordRow {
  activityName: string;
  checkState?: string;
  checkStateName?: string;
  preferentialValue?: Amount;
  preferentialAudit?: Amount;
  preferentialAuditName?: string;
  applyTime?: number;
}

/**
 * The quoted names are flat field names with a dot in them, not nested objects. The flags can be
 * sent as true or left out, but the type has no false.
 */
export interface ActivityApplication {
  searchId: Id;
  terminal?: 'H5';
  newMobile?: true;
  showDepositAll?: true;
  /** The deposit that the bonus is for. */
  'search.code'?: string;
  'search.states'?: 1;
}

export interface ApplyResult {
  actibityTitle?: string;
  /** 1 when the application went through. */
  status?: Amount;
  tips?: string;
  applyResult?: string;
  /** The member may still apply. */
  hasApply?: boolean;
  applyDetails?: ApplyDetail[];
}

/** A condition, or, for a deposit bonus, a deposit. */
export interface ApplyDetail {
  condition?: string;
  satisfy?: boolean;
  money?: Amount;
  reached?: Amount;
  standard?: Amount;
  preferentialCode?: 'profit_ge' | 'loss_ge';
  transactionNo?: string;
  checkTime?: number;
  rechargeTypeTranslate?: string;
  checkState?: Amount;
}

/**
 * Test for -5 before the general case below 0, or an activity that has ended is shown as a
 * refusal.
 */
export interface DrawChances {
  /** 0: none left; -5: the activity has ended; any other number below 0: refused, `remark` says why. */
  drawTimes?: Amount;
  /** For the next draw, and only that one. */
  token?: string;
  nextLotteryTime?: string;
  isEnd?: string;
  remark?: string;
}

/**
 * Look at `gameNum` before `award`: a refused draw answers with this same type. The token that was
 * sent covers one draw, so it can't serve for another.
 */
export interface RedPacketOpenResult {
  /** Draws left; below 0 when this one was refused. */
  gameNum?: Amount;
  award?: Amount;
  remark?: string;
  token?: string;
}

/**
 * An answer without `activity` is normal, so test for it before reading the id or the pictures.
 */
export interface RedPacketStyle {
  /** Missing while no red packet runs. */
  activity?: {
    activityId: Id;
    normalEffect?: string;
    displayInPages?: string;
    redBagTheme?: string;
    floatPicI18N?: { sealed?: string; win?: string; lose?: string; confirm?: string; again?: string };
  };
}

export interface BindBonusConf {
  type: 'phone' | 'bank';
  name: string;
  url?: string;
  reward?: Amount;
  /** The member has had this bonus. */
  bind?: boolean;
  isOnlyConstraint?: boolean;
  onlyContraintsMsg?: string;
}

/**
 * `id` is a number here, but `setApplyActivityGift` wants text: pack 7 is sent as "7".
 */
export interface GiftPackConfig {
  id: number;
  name: string;
  money?: Amount;
  surplusNum?: Amount;
  isHide?: boolean;
}

/**
 * These words are sent as `result.rotaryType`, key the price table and begin the `_rotaryGiftLeft`
 * names. A new kind needs a field of its own in `TurntableDetail`.
 */
export type RotaryType = 'silver' | 'gold' | 'diamond';

export interface TurntableDetail {
  /**
   * One flat list for all wheels, so filter by `rotaryType` to get the gears of one.
   */
  activityRotaryGears?: { rotaryType: RotaryType; gear: Id; money: Amount }[];
  /** What a draw costs. */
  activityRotaryConfig?: Record<RotaryType, Amount>;
  /** HTML, by language ("zh_CN"). */
  activityRotaryConfigI18nMap?: Record<string, { content?: string }>;
  /**
   * The wheel's kind gives the key: "silver" leads to `silver_rotaryGiftLeft`. Missing is not the
   * same as 0.
   */
  silver_rotaryGiftLeft?: Amount;
  gold_rotaryGiftLeft?: Amount;
  diamond_rotaryGiftLeft?: Amount;
}

export interface WinnerRecord {
  playerName: string;
  rotaryType: RotaryType;
  money: Amount;
}

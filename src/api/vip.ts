import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, MOVES_MONEY } from './method';
import type { Amount } from './types';

export const vip = {
  getVipPrivilege: form<ApiEnvelope<VipPrivilegeData>>(mobileApi.vip.getVipPrivilege),
  getVipDetail: form<ApiEnvelope<VipDetail>>(mobileApi.vip.getVipDetail),
  /** Claims a reward of the member's grade. */
  setApplyStatus: form<ApiEnvelope, { 'search.transactionWay': string }>(
    mobileApi.vip.getApplyStatus,
    MOVES_MONEY,
  ),
};

export interface VipPrivilegeData {
  vipGrad?: string;
  vipGradCode?: Amount;
  /** Empty at the top. */
  nextVipGrad?: string;
  nextVipGradCode?: Amount;
  /** 0 to 1. */
  progressBar?: Amount;
  totalDepositAmount?: Amount;
  totalEffectiveAmount?: Amount;
  vipGradsCurrent?: VipReward[];
  vipGradsAlias?: VipGrade[];
  /** "3" when both deposits and bets count. */
  promotionCondition?: Amount;
}

export interface VipReward {
  transactionWay: string;
  gift: Amount;
  checkState?: Amount;
}

export interface VipGrade {
  /** Such as "VIP4". */
  gradCode: string;
  gradAlias?: string;
  depositAmount?: Amount;
  effectiveAmount?: Amount;
  vipGradsNow?: VipReward[];
}

export interface VipDetail {
  /** The conditions on deposits and on bets. */
  vipDetails?: { keyTwo?: unknown[]; keyThree?: unknown[] };
  vipIntroduction?: string;
}

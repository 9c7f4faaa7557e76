import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, MOVES_MONEY } from './method';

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
  vipGradCode?: string;
  /** Empty at the top. */
  nextVipGrad?: string;
  nextVipGradCode?: string;
  /** 0 to 1. */
  progressBar?: number;
  totalDepositAmount?: number;
  totalEffectiveAmount?: number;
  vipGradsCurrent?: VipReward[];
  vipGradsAlias?: VipGrade[];
  /** "3" when both deposits and bets count. */
  promotionCondition?: string;
}

export interface VipReward {
  transactionWay: string;
  gift: number;
  checkState?: string;
}

export interface VipGrade {
  /** Such as "VIP4". */
  gradCode: string;
  gradAlias?: string;
  depositAmount?: number;
  effectiveAmount?: number;
  vipGradsNow?: VipReward[];
}

export interface VipDetail {
  /** The conditions on deposits and on bets. */
  vipDetails?: { keyTwo?: unknown[]; keyThree?: unknown[] };
  vipIntroduction?: string;
}

/*
 * Asks for a member's rake-back through three form calls: its current state, the records between
 * two times, and a check that answers a deadline and an amount. `getRakebackProcess` both reads
 * and pays, and `processingType` alone decides which.
 */
import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form } from './method';
import type { Amount, Paging } from './types';

/** Real-time rake-back. */
export const backwater = {
  getRakebackProcess: form<ApiEnvelope<RakebackProcessData>, RakebackProcess>(
    mobileApi.recommend.rakebackProcess,
  ),
  getRealTimeRakebackRecords: form<ApiEnvelope<RakebackRecordData>, { startTime: string; endTime: string }>(
    mobileApi.recommend.getRealTimeRakebackRecords,
  ),
  setCheckRealTimeRakeback: form<ApiEnvelope<{ deadline?: number; rebateAmount?: Amount }>>(
    mobileApi.recommend.checkRealTimeRakeback,
  ),
};

export interface RakebackProcess extends Paging {
  /** "confirm" pays out. */
  processingType: 'init' | 'fresh' | 'confirm';
}

/**
 * Totals stand in `rakebackTopData`, details two levels down by game type and then by game. Every
 * level may be missing, so fall back to an empty list before looping.
 */
export interface RakebackProcessData {
  rakebackTopData?: {
    lastTime?: number;
    dayReceiveRakeback?: Amount;
    dayUnreceiveRakeback?: Amount;
    allEffectiveTransaction?: Amount;
  };
  gameTypes?: {
    apiType: string | number;
    apiTypeName: string;
    apiTypeBetDetailList?: {
      apiName?: string;
      gameTypeName?: string;
      ratio?: Amount;
      effectiveTransaction?: Amount;
      receiveRakeback?: Amount;
      unreceiveRakeback?: Amount;
    }[];
  }[];
}

export interface RakebackRecordData {
  rakebacks?: {
    rakeBackTime: number | string;
    gameTypeName?: string;
    effectiveTransaction?: Amount;
    rakebackAmount?: Amount;
  }[];
  /**
   * May be a number or text, so bring both limits to one form before comparing them.
   */
  minDate?: number | string;
  maxDate?: number | string;
}

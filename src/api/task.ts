import type { ApiEnvelope } from '@/core/http/types';
import { activityApi } from './apiPaths';
import { form, MOVES_MONEY, query } from './method';
import type { Amount, Id } from './types';

/** Tasks with rewards, and the daily sign-in. */
export const task = {
  getTaskDetail: form<ApiEnvelope<TaskDetailData>>(activityApi.task.taskDetail),
  /** "1828" is its success; "0" is a refusal. */
  setTaskApply: form<ApiEnvelope, { 'result.taskConfigId': Id; 'result.id': Id }>(
    activityApi.task.taskApply,
    MOVES_MONEY,
  ),
  getContinueSign: form<ApiEnvelope<SignDetail>>(activityApi.sign.continueSign, MOVES_MONEY),
  getGrandTotalSign: form<ApiEnvelope<SignDetail>>(activityApi.sign.grandTotalSign, MOVES_MONEY),
  getSignDetail: form<ApiEnvelope<SignDetail>>(activityApi.sign.signDetail),
  getForbidGames: form(activityApi.task.forbidGames),
  getLimitedDetail: query(activityApi.limitedTask.getLimitedDetail),
  setActivityLimitedApply: form(activityApi.limitedTask.activityLimitedApply, MOVES_MONEY),
};

export interface TaskDetailData {
  /** The texts to show, by key. */
  dict?: Record<string, string>;
  taskConfigCaches?: { config: TaskConfig; details: TaskStep[] }[];
}

export interface TaskConfig {
  id: Id;
  taskCode: string;
  taskType?: string;
  configDescription?: string;
  taskIcon?: string;
  currencyIcon?: string;
  /** How far the member has come. */
  effect?: Amount;
  startTime?: number;
  endTime?: number;
  memo?: string;
}

export interface TaskStep {
  id: Id;
  aimsMoney: Amount;
  rewardMoney: Amount;
  receiveStatus: 'apply_reward' | 'received' | 'finished' | (string & {});
}

export interface SignDetail {
  /** The member may still sign in today. */
  continueSign?: boolean;
  continueNum?: number;
  maxNum?: number;
  /** Cumulative gifts received: 1 for 10 days, 2 for 30, 3 for 60. */
  totalNum?: number;
  availableTotalGrads?: number[];
  continueRewards?: Amount[];
  totalRewards?: Amount[];
  /** HTML. */
  rules?: string;
}

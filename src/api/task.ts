import { activityApi } from './apiPaths';
import { form, query } from './method';

export const task = {
  getTaskDetail: form(activityApi.task.taskDetail),
  setTaskApply: form(activityApi.task.taskApply),
  getContinueSign: form(activityApi.sign.continueSign),
  getGrandTotalSign: form(activityApi.sign.grandTotalSign),
  getSignDetail: form(activityApi.sign.signDetail),
  getForbidGames: form(activityApi.task.forbidGames),
  getLimitedDetail: query(activityApi.limitedTask.getLimitedDetail),
  setActivityLimitedApply: form(activityApi.limitedTask.activityLimitedApply),
};

import { mobileApi } from './apiPaths';
import { form } from './method';

export const backwater = {
  getRakebackProcess: form(mobileApi.recommend.rakebackProcess),
  getRealTimeRakebackRecords: form(mobileApi.recommend.getRealTimeRakebackRecords),
  setCheckRealTimeRakeback: form(mobileApi.recommend.checkRealTimeRakeback),
};

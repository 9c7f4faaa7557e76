import { mobileApi } from './apiPaths';
import { form } from './method';

export const vip = {
  getVipPrivilege: form(mobileApi.vip.getVipPrivilege),
  getVipDetail: form(mobileApi.vip.getVipDetail),
  setApplyStatus: form(mobileApi.vip.getApplyStatus),
};

import { mobileApi } from './apiPaths';
import { form } from './method';

export const helpCenter = {
  getHelpFirstType: form(mobileApi.helpCenter.helpFirstType),
  getSecondType: form(mobileApi.helpCenter.secondType),
  getHelpDetail: form(mobileApi.helpCenter.helpDetail),
};

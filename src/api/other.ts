import { mobileApi } from './apiPaths';
import { form, query } from './method';
import type { Outcome } from './types';

export const other = {
  getCustomerService: form(mobileApi.helpCenter.getCustomerService),
  getAboutUs: form(mobileApi.helpCenter.about),
  get606Error: query<Outcome>(mobileApi.error._606),
  get608Error: query(mobileApi.error._608),
};

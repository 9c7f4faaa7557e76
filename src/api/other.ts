import type { ApiEnvelope } from '@/core/http/types';
import { mobileApi } from './apiPaths';
import { form, query } from './method';
import type { Outcome } from './types';

/** Customer service, the about page, and what the server's error numbers mean. */
export const other = {
  getCustomerService: form<ApiEnvelope<CustomerService>>(mobileApi.helpCenter.getCustomerService),
  /** `content` is HTML. */
  getAboutUs: form<ApiEnvelope<{ title?: string; content?: string }>>(mobileApi.helpCenter.about),
  /** Tells the server that the app knows of the session's end. */
  get606Error: query<Outcome>(mobileApi.error._606),
  get608Error: query(mobileApi.error._608),
};

export interface CustomerService {
  /** The page shows inside the app. */
  isInlay?: boolean;
  customerAppUrl?: string;
  customerUrl?: string;
}

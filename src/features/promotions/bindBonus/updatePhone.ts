import { HttpApiMap } from '@/api/HttpApiMap';
import type { PhoneChange } from '@/api/security';

/** Binds a phone number. The site learns from the header that the member came for the bonus. */
export const updatePhone = (change: PhoneChange) =>
  HttpApiMap.security.setUpdateUserPhone(change, { opts: { headers: { source: 'phone' } } });

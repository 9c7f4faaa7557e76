import type { PhoneChange } from '@/api/security';
import { once } from '@/store/once';

/** Binds a phone number. The site learns from the header that the member came for the bonus. */
export const updatePhone = (change: PhoneChange) =>
  once.setPhone(change, { opts: { headers: { source: 'phone' } } });

import type { RegisterInfo } from '@/api/account';
import { passes } from '@/common/components/form/checks';
import { LMSiteInfo } from '@/core/line/currentLine';
import { type RegisterBody, type RegisterValues, registerBody } from './registerBody';
import { registerChecks } from './registerChecks';

/** What to send, or false once the member has been told the first thing that is amiss. */
export function validateForm(
  { isPhone = false }: Pick<RegisterInfo, 'isPhone'>,
  required: readonly string[],
  values: RegisterValues,
  timezone?: string,
): RegisterBody | false {
  // The site's own referral code is sent in place of the member's.
  const spared = LMSiteInfo().recommendUserInputCode ? 'regCode' : undefined;
  const form = {
    value: (name: string) => values[name] ?? '',
    needs: (name: string) => name !== spared && required.includes(name),
    isPhone,
  };
  return passes(registerChecks, form, 2) && registerBody(values, timezone);
}

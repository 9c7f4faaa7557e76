/*
 * Requests a verification code for a phone number and reports the result by toast. An empty number
 * is refused before any request is made.
 */
import { createStep } from '@/core/createStep';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

interface Calls {
  setSendPhoneCode(fields: { phone: string; phoneAreaCode: string }): Promise<ApiEnvelope | undefined>;
}

/**
 * Shared by all calls of this module, as it is created once.
 */
const step = createStep();

/** Has the site send a code to the number. Resolves to whether it did. */
export async function sendPhoneCode(
  { setSendPhoneCode }: Calls,
  phone: string,
  phoneAreaCode: string,
): Promise<boolean> {
  if (!phone) {
    AppToast.error(t('view.container.account.register.phoneFormatIsIncorrect'));
    return false;
  }
  const answer = await step(() => setSendPhoneCode({ phone, phoneAreaCode }));
  // No answer here means that no code was sent, so the success toast is skipped.
  if (!answer) return false;
  AppToast.success(t('view.container.account.register.sendSuccess'), 1);
  return true;
}

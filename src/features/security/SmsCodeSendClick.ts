import { HttpApiMap } from '@/api/HttpApiMap';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';

const step = createStep();

/** Sends a code to a phone and tells how that went. True when it is on its way. */
export async function SmsCodeSendClick(phone: string, phoneAreaCode: string): Promise<boolean> {
  if (!phone) {
    AppToast.error(t('view.container.securityCenter.PhoneNumberCannotEmpty'), 1.5);
    return false;
  }
  const sent = await step(() =>
    HttpApiMap.security.setUpdateUserPhoneSendPhoneCode({ phone, phoneAreaCode }),
  );
  if (sent) AppToast.success(t('view.container.securityCenter.getCaptchaSuccessful'), 1.5);
  return Boolean(sent);
}

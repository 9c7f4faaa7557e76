import type { AreaCode } from '@/api/types';
import { i18n, t } from '@/core/i18n/i18n';
import { SmsCodeSendClick } from './SmsCodeSendClick';

// The rows that the centre's forms are put together from.

/** A member's name is shown once the site knows it, and can't be changed here. */
export const realNameRow = (realName?: string) =>
  ({
    name: 'realName',
    title: t('view.local.securityCenter.realName'),
    autoComplete: 'name',
    fixed: realName,
  }) as const;

const PASSWORD_TITLES = {
  currentPwd: 'currentPassword',
  newPwd: 'NewPassword',
  newPwdAgain: 'confirmPassword',
} as const;

export const passwordRow = <Name extends keyof typeof PASSWORD_TITLES>(name: Name, maxLength?: number) =>
  ({
    name,
    kind: 'hidden',
    title: t(`view.local.securityCenter.${PASSWORD_TITLES[name]}`),
    maxLength,
  }) as const;

export const captchaRow = (path: string, isWaiting = false) =>
  ({
    name: 'verificationCode',
    kind: 'captcha',
    title: t('view.local.securityCenter.verificationCode'),
    path,
    isWaiting,
  }) as const;

/** The number itself when one is bound, else the way to give one. */
export const phoneRow = (areaCodes: readonly AreaCode[], phone?: string) =>
  ({
    name: 'phoneNo',
    kind: 'phone',
    title: t('view.local.securityCenter.phoneNumber'),
    areaCodes,
    fixed: phone,
    // The Portuguese title leaves no room for the area code beside it.
    titleAbove: i18n.language === 'pt-BR' && !phone,
  }) as const;

export const smsRow = (phone: 'phoneNo' | 'newPhoneNo', isShown: boolean) =>
  ({
    name: 'smsCode',
    kind: 'sms',
    title: t('view.local.securityCenter.verificationCode'),
    phone,
    isShown,
    buttonText: t('view.container.securityCenter.getVerificationCode'),
    countdownText: (seconds: number) => `(${seconds}s)`,
    send: SmsCodeSendClick,
  }) as const;

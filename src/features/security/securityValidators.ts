import type { LoginPasswordChange, PhoneChange, SecurityPasswordChange } from '@/api/security';
import { type Check, isSixDigits, passes } from '@/common/components/form/checks';
import { isLoginPassword } from '@/common/components/form/passwordStrength';
import { regRealName } from '@/common/tools/regRealName';
import { t } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/TextKey';

/*
 * What the centre's forms are checked by. Each function takes a form's values and gives the request to send, or
 * nothing once the member has been told what is amiss.
 */

type MessageIn<Key> = Key extends `view.container.securityCenter.${infer Name}` ? Name : never;
export type Message = Exclude<MessageIn<TextKey>, 'youCanStillTry'>;

/** A rule with its words from the centre's list. */
export const rule = <Values>(
  message: Message,
  fails: Check<Values>['fails'],
  when?: Check<Values>['when'],
): Check<Values> => ({ message: () => t(`view.container.securityCenter.${message}`), fails, when });

type Passwords = Record<'realName' | 'currentPwd' | 'newPwd' | 'newPwdAgain' | 'verificationCode', string>;

interface LoginPasswordForm extends Passwords {
  /** The member has given a real name before and must know it. */
  hasRealName: boolean;
}

const loginPasswordRules: readonly Check<LoginPasswordForm>[] = [
  rule(
    'realNameIsCharacters',
    ({ realName }) => !regRealName(realName),
    ({ hasRealName }) => hasRealName,
  ),
  // Registration lets "&" into a password, so a current one may hold it.
  rule('currentPwdLimit', ({ currentPwd }) => !isLoginPassword(currentPwd.replaceAll('&', '_'))),
  rule('newPwdLimit', ({ newPwd }) => !isLoginPassword(newPwd)),
  rule('confirmPwdLimit', ({ newPwdAgain }) => !newPwdAgain),
  rule('passwordsDontMatchTwice', ({ newPwd, newPwdAgain }) => newPwdAgain !== newPwd),
  rule('smsCode', ({ verificationCode }) => !verificationCode),
];

export function verificationLoginPwd(form: LoginPasswordForm): LoginPasswordChange | undefined {
  if (!passes(loginPasswordRules, form)) return undefined;
  const { hasRealName, realName, currentPwd, newPwd, verificationCode } = form;
  return {
    realName: hasRealName ? realName : '',
    password: currentPwd,
    newPassword: newPwd,
    code: verificationCode,
  };
}

type NewPasswords = Pick<Passwords, 'realName' | 'newPwd' | 'newPwdAgain'>;

const newSecurityPasswordRules: readonly Check<NewPasswords>[] = [
  rule('pleaseSecurityCode', ({ newPwd }) => !newPwd),
  rule('pwdLimit', ({ newPwd }) => !isSixDigits(newPwd)),
  rule('enterSecurityPassword', ({ newPwdAgain }) => !newPwdAgain),
  rule('confirmPasswordLengthIsSixPureDigits', ({ newPwdAgain }) => !isSixDigits(newPwdAgain)),
  rule('pwdMismatch', ({ newPwd, newPwdAgain }) => newPwdAgain !== newPwd),
];

interface SecurityPasswordForm extends Passwords {
  /** The server has asked for the captcha, so it must be answered. */
  hasCaptcha: boolean;
}

const changeRules: readonly Check<SecurityPasswordForm>[] = [
  rule('realNameIsCharacters', ({ realName }) => !regRealName(realName)),
  rule('passwordCannotBeEmpty', ({ currentPwd }) => !currentPwd),
  rule('currentPasswordLengthIsSixPureDigits', ({ currentPwd }) => !isSixDigits(currentPwd)),
  ...newSecurityPasswordRules,
  rule(
    'smsCode',
    ({ verificationCode }) => !verificationCode,
    ({ hasCaptcha }) => hasCaptcha,
  ),
];

/** For a member who has a security password. */
export function verificationSecurityPwd(form: SecurityPasswordForm): SecurityPasswordChange | undefined {
  if (!passes(changeRules, form)) return undefined;
  const { realName, currentPwd, newPwd, newPwdAgain, verificationCode } = form;
  return { realName, originPwd: currentPwd, pwd1: newPwd, pwd2: newPwdAgain, code: verificationCode };
}

/** The first security password. `noName` is the rule for a missing real name, which each host words in its way. */
export function verificationFirstSecurityPwd(
  form: NewPasswords,
  noName: Check<NewPasswords> = rule('realNameIsCharacters', ({ realName }) => !realName),
): SecurityPasswordChange | undefined {
  if (!passes([noName, ...newSecurityPasswordRules], form)) return undefined;
  return { realName: form.realName, pwd1: form.newPwd, pwd2: form.newPwdAgain, code: '' };
}

interface PhoneForm {
  /** The bound number, where another takes its place. */
  oldPhoneNo?: string;
  phoneNo: string;
  phoneAreaCode: string;
  /** Missing on sites that send no text messages. */
  smsCode?: string;
}

const smsRule = rule<PhoneForm>(
  'verificationCodeCannotEmpty',
  ({ smsCode = '' }) => !isSixDigits(smsCode),
  ({ smsCode }) => smsCode !== undefined,
);

const bindRules = [rule<PhoneForm>('PhoneNumberCannotEmpty', ({ phoneNo }) => !phoneNo), smsRule];

const rebindRules = [
  rule<PhoneForm>('oldPhoneNumberCannotEmpty', ({ oldPhoneNo }) => !oldPhoneNo),
  rule<PhoneForm>('newPhoneNumberCannotEmpty', ({ phoneNo }) => !phoneNo),
  rule<PhoneForm>('newPhoneNumberOldPhoneNumberNotSame', ({ oldPhoneNo, phoneNo }) => phoneNo === oldPhoneNo),
  smsRule,
];

export function verificationPhoneNum(form: PhoneForm): PhoneChange | undefined {
  const { oldPhoneNo, phoneNo, phoneAreaCode, smsCode = '' } = form;
  if (!passes(oldPhoneNo === undefined ? bindRules : rebindRules, form)) return undefined;
  return { 'search.contactValue': phoneNo, code: smsCode, oldPhone: oldPhoneNo ?? '', phoneAreaCode };
}

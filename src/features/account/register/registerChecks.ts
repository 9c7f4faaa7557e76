import type { Check } from '@/common/components/form/checks';
import { regRealName } from '@/common/tools/regRealName';
import { t } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/TextKey';

type MessageOf<Key> = Key extends `view.container.account.register.${infer Name}` ? Name : never;
type Message = MessageOf<TextKey>;

/** A filled form as the checks ask it. */
export interface FilledForm {
  /** What was entered in a field, "" when nothing was. */
  value(name: string): string;
  /** Whether the field must be filled. */
  needs(name: string): boolean;
  /** The site confirms phone numbers by a text message. */
  isPhone: boolean;
}

const check = (message: Message, fails: Check<FilledForm>['fails']): Check<FilledForm> => ({
  message: () => t(`view.container.account.register.${message}`),
  fails,
});

const filled = (name: string, message: Message) =>
  check(message, ({ needs, value }) => needs(name) && !value(name));

const written = (name: string, pattern: RegExp, message: Message) =>
  check(message, ({ needs, value }) => needs(name) && !pattern.test(value(name)));

/** A security password that was entered counts, so it is confirmed whether or not it had to be there. */
const setsSecurityPassword = ({ value, needs }: FilledForm) =>
  Boolean(value('paymentPassword')) || needs('againPassword');

/** In the order in which the member is told. What may stay empty is mostly taken as it is. */
export const registerChecks: readonly Check<FilledForm>[] = [
  filled('regCode', 'pleaseEnterRecommendationCode'),
  written('regCode', /^[0-9a-zA-Z]+$/, 'pleaseEnterTheCorrectIntroducerInvitationCode'),
  filled('username', 'pleaseEnterUserName'),
  written('username', /^\w{4,15}$/, 'userNameIsDigitsAndLetters'),
  filled('password', 'pleaseEnterPassword'),
  written('password', /^[a-z0-9.@!#$%^&*()]{6,20}$/i, 'thePasswordIsDigitsCharactersAndSpecialSymbols'),
  filled('confirmPassword', 'pleaseEnterYourPasswordAgain'),
  check(
    'inconsistentPasswordInputTwice',
    ({ needs, value }) => needs('confirmPassword') && value('confirmPassword') !== value('password'),
  ),
  filled('realName', 'pleaseEnterYourRealName'),
  check(
    'realNameLengthRangesFromCharacters',
    ({ value }) => value('realName') !== '' && !regRealName(value('realName')),
  ),
  filled('110', 'pleaseEnterPhone'),
  check(
    'pleaseEnterPhoneVerificationCode',
    ({ isPhone, needs, value }) =>
      isPhone && !value('phoneCode') && (needs('phoneCode') || value('110') !== ''),
  ),
  filled('201', 'pleaseInputYourEmail'),
  filled('301', 'pleaseEnterTheQQNumber'),
  filled('paymentPassword', 'pleaseEnterSecurityPassword'),
  written('paymentPassword', /^\d{6}$/, 'securityPasswordMustBeSixDigits'),
  check(
    'pleaseEnterSecurityPasswordAgain',
    (form) => setsSecurityPassword(form) && !form.value('confirmPermissionPwd'),
  ),
  check(
    'inconsistentTwoSecurityPasswordEntries',
    (form) =>
      setsSecurityPassword(form) && form.value('confirmPermissionPwd') !== form.value('paymentPassword'),
  ),
  filled('sex', 'pleaseSelectGender'),
  filled('defaultLocale', 'pleaseSelectTheMainLanguage'),
  filled('mainCurrency', 'pleaseSelectCurrency'),
  filled('birthday', 'pleaseChooseBirthday'),
  filled('securityIssues', 'pleaseSelectSecurityQuestion'),
  check(
    'pleaseEnterSecurityIssuesAnswer',
    ({ needs, value }) => !value('answer') && (needs('securityIssues') || value('securityIssues') !== ''),
  ),
  filled('304', 'pleaseEnterTheMicrocode'),
  filled('305', 'pleaseEnterZaloAccount'),
  filled('306', 'pleaseEnterLineID'),
  filled('verificationCode', 'pleaseEnterVerificationCode'),
];

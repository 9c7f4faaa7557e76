/*
 * Maps the names of form fields to translation keys and resolves them to a label and a
 * placeholder. The texts are looked up on each call, not when the module loads, so they come in
 * the language in use at that moment.
 */
import { t } from '@/core/i18n/i18n';
import type { registerPage } from '@/i18n/zh-CN/registerPage';

/**
 * Taken from the keys of the Chinese texts, so an entry in the table below that names a missing
 * key does not compile.
 */
type Name = keyof typeof registerPage;

/** The fields that the app has words for: what each is called and what it asks for. */
const texts: Partial<Record<string, [label: Name, placeholder: Name]>> = {
  regCode: ['referralCode', 'pleaseEnterTheRecommendationCode'],
  username: ['theUserName', 'numbersAndLetters'],
  password: ['password', 'numericCharactersAndSpecialSymbols'],
  confirmPassword: ['confirmPassword', 'pleaseEnterYourLoginPasswordAgain'],
  realName: ['realName', 'sameAsYourBankAccount'],
  '110': ['phone', 'pleaseEnterPhone'],
  phoneCode: ['mobilePhoneVerificationCode', 'pleaseEnterVerificationCode'],
  '201': ['email', 'pleaseEnterEmailAddress'],
  '301': ['QQ', 'pleaseEnterQQ'],
  '304': ['weChat', 'pleaseEnterWeChat'],
  '305': ['zalo', 'pleaseEnterZaloAccount'],
  '306': ['line', 'pleaseEnterLineID'],
  paymentPassword: ['securityCode', 'pleaseEnterSixDigits'],
  confirmPermissionPwd: ['confirmPassword', 'pleaseEnterSecurityPasswordAgain'],
  securityIssues: ['securityIssues', 'pleaseSelectSecurityQuestion'],
  answer: ['answer', 'pleaseEnterSecurityIssuesAnswer'],
  sex: ['gender', 'pleaseSelectGender'],
  birthday: ['birthday', 'pleaseChooseBirthday'],
  defaultLocale: ['mainLanguage', 'pleaseSelectTheMainLanguage'],
  mainCurrency: ['currency', 'pleaseSelectCurrency'],
  defaultTimezone: ['timeZone', 'timeZone'],
  verificationCode: ['verificationCode', 'enterVerificationCode'],
};

/** Nothing for a field that only the site knows. */
export function getText(name: string): { label: string; placeholder: string } | undefined {
  // An unknown name falls back to an empty list, which leaves both parts undefined.
  // `serviceTerms`, for one, has no entry and yields nothing.
  const [label, placeholder] = texts[name] ?? [];
  return label && placeholder
    ? {
        label: t(`view.local.registerPage.${label}`),
        placeholder: t(`view.local.registerPage.${placeholder}`),
      }
    : undefined;
}

import type { RegisterInfo } from '@/api/account';
import type { FormField, SmsField } from '@/common/components/form/formFields';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import type { RegisterFormSetup } from './describeForm';
import { getText } from './fieldTexts';

/** "GMT+08:00" reads "GMT+8"; "GMT+05:30" keeps its minutes. */
export function shortZone(timezone: string): string {
  return timezone.replace(/([+-])0(\d)/, '$1$2').replace(/:00$/, '');
}

const DAY = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})/;

/** A day that the site gives as a text or a number. Of texts, the phones' own parser reads those with dashes only. */
function dateOf(value?: number | string): Date | undefined {
  const [, year, month, day] = DAY.exec(String(value))?.map(Number) ?? [];
  if (year && month && day) return new Date(year, month - 1, day);
  return value ? new Date(value) : undefined;
}

type Kind = FormField extends infer Field
  ? Field extends FormField
    ? Omit<Field, 'name' | 'title'>
    : never
  : never;

/** What each field is, where it is more than a line of text. */
function kindOf(
  name: string,
  { params, areaCodes, selectOption }: RegisterInfo,
  send: SmsField['send'],
): Kind {
  switch (name) {
    case 'regCode':
      return { fixed: LMSiteInfo().recommendUserInputCode };
    case 'password':
    case 'confirmPassword':
      return { kind: 'hidden', hasEye: true, autoComplete: 'new-password' };
    case 'paymentPassword':
    case 'confirmPermissionPwd':
      return { kind: 'hidden' };
    case '110':
      return { kind: 'phone', areaCodes };
    case 'phoneCode':
      return {
        kind: 'sms',
        phone: '110',
        send,
        buttonText: t('view.local.registerPage.getVerificationCode'),
      };
    case 'birthday':
      return { kind: 'date', minDate: dateOf(params?.minDate), maxDate: dateOf(params?.maxDate) };
    case 'sex':
    case 'defaultLocale':
    case 'mainCurrency':
    case 'securityIssues':
      return {
        kind: 'choice',
        options: (selectOption?.[name] ?? []).map(({ text, value }) => ({ label: text, value })),
      };
    case 'defaultTimezone':
      return { fixed: shortZone(params?.timezone || '-') };
    case 'verificationCode':
      return {
        kind: 'captcha',
        path: '/mobile-api/captcha/pmregister.html?t=',
        width: 70,
      };
    default:
      return {};
  }
}

/** The form's rows. A field that the app has never heard of is a line of text without a title. */
export function registerFields(
  { registerField, requiredJson, data }: RegisterFormSetup,
  send: SmsField['send'],
): FormField[] {
  return registerField
    .filter((name) => name !== 'serviceTerms')
    .map((name) => {
      const { label = '', placeholder = '' } = getText(name) ?? {};
      const isRequired = requiredJson.includes(name);
      return { name, title: label, placeholder, isRequired, ...kindOf(name, data, send) };
    });
}

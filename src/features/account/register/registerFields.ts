/*
 * Turns the described form into rows that the form component can draw. Each name gets its texts
 * from `getText`, its requirement from the derived list and its kind from `kindOf`, which reads
 * options, area codes and date limits out of the server's data. The order of the names is kept.
 */
import type { RegisterInfo } from '@/api/account';
import type { FormField, SmsField } from '@/common/components/form/formFields';
import { formatToSiteDate } from '@/common/tools/formatDate';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import type { RegisterFormSetup } from './describeForm';
import { getText } from './fieldTexts';

/** "GMT+08:00" reads "GMT+8"; "GMT+05:30" keeps its minutes. */
function shortZone(timezone: string): string {
  // "GMT+08:00" first becomes "GMT+8:00", then loses ":00". "GMT+10:00" has no leading zero to
  // lose and ends as "GMT+10".
  return timezone.replace(/([+-])0(\d)/, '$1$2').replace(/:00$/, '');
}

/**
 * The conditional type applies `Omit` to each member of the union separately. Used on the union as
 * a whole, `Omit` would keep only the properties that all kinds share.
 */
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
      // `registerBody` prefers this same code to a typed one, so what the row shows and what is
      // sent agree.
      return { fixed: LMSiteInfo().recommendUserInputCode };
    case 'password':
    case 'confirmPassword':
      return { kind: 'hidden', hasEye: true, autoComplete: 'new-password' };
    case 'paymentPassword':
    case 'confirmPermissionPwd':
      return { kind: 'hidden' };
    case '110':
      return { kind: 'phone', areaCodes: recordsIn(areaCodes) };
    case 'phoneCode':
      return {
        kind: 'sms',
        phone: '110',
        send,
        buttonText: t('view.local.registerPage.getVerificationCode'),
      };
    case 'birthday': {
      // A missing, empty or zero limit means no limit, and an empty time zone is passed on as
      // undefined.
      const dayOf = (limit?: number | string) =>
        limit ? formatToSiteDate(limit, params?.timezone || undefined, 0, true) : undefined;
      return { kind: 'date', minDate: dayOf(params?.minDate), maxDate: dayOf(params?.maxDate) };
    }
    case 'sex':
    case 'defaultLocale':
    case 'mainCurrency':
    case 'securityIssues':
      return {
        kind: 'choice',
        options: recordsIn(selectOption?.[name]).map(({ text, value }) => ({ label: text, value })),
      };
    case 'defaultTimezone':
      // Without a time zone the row shows "-", which `shortZone` leaves unchanged.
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
  // The terms are named under the form, so they get no row.
  return registerField
    .filter((name) => name !== 'serviceTerms')
    .map((name) => {
      const { label = '', placeholder = '' } = getText(name) ?? {};
      const isRequired = requiredJson.includes(name);
      return { name, title: label, placeholder, isRequired, ...kindOf(name, data, send) };
    });
}

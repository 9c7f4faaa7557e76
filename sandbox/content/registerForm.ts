/*
 * Puts together what the sign-up page needs: the fields, the required ones, the choices and the
 * limits. The settings pick the short or the long form, and one key reads both field tables. The
 * chosen currency also decides the time zone and the home passed on for the area codes.
 */
import type { RegisterInfo } from '../../src/api/account.ts';
import type { Settings } from '../state/Settings.ts';
import { areaCodes } from './areaCodes.ts';
import { currencies } from './currencies.ts';
import { languages } from './languages.ts';
import { say } from './say.ts';

/**
 * Order matters: ids are given by place, from 1, so 'username' is 1 in the short form and 2 in the
 * long one.
 */
const FIELDS: Record<Settings['registerForm'], string[]> = {
  short: ['username', 'password', '110', 'regCode', 'serviceTerms'],
  long: [
    'regCode',
    'username',
    'password',
    'realName',
    '110',
    '201',
    '304',
    'sex',
    'birthday',
    'mainCurrency',
    'defaultLocale',
    'defaultTimezone',
    'paymentPassword',
    'securityIssues',
    'verificationCode',
    'serviceTerms',
  ],
};

/**
 * Each name must also stand in FIELDS under the same form, or a field would be demanded that isn't
 * listed there.
 */
const REQUIRED: Record<Settings['registerForm'], string[]> = {
  short: ['username', 'password', '110'],
  long: ['username', 'password', 'realName', '110', 'mainCurrency', 'paymentPassword', 'verificationCode'],
};

/**
 * A question's value is its place, '1' to '3'. Add new ones at the end, or the values of the
 * others shift.
 */
const QUESTIONS: [chinese: string, english: string][] = [
  ['您的第一所学校叫什么？', 'What was your first school called?'],
  ['您儿时最好的朋友是谁？', 'Who was your best friend as a child?'],
  ['您第一次出海是在哪里？', 'Where did you first go to sea?'],
];

const ADULT = 18;

/** What a newcomer has to fill in. */
export function registerForm(settings: Settings, locale?: string): RegisterInfo {
  const currency = currencies[settings.currency];
  const youngest = new Date();
  // Worked out at each call, so the latest birthday allowed moves on with the clock.
  youngest.setFullYear(youngest.getFullYear() - ADULT);
  return {
    field: FIELDS[settings.registerForm].map((name, index) => ({ id: index + 1, name })),
    requiredJson: REQUIRED[settings.registerForm],
    selectOption: {
      sex: [
        { text: say(locale, '男', 'Male'), value: 'male' },
        { text: say(locale, '女', 'Female'), value: 'female' },
      ],
      mainCurrency: [{ text: say(locale, ...currency.name), value: settings.currency }],
      defaultLocale: languages.map(([value, text]) => ({ text, value })),
      securityIssues: QUESTIONS.map((question, index) => ({
        text: say(locale, ...question),
        value: String(index + 1),
      })),
    },
    signUpDataMap: {},
    params: {
      phoneRegTip: settings.textMessages
        ? say(
            locale,
            '请填写常用手机号，验证码将以短信发送；手机号可用于找回密码。',
            'Use a phone at hand: it receives a code now, and helps when you forget your password.',
          )
        : '',
      timezone: currency.timezone,
      minDate: '1930-01-01',
      maxDate: youngest.getTime(),
    },
    areaCodes: areaCodes(currency.home, locale),
    isPhone: settings.textMessages,
  };
}

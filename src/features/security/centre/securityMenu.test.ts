/*
 * Checks which entries the security menu lists for a member, which action each offers, and which
 * accounts the picker proposes. Users are built from just the fields that matter here, and each
 * entry is boiled down to its value and action.
 */
import type { UserRecord } from '@/store/slices/user';
import { accountChoices, actionOf, securityMenu } from './securityMenu';

const bound = { bankcardNumber: '6222' };
/**
 * The menu drops "pix" even when bound and "velqa" because it has no account, while "USDT" stays
 * without one and offers setup.
 */
const bankCards = [
  { code: 'bank', name: 'Card', bankCardInfo: bound },
  { code: 'pix', name: 'Pix', bankCardInfo: bound },
  { code: 'velqa', name: 'Velqa' },
  { code: 'druskbi', name: 'Druskbi', bankCardInfo: bound },
  { code: 'USDT', name: 'USDT', bankCardInfo: null },
];
/**
 * Makes the menu show the single "account" entry in place of the list.
 */
const integrated = { IsWithdrawIntegration: true, IsWithdrawIntegrationBinded: false };

const menu = (fields: object) => {
  const user = { bankCards: [], IntegratedBankList: [], ...fields } as unknown as UserRecord;
  // The last part of the text key names the action: "view.local.securityCenter.setup" becomes
  // "setup".
  return securityMenu(user).map((entry) => `${entry.value} ${actionOf(entry, user).split('.').pop()}`);
};

it.each<[object, string[]]>([
  [{}, ['account setup']],
  [{ bankCards, ...integrated }, ['account setup']],
  [{ bankCards }, ['bank check', 'druskbi check', 'USDT setup']],
  [
    { bankCards, ...integrated, IsWithdrawIntegrationBinded: true, isThirdPartyLogin: true },
    ['bank check', 'druskbi check', 'USDT setup', 'bindSocialLogin setup'],
  ],
])('lists for %j, after the three that everybody has, %j', (fields, later) => {
  expect(menu(fields)).toEqual([
    'changeLoginPwd modify',
    'setSecurityPwd setup',
    'bindPhone setup',
    ...later,
  ]);
});

it('offers a bank card behind the other accounts, under the name that the member knows', () => {
  const IntegratedBankList = ['bank', 'pix', 'USDT'].map((type) => ({
    type,
    value: type,
    text: type,
    label: type,
  }));
  const user = { bankCards, IntegratedBankList, ...integrated } as unknown as UserRecord;
  expect(accountChoices(user).map(({ text, type }) => [text, type])).toEqual([
    ['USDT', 'USDT'],
    ['Card', 'bank'],
  ]);
});

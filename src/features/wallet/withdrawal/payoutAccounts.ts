import type { BankCardEntry, BankOption, BoundBankCard } from '@/api/types';
import type { UserRecord } from '@/store/slices/user';

// The ways to be paid out, and the account that each pays to.

/** What of the member's record says how accounts are bound. */
export type Integration = Pick<UserRecord, 'IsWithdrawIntegration' | 'IsWithdrawIntegrationBinded'>;

/** The site pays to one account of any kind, and the member has still to choose which. */
export const isChoosing = (user: Integration): boolean =>
  Boolean(user.IsWithdrawIntegration && !user.IsWithdrawIntegrationBinded);

/** What the member is paid to in this way. While there is a choice, what is on record counts for nothing. */
export function accountOf({ bankCardInfo }: BankCardEntry, user: Integration): BoundBankCard | undefined {
  const isBound = Object.values(bankCardInfo ?? {}).some(Boolean);
  return bankCardInfo && isBound && !isChoosing(user) ? bankCardInfo : undefined;
}

/** A Pix key needs no form of its own: the first withdrawal binds it. */
export const needsBinding = (entry: BankCardEntry, user: Integration): boolean =>
  entry.code !== 'pix' && !accountOf(entry, user);

const LONGEST = 30;

/** The account as its row shows it. */
export function accountText(
  code: string,
  { bankcardNumName = '', bankcardNumber = '' }: BoundBankCard,
): string {
  if (code === 'bank') return `${bankcardNumName} ${bankcardNumber}`.trim();
  return bankcardNumber.length > LONGEST ? `${'*'.repeat(20)}${bankcardNumber.slice(-4)}` : bankcardNumber;
}

const EXPLAINED = ['velqa', 'druskbi', 'velqapay', 'yorvaskzhifu_ybi'];

/** The page on which these wallets show what is in them. */
export const walletPage = ({ code, logUrl, name }: BankCardEntry) =>
  EXPLAINED.includes(code) && logUrl ? { link: logUrl, title: name } : undefined;

/** What can be chosen where the site pays to one account alone: all banks count as one choice, the last. */
export function integratedList(options: readonly BankOption[], ways: readonly BankCardEntry[]): BankOption[] {
  const bank = ways.find(({ code }) => code === 'bank');
  return [
    ...options.filter(({ type }) => type !== 'bank'),
    ...(bank ? [{ text: bank.name, type: 'bank', value: bank.name }] : []),
  ];
}

/** The way to pay that such a choice stands for. */
export const wayOfChoice = ({ type, value }: BankOption, ways: readonly BankCardEntry[]) =>
  ways.find(({ code }) => code === (type === 'bank' ? 'bank' : value));

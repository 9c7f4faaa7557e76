import type { MemberRecord } from '@/api/types';
import { recordsIn, textIn, withLists } from '@/core/http/read';

/** Texts of the member's own fields. */
const TEXTS = ['username', 'nickname', 'realName', 'realname', 'phone', 'phoneAreaCode', 'avatarUrl'];

function withTexts<Type extends object>(record: Type, names = Object.keys(record)): Type {
  const read = ([name, value]: [string, unknown]) =>
    names.includes(name) && (typeof value === 'number' || value === null)
      ? [name, textIn(value)]
      : [name, value];
  return Object.fromEntries(Object.entries(record).map(read)) as Type;
}

/**
 * The member's record as the app reads it. Sites write a name or an account that is all digits as a number, and one
 * that is missing as `null`: here both are texts. Lists are lists, also where a site has nothing to put into them.
 */
export const readMember = ({ user, bankCards, ...record }: MemberRecord): MemberRecord => ({
  ...withLists(record, 'bankList', 'IntegratedBankList', 'thirdPartyLoginParam'),
  ...(user && { user: withTexts(user, TEXTS) }),
  bankCards: recordsIn(bankCards).map((entry) => ({
    ...withLists(entry, 'idCardsPattern', 'pixPattern'),
    bankPattern: entry.bankPattern && withLists(entry.bankPattern, 'protocols'),
    bankCardInfo: entry.bankCardInfo && withTexts(entry.bankCardInfo),
  })),
});

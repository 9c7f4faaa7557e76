/*
 * Gives the member's record, shows how their money is spread over the providers' purses, and
 * brings it back to the main one. A recovery moves money twice in the ledger: at once from the
 * purse to `transferring`, and later from there to `main`. In between, `searchHandlingFunds` shows
 * it as on its way.
 */
import type { ApiWalletRecord } from '../../src/api/types.ts';
import { providers, providerWith } from '../content/games/catalogue.ts';
import { entranceOf } from '../content/games/entrances.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { memberRecord } from './memberRecord.ts';
import { type ApiTable, forMembers, ok, refused } from './types.ts';
import { frozen } from './withdrawal.ts';

const walletsOf = ({ ledger }: Member, locale?: string): ApiWalletRecord[] =>
  providers.map(({ id, name, english }) => ({
    apiId: id,
    apiName: say(locale, name, english),
    balance: asAmount(ledger.of(`provider:${id}`)),
    status: entranceOf(id) === 'closed' ? say(locale, '维护中', 'Being repaired') : '',
  }));

/** The providers take their time, and the answer doesn't wait for them. */
const ARRIVES_AFTER = 2000;

/** The member's record and where the member's money is. */
export const userInfo: ApiTable = {
  '/mobile-api/v5/userInfoOrigin/getUserInfo.html': forMembers((call) => ok(memberRecord(call))),
  '/mobile-api/v5/userInfoOrigin/getUserAssert.html': forMembers(({ member, fields }) =>
    ok({
      apis: walletsOf(member, fields.locale),
      assets: asAmount(member.ledger.total()),
      balance: asAmount(member.balance),
    }),
  ),
  '/mobile-api/v5/userInfoOrigin/searchHandlingFunds.html': forMembers(({ member }) => ({
    ...ok({}),
    transferSum: asAmount(member.ledger.of('transferring')),
    withdrawSum: asAmount(member.ledger.of('withdrawing')),
  })),
  '/game-api/v5/mineOrigin/recovery.html': forMembers((call) => {
    const { member, fields, state } = call;
    const one = fields['search.apiId'];
    if (one && !providerWith(one)) {
      return refused('1002', say(fields.locale, '游戏平台不存在', 'No such provider'));
    }
    if (member.hold === '1101') return frozen(call);
    const { ledger } = member;
    // With no `search.apiId`, this empties each purse that the ledger lists.
    for (const apiId of one ? [Number(one)] : ledger.providers()) {
      const purse = `provider:${apiId}` as const;
      // The sum is read once and kept for both moves, so what arrives is what left, even if the
      // purse fills again meanwhile. Both moves carry the same `about`, which ties them together.
      const sum = ledger.of(purse);
      const about = `T${state.nextId()}`;
      ledger.move('transfers', sum, { from: purse, to: 'transferring', about });
      // `unref` keeps a waiting transfer from holding the process open.
      setTimeout(() => {
        ledger.move('transfers', sum, { from: 'transferring', to: 'main', about });
      }, ARRIVES_AFTER).unref();
    }
    return ok({});
  }),
};

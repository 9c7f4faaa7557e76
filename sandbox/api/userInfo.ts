import type { ApiWalletRecord } from '../../src/api/types.ts';
import { providers, providerWith } from '../content/games/catalogue.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { memberRecord } from './memberRecord.ts';
import { type ApiTable, forMembers, ok, refused } from './types.ts';

const walletsOf = ({ wallets }: Member, locale?: string): ApiWalletRecord[] =>
  providers.map(({ id, name, english }) => ({
    apiId: id,
    apiName: say(locale, name, english),
    balance: asAmount(wallets.get(id) ?? 0),
    status: '',
  }));

const sum = (values: Iterable<number>) => [...values].reduce((total, value) => total + value, 0);

/** The providers take their time, and the answer doesn't wait for them. */
const ARRIVES_AFTER = 2000;

/** The member's record and where the member's money is. */
export const userInfo: ApiTable = {
  '/mobile-api/v5/userInfoOrigin/getUserInfo.html': forMembers((call) => ok(memberRecord(call))),
  '/mobile-api/v5/userInfoOrigin/getUserAssert.html': forMembers(({ member, fields }) =>
    ok({
      apis: walletsOf(member, fields.locale),
      assets: asAmount(member.balance + member.transferring + sum(member.wallets.values())),
      balance: asAmount(member.balance),
    }),
  ),
  '/mobile-api/v5/userInfoOrigin/searchHandlingFunds.html': forMembers(({ member }) => ({
    ...ok({}),
    transferSum: asAmount(member.transferring),
    withdrawSum: asAmount(member.withdrawing),
  })),
  '/mobile-api/v5/withdrawOrigin/getWithDraw.html': forMembers(({ member, fields }) =>
    ok({
      totalBalance: asAmount(member.balance),
      rank: { withdrawMinNum: 100, withdrawMaxNum: 50_000 },
      token: '',
      withdrawExplain: say(
        fields.locale,
        '<p>单笔提款 100 至 50000 元，每日可提款 5 次，平均 5 分钟到账。</p>',
        '<p>¥100 to ¥50,000 at a time, five times a day; it takes about 5 minutes.</p>',
      ),
      withdrawAuditCompletion: true,
    }),
  ),
  '/game-api/v5/mineOrigin/recovery.html': forMembers(({ member, fields }) => {
    const one = fields['search.apiId'];
    if (one && !providerWith(one)) {
      return refused('1002', say(fields.locale, '游戏平台不存在', 'No such provider'));
    }
    const ids = one ? [Number(one)] : [...member.wallets.keys()];
    const handedOver = sum(ids.map((apiId) => member.wallets.get(apiId) ?? 0));
    for (const apiId of ids) member.wallets.delete(apiId);
    member.transferring += handedOver;
    setTimeout(() => {
      member.transferring -= handedOver;
      member.balance += handedOver;
    }, ARRIVES_AFTER).unref();
    return ok({});
  }),
  '/mobile-api/v5/mineOrigin/getUnReadCount.html': forMembers(({ member }) =>
    ok({ sysMessageUnReadCount: member.unread.notices, advisoryUnReadCount: member.unread.messages }),
  ),
};

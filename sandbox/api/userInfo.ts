import type { ApiWalletRecord, MemberRecord } from '../../src/api/types.ts';
import { providers, providerWith } from '../content/games/catalogue.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { type ApiTable, forMembers, ok, refused } from './types.ts';

const memberRecord = (member: Member): MemberRecord => ({
  user: {
    username: member.username,
    nickname: member.nickname || false,
    realName: member.realName,
    realname: member.realName,
    guestPlayer: member.guest,
    hasBank: false,
    hasPhone: false,
    hasPermissionPwd: false,
    isSafePassword: false,
    isBit: false,
    isCash: true,
    canWithdrawal: !member.guest,
    avatarUrl: '',
    loginTime: member.signedInAt,
    lastLoginTime: member.signedInBefore,
    userSex: '',
  },
  bankCards: [{ code: 'bank', name: '银行卡', bankCardInfo: null }],
  bankcard: {},
  bankList: [],
  isOpen: false,
  isSign: false,
  isThirdPartyLogin: false,
  isFirstRecharge: member.balance === 0,
  isNewRegister: false,
  isShowAbout: true,
  changePhoneSwitch: true,
  vipEquitySwitch: true,
  vipGrad: 'VIP1',
  vipGradCode: 'VIP1',
  totalDeposit: 0,
  realTimeRakebackSwitch: 1,
  currencyCode: 'CNY',
  timezone: 'GMT+08:00',
  digiccyAmountScale: {},
  thirdPartyLoginParam: [],
});

const walletsOf = ({ wallets }: Member, locale?: string): ApiWalletRecord[] =>
  providers.map(({ id, name, english }) => ({
    apiId: id,
    apiName: say(locale, name, english),
    balance: asAmount(wallets.get(id) ?? 0),
    status: '',
  }));

const sum = (values: Iterable<number>) => [...values].reduce((total, value) => total + value, 0);

/** The member's record and where the member's money is. */
export const userInfo: ApiTable = {
  '/mobile-api/v5/userInfoOrigin/getUserInfo.html': forMembers(({ member }) => ok(memberRecord(member))),
  '/mobile-api/v5/userInfoOrigin/getUserAssert.html': forMembers(({ member, fields }) =>
    ok({
      apis: walletsOf(member, fields.locale),
      assets: asAmount(member.balance + sum(member.wallets.values())),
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
    for (const apiId of one ? [Number(one)] : [...member.wallets.keys()]) {
      member.balance += member.wallets.get(apiId) ?? 0;
      member.wallets.delete(apiId);
    }
    return ok({});
  }),
  '/mobile-api/v5/mineOrigin/getUnReadCount.html': forMembers(({ member }) =>
    ok({ sysMessageUnReadCount: member.unread.notices, advisoryUnReadCount: member.unread.messages }),
  ),
};

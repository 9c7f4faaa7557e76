import type { MemberSeed } from '../state/Members.ts';

export interface DemoMember extends MemberSeed {
  /** What the account is good for. */
  purpose: string;
}

/** Accounts to try the app with. */
export const demoMembers: DemoMember[] = [
  {
    purpose: '资料齐全：手机、安全密码、银行卡与余额',
    username: 'demo88',
    password: 'demo8888',
    securityPassword: '888888',
    nickname: '海风',
    realName: '林海风',
    phone: { areaCode: '+86', number: '13800138088' },
    payoutAccounts: {
      bank: {
        realName: '林海风',
        bankName: 'whale_bank',
        bankcardNumber: '6222021234567888088',
        bankId: '',
        bankAccount: '6222021234567888088',
        bankDeposit: '鲸湾支行',
      },
    },
    balance: 1_288_650,
    wallets: { 11: 35_000, 21: 128_050, 41: 6_600 },
    unread: { notices: 3, messages: 1 },
  },
  { purpose: '新会员：什么都还没有绑定', username: 'newbie1', password: 'newbie111', nickname: '小鲸' },
  {
    purpose: '登录时须核对真实姓名（陈若帆）',
    username: 'named66',
    password: 'named6666',
    realName: '陈若帆',
    hurdle: 'realName',
    balance: 50_000,
  },
  {
    purpose: '异地登录，须再次验证（周望舒）',
    username: 'away66',
    password: 'away6666',
    realName: '周望舒',
    hurdle: 'unusualPlace',
    balance: 50_000,
  },
  {
    purpose: '旧站会员，首次登录须完成拼图',
    username: 'old66',
    password: 'old66666',
    realName: '吴旧帆',
    hurdle: 'importPlayer',
    balance: 50_000,
  },
];

import type { MemberSeed } from '../state/Members.ts';

/** Accounts to try the app with. */
export const demoMembers: MemberSeed[] = [
  {
    username: 'demo88',
    password: 'demo8888',
    nickname: '海风',
    realName: '林海风',
    balance: 1_288_650,
    wallets: { 11: 35_000, 21: 128_050, 41: 6_600 },
    unread: { notices: 3, messages: 1 },
  },
  { username: 'newbie1', password: 'newbie111', nickname: '小鲸' },
];

/*
 * Lists ready-made accounts, each of which puts the app into a state worth trying: full records,
 * funds frozen, a withdrawal on its way, an unfinished audit, or a hurdle at sign-in. A row is
 * mostly plain seed values. What needs orders, bets or ledger entries is left to its `past`, which
 * takes the site's state and the member and so can run only once both exist. Balances and sums are
 * in cents.
 */
import type { Member, MemberSeed } from '../state/Members.ts';
import type { SiteState } from '../state/SiteState.ts';
import type { CurrencyCode } from './currencies.ts';
import { twoMonths } from './history.ts';
import { pastEnquiries } from './messages.ts';
import { pastNotices } from './notices.ts';

export interface DemoMember extends MemberSeed {
  /** What the account is good for. */
  purpose: string;
  /**
   * For signing in. The `securityPassword` of the seed is another one and is asked for when money
   * is withdrawn.
   */
  password: string;
  /** The site must use this one for the account to make sense. */
  currency?: CurrencyCode;
  /** What has happened to the account before. */
  past?(state: SiteState, member: Member): void;
}

const HOUR = 3_600_000;

/**
 * Fills in the fields that the demo cards have in common. The number goes in twice, as
 * `bankcardNumber` and as `bankAccount`, and the branch is the same for each card.
 */
const card = (realName: string, bankName: string, bankcardNumber: string) => ({
  realName,
  bankName,
  bankcardNumber,
  bankId: '',
  bankAccount: bankcardNumber,
  bankDeposit: '鲸湾支行',
});

/** A deposit of 5000 with its bonus, of which too little has been bet. */
function depositWithOffer(state: SiteState, member: Member): void {
  const { orders } = state;
  // In cents: 500,000 is the deposit of 5000, and the 2,500 of `fee` is added to it, not taken
  // off, which makes 502,500 arrive. The bets asked for, 1,530,000, are three times the deposit
  // and bonus together: 3 × (500,000 + 10,000).
  const order = orders.deposit(member, {
    channel: 'company',
    method: 201,
    sum: 500_000,
    fee: 2500,
    purse: 'main',
    arrives: 502_500,
    offer: { id: '5102', bonus: 10_000, audit: 1_530_000 },
    payer: {},
  });
  // Without an order there is nothing to approve or to date back, and the account simply stays
  // without a past.
  if (!order) return;
  orders.approve(order.no);
  const at = Date.now() - 20 * HOUR;
  // Both times are moved back 20 hours once the order is approved. The bet below is then an hour
  // younger than the deposit and still lies 19 hours in the past.
  Object.assign(order, { at, doneAt: at });
  // Winning exactly the stake leaves the member neither richer nor poorer. The 180,000 bet falls
  // far short of the 1,530,000 asked for, which keeps the audit open.
  member.bets.push({
    id: state.nextId(),
    apiId: 22,
    gameId: 2201,
    stake: 180_000,
    won: 180_000,
    at: at + HOUR,
  });
}

function runningWithdrawal({ orders }: SiteState, member: Member): void {
  // The fee follows the bank rate of 2 thousandths: 80,000 × 2 / 1000 = 160, so 79,840 is paid. It
  // is worked out by hand here and has to be changed along with the rate in the withdrawal code.
  const [sum, counterFee] = [80_000, 160];
  const fees = { counterFee, administrativeFee: 0, deductFavorable: 0, pays: sum - counterFee };
  // Expects a bank card among the seed's payout accounts; without one the order would carry an
  // empty account.
  const account = member.payoutAccounts.get('bank')?.bankcardNumber ?? '';
  // The order is placed but not approved, so it stays open and the withdrawal page answers with
  // 1100. The seed's balance must cover the 80,000.
  orders.withdraw(member, { way: 'bank', account, sum, ...fees });
}

/** Accounts to try the app with. */
export const demoMembers: DemoMember[] = [
  {
    purpose: '资料齐全：手机、安全密码、银行卡、余额，与两个月的投注和资金记录',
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
    favourites: [2101, 1101, 4103, 2206, 5102, 7101],
    past(state, member) {
      twoMonths(state, member);
      state.friends.addPast(member);
      // Replaces the member's notices, as the next line does the enquiries. Both are given a
      // function instead of an id, so they can draw as many ids as they need from the site's own
      // counter.
      member.mail.notices = pastNotices(() => state.nextId());
      member.mail.enquiries = pastEnquiries(() => state.nextId());
    },
  },
  {
    purpose: '所有提款方式均已绑定，持有平台币 500 枚（安全密码 666666）',
    username: 'bound66',
    password: 'bound6666',
    securityPassword: '666666',
    nickname: '满帆',
    realName: '沈满帆',
    phone: { areaCode: '+86', number: '13800138066' },
    payoutAccounts: {
      bank: card('沈满帆', 'harbour_bank', '6217001234567866066'),
      USDT: {
        realName: '沈满帆',
        bankName: 'USDT',
        bankcardNumber: 'TSandboxDemoMemberDoNotPay11111111',
        digiccyProtocol: 'TRC20',
      },
      BTC: { realName: '沈满帆', bankName: 'BTC', bankcardNumber: '1SandboxDemoMemberDoNotPay11111111' },
      'e-cny': { realName: '沈满帆', bankName: 'e-cny', bankcardNumber: '0088006600880066' },
      velqa: { realName: '沈满帆', bankName: 'velqa', bankcardNumber: 'vq_bound66_1088' },
      pix: { realName: '沈满帆', bankName: 'PHONE', bankcardNumber: '+55-11987654321' },
    },
    balance: 6_666_600,
    wallets: { 12: 88_800 },
    // Coins are kept in hundredths like money, so 50,000 stands for the 500 coins that `purpose`
    // promises. The state isn't needed here, as the ledger belongs to the member.
    past: (_, { ledger }) => ledger.set('coins', 50_000),
  },
  {
    purpose: '资金已冻结（1101）',
    username: 'frozen66',
    password: 'frozen666',
    securityPassword: '666666',
    realName: '韩冰',
    payoutAccounts: { bank: card('韩冰', 'tide_bank', '6230001234567866001') },
    hold: '1101',
    balance: 300_000,
  },
  {
    purpose: '有一笔提款正在处理（1100），可在上方通过或拒绝',
    username: 'wait66',
    password: 'wait66666',
    securityPassword: '666666',
    realName: '林等潮',
    payoutAccounts: { bank: card('林等潮', 'islands_bank', '6225001234567866002') },
    balance: 500_000,
    past: runningWithdrawal,
  },
  {
    purpose: '稽核未完成：存款与优惠的流水还不够（1102）',
    username: 'audit66',
    password: 'audit6666',
    securityPassword: '666666',
    realName: '贺流水',
    payoutAccounts: { bank: card('贺流水', 'whale_bank', '6222001234567866003') },
    past: depositWithOffer,
  },
  {
    purpose: '越南盾会员：金额没有小数，数字货币按整盾到账（安全密码 666666）',
    currency: 'VND',
    username: 'dong66',
    password: 'dong66666',
    securityPassword: '666666',
    realName: 'Nguyen Hai',
    payoutAccounts: { bank: card('Nguyen Hai', 'whale_bank', '9704001234567866') },
    balance: 4_500_000_000,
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

/*
 * Sends deposits and withdrawals through the sandbox as a visitor would, then compares the answers
 * with the member's ledger. Requests carry decimal strings while the ledger counts hundredths, so
 * '500.00' stands against 50_000. Tests sign in through signedIn and, where a case needs it,
 * change settings, orders or bets directly in site.sandbox.state. Several end in expectAgreement,
 * which adds up the ledger's entries again and holds the purses against them.
 */
import type { Purse } from '../state/Ledger.ts';
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();

const deposits = (call: string) => `/mobile-api/v5/depositOrigin/${call}`;
const withdrawals = (call: string) => `/mobile-api/v5/withdrawOrigin/${call}`;

/**
 * Gives both sides of one person: the visitor who sends requests, and the member object in the
 * state on which their effects can be read.
 */
async function signedIn(username = 'bound66', password = 'bound6666') {
  const visitor = new Visitor(site.sandbox);
  await visitor.signIn(username, password);
  return { visitor, member: site.sandbox.state.members.named(username) as Member };
}

/** Every purse must hold what its entries say; the sum of what came from outside less what left is the total. */
function expectAgreement({ ledger }: Member) {
  const purses = new Map<Purse, number>();
  // What came in less what went out, in hundredths, leaving coins aside.
  let outside = 0;
  for (const { from, to, sum, kind } of ledger.entries) {
    // An entry without from brings money in, one without to takes it out, and one with both only
    // moves it.
    if (from) purses.set(from, (purses.get(from) ?? 0) - sum);
    if (to) purses.set(to, (purses.get(to) ?? 0) + sum);
    // A move between two purses adds 0 - 0 and changes nothing here. A deposit of 50_000 without
    // from adds 50_000. Entries that touch the coins purse are skipped, as the final comparison
    // does not count coins.
    if (kind !== 'coins' && to !== 'coins' && from !== 'coins') outside += (from ? 0 : sum) - (to ? 0 : sum);
  }
  // The purse stands beside its sum so that a failure names the purse.
  for (const [purse, sum] of purses) expect([purse, ledger.of(purse)]).toEqual([purse, sum]);
  // The least of 0 and all sums is 0 only if no purse has gone below zero.
  expect(Math.min(0, ...purses.values())).toBe(0);
  // Money waiting in a withdrawal is outside total() but has not left the site, so it is added
  // back.
  expect(ledger.total() + ledger.of('withdrawing')).toBe(outside);
}

/**
 * One way to deposit, merged over a request for 500.00 by the test below.
 */
interface Example {
  account: string;
  fields?: Record<string, string>;
  /**
   * The last part of the path, passed through deposits().
   */
  payCall: string;
  /**
   * Hundredths credited on approval, after any charge or reward but without the bonus: half a per
   * cent more than 50_000 is 50_250, one per cent less is 49_500.
   */
  arrives: number;
  /** Comes on top without being asked for. */
  bonus?: number;
}

const PAYER = {
  'result.payerName': '沈满帆',
  'result.playerBank': '海港商业银行',
  'result.playerBankcardNumber': '6217****6066',
};

// The coins case replaces the usual 500.00 with 500.02: 69.64 coins at 7.18, the rate in the USDT
// quote further down, make 500.0152, rounded to hundredths.
test.each<[string, Example]>([
  [
    'online banking',
    { account: 'sid101', payCall: 'onlinePay', fields: { 'result.payerBank': 'tide_bank' }, arrives: 50_000 },
  ],
  [
    'a company transfer with half a per cent back',
    { account: 'sid201', payCall: 'companyPay', fields: PAYER, arrives: 50_250 },
  ],
  [
    'the counter',
    {
      account: 'sid901',
      payCall: 'companyPay',
      fields: { ...PAYER, 'result.payerSaveType': 'cash_machine', 'result.payerTime': '2026-12-23 08:00:00' },
      arrives: 50_000,
    },
  ],
  [
    'a code to scan, of which one per cent is charged',
    { account: 'sid302', payCall: 'scanPay', arrives: 49_500 },
  ],
  [
    'a wallet',
    {
      account: 'sid501',
      payCall: 'electronicPay',
      fields: { 'result.payerBankcard': 'wx_6688' },
      arrives: 50_000,
    },
  ],
  [
    'coins',
    {
      account: 'sid701',
      payCall: 'electronicPay',
      fields: { 'result.bitAmount': '69.64', 'result.rechargeAmount': '500.02' },
      arrives: 50_002,
      bonus: 1000,
    },
  ],
])(
  'a deposit by %s arrives once, when it is approved',
  async (_, { account, payCall, fields, arrives, bonus = 0 }) => {
    const { visitor, member } = await signedIn();
    const { state } = site.sandbox;
    // Differences are measured from here, so the test does not depend on what the member owned at
    // the start.
    const before = member.balance;
    // The case's own fields come last, so they can replace the 500.00.
    const asked = { account, 'result.rechargeAmount': '500.00', ...fields };
    const quote = await visitor.ask(deposits('seachSale'), asked);
    // Close to, not equal, because multiplying a decimal by 100 can leave a tiny remainder. The
    // quote does not include the bonus.
    expect(Number(quote.data.arrivalAmount) * 100).toBeCloseTo(arrives, 6);
    // The same deposit with 5.00 is refused, which shows that the sum is checked on submission and
    // not just in the quote.
    expect((await visitor.ask(deposits(payCall), { ...asked, 'result.rechargeAmount': '5.00' })).code).toBe(
      '1',
    );
    const { code, data } = await visitor.ask(deposits(payCall), asked);
    // The order is accepted, yet no money has arrived before the approval.
    expect([code, member.balance]).toEqual(['0', before]);

    // The first approval settles the order. A second one, or a refusal after it, returns false and
    // must not move money again.
    expect(state.orders.approve(data.transactionNo)).toBe(true);
    expect(state.orders.approve(data.transactionNo)).toBe(false);
    expect(state.orders.refuse(data.transactionNo)).toBe(false);
    expect(member.balance).toBe(before + arrives + bonus);
    expectAgreement(member);
  },
);

test('a payment page settles its order once, with the offer that was chosen', async () => {
  const { visitor, member } = await signedIn();
  const before = member.balance;
  const asked = { account: 'sid101', 'result.rechargeAmount': '1000.00', 'result.payerBank': 'whale_bank' };
  const { data: quote } = await visitor.ask(deposits('seachSale'), asked);
  // The offer is picked from the quote by its place. It is worth the 2000 hundredths, 20.00, added
  // at the end.
  const { data } = await visitor.ask(deposits('onlinePay'), { ...asked, activityId: quote.sales[1].id });
  // The link is fetched for real, so the page itself has to answer and show the sum.
  expect(await (await fetch(data.payLink)).text()).toContain('¥1,000.00');
  const ticket = new URL(data.payLink).searchParams.get('ticket') ?? '';
  const settle = async (paid: string) => (await visitor.ask('/pay/settle', { ticket, paid })).code;
  // The calls run one after the other, since each is awaited in turn: the first settles the order,
  // and the repeat and the late cancellation are both turned down.
  expect([await settle('true'), await settle('true'), await settle('false')]).toEqual(['0', '1', '1']);
  expect(member.balance).toBe(before + 100_000 + 2000);
});

test("the site's own coins are taken at once and come back with a refusal", async () => {
  const { visitor, member } = await signedIn();
  const pay = (sum: string) =>
    visitor.ask(deposits('scanPay'), { account: 'sid801', 'result.rechargeAmount': sum });
  // One hundredth more than the 50_000 coins the member holds.
  expect((await pay('500.01')).code).toBe('1');
  const { data } = await pay('200.00');
  // The 20_000 are gone before anybody approves, and there is no page to pay on.
  expect([data.payLink, member.ledger.of('coins')]).toEqual([undefined, 30_000]);
  site.sandbox.state.orders.refuse(data.transactionNo);
  expect(member.ledger.of('coins')).toBe(50_000);
  expectAgreement(member);
});

const request = { withdrawAmount: '1000', bankName: 'bank' };

test('a withdrawal takes each token once, and nothing moves before all is right', async () => {
  const { visitor, member } = await signedIn();
  const { orders } = site.sandbox.state;
  const before = member.balance;
  // Whatever is passed as more comes last, so a step can send a wrong password or add a code.
  const submit = (token: string, more = {}) =>
    visitor.ask(withdrawals('submitWithdraw'), {
      ...request,
      originPwd: '666666',
      code: '',
      'lm.token': token,
      ...more,
    });
  const { data: info } = await visitor.ask(withdrawals('getWithDraw'));

  // A wrong password uses up the token as well, and the refusal brings the next one in its data.
  let next = await submit(info.token, { originPwd: '111111' });
  expect(next.data).toMatchObject({ captcha: false });
  // The password is right this time, but the token was spent by the failed attempt.
  expect((await submit(info.token)).message).toBe('请勿重复提交');
  next = await submit(next.data.token, { originPwd: '111111' });
  // The second wrong password brings in the captcha, so from here on the right password alone is
  // not enough.
  expect(next.data.captcha).toBe(true);
  next = await submit(next.data.token);
  expect(next.message).toBe('验证码错误');
  // Four failed attempts, and the balance has not changed.
  expect(member.balance).toBe(before);

  const right = { code: await visitor.readCode('privilege') };
  // Both requests carry the same token and a right code at the same time, and just one may win.
  // The codes are sorted because either could be the one.
  const answers = await Promise.all([submit(next.data.token, right), submit(next.data.token, right)]);
  expect(answers.map(({ code }) => code).sort()).toEqual(['0', '1']);
  // The 1000 move from the balance into the withdrawing purse, where they wait as 100_000.
  expect([member.balance, member.ledger.of('withdrawing')]).toEqual([before - 100_000, 100_000]);
  // While that order is running, the withdrawal page answers 1100.
  expect((await visitor.ask(withdrawals('getWithDraw'))).code).toBe('1100');

  orders.refuse(orders.running(member)?.no ?? '');
  expect([member.balance, member.ledger.of('withdrawing')]).toEqual([before, 0]);
  expectAgreement(member);
});

test.each([
  ['bank', { counterFee: '2.00', actualWithdraw: '998.00', digiccyNum: '' }],
  [
    'USDT',
    { counterFee: '10.00', actualWithdraw: '990.00', digiccyExchangeRate: '7.18', digiccyNum: '137.88' },
  ],
  ['BTC', { actualWithdraw: '990.00', digiccyNum: '0.00214237' }],
])('the quote for %s names the fee and what is paid out', async (bankName, expected) => {
  const { visitor } = await signedIn();
  const { code, data } = await visitor.ask(withdrawals('withdrawFee'), { ...request, bankName });
  expect(code).toBe('0');
  expect(data).toMatchObject(expected);
});

// Each case brings the member into the state that earns its code: five approved withdrawals for
// 1107, a bank card changed to coral_bank for 1109.
test.each<[string, (member: Member) => void]>([
  [
    '1107',
    (member) => {
      const { orders } = site.sandbox.state;
      const fees = { counterFee: 0, administrativeFee: 0, deductFavorable: 0 };
      for (let times = 0; times < 5; times += 1) {
        // Made directly in the orders, without tokens or passwords. All fees are zero, so the sum
        // taken and the sum paid are the same 1.00.
        const order = orders.withdraw(member, { way: 'bank', account: '', sum: 100, pays: 100, ...fees });
        orders.approve(order?.no ?? '');
      }
    },
  ],
  [
    '1109',
    ({ payoutAccounts }) =>
      payoutAccounts.set('bank', { ...payoutAccounts.get('bank'), bankName: 'coral_bank' }),
  ],
])('a quote is refused with %s', async (code, prepare) => {
  const { visitor, member } = await signedIn();
  prepare(member);
  const refusal = await visitor.ask(withdrawals('withdrawFee'), request);
  // The wording is left open; there just has to be some message beside the code.
  expect([refusal.code, Boolean(refusal.message)]).toEqual([code, true]);
});

test('coins arrive in whole dong, and as diamonds in their own wallet', async () => {
  const { state } = site.sandbox;
  state.settings.currency = 'VND';
  const { visitor, member } = await signedIn('dong66', 'dong66666');
  const coins = { account: 'sid701', 'result.bitAmount': '10.01' };
  const quote = (sum: string) =>
    visitor.ask(deposits('seachSale'), { ...coins, 'result.rechargeAmount': sum });
  // A fraction of a dong is refused; the same sum without it passes on the next line.
  expect((await quote('215615.40')).code).toBe('1');
  expect((await quote('215615')).data.arrivalAmount).toBe('215615.00');
  const { data } = await visitor.ask(deposits('electronicPay'), {
    ...coins,
    'result.rechargeAmount': '215615',
    'result.walletType': 'liveWallet',
  });
  state.orders.approve(data.transactionNo);
  // The main balance stays as it was. The 215615 dong become 215_615_000 in the diamonds purse, a
  // thousand for each dong as the ledger counts them.
  expect([member.balance, member.ledger.of('diamonds')]).toEqual([4_500_000_000, 215_615_000]);
});

test('a first withdrawal to a Pix key binds it, and later ones go there whatever is sent', async () => {
  const { state } = site.sandbox;
  state.settings.currency = 'BRL';
  const { visitor, member } = await signedIn('demo88', 'demo8888');
  const pix = { bankName: 'pix', withdrawName: '林海风', pixType: 'PHONE', pixAccount: '+55-11912345678' };
  // The key is too short for a phone, so the quote is refused before anything is bound.
  const wrong = await visitor.ask(withdrawals('withdrawFee'), { ...request, ...pix, pixAccount: '+55-12' });
  expect(wrong.code).toBe('1');
  const { data: info } = await visitor.ask(withdrawals('getWithDraw'));
  const sent = { ...request, ...pix, originPwd: '888888', 'lm.token': info.token };
  expect((await visitor.ask(withdrawals('submitWithdraw'), sent)).code).toBe('0');
  // The kind of key is stored as bankName and the key itself as bankcardNumber.
  expect(member.payoutAccounts.get('pix')).toMatchObject({
    bankName: 'PHONE',
    bankcardNumber: '+55-11912345678',
  });
});

test.each([
  ['frozen66', 'frozen666', '1101'],
  ['wait66', 'wait66666', '1100'],
  ['audit66', 'audit6666', '1102'],
  ['newbie1', 'newbie111', '0'],
])('%s finds the withdrawal page in its own state', async (username, password, expected) => {
  const { visitor, member } = await signedIn(username, password);
  const { code, data } = await visitor.ask(withdrawals('getWithDraw'));
  // A token comes with each answer, also with the codes that turn the member away.
  expect([code, typeof data.token]).toEqual([expected, 'string']);
  expectAgreement(member);
});

test('bets count towards the deposit and its offer until a withdrawal settles both', async () => {
  const { visitor, member } = await signedIn('audit66', 'audit6666');
  const { state } = site.sandbox;
  const log = async () => (await visitor.ask(withdrawals('getAuditLog'))).data;
  expect((await log()).transactionMap).toEqual({
    depositEffNeed: '3200.00',
    depositSum: '500.00',
    favorableEffNeed: '13500.00',
    favorableSum: '100.00',
  });
  const bet = { id: 1, apiId: 22, gameId: 2201, won: 0, at: Date.now() };
  // 320_000 is 3200.00, just what the deposit needs. Its fee falls to 0.00 while the offer would
  // still cost 100.00.
  member.bets.unshift({ ...bet, stake: 320_000 });
  expect((await log()).withdrawAudit[0]).toMatchObject({ rechargeFee: '0.00', favorableFee: '100.00' });
  // Together the bets make 1_350_000, or 13500.00, which meets the offer's need exactly. The first
  // bet counts for both needs, or this sum would fall short.
  member.bets.unshift({ ...bet, stake: 1_030_000 });
  expect((await visitor.ask(withdrawals('getWithDraw'))).code).toBe('0');
  expect(state.orders.of(member)).toHaveLength(1);
});

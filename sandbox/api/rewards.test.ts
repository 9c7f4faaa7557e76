/*
 * Checks the three ways a member is rewarded for playing: the gifts of the VIP ladder, the daily
 * rebate and the tasks. Bets and deposits are put straight into the sandbox state, then read and
 * claimed through the API as the app would. The balances are compared as whole sums in cents, so
 * newbie1 has to start each test with nothing.
 */
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
const vip = (call: string) => `/activity-api/v5/Vip/${call}`;
const task = (call: string) => `/activity-api/v5/taskOrigin/${call}`;
const rakeBack = (call: string) => `/mobile-api/v5/allPersonRecommend/${call}`;

let visitor: Visitor;
let member: Member;

beforeEach(async () => {
  visitor = new Visitor(site.sandbox);
  await visitor.signIn('newbie1', 'newbie111');
  member = site.sandbox.state.members.named('newbie1') as Member;
});

/**
 * Bets go in at the front, newest first. Stakes are in cents, and more can override a field, for
 * example to cancel the bet.
 */
function bet(stake: number, more: Partial<Member['bets'][number]> = {}) {
  const id = site.sandbox.state.nextId();
  member.bets.unshift({ id, apiId: 21, gameId: 2101, stake, won: 0, at: Date.now(), ...more });
}

function payIn(sum: number) {
  const { orders } = site.sandbox.state;
  const details = { channel: 'company', method: 201, sum, fee: 0, arrives: sum, payer: {} };
  // A deposit counts as paid only after approval. If no order was made, the empty number approves
  // nothing and the sums expected later don't add up.
  orders.approve(orders.deposit(member, { ...details, purse: 'main' })?.no ?? '');
}

test('deposits and bets together lead up the ladder; each gift is given once', async () => {
  const read = async () => (await visitor.ask(vip('getVipPrivilege'))).data;
  expect(await read()).toMatchObject({ vipGradCode: '0', nextVipGradCode: '1', progressBar: 0 });
  payIn(60_000);
  // 50,000 cents staked leave the grade at 0, and a single cent more lifts it to 1. This pins the
  // bound exactly, shown as 500.01 in the answer.
  bet(50_000);
  expect((await read()).vipGradCode).toBe('0');
  bet(1);
  expect(await read()).toMatchObject({
    vipGradCode: '1',
    totalDepositAmount: 600,
    totalEffectiveAmount: 500.01,
  });

  const take = (way: string) => visitor.ask(vip('getApplyStatus'), { 'search.transactionWay': way });
  expect((await take('vip_promotion')).code).toBe('0');
  expect((await take('vip_promotion')).code).toBe('1');
  // This grade has none.
  expect((await take('vip_weekly')).code).toBe('1');
  // The 60,000 cents paid in and one gift of 800, although it was asked for twice.
  expect(member.balance).toBe(60_000 + 800);
  expect((await read()).vipGradsCurrent[0].checkState).toBe('40');
});

test('the rebate of a day is paid to the cent, however often it is taken', async () => {
  const ask = (processingType: string) => visitor.ask(rakeBack('rakebackProcess'), { processingType });
  expect((await ask('confirm')).code).toBe('1');
  bet(1999);
  // The cancelled bet must add nothing: the rebate stays that of 1999 cents.
  bet(5000, { isCancelled: true });
  expect((await visitor.ask(rakeBack('checkRealTimeRakeback'))).data.rebateAmount).toBe('0.15');
  await ask('confirm');
  expect((await ask('confirm')).code).toBe('1');
  // 1999 cents bring 15 and 2000 bring 16, so this one cent staked is paid one cent. The rebate
  // follows the total of the day less what was already paid, not each part by itself.
  bet(1);
  const { rakebackTopData } = (await ask('confirm')).data;
  expect(rakebackTopData).toMatchObject({ dayReceiveRakeback: '0.16', dayUnreceiveRakeback: '0.00' });
  expect(member.balance).toBe(16);

  const { rakebacks } = (await visitor.ask(rakeBack('getRealTimeRakebackRecords'))).data;
  const rows = rakebacks.map((row: Record<string, string>) => [row.effectiveTransaction, row.rakebackAmount]);
  // Newest first, and each row covers just the stakes since the payment before it.
  expect(rows).toEqual([
    ['0.01', '0.01'],
    ['19.99', '0.15'],
  ]);
});

test('a task is done by playing, and brings its reward once', async () => {
  const read = async () => (await visitor.ask(task('taskDetail'))).data.taskConfigCaches[3];
  const claim = (id: number) =>
    visitor.ask(task('taskApply'), { 'result.taskConfigId': '5', 'result.id': String(id) });
  const [{ id }] = (await read()).details;
  expect((await claim(id)).code).toBe('1');
  bet(5000);
  expect((await read()).details[0].receiveStatus).toBe('apply_reward');
  // A claimed task answers with a success code of its own instead of 0.
  expect((await claim(id)).code).toBe('1828');
  expect((await claim(id)).code).toBe('1');
  expect([(await read()).details[0].receiveStatus, member.balance]).toEqual(['received', 100]);
});

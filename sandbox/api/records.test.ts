/*
 * Checks the records of bets and money through requests to a test site, as the app would make
 * them. The tests share one site and compare its answers with the state of one member. Their order
 * matters: the last test starts a transfer whose 'process' status the second does not expect.
 */
import type { FundRecordRow } from '../../src/api/records.ts';
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
const mine = (call: string) => `/mobile-api/v5/mineOrigin/${call}`;
const DAY = 86_400_000;
/**
 * The date at UTC+8, so many days from today. Eight hours are added first so that the UTC text
 * shows that clock's date: at 17:00 UTC, day(0) is already the next date.
 */
const day = (daysOn: number) =>
  new Date(Date.now() + 8 * 3_600_000 + daysOn * DAY).toISOString().slice(0, 10);
/**
 * The default size is larger than the 200 bets, so one page holds the whole list unless a test
 * asks for less.
 */
const paging = (page: number, size = 500) => ({
  'paging.pageNumber': String(page),
  'paging.pageSize': String(size),
});

/**
 * By default `funds` asks for all types from 70 days ago through today, as the end date itself is
 * not included. `member` is the site's own object, so it shows what later requests change.
 */
async function signedIn() {
  const visitor = new Visitor(site.sandbox);
  await visitor.signIn();
  const funds = (type = '', from = day(-70), more = {}) =>
    visitor.ask(mine('getFundRecord'), {
      ...paging(1),
      'search.transactionType': type,
      'search.beginCreateTime': from,
      'search.endCreateTime': day(1),
      ...more,
    });
  return { visitor, funds, member: site.sandbox.state.members.named('demo88') as Member };
}

test('tells of two months of bets, page by page and day by day', async () => {
  const { visitor, member } = await signedIn();
  const ask = async (from: number, to: number, page = 1, size = 500) =>
    (
      await visitor.ask(mine('getBettingList'), {
        ...paging(page, size),
        'search.beginBetTime': day(from),
        'search.endBetTime': day(to),
      })
    ).data;
  const all = await ask(-70, 1);
  expect(all.totalSize).toBe(200);
  expect(new Set(all.list.map((row: { orderState: string }) => row.orderState)).size).toBe(3);
  expect(new Set(member.bets.map(({ apiId }) => apiId)).size).toBeGreaterThan(15);
  // Page 20 with 10 rows each starts at 19 × 10 = 190 and has to hold the last ten of 200.
  expect((await ask(-70, 1, 20, 10)).list).toEqual(all.list.slice(190));
  // Days end where the next begins; a single day may be named by itself.
  const [early, late] = [await ask(-70, -5), await ask(-5, 1)];
  expect(early.totalSize + late.totalSize).toBe(200);
  expect((await ask(0, 0)).totalSize).toBe((await ask(0, 1)).totalSize);
});

test('tells of the money that came and went, in every state, and of each movement by itself', async () => {
  const { visitor, funds, member } = await signedIn();
  const { data } = await funds();
  const rows: FundRecordRow[] = data.fundListApps;
  expect(rows).toHaveLength(data.totalCount);
  expect(new Set(rows.map(({ status }) => status))).toEqual(
    new Set(['success', 'failure', 'reject', 'pending', 'pending_pay', 'lssuing']),
  );
  // Every type on offer needs at least one record, or reading some[0] below would fail.
  for (const [type] of Object.entries((await visitor.ask(mine('getTransactionType'))).data)) {
    const some = (await funds(type)).data.fundListApps;
    // The type stands on both sides so that a failure names the type it happened with.
    expect([type, some.length]).toEqual([
      type,
      rows.filter(({ transactionType }) => transactionType === type).length,
    ]);
    const { data: detail } = await visitor.ask(mine('getFundRecordDetails'), { searchId: some[0].id });
    expect([detail.transactionType, detail.createTime]).toEqual([type, some[0].createTime]);
  }
  // The account is what it was before all that, and free to pay out.
  expect([member.balance, member.ledger.of('withdrawing'), member.ledger.of('diamonds')]).toEqual([
    1_288_650, 0, 0,
  ]);
  expect((await visitor.ask('/mobile-api/v5/withdrawOrigin/getWithDraw')).code).toBe('0');
});

test('adds what the member does now, and shows it to nobody else', async () => {
  const { visitor, funds, member } = await signedIn();
  // Entering the game takes the whole main balance along, the -12886.50 below, and recovery starts
  // the way back.
  await visitor.ask('/game-api/v5/game/getGameUrl', { apiId: '22', gameId: '2201' });
  await visitor.ask('/game-api/v5/mineOrigin/recovery', { 'search.apiId': '22' });
  const [back, there]: FundRecordRow[] = (await funds('transfers', day(0))).data.fundListApps;
  expect([back?.status, there?.transactionMoney]).toEqual(['process', '-12886.50']);

  const stranger = new Visitor(site.sandbox, 'phone-2');
  await stranger.signIn('bound66', 'bound6666');
  // An id that belongs to another member is answered like one that does not exist.
  expect((await stranger.ask(mine('getFundRecordDetails'), { searchId: String(back?.id) })).code).toBe('1');
  // A plain fetch carries no session, so even the id of a real bet must lead to the text for an
  // unknown one.
  const page = await fetch(`${site.sandbox.url}bet/?id=${member.bets[0]?.id}`);
  expect(await page.text()).toContain('注单不存在');
});

/*
 * Checks how the sandbox takes applications for promotions and pays them. Applying only books a
 * pending entry; the money moves when the state grants it, which the first test does by hand. The
 * others cover bonuses claimed deposit by deposit and promotions that can't be applied for.
 */
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
const path = (call: string) => `/activity-api/v5/chessActivity/${call}`;

async function signedIn() {
  const visitor = new Visitor(site.sandbox);
  await visitor.signIn();
  const { state } = site.sandbox;
  const apply = (searchId: string, more = {}) => visitor.ask(path('toApplyActivity'), { searchId, ...more });
  return { visitor, state, member: state.members.named('demo88') as Member, apply };
}

test('pays what was applied for once, and says so in the records', async () => {
  const { visitor, state, member, apply } = await signedIn();
  const before = member.balance;
  expect((await apply('p1007')).data).toMatchObject({ status: 1, hasApply: false });
  expect((await apply('p1007')).data).toMatchObject({ status: 0 });
  // Two applications have been sent and one was taken, yet nothing is paid while it is pending.
  expect(member.balance).toBe(before);
  const [application] = state.applications.of(member);
  expect(application?.status).toBe('pending');
  // Granting the same entry again gives false, so the 1800 cents are added once.
  expect([1, 2].map(() => state.applications.grant(application?.id ?? 0))).toEqual([true, false]);
  expect(member.balance).toBe(before + 1800);
  const records = await visitor.ask('/activity-api/v5/mineOrigin/getMyPromo');
  // The records give the amount in whole units: 1800 cents are 18.
  expect(records.data.list[0]).toMatchObject({ preferentialValue: 18, checkState: '2' });
  const offered = await visitor.ask(path('getActivityCanApply'));
  expect(offered.data.map(({ searchId }: { searchId: string }) => searchId)).not.toContain('p1007');
});

test('gives a bonus for each deposit, and for none twice', async () => {
  const { state, member, apply } = await signedIn();
  // Asked without a deposit number, the call books nothing and lists the deposits that can be
  // claimed for.
  const [deposit] = (await apply('p1005')).data.applyDetails;
  const claim = () => apply('p1005', { 'search.code': deposit.transactionNo, showDepositAll: 'true' });
  expect((await claim()).data.applyDetails[0].satisfy).toBe(true);
  expect((await claim()).data.applyDetails[0].satisfy).toBe(false);
  expect(state.applications.of(member)).toHaveLength(1);
  // The list now marks that deposit as '1', which is pending.
  expect((await apply('p1005')).data.applyDetails[0].checkState).toBe('1');
});

test('takes no application for what is over, unknown or not asked for that way', async () => {
  const { apply } = await signedIn();
  // Whatever the reason, each of the five ids gets the same code, '1'.
  const codes = await Promise.all(['p1013', 'p1014', 'p1015', 'p1002', 'nothing'].map((id) => apply(id)));
  expect(codes.map(({ code }) => code)).toEqual(['1', '1', '1', '1', '1']);
});

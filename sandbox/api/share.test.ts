/*
 * Checks the rewards for inviting friends from both ends: claiming what is owed, and a newcomer
 * who arrives by a member's link. The API answers are compared with the sandbox state, where sums
 * are in cents while the answers use whole units.
 */
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
const call = (name: string) => `/mobile-api/v5/allPersonRecommend/${name}`;

async function signedIn() {
  const visitor = new Visitor(site.sandbox);
  await visitor.signIn();
  return { visitor, member: site.sandbox.state.members.named('demo88') as Member };
}

test('what friends have brought is paid once, exactly as large as promised', async () => {
  const { visitor, member } = await signedIn();
  const { shareMoney, ids } = (await visitor.ask(call('myRecommend'))).data.myBonus;
  const before = member.balance;
  // Both claims are sent before either is awaited, so they compete for the same ids.
  const claims = [0, 1].map(() => visitor.ask(call('getUnReciveReward'), { ids: ids.join(',') }));
  const codes = (await Promise.all(claims)).map(({ code }) => code);
  // Sorted because either claim may be the one that gets through.
  expect(codes.sort()).toEqual(['0', '1']);
  // Rounding undoes the division by 100, which may leave a fraction that is not exact.
  expect(member.balance - before).toBe(Math.round(shareMoney * 100));
  expect((await visitor.ask(call('myRecommend'))).data.myBonus).toMatchObject({
    shareMoney: 0,
    canReceiveReward: 0,
  });
});

test('who registers by a member’s link joins the team, and counts after paying in and betting', async () => {
  const { visitor } = await signedIn();
  const { state } = site.sandbox;
  const { shareUrl } = (await visitor.ask(call('myRecommend'))).data;
  // Following the redirect would hide its headers, and the cookie with the invitation is in them.
  const invited = await fetch(shareUrl, { redirect: 'manual' });
  // Keeps the name and value of the cookie and drops its attributes, as a request sends it.
  const cookie = invited.headers.get('set-cookie')?.split(';')[0] ?? '';
  const config = await fetch(new URL('/site-config.json', site.sandbox.url), { headers: { cookie } });
  const { recommendUserInputCode } = (await config.json()) as { recommendUserInputCode: string };

  const friend = state.members.add({ username: 'newfriend', password: 'friend111' });
  expect(state.friends.join(recommendUserInputCode, friend, state)).toBe(true);
  // Answers with a pair: whether the friend counts, and whether the friend is listed as not
  // counting yet.
  const groupOf = async () => {
    const { effectivePlayers, notEffectivePlayers } = (await visitor.ask(call('teamList'))).data;
    const has = (group: { playName: string }[]) => group.some(({ playName }) => playName === 'newfriend');
    return [has(effectivePlayers), has(notEffectivePlayers)];
  };
  expect(await groupOf()).toEqual([false, true]);
  const details = { channel: 'company', method: 201, sum: 10_000, fee: 0, arrives: 10_000, payer: {} };
  state.orders.approve(state.orders.deposit(friend, { ...details, purse: 'main' })?.no ?? '');
  // The deposit and the stakes are both in place before the group is read again, and the friend
  // has then moved from one list to the other.
  friend.bets.push({ id: 1, apiId: 21, gameId: 2101, stake: 50_000, won: 0, at: Date.now() });
  expect(await groupOf()).toEqual([true, false]);
});

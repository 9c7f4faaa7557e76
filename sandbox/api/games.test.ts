/*
 * Plays games, signs in for the day and opens red packets through the app's own calls, then
 * compares the answers with the state behind them. The first test and the one about the daily
 * sign-in both reckon from a main balance of 12886.50, so neither may depend on what the other
 * wins or loses.
 */
import { WebSocket } from 'ws';
import { judge } from '../state/reels.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();

async function signedIn() {
  const member = new Visitor(site.sandbox);
  await member.signIn();
  return member;
}

/**
 * The extra fields come last, so a test can also replace the default game.
 */
const open = (member: Visitor, more = {}) =>
  member.ask('/game-api/v5/game/getGameUrl', { apiId: '22', gameId: '2201', ...more });

const ticketOf = (gameLink: string) => new URL(gameLink).searchParams.get('ticket') ?? '';

test("a game takes the member's money along, wins and loses it, and gives it back", async () => {
  const member = await signedIn();
  const record = site.sandbox.state.members.named('demo88');
  // More than the balance and an unreadable amount are both refused, and neither may move money:
  // the sums below still add up to 1,288,650 cents.
  expect((await open(member, { customPlayerBalance: '20000' })).code).toBe('1');
  expect((await open(member, { customPlayerBalance: '100.50x' })).code).toBe('1');
  const { data } = await open(member, { customPlayerBalance: '100.50' });
  expect([record?.balance, record?.ledger.of('provider:22')]).toEqual([1_278_600, 10_050]);

  const ticket = ticketOf(data.gameLink);
  // The stake is in cents, unlike the amount brought along, so 10000 takes 100.00 of the 100.50.
  const spin = async (stake: string) => member.ask('/play/spin', { ticket, stake });
  expect((await spin('10000')).code).toBe('0');
  // The newest bet comes first. The outcome isn't fixed, so the expected balance is worked out
  // from what this bet won.
  const [bet] = record?.bets ?? [];
  expect(record?.ledger.of('provider:22')).toBe(10_050 - 10_000 + (bet?.won ?? 0));
  // A stake below 0 would otherwise add money to the wallet.
  expect((await spin('-100')).code).toBe('1');

  // Brings the provider's money back. The ticket still holds, but there is nothing left to stake.
  await member.ask('/game-api/v5/mineOrigin/recovery');
  expect((await spin('100')).message).toBe('余额不足');
  // The same member signing in on a second device ends the first session and the seat with it. The
  // message has to differ from the one above, or an empty wallet would explain the refusal.
  await new Visitor(site.sandbox, 'phone-2').signIn();
  expect((await spin('100')).message).toBe('游戏已结束，请重新进入');
});

test('three in a row or across win, and a whale stands for any of them', () => {
  // Only the diagonals win. Gem, whale, gem pays 500 on a stake of 100, and whale, whale, star
  // pays 400 as stars. Each row and column mixes two symbols besides the whale or lacks a third
  // match.
  const reels = judge(
    [
      ['gem', 'star', 'whale'],
      ['star', 'whale', 'seven'],
      ['star', 'gem', 'gem'],
    ],
    100,
  );
  expect(reels.wins.map(({ symbol, sum }) => [symbol, sum])).toEqual([
    ['gem', 500],
    ['star', 400],
  ]);
});

test('a visitor plays a trial, and nothing else', async () => {
  const visitor = new Visitor(site.sandbox);
  expect((await open(visitor)).code).toBe('1001');
  const { data } = await open(visitor, { isTrial: 'true' });
  const spun = await visitor.ask('/play/spin', { ticket: ticketOf(data.gameLink), stake: '100' });
  expect(spun.data.reels).toHaveLength(3);
});

test("the day's sign-in pays once, and the app hears of it over its socket", async () => {
  const member = await signedIn();
  const address = site.sandbox.url.replace('http', 'ws');
  const connect = (token: string) =>
    new WebSocket(`${address}quelvar/websocket/mobile-api?userToken=${token}`);
  const stranger = connect('nobody');
  // The promise settles only on an error, so the test would hang if an unknown token were let in.
  await new Promise((refused) => stranger.on('error', refused));

  const socket = connect(member.userToken);
  await new Promise((opened) => socket.on('open', opened));
  // Listens before the sign-in is sent, so the frame can't slip by unheard.
  const frame = new Promise<string>((heard) => socket.on('message', (data) => heard(String(data))));
  const sign = () => member.ask('/activity-api/v5/taskOrigin/continueSign');
  expect((await sign()).data).toMatchObject({ continueSign: false, continueNum: 1 });
  expect((await sign()).code).toBe('1');
  // One frame carries both messages, and each msgBody is JSON text inside the JSON. The new
  // balance is 12886.50 plus 1.88.
  const [change, added] = JSON.parse(await frame);
  expect([change.subscribeType, JSON.parse(change.msgBody)]).toEqual([
    'user_balance_change',
    { balanceAfter: '12888.38' },
  ]);
  expect(JSON.parse(added.msgBody)).toEqual({ balanceAdd: '1.88' });

  // Waiting starts before the sockets are dropped, for the same reason.
  const closed = new Promise((done) => socket.on('close', done));
  site.sandbox.state.pushes.drop();
  await closed;
});

test('a red packet opens once for each token', async () => {
  const member = await signedIn();
  const activityMessageId = 'rp2088';
  const { data } = await member.ask('/activity-api/v5/activityOrigin/countDrawTimes', { activityMessageId });
  const draw = (token: string) =>
    member.ask('/activity-api/v5/activityOrigin/getPacket', { activityMessageId, 'lm.token': token });
  // Each draw hands out the token for the next one. Using the first token again is refused and
  // costs no turn, so the third call still finds drawTimes less 2.
  const first = await draw(data.token);
  expect(first.data.gameNum).toBe(data.drawTimes - 1);
  expect((await draw(data.token)).code).toBe('1');
  expect((await draw(first.data.token)).data.gameNum).toBe(data.drawTimes - 2);
});

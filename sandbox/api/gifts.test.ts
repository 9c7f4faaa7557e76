/*
 * Tests gift packs, gift codes, the reward for a bound phone and the prize wheels through the
 * app's calls, then reads the money from the member's record. A new sign-in of newbie1 comes
 * before each test. The balances are expected as full sums in cents, so they hold only if this
 * member starts with nothing.
 */
import { giftPacks } from '../content/gifts.ts';
import { wheels } from '../content/wheels.ts';
import type { Member } from '../state/Members.ts';
import { testSite, Visitor } from '../testing.ts';

const site = testSite();
const task = (call: string) => `/activity-api/v5/taskOrigin/${call}`;
const wheel = (call: string) => `/activity-api/v5/integralOrigin/${call}`;

let visitor: Visitor;
let member: Member;

beforeEach(async () => {
  visitor = new Visitor(site.sandbox);
  await visitor.signIn('newbie1', 'newbie111');
  member = site.sandbox.state.members.named('newbie1') as Member;
});

test('a gift comes once for each member, and to no more members than there are gifts', async () => {
  // A pack of which there is just one, so a single member uses it up.
  const id = String(giftPacks.find(({ count }) => count === 1)?.id);
  const take = (who = visitor) => who.ask(task('applyActivityGift'), { 'result.activityGiftConfigId': id });
  // The calls run one after the other: the first is paid with 1852, the second refused.
  expect([(await take()).code, (await take()).code]).toEqual(['1852', '1']);
  const other = new Visitor(site.sandbox, 'phone-2');
  await other.signIn();
  // This member never had the gift, so the refusal must come from the stock.
  expect((await take(other)).message).toBe('礼包已被领完');
  const exchange = (code: string) => visitor.ask(task('exchangeActivityGift'), { 'result.code': code });
  // The code is typed in small letters on purpose; case must not matter.
  expect([(await exchange('whale88')).code, (await exchange('toString')).code]).toEqual(['1852', '1']);
  // 28.00 from the pack and 88.00 from the code; the refused calls add nothing.
  expect(member.balance).toBe(2800 + 8800);
});

test('nothing is paid for what is not bound', async () => {
  const claim = () => visitor.ask(task('bindJackpotPhoneApply'));
  expect((await claim()).code).toBe('1');
  // Binds the phone directly on the record, which is all the claim needs to succeed once.
  member.phone = { areaCode: '+86', number: '13800138000' };
  expect([(await claim()).code, (await claim()).code]).toEqual(['1828', '1']);
  expect(member.balance).toBe(800);
});

test('a wheel turns until the points or its prizes are gone', async () => {
  const draw = async (rotaryType: string) =>
    (await visitor.ask(wheel('rouletteDraw'), { 'result.rotaryType': rotaryType })).code;
  // Before any bet, gold turns once and is then refused with the same code as diamond.
  expect([await draw('diamond'), await draw('gold'), await draw('gold')]).toEqual(['1844', '1846', '1844']);
  const { count, cost } = wheels.diamond;
  const id = site.sandbox.state.nextId();
  // The stake is scaled to cover one turn more than there are prizes. The last turn must therefore
  // fail for want of prizes, 1855, and not of points, 1844.
  member.bets.unshift({ id, apiId: 21, gameId: 2101, stake: (count + 1) * cost * 10_000, won: 0, at: 1 });
  const codes = [];
  for (let turn = 0; turn <= count; turn += 1) codes.push(await draw('diamond'));
  expect(codes).toEqual([...Array(count).fill('1846'), '1855']);
});

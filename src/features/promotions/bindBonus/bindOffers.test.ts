/*
 * Checks which state an offer gets for a member's accounts, and how its reward is written.
 */
import { rewardOf, stateOf } from './bindOffers';

const phone = { type: 'phone', name: '' } as const;
const bank = { type: 'bank', name: '' } as const;

// Each row holds an offer, the member's accounts and the state expected. The last two differ only
// in the message: a constraint without one doesn't disqualify.
it.each([
  [phone, {}, 'goBind'],
  [phone, { hasBank: true }, 'goBind'],
  [phone, { hasPhone: true }, 'receive'],
  [{ ...phone, bind: true }, {}, 'hasReceive'],
  [bank, { hasPhone: true, digiccy: undefined }, 'goBind'],
  [bank, { hasBank: true }, 'receive'],
  [bank, { hasBit: true }, 'receive'],
  [bank, { digiccy: { hasWithDraw: true } }, 'receive'],
  [{ ...bank, bind: true }, { hasBank: true }, 'hasReceive'],
  [{ ...phone, isOnlyConstraint: true, onlyContraintsMsg: 'no' }, { hasPhone: true }, 'notQualified'],
  [{ ...phone, isOnlyConstraint: true, onlyContraintsMsg: '' }, { hasPhone: true }, 'receive'],
])('offers %j to %j: %s', (offer, member, state) => {
  expect(stateOf(offer, member as never)).toBe(state);
});

it('writes a reward with two decimals, and nothing where there is none', () => {
  // Of two phone offers the first counts, so 8 is written and 9 ignored; the bank offer has no
  // reward and gives undefined.
  const offers = [{ ...phone, reward: 8 }, { ...phone, reward: 9 }, bank];
  expect([rewardOf(offers, 'phone', '¥'), rewardOf(offers, 'bank', '¥')]).toEqual(['¥8.00', undefined]);
});

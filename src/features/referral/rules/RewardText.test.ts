/*
 * Checks that buildRewardText keeps the whole sentence around its amounts and yields no pieces
 * without one.
 */
import { buildRewardText } from './RewardText';

const sentence = 'Pay {0} and get {1}.';
const read = (...amounts: (number | string)[]) =>
  buildRewardText(sentence, amounts)
    .map(({ text, amount = '' }) => text + amount)
    .join('');

// A zero amount and a missing one both leave their place empty.
test.each([
  [[10, 60], 'Pay 10.00 and get 60.00.'],
  [[10, 0], 'Pay 10.00 and get .'],
  [[], 'Pay  and get .'],
])('with the amounts %p no word of the sentence is lost', (amounts, text) => {
  expect(read(...amounts)).toBe(text);
});

it('says nothing without a sentence', () => {
  expect(buildRewardText(undefined, [10])).toEqual([]);
});

/*
 * Checks two decisions that depend on a promotion's code: whether its page has buttons, and which
 * view follows an application.
 */
import { type ApplyView, hasButtons, viewOf } from './kinds';

const promotion = { searchId: 1, updateTime: 1 };

// An unknown code counts as an ordinary promotion, even constructor, which a plain lookup would
// find on the object's prototype. Finished in either field takes the buttons away.
it.each([
  [{ code: 'deposit_send' }, true],
  [{ code: 'money' }, true],
  [{ code: 'some_new_kind' }, true],
  [{ code: 'constructor' }, true],
  [{ code: 'content' }, false],
  [{ code: 'back_water' }, false],
  [{ code: '' }, false],
  [{}, false],
  [{ code: 'money', status: 'finished' }, false],
  [{ code: 'money', activityCode: 'finished' }, false],
])('%j has buttons: %s', (fields, expected) => {
  expect(hasButtons({ ...promotion, ...fields })).toBe(expected);
});

// Status decides only for kinds without a rule of their own: deposit_send with status 1 is still
// refused when it lists no deposits.
it.each<[code: string, result: object, view: ApplyView]>([
  ['effective_transaction', { status: 1 }, 'signUp'],
  ['profit_loss', { status: 0 }, 'signUp'],
  ['deposit_send', { status: 1, applyDetails: [] }, 'refused'],
  ['deposit_send', { status: 0, applyDetails: [{}] }, 'deposits'],
  ['regist_send', { status: 1 }, 'granted'],
  ['regist_send', { status: 0 }, 'refused'],
  ['some_new_kind', {}, 'refused'],
])('an application for %s answered with %j shows %s', (code, result, view) => {
  expect(viewOf(code, result)).toBe(view);
});

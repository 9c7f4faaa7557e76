/*
 * Tests captchaInit with faked server answers and a new store per test: first what each kind of
 * answer leaves in captchaReducer and returns as outcome, then which of two overlapping requests
 * may write.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { createReduxStore } from '../createReduxStore';
import { captchaInit } from './captchaActions';

// Both "00" and "0" count as success. The number 3 is kept as "3", and a missing kind becomes "2".
// A refusal or no answer dispatches nothing, so the values expected there are those the store
// starts with.
it.each([
  [
    'a captcha',
    { code: '00', isOpenCaptcha: true, data: { captchaType: 3, randomKey: 'k' } },
    ['3', true],
    { kind: 'done' },
  ],
  ['one without a kind', { code: '0', data: {} }, ['2', false], { kind: 'done' }],
  ['a refusal', { code: '9', message: 'later' }, ['', false], { kind: 'refused', message: 'later' }],
  ['no answer', undefined, ['', false], { kind: 'noAnswer' }],
])('takes over %s', async (_, getCaptchaInit, [captchaType, isOpenCaptcha], outcome) => {
  fakeCatalogue({ account: { getCaptchaInit } });
  const store = createReduxStore();
  expect(await store.dispatch(captchaInit({ type: 'login' }))).toMatchObject(outcome);
  expect(store.getState().captchaReducer).toMatchObject({ captchaType, isOpenCaptcha });
});

it('keeps the puzzle of the form opened last, however late that of the one before comes', async () => {
  const puzzle = (randomKey: string, isOpenCaptcha: boolean) => ({
    code: '0',
    isOpenCaptcha,
    data: { captchaType: '1', randomKey },
  });
  const login = heldAnswer();
  fakeCatalogue({
    account: {
      getCaptchaInit: ({ type }: { type: string }) =>
        type === 'login' ? login.answer : puzzle('register', true),
    },
  });
  const store = createReduxStore();
  const late = store.dispatch(captchaInit({ type: 'login' }));
  await store.dispatch(captchaInit({ type: 'register' }));
  // The register puzzle is in the store by now. The login request is no longer the latest, so it
  // skips its dispatch, yet still reports done.
  login.give(puzzle('login', false));
  expect(await late).toMatchObject({ kind: 'done' });
  expect(store.getState().captchaReducer).toMatchObject({
    isOpenCaptcha: true,
    captchaData: { randomKey: 'register' },
  });
});

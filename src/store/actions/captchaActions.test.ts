import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue, heldAnswer } from '../fakeCatalogue';
import { captchaInit } from './captchaActions';

it.each([
  [
    'a captcha',
    { code: '00', isOpenCaptcha: true, data: { captchaType: 3, randomKey: 'k' } },
    ['3', true],
    'done',
  ],
  ['one without a kind', { code: '0', data: {} }, ['2', false], 'done'],
  ['a refusal', { code: '9', message: 'later' }, ['', false], 'later'],
  ['no answer', undefined, ['', false], undefined],
])('takes over %s', async (_, getCaptchaInit, [captchaType, isOpenCaptcha], told) => {
  fakeCatalogue({ account: { getCaptchaInit } });
  const store = createReduxStore();
  const calls: unknown[] = [];
  await store.dispatch(
    captchaInit({
      type: 'login',
      successCallback: () => calls.push('done'),
      failCallback: ({ message }) => calls.push(message),
    }),
  );
  expect(store.getState().captchaReducer).toMatchObject({ captchaType, isOpenCaptcha });
  expect(calls).toEqual(told ? [told] : []);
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
  const successCallback = jest.fn();
  const late = store.dispatch(captchaInit({ type: 'login', successCallback }));
  await store.dispatch(captchaInit({ type: 'register' }));
  login.give(puzzle('login', false));
  await late;
  expect(store.getState().captchaReducer).toMatchObject({
    isOpenCaptcha: true,
    captchaData: { randomKey: 'register' },
  });
  expect(successCallback).toHaveBeenCalledTimes(1);
});

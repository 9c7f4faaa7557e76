import { createStep } from './createStep';
import { AppToast } from './overlay/AppToast';

const errors = jest.spyOn(AppToast, 'error').mockImplementation(() => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  errors.mockClear();
});
afterEach(() => jest.useRealTimers());

const broken = async () => {
  throw new Error('broken');
};

test.each([
  ['an accepted answer', async () => ({ code: '0' }), { code: '0' }, []],
  ['a refusal', async () => ({ code: '12', message: 'too little' }), undefined, ['too little']],
  ['no answer', async () => undefined, undefined, []],
  ['a fault of our own', broken, undefined, [expect.any(String)]],
])('after %s the member is told what there is to tell and the button works again', async (...row) => {
  const [, call, result, texts] = row;
  const busy: boolean[] = [];
  const step = createStep((now) => busy.push(now));
  for (const _ of [1, 2]) expect(await step<{ code: string }>(call)).toEqual(result);
  jest.runAllTimers();
  expect(errors.mock.calls.map(([text]) => text)).toEqual([...texts, ...texts]);
  expect(busy).toEqual([true, false, true, false]);
});

test('a second press sends nothing while the first call is on its way', async () => {
  const step = createStep();
  const call = jest.fn(async () => ({ code: '0' }));
  const first = step(call);
  expect(await step(call)).toBeUndefined();
  expect(await first).toEqual({ code: '0' });
  expect(call).toHaveBeenCalledTimes(1);
});

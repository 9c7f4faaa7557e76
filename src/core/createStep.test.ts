/*
 * Checks what a step resolves to, which error text it shows and when it reports being busy, for
 * the different ways a call can end. Each row of the table holds a call, the expected result and
 * the expected texts. The call goes twice through the same step, so a step that stayed busy would
 * fail the second round.
 */
import { createStep } from './createStep';
import { failures } from './http/failures';
import { loadLanguage } from './i18n/i18n';
import { AppToast } from './overlay/AppToast';

const errors = jest.spyOn(AppToast, 'error').mockImplementation(() => undefined);

beforeAll(() => loadLanguage('zh-CN'));
beforeEach(() => {
  jest.useFakeTimers();
  errors.mockClear();
});
afterEach(() => jest.useRealTimers());

const broken = async () => {
  throw new Error('broken');
};

/** A request that ended badly, as the request core and the response handlers leave it. */
const fail = async (isTold: boolean) => {
  const failure = {};
  // Noted while the call runs, which is after the step has begun its `failures.watch()`.
  failures.note(failure);
  if (isTold) failures.tell(failure);
  return undefined;
};
const toldRefusal = { code: '1005', message: 'signed in elsewhere' };
// Both rounds return this same object, so telling it once here keeps the step silent in each.
failures.tell(toldRefusal);

test.each([
  ['an accepted answer', async () => ({ code: '0' }), { code: '0' }, []],
  ['what an action did', async () => ({ kind: 'done' }), { kind: 'done' }, []],
  ['a refusal', async () => ({ code: '12', message: 'too little' }), undefined, ['too little']],
  ['a refusal without words', async () => ({ kind: 'refused' }), undefined, ['操作失败']],
  ['a refusal that is told already', async () => toldRefusal, undefined, []],
  ['no answer', () => fail(false), undefined, ['服务异常']],
  ['no answer, which is told already', () => fail(true), undefined, []],
  ['no answer to an action', async () => ({ kind: 'noAnswer' }), undefined, ['服务异常']],
  ['a fault of our own', broken, undefined, [expect.any(String)]],
])('after %s the member is told what there is to tell and the button works again', async (...row) => {
  const [, call, result, texts] = row;
  const busy: boolean[] = [];
  const step = createStep((now) => busy.push(now));
  for (const _ of [1, 2]) expect(await step<{ kind?: string; code?: string }>(call)).toEqual(result);
  // The step hands its error to `toast.close` as a follow-up, so pending timers run before the
  // texts are read.
  jest.runAllTimers();
  expect(errors.mock.calls.map(([text]) => text)).toEqual([...texts, ...texts]);
  expect(busy).toEqual([true, false, true, false]);
});

test('a second press sends nothing while the first call is on its way', async () => {
  const step = createStep();
  const call = jest.fn(async () => ({ code: '0' }));
  const first = step(call);
  // The first call isn't awaited yet. `busy` was set before its first await, so this press returns
  // without reaching `call`.
  expect(await step(call)).toBeUndefined();
  expect(await first).toEqual({ code: '0' });
  expect(call).toHaveBeenCalledTimes(1);
});

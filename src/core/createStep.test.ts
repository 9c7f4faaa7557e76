import { createStep } from './createStep';
import { AppToast } from './overlay/AppToast';

const said: string[] = [];

beforeEach(() => {
  jest.useFakeTimers();
  said.length = 0;
  jest.spyOn(AppToast, 'success').mockImplementation((text) => void said.push(`+ ${text}`));
  jest.spyOn(AppToast, 'error').mockImplementation((text) => void said.push(`- ${text}`));
});

afterEach(() => jest.useRealTimers());

test.each([
  ['a success', { code: '0' }, 'done', ['+ saved'], 'onDone'],
  ['a refusal', { code: '12', message: 'too little' }, 'refused', ['- too little'], 'onRefused'],
  ['no answer', undefined, 'unanswered', [], undefined],
])('after %s the member is told, the follow-up runs and the button works again', async (...row) => {
  const [, answer, end, texts, follow] = row;
  const followed: string[] = [];
  const busy: boolean[] = [];
  const run = createStep({ onBusy: (now) => busy.push(now) });
  const step = {
    call: async () => answer,
    success: 'saved',
    onDone: () => followed.push('onDone'),
    onRefused: () => followed.push('onRefused'),
  };
  expect(await run(step)).toBe(end);
  jest.runAllTimers();
  expect([said, followed, busy]).toEqual([texts, follow ? [follow] : [], [true, false]]);
  expect(await run(step)).toBe(end);
});

test('a second tap sends nothing while the first call runs', async () => {
  const run = createStep();
  const call = jest.fn(async () => ({ code: '0' }));
  const first = run({ call });
  expect(await run({ call })).toBe('busy');
  expect(await first).toBe('done');
  expect(call).toHaveBeenCalledTimes(1);
});

test('a follow-up that fails leaves no busy button behind', async () => {
  const run = createStep();
  const fault = () => {
    throw new Error('broken');
  };
  await expect(run({ call: async () => ({ code: '0' }), onDone: fault })).rejects.toThrow('broken');
  expect(await run({ call: async () => ({ code: '0' }) })).toBe('done');
});

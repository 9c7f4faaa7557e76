/*
 * Checks what claim resolves to and who tells the member about a refusal or a lost answer. Each
 * test passes its own call in place of the request, and a new store is set up each time. The steps
 * that hold back a second claim belong to the module, so several tests end with another claim to
 * show that the way is free again.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { tellUnknown } from '@/common/components/modal/tellUnknown';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { createReduxStore } from '@/store/createReduxStore';
import { claim, type Reward } from './claim';

jest.mock('@/common/components/modal/tellUnknown', () => ({ tellUnknown: jest.fn() }));

const said = jest.spyOn(AppToast, 'error');
/**
 * Gives a toast that comes up late the time to be counted, also where none is expected.
 */
const settled = () => new Promise((done) => setTimeout(done, 250));
const answering = (code: string) => async (): Promise<ApiEnvelope> => ({ code, message: 'so it is' });

beforeAll(() => startTranslations('zh-CN'));
beforeEach(() => {
  jest.clearAllMocks();
  runtime.CurrentStore = createReduxStore();
});

// The same code means different things: "0" grants a promotion but refuses a gift pack, which
// wants "1852".
test.each<[Reward, code: string, isGranted: boolean]>([
  ['promotion', '0', true],
  ['promotion', '1617', true],
  ['promotion', '1', false],
  ['giftPack', '1852', true],
  ['giftPack', '0', false],
  ['task', '0', false],
])('%s answered with %s: granted %s', async (reward, code, isGranted) => {
  expect(Boolean(await claim(reward, answering(code)))).toBe(isGranted);
  await settled();
  expect(said.mock.calls.map(([text]) => text)).toEqual(isGranted ? [] : ['so it is']);
});

test('sends one claim at a time, whatever else is pressed', async () => {
  const call = jest.fn(answering('0'));
  // Claims with a veil share one step whatever the reward, so the second press resolves to
  // undefined without a request.
  const answers = await Promise.all([claim('promotion', call), claim('vipGift', call)]);
  expect(call).toHaveBeenCalledTimes(1);
  expect(answers[1]).toBeUndefined();
  expect(await claim('vipGift', call)).toBeTruthy();
});

test('sends a claim while one that leaves the screen free waits for its answer', async () => {
  const { answer, give } = heldAnswer<ApiEnvelope>();
  // Without a veil the draw runs in a step of its own. In the shared one it would hold back the
  // task claim until its answer came.
  const draw = claim('wheel', () => answer, { veil: false });
  expect(await claim('task', answering('1828'))).toBeTruthy();
  give({ code: '1846' });
  expect(await draw).toBeTruthy();
});

// An envelope without a code counts as lost, not as refused. The words are what the site said in
// place of an answer.
test.each<[string, ApiEnvelope | undefined, words: string]>([
  ['no answer comes', undefined, ''],
  ['something on the way answers', {}, ''],
  ['the site has had it already', undefined, '重复请求'],
])('when %s, looks how things stand and lets the next claim through', async (_, answer, words) => {
  const asked = fakeCatalogue({});
  const onFailed = jest.fn();
  const call = async () => {
    failures.noteMove(words);
    return answer;
  };
  expect(await claim('wheel', call, { onFailed })).toBeUndefined();
  expect(jest.mocked(tellUnknown).mock.calls).toEqual([[words]]);
  // One call without an argument: that is how a page tells a lost answer from a refusal.
  expect(onFailed.mock.calls).toEqual([[]]);
  expect(asked).toEqual(['getUserAssert']);
  expect(await claim('wheel', answering('1846'))).toBeTruthy();
});

test('leaves a refusal to whoever shows it', async () => {
  const tellRefusal = jest.fn();
  await claim('giftPack', answering('9'), { tellRefusal });
  await settled();
  expect(tellRefusal).toHaveBeenCalledWith({ code: '9', message: 'so it is' });
  // Whoever passes tellRefusal shows the refusal, so no toast may repeat it.
  expect(said).not.toHaveBeenCalled();
  // The sign-in has come up: a notice would cover it.
  await claim('giftPack', answering('1001'), { tellRefusal });
  await settled();
  // Code 1001 ends the session, so tellRefusal is passed over and the toast speaks instead.
  expect(tellRefusal).toHaveBeenCalledTimes(1);
  expect(said.mock.calls.map(([text]) => text)).toEqual(['so it is']);
});

test('brings nothing to whoever is here after the member has left', async () => {
  const sent = claim('promotion', answering('0'));
  // The claim has already marked its session, so even a granted answer is dropped once that
  // session ends.
  session.end();
  expect(await sent).toBeUndefined();
});

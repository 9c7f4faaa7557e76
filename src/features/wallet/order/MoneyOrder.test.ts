/*
 * Takes a `MoneyOrder` through its phases: accepted, refused, unanswered, and abandoned because
 * the member left or changed their mind. `state` holds what the order last reported, `asked` the
 * requests made to the fake catalogue, and `said` the error toasts.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { tellUnknown } from '@/common/components/modal/tellUnknown';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { createReduxStore } from '@/store/createReduxStore';
import { MoneyOrder, type OrderState } from './MoneyOrder';

jest.mock('@/common/components/modal/tellUnknown', () => ({ tellUnknown: jest.fn() }));

type Answer = ApiEnvelope<{ id: number }>;

let asked: string[];
let state: OrderState<string>;
let order: MoneyOrder<string>;
const said = jest.spyOn(AppToast, 'error');

beforeAll(() => startTranslations('zh-CN'));
beforeEach(async () => {
  jest.clearAllMocks();
  runtime.CurrentStore = createReduxStore();
  asked = fakeCatalogue({});
  order = new MoneyOrder((next) => {
    state = next;
  });
  // Leaves the order at "confirming" with the quote "fee 1", since `send` does nothing in another
  // phase.
  await order.ask(async () => 'fee 1');
});

/**
 * Gives what follows an answer, such as the toast, 250 ms of real time to happen before it is
 * checked.
 */
const settled = () => new Promise((done) => setTimeout(done, 250));

test('sends once, however often the button is pressed', async () => {
  const call = jest.fn(async (): Promise<Answer> => ({ code: '0', data: { id: 7 } }));
  // The first `send` moves to "sending" before it waits for anything, so the second finds the
  // wrong phase and gives undefined.
  const answers = await Promise.all([order.send(call), order.send(call)]);
  expect(answers.map((answer) => answer?.data?.id)).toEqual([7, undefined]);
  expect(await order.send(call)).toBeUndefined();
  expect(call.mock.calls).toEqual([['fee 1']]);
  expect(state).toEqual({ phase: 'done' });
});

test('tells the refusal and lets the member try again', async () => {
  const refuse = async (): Promise<Answer> => ({ code: '9', message: 'too late' });
  expect(await order.send(refuse)).toBeUndefined();
  await settled();
  expect(said.mock.calls).toEqual([['too late', 2]]);
  expect(state).toEqual({ phase: 'confirming', quote: 'fee 1' });
  // Such as why the session has ended.
  const told = { code: '1005', message: 'signed in elsewhere' };
  // A failure marked as told already must not be told again, so the count of toasts stays at 1.
  failures.tell(told);
  await order.send(async () => told);
  await settled();
  expect(said).toHaveBeenCalledTimes(1);
});

test('takes an answer that says yes and brings nothing for a refusal', async () => {
  // The code "0" would pass by default; here `accepts` turns it down, as 0 is not above 0.
  const answer = { code: '0', data: { id: 0, message: 'no channel' } };
  const options = {
    accepts: ({ data }: typeof answer) => data.id > 0,
    refusal: ({ data }: typeof answer) => data.message,
  };
  expect(await order.send(async () => answer, options)).toBeUndefined();
  await settled();
  expect(said.mock.calls).toEqual([['no channel', 2]]);
  expect(state).toEqual({ phase: 'confirming', quote: 'fee 1' });
});

test('brings nothing to whoever is here after the member has left', async () => {
  const sent = order.send(async () => ({ code: '0' }));
  session.end();
  expect(await sent).toBeUndefined();
});

test('has nobody confirm what somebody else has asked for', async () => {
  const leave = () => session.end();
  // The server still hears of that end while the sign-in is up already.
  await order.send(async () => {
    // The timer puts the sign-out after `send` has gone back to "confirming"; only then does the
    // quote have to go.
    setTimeout(() => appEvents.emit('rn_login_out'));
    return { code: '1005', message: 'signed in elsewhere' };
  });
  expect(state).toEqual({ phase: 'confirming', quote: 'fee 1' });
  await settled();
  expect(state).toEqual({ phase: 'filling' });
  await order.ask(async () => 'fee 1');
  // Here the session ends during "sending", when `amend` does nothing. `send` itself has to drop
  // the quote, because the mark it took no longer holds.
  await order.send(async () => {
    leave();
    return { code: '1001', message: 'signed out' };
  });
  expect(state).toEqual({ phase: 'filling' });
  await order.ask(async () => {
    leave();
    return 'fee 2';
  });
  expect(state).toEqual({ phase: 'filling' });
  await settled();
});

/** The browser has sent the order twice, and the site answers the second. */
const repeated = async () => {
  failures.noteMove('重复请求');
  return undefined;
};

test.each([
  ['no answer', async () => undefined, ''],
  ['a fault', async () => Promise.reject(new Error('unreadable')), ''],
  ['words from somewhere on the way', async () => ({ message: 'upstream error' }), ''],
  ['words in place of an answer', repeated, '重复请求'],
])('leaves an order with %s to the records', async (_, call, words) => {
  // Clears the words noted by an earlier case, which would otherwise turn up in this one.
  failures.noteMove('');
  expect(await order.send(call)).toBeUndefined();
  await settled();
  expect(jest.mocked(tellUnknown).mock.calls).toEqual([[words, undefined]]);
  expect(said).not.toHaveBeenCalled();
  // The balance is asked for once, as the order may have been booked after all.
  expect(asked).toEqual(['getUserAssert']);
  expect(state).toEqual({ phase: 'unknown' });
  // "unknown" is not "confirming", so the same order can't go out again.
  expect(await order.send(async () => ({ code: '0' }))).toBeUndefined();
});

test('confirms nothing that the member has left', async () => {
  let answer = (_quote: string) => {};
  const asked = order.ask(
    () =>
      new Promise((done) => {
        answer = done;
      }),
  );
  // Moves the form from "quoting" to "filling", so the late "fee 2" is dropped.
  order.amend();
  answer('fee 2');
  await asked;
  expect(state).toEqual({ phase: 'filling' });
});

/*
 * Drives a follow store with a scripted server: `send` logs each call in `sent` and takes the next
 * entry of `answers`, while `ask` returns whatever `known` holds. The tests press through `set`
 * and read the rendered marks through `shown`. `answers` is not emptied between tests, so each
 * test must push exactly as many entries as its presses use up.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setIsLogin } from '../boundary';
import { infoSettings } from '../infoSettings';
import { createFollows } from './createFollows';

const answers: ({ code: string; message?: string } | undefined)[] = [];
const sent: unknown[][] = [];
/** What the server says when it is asked; nothing while it can't be reached. */
let known: boolean | undefined;
const follows = createFollows({
  send: async (...call) => {
    sent.push(call);
    return answers.shift();
  },
  ask: async () => known,
  accepts: ({ code }) => code === '0',
  done: String,
});

function Mark({ served }: { served?: boolean }) {
  return <Text>{follows.useFollowed(7, served) ? 'followed' : 'not followed'}</Text>;
}
const shown = () => screen.getAllByText(/followed/).map(({ props }) => props.children);
const set = (isFollowed: boolean) =>
  act(async () => {
    follows.set(7, isFollowed);
    // Lets the pending promise callbacks run before `act` ends, so the marks are up to date.
    await new Promise(setImmediate);
  });

beforeEach(() => {
  // `set` waits for a real `setImmediate`; a faked one would not fire by itself.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  [known, sent.length] = [undefined, 0];
});
afterEach(() => jest.useRealTimers());

it('changes every place that shows it once the server has agreed, and asks visitors to sign in', async () => {
  const askToSignIn = jest.fn();
  infoSettings._onHandleShowLogin = askToSignIn;
  await render(
    <>
      <Mark />
      <Mark served={false} />
    </>,
  );
  await set(true);
  expect([askToSignIn.mock.calls.length, sent.length]).toEqual([1, 0]);

  await act(() => setIsLogin(true, 'somebody'));
  answers.push({ code: '1', message: 'not now' }, { code: '0' });
  await set(true);
  expect(shown()).toEqual(['not followed', 'not followed']);
  await set(true);
  expect(shown()).toEqual(['followed', 'followed']);

  // What another member follows is not known yet.
  await act(() => setIsLogin(false));
  expect(shown()).toEqual(['not followed', 'not followed']);
});

it('reads afresh what became of a press whose answer was lost, instead of asking for the same once more', async () => {
  await render(<Mark />);
  await act(() => setIsLogin(true, 'somebody'));
  answers.push(undefined);
  await set(true);
  // The connection is back, and the press had counted.
  known = true;
  // The id is still unsure, so the store asks first, hears true and sends nothing: `sent` stays at
  // 1.
  await set(true);
  expect([sent.length, shown()]).toEqual([1, ['followed']]);

  answers.push(undefined);
  // The reading above settled the id, so this press is sent at once; `known` is read only after
  // its answer is lost.
  known = false;
  await set(false);
  expect(shown()).toEqual(['not followed']);
});

import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setIsLogin } from '../boundary';
import { infoSettings } from '../infoSettings';
import { createFollows } from './createFollows';

const answers: { code: string; message?: string }[] = [];
const sent: unknown[][] = [];
const follows = createFollows({
  send: async (...call) => {
    sent.push(call);
    return answers.shift();
  },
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
    await new Promise(setImmediate);
  });

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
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

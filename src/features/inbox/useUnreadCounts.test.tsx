/*
 * Tests the hook for unread counts through a small component that prints both numbers. Answers
 * wait in a queue, and each count takes the next one. Every test starts with a new store and
 * cleared mocks, and emitting unReadCount plays a change in the inbox.
 */
import { heldAnswer } from '@testing/fakeCatalogue';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { appEvents } from '@/core/events';
import { runtime } from '@/core/runtime';
import { setApplyActivityFn } from '@/store/actions/promotionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { useUnreadCounts } from './useUnreadCounts';

type Counts = { code: string; data?: object };
let answers: (Counts | Promise<Counts | undefined> | undefined)[];
const calls = {
  getUnReadCount: async () => (await answers.shift()) as never,
  updateUserFn: jest.fn(),
  setGlobalIsPoint: jest.fn(),
};

function Counts() {
  const { notices, messages } = useUnreadCounts(calls);
  return <Text>{`${notices} ${messages}`}</Text>;
}

const counts = (sysMessageUnReadCount: unknown, advisoryUnReadCount: unknown) => ({
  code: '0',
  data: { sysMessageUnReadCount, advisoryUnReadCount },
});
const change = () => act(async () => appEvents.emit('unReadCount'));

beforeEach(() => {
  jest.clearAllMocks();
  runtime.CurrentStore = createReduxStore();
});

it('adds counts that come as texts, and tells the app of changes only', async () => {
  // The first answer is for the opening, the others are for the three changes. The refusal and the
  // missing answer must leave 3 and 4 on show.
  answers = [counts('3', '4'), counts('3', '4'), { code: '9' }, undefined];
  await render(<Counts />);
  expect(screen.getByText('3 4')).toBeOnTheScreen();
  expect(calls.updateUserFn).not.toHaveBeenCalled();
  await change();
  await change();
  await change();
  expect(screen.getByText('3 4')).toBeOnTheScreen();
  // One call for four counts: the first is no change and the last two fail. The texts add up to 7
  // rather than joining to 34.
  expect(calls.updateUserFn.mock.calls).toEqual([[{ unreadCount: 7 }]]);
  expect(calls.setGlobalIsPoint).not.toHaveBeenCalled();
});

// Each row has the offers, then the expected calls. Both cases go from one unread to none, so only
// the offer can keep the dot.
it.each([
  [[], [[false]]],
  [[{ code: 'gift' }], []],
])('with nothing unread and %j to apply for, clears the dot: %j', async (offers, cleared) => {
  runtime.CurrentStore?.dispatch(setApplyActivityFn(offers as never) as never);
  answers = [counts(1, 0), counts(0, 0)];
  await render(<Counts />);
  await change();
  expect(calls.setGlobalIsPoint.mock.calls).toEqual(cleared);
});

it('keeps the newest count when an older one comes later', async () => {
  // The opening count is held back until the later one has been answered. Its 5 and 5 must not
  // replace 1 and 1.
  const old = heldAnswer<Counts>();
  answers = [old.answer, counts(1, 1)];
  await render(<Counts />);
  await change();
  await act(async () => old.give(counts(5, 5)));
  expect(screen.getByText('1 1')).toBeOnTheScreen();
});

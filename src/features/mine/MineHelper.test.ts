/*
 * Runs refreshFn against a mounted container with faked answers of the site. The first table
 * checks the mark, the offers and the balance it leaves in the store; the second checks that it
 * reports failure when nothing is answered.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { MineContainer } from '@/containers/MineContainer';
import { update_user } from '@/store/actions/userActions';
import { refreshFn } from './MineHelper';

const ok = (data: unknown) => ({ code: '0', data });
/**
 * The unread counts come as text, as in '2', while the refresh compares the stored count with the
 * number 0. A count left unconverted would mark the tab even for '0'.
 */
const answers = (unread: string, offers: unknown[]) => ({
  userInfo: {
    getUserInfo: ok({ user: { username: 'ming' } }),
    getUserAssert: ok({ apis: [], balance: '7.00' }),
  },
  activity: { getActivityMsg: ok({ data: {} }), getApplyActivityTypes: ok(offers) },
  message: { getUnReadCount: ok({ sysMessageUnReadCount: unread, advisoryUnReadCount: '0' }) },
});

it.each([
  ['nothing is new', '0', [], false],
  ['a message is unread', '2', [], true],
  ['a promotion can be applied for', '0', [{ searchId: 1 }], true],
])('marks the tab after a refresh when %s', async (_, unread, offers, isMarked) => {
  fakeCatalogue(answers(unread, offers));
  const { screen, state } = await mountContainer(MineContainer, {});
  // As it was before: the refresh has to find out.
  await act(async () => void state.dispatch(update_user({ isLogin: true, unreadCount: isMarked ? 0 : 3 })));
  // True needs both the member's data and the offers to have come; an empty list of offers still
  // counts as an answer.
  await act(async () => expect(await refreshFn(screen().store)).toBe(true));
  const { promotion, user } = state.getState();
  expect([promotion.globalIsPoint, promotion.applyActivityList, user.walletBalance]).toEqual([
    isMarked,
    offers,
    '7.00',
  ]);
});

it.each([
  ['a member', true],
  ['a visitor', false],
])('tells that %s is shown what was there before', async (_, isLogin) => {
  // With no answers prepared, each request comes back without one.
  const asked = fakeCatalogue({});
  const { screen, state } = await mountContainer(MineContainer, {});
  await act(async () => void state.dispatch(update_user({ isLogin })));
  await act(async () => expect(await refreshFn(screen().store)).toBe(false));
  // A member's refresh sends several requests, a visitor's at most one, which shows that the two
  // took different paths.
  expect(asked.length > 1).toBe(isLogin);
});

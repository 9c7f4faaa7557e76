/*
 * Checks when the advice to deposit appears and what its promise answers: true lets the game open,
 * false doesn't. Before each test the member is signed in with 100 in the wallet, 500 diamonds and
 * no stored tick, so the advice is due for the wallet but not for the diamonds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { navigation } from '@/core/navigation/navigation';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { OverlayView } from '../overlay/OverlayView';
import { TransferModal } from './TransferModal';

// TransferModal advises only where the operator has live rooms, so the theme is settled before
// anything reads it.
jest.mock('@/theme/chosenTheme', () => jest.requireActual('@/theme/palettes/live_stream'));

const push = jest.spyOn(navigation, 'push').mockImplementation();
const store = createReduxStore();
const DAY = 24 * 3600_000;

beforeEach(async () => {
  runtime.CurrentStore = store;
  // 100 is the largest balance that still brings the advice, because only more than 100 is enough;
  // 100.01 in the table below passes.
  store.dispatch(update_user({ isLogin: true, walletBalance: '100', liveBalance: '500' }));
  await CacheTool.set('showTransferOneTimes', '');
});
afterEach(() => act(() => overlayHost.clear()));

// Each row changes one condition of the due advice, which is enough to skip it.
it.each([
  ['more than enough money', { walletBalance: '100.01' }, ''],
  ['nobody signed in', { isLogin: false }, ''],
  ['the box ticked today', {}, String(Date.now())],
])('goes on at once with %s', async (_why, fields, mark) => {
  store.dispatch(update_user(fields));
  await CacheTool.set('showTransferOneTimes', mark);
  expect(await TransferModal()).toBe(true);
  expect(await TransferModal({ isLive: true })).toBe(true);
});

it('advises again a day after the box was ticked, and not again on the day it is ticked', async () => {
  await CacheTool.set('showTransferOneTimes', String(Date.now() - DAY));
  await render(<OverlayView />);
  // Not awaited yet: the promise settles only when a button is pressed or the dialog goes.
  const answer = TransferModal();
  await fireEvent.press(await screen.findByRole('checkbox'));
  await fireEvent.press(screen.getByText('略过'));
  expect(await answer).toBe(true);
  // The tick stored today's mark, so this second call answers without opening a dialog.
  expect(await TransferModal()).toBe(true);
  expect(overlayHost.entries()).toHaveLength(0);
});

it('leads to the deposit page instead of the game', async () => {
  await render(<OverlayView />);
  const answer = TransferModal();
  await fireEvent.press(await screen.findByText('去存款'));
  expect(await answer).toBe(false);
  expect(JSON.stringify(push.mock.calls)).toContain('"saving","params":{"page":0,"hasTabsReturn":true}');
});

it('does not let the game wait for a prompt that was taken away', async () => {
  await render(<OverlayView />);
  const answer = TransferModal();
  await screen.findByText('去存款');
  // Clearing the host ends the dialog without a button, and its onGone then answers false.
  await act(() => overlayHost.clear());
  expect(await answer).toBe(false);
});

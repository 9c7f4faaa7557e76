/*
 * Checks that a recycling under way blocks a second one, even after the menu was mounted anew, and
 * that an answer, a failure or the end of the session frees the button. Held answers keep the
 * request open for as long as a test needs, and the list of calls shows what reached the site.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { overlayHost } from '@/core/overlay/overlayHost';
import { runtime } from '@/core/runtime';
import { session } from '@/core/session';
import { createReduxStore } from '@/store/createReduxStore';
import { DrawerActions } from './DrawerActions';

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
  runtime.CurrentStore = createReduxStore();
});
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The running recycling is kept by the module, not by the component. Ending the session drops
  // it, so an unanswered call can't block the next test.
  session.end();
  await act(() => overlayHost.clear());
  jest.useRealTimers();
});

it.each([
  ['refuses', { code: '9', message: '游戏进行中' }, '游戏进行中'],
  ['does not answer', undefined, '正在等待系统处理，请注意查看钱包余额'],
])('recycles once at a time, and can be asked again after a site that %s', async (_, refusal, text) => {
  const { answer, give } = heldAnswer();
  const asked = fakeCatalogue({ userInfo: { setRecovery: () => answer } });
  await render(<DrawerActions />, {
    wrapper: ({ children }) => (
      <>
        {children}
        <OverlayView />
      </>
    ),
  });
  const recycle = screen.getByRole('button', { name: '一键回收' });
  await fireEvent.press(recycle);
  // Must be swallowed, as the first press is still waiting.
  await fireEvent.press(recycle);
  // The menu is closed and opened again.
  await screen.rerender(<DrawerActions key="anew" />);
  await fireEvent.press(screen.getByRole('button', { name: '一键回收' }));
  // Three presses, one request.
  expect(asked).toEqual(['setRecovery']);
  await act(async () => give(refusal));
  // The money may be on its way.
  if (!refusal) await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText(text)).toBeOnTheScreen();
  await fireEvent.press(screen.getByRole('button', { name: '一键回收' }));
  // Counts the recyclings alone, whatever else was called after the outcome.
  expect(asked.filter((name) => name === 'setRecovery')).toHaveLength(2);
});

it('does not make a member wait for the money of the one before', async () => {
  // Each call gets a promise that nobody answers, so only the end of the session can free the
  // button.
  const asked = fakeCatalogue({ userInfo: { setRecovery: () => heldAnswer().answer } });
  const { rerender } = await render(<DrawerActions />);
  await fireEvent.press(screen.getByRole('button', { name: '一键回收' }));
  session.end();
  await rerender(<DrawerActions key="anew" />);
  await fireEvent.press(screen.getByRole('button', { name: '一键回收' }));
  expect(asked).toHaveLength(2);
});

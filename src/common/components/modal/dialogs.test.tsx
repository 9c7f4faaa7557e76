/*
 * Tests what the dialogs have in common, through the real overlay host: when a tap counts, in
 * which order handlers and removal run, who owns the back button, and what becomes of a dialog
 * that can't be drawn. Time is moved by hand, because a dialog takes a while to accept taps beside
 * it and to leave. The back button is replaced by a set of listeners that the tests call
 * themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { overlayHost } from '@/core/overlay/overlayHost';
import { OverlayView } from '../overlay/OverlayView';
import { AppModal } from './AppModal';
import { alert } from './alert';
import { success } from './success';

/**
 * Jest lifts the mock factory above the imports and lets it use an outer variable only if the name
 * starts with "mock". A Set keeps the order of insertion, so its last entry is the latest
 * listener.
 */
const mockBack = new Set<() => void>();
jest.mock('@/platform/backButton', () => ({
  leadBack: jest.fn(),
  onBackButton: (press: () => void) => {
    mockBack.add(press);
    return () => mockBack.delete(press);
  },
}));
/** Whoever asked for the button last has it. */
const goBack = () => act(() => [...mockBack].at(-1)?.());

/**
 * Buttons are found by the translation key, which is what appears as their name in these tests.
 */
const CLOSE = 'view.local.lineDetection.close';
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

const Broken = () => {
  throw new Error('broken');
};

beforeEach(() => jest.useFakeTimers());
// Emptied while the timers are still fake, so what the removal schedules doesn't run on the real
// clock.
afterEach(async () => {
  await act(() => overlayHost.clear());
  jest.useRealTimers();
});

it('takes a tap beside the box for an answer only once the member can have seen the dialog', async () => {
  await render(<OverlayView />);
  await act(() => void success('recycled', 'today'));
  // The first tap comes at 900 ms and is ignored, as the check at 1500 ms shows. The second tap,
  // at 1500 ms, counts, and the dialog is gone exactly 500 ms later.
  await pass(900);
  await press(CLOSE);
  await pass(600);
  expect(screen.getByText('today')).toBeOnTheScreen();
  await press(CLOSE);
  await pass(499);
  expect(screen.getByText('recycled')).toBeOnTheScreen();
  await pass(1);
  expect(screen.queryByText('recycled')).toBeNull();
});

it('runs the handler of an answer before the question goes, and leaves what the handler opened', async () => {
  await render(<OverlayView />);
  const onRightClick = () => {
    // The question must still be up while its own handler runs.
    expect(overlayHost.entries()).toHaveLength(1);
    alert({ content: 'second' });
  };
  await act(() => void alert({ content: 'first', rightText: 'yes', onRightClick }));
  await press('yes');
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeOnTheScreen();
});

it('tells the screen once that a dialog has left, however often its button is pressed', async () => {
  const onClose = jest.fn();
  const view = (
    <>
      <AppModal closeIcon onClose={onClose}>
        {(close) => <Text onPress={close}>inside</Text>}
      </AppModal>
      <OverlayView />
    </>
  );
  await render(view);
  await press(CLOSE);
  // 300 ms into the leaving the dialog is still drawn and can be pressed, so the next two presses
  // could each report another close.
  await pass(300);
  await fireEvent.press(screen.getByText('inside'));
  await press(CLOSE);
  await pass(2000);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('says nothing of a dialog that its screen took away while it was leaving', async () => {
  const onClose = jest.fn();
  await render(
    <>
      <AppModal closeIcon onClose={onClose} />
      <OverlayView />
    </>,
  );
  await press(CLOSE);
  // Drawing the screen without its AppModal unmounts it in the middle of leaving. The screen gave
  // the dialog up itself and so isn't told.
  await screen.rerender(<OverlayView />);
  await pass(2000);
  expect(overlayHost.entries()).toHaveLength(0);
  expect(onClose).not.toHaveBeenCalled();
});

it('gives the back button to the uppermost dialog, even when one below is drawn anew', async () => {
  const onClose = jest.fn();
  // The inline onClose is a new function at each drawing, so the rerender changes a prop of the
  // lower dialog. That must not move its listener behind the one of the alert.
  const screenWithDialog = () => (
    <>
      <AppModal closeIcon onClose={() => onClose()} />
      <OverlayView />
    </>
  );
  await render(screenWithDialog());
  const [onRefuse, onAgree] = [jest.fn(), jest.fn()];
  await act(() => void alert({ content: 'first', onLeftClick: onRefuse, onRightClick: onAgree }));
  await screen.rerender(screenWithDialog());
  await goBack();
  await pass(600);
  expect(screen.queryByText('first')).toBeNull();
  // The first press refuses the alert and doesn't reach the dialog below, which gets the second
  // press.
  expect([onRefuse, onAgree, onClose].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  await goBack();
  await pass(600);
  expect(onClose).toHaveBeenCalledTimes(1);
});

it('takes away a dialog that can not be drawn, and tells its screen; the rest goes on', async () => {
  // React logs an error thrown while drawing; this keeps the expected one out of the test output.
  jest.spyOn(console, 'error').mockReturnValue();
  const onClose = jest.fn();
  // A function, so that each call makes new elements and the rerender really draws again. The
  // second drawing must not report the close twice.
  const view = () => (
    <>
      <Text>page</Text>
      <AppModal onClose={onClose}>
        <Broken />
      </AppModal>
      <OverlayView />
    </>
  );
  await render(view());
  await screen.rerender(view());
  await pass(10);
  expect(screen.getByText('page')).toBeOnTheScreen();
  expect(screen.getByText('view.local.error.errorToast')).toBeOnTheScreen();
  expect(screen.queryByRole('dialog')).toBeNull();
  expect(onClose).toHaveBeenCalledTimes(1);
});

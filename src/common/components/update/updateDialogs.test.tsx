/*
 * Presses the button of each kind of update dialog and checks whether the dialog is still there.
 * The real overlay host and view are used, while the download itself is mocked. The host outlives
 * a single test, so it is cleared after each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { loadLanguage } from '@/core/i18n/i18n';
import { overlayHost } from '@/core/overlay/overlayHost';
import { OverlayView } from '../overlay/OverlayView';
import { onSureDownLoadClick } from './onSureDownLoadClick';
import { showOneBtnDialog, showTwoBtnDialog } from './updateDialogs';

jest.mock('./onSureDownLoadClick', () => ({ onSureDownLoadClick: jest.fn() }));

const update = { versionCode: 2, forceVersion: 1, versionName: '1.2.0' };

beforeAll(() => loadLanguage('zh-CN'));
beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  await act(() => overlayHost.clear());
  jest.useRealTimers();
});

it.each([
  ['may wait goes', showTwoBtnDialog, '立即更新', 0],
  ['must be stays, once', showOneBtnDialog, '下载最新版本', 1],
])('an update that %s after its press', async (_, show, button, left) => {
  await render(<OverlayView />);
  await act(() => void show(update, 'site.example'));
  await fireEvent.press(screen.getByRole('button', { name: button }));
  // Gives a dialog that is closing time to be gone before the versions are counted.
  await act(() => jest.advanceTimersByTime(5000));
  expect(onSureDownLoadClick).toHaveBeenLastCalledWith(update, 'site.example');
  expect(screen.queryAllByText('V1.2.0')).toHaveLength(left);
  // In the forced case the first dialog is still up, so a count of 1 proves that the new one
  // replaced it. In the other case the press had already taken the first one away.
  await act(() => void show(update));
  expect(screen.getAllByText('V1.2.0')).toHaveLength(1);
});

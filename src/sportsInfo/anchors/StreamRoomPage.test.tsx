/*
 * Checks the way into a live room with navigation, platform and entry call all mocked: first an
 * entry that fails, then a retry that succeeds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { onEnterLiveRoom } from '@/common/device/liveRoom';
import { t } from '@/core/i18n/i18n';
import StreamRoomPage from './StreamRoomPage';

/**
 * Jest lifts `jest.mock` above the imports and lets its factories refer to outer variables only if
 * their names begin with `mock`.
 */
const mockHistory = { state: { params: { roomId: 5 } }, isFocused: () => true, goBack: jest.fn() };
jest.mock('@/core/navigation/useHistory', () => ({ useHistory: () => mockHistory }));
jest.mock('@/platform/liveStream', () => ({ liveStream: {} }));
// Resolves without calling its second argument, which the page takes as not having got in.
jest.mock('@/common/device/liveRoom', () => ({ onEnterLiveRoom: jest.fn(async () => undefined) }));

test('a room that lets nobody in can be tried again; one that does leaves no page behind it', async () => {
  await render(<StreamRoomPage />);
  const retry = await screen.findByText(t('view.local.home.retry'));
  expect(mockHistory.goBack).not.toHaveBeenCalled();
  // From here on the callback is called, so the retry counts as entry.
  jest.mocked(onEnterLiveRoom).mockImplementation(async (_room, beforeJoin) => beforeJoin?.());
  await fireEvent.press(retry);
  await act(async () => undefined);
  expect(mockHistory.goBack).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(t('view.local.home.retry'))).toBeNull();
});

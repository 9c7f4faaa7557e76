/*
 * Checks how entering a live room ends, with the server's answers faked and the shell mocked. The
 * clock is faked because the join waits behind a timer: each test calls onEnterLiveRoom first and
 * then moves the time on. What the shell and the error toast were called with tells the outcome.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { AppToast } from '@/core/overlay/AppToast';
import { liveStream } from '@/platform/liveStream';
import type { LiveStream } from '@/platform/liveStream/types';
import { onEnterLiveRoom } from './liveRoom';

jest.mock('@/platform/liveStream', () => ({
  liveStream: { join: jest.fn(), notOnAir: jest.fn(), offerFirstRecharge: jest.fn() },
}));

const shell = jest.mocked(liveStream as LiveStream);
const room = { roomId: 7, charge: '0', guest: '1', isLogin: true };
const beforeJoin = jest.fn();
let error: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  shell.join.mockResolvedValue(true);
  error = jest.spyOn(AppToast, 'error').mockImplementation();
  // The caller is expected to have put the loading toast up before onEnterLiveRoom runs.
  AppToast.loading();
});

afterEach(() => {
  AppToast.close();
  jest.useRealTimers();
});

it('enters a room, and notes the visit of a member', async () => {
  const asked = fakeCatalogue({
    liveStream: {
      getUserFirstLiveRecharge: {
        success: true,
        data: { liveActivityStatus: true, isFirstLiveRecharge: true },
      },
      into: { success: true, model: { domain: 'http://live.example', token: 't' } },
    },
  });
  await onEnterLiveRoom({ ...room, activityReturn: true }, beforeJoin, ['next']);
  expect(shell.offerFirstRecharge).toHaveBeenCalledWith(true, true);
  expect(beforeJoin).toHaveBeenCalled();
  // beforeJoin has run by now, but the join still waits for its 1100 ms timer.
  expect(shell.join).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1100);
  // activityReturn isn't expected here, since the ticket is built from named fields.
  const ticket = { domain: 'http://live.example', token: 't', liveList: ['next'], ...room };
  expect(shell.join).toHaveBeenCalledWith(ticket);
  expect(asked).toEqual(['getUserFirstLiveRecharge', 'into', 'recentAdd']);
});

// showStatus comes as the text "1" and must still count as 1. The last case expects the bare
// translation key.
it.each([
  ['the room refuses', { success: false, message: 'full' }, ['full']],
  ['nobody is on air', { success: true, model: { showStatus: '1' } }, ['非常抱歉该主播目前没有在直播唷']],
  ['no answer comes', undefined, ['view.local.error.500.errorToast']],
])('stays outside when %s', async (_why, into, texts) => {
  fakeCatalogue({ liveStream: { into } });
  await onEnterLiveRoom(room, beforeJoin);
  await jest.advanceTimersByTimeAsync(2000);
  expect(beforeJoin).not.toHaveBeenCalled();
  expect(shell.join).not.toHaveBeenCalled();
  expect(error.mock.calls).toEqual(texts.map((text) => [text]));
});

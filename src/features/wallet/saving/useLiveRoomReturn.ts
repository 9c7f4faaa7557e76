import { useEffect, useState } from 'react';
import { onEnterLiveRoom } from '@/common/device/liveRoom';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { AppToast } from '@/core/overlay/AppToast';
import { device } from '@/platform/device';
import { goBackFromSaving, oncePerSecond } from './leaveSaving';

/** The way back for a member who has come from a live room; nothing for everybody else. */
export function useLiveRoomReturn(): (() => void) | undefined {
  const [room, setRoom] = useState<object | null>(null);
  useEffect(() => {
    let isShown = true;
    void CacheTool.getData('liveRoomData').then((left) => isShown && setRoom(left));
    return () => {
      isShown = false;
    };
  }, []);
  if (!room) return undefined;
  const enterAgain = async () => {
    goBackFromSaving();
    if (device.platform === 'ios') appEvents.emit('isShowLive');
    AppToast.loading();
    await onEnterLiveRoom({ ...room, isLogin: true });
    await CacheTool.remove('liveRoomData');
  };
  return () => oncePerSecond(() => void enterAgain());
}

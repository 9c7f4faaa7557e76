import { openDialog } from '@/common/components/modal/openDialog';
import { overlayHost } from '@/core/overlay/overlayHost';
import { askAgain, GestureLock } from './GestureLock';

/** Locks the app until the member's pattern is drawn or the session ends. */
export function openLock(title: string): void {
  if (overlayHost.isLocked()) askAgain();
  else openDialog((remove) => <GestureLock title={title} onUnlock={remove} />, undefined, 'lock');
}

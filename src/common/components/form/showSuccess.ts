import { AppToast } from '@/core/overlay/AppToast';

/** So long after its time a toast has told that it is gone, if it ever came up. */
const GRACE = 1200;

/** Resolves once the member has read it, and also when another toast kept it away: nobody waits for ever. */
export function showSuccess(content: string, seconds: number): Promise<void> {
  return new Promise((resolve) => {
    AppToast.close(() => AppToast.success(content, seconds, resolve));
    setTimeout(resolve, seconds * 1000 + GRACE);
  });
}

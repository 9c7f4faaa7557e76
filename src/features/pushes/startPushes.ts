import { watchComeBack } from '@/core/comeBack';
import { appEvents } from '@/core/events';
import { fetchCode } from '@/core/fetchCode';
import { setPushAlias } from '@/platform/pushNotices';

/** From now on the site's pushes reach whoever signs in. The code for them loads with the first sign-in. */
export function startPushes(): void {
  // An app that was ended while a member was in has left the phone with their name.
  setPushAlias('');
  watchComeBack();
  appEvents.on('loginSuccess', () => {
    fetchCode(() => import('./CorvoWebSocketFn'))
      .then(({ CorvoWebSocketFn }) => CorvoWebSocketFn())
      // The app works without pushes; the next sign-in tries again.
      .catch(() => undefined);
  });
}

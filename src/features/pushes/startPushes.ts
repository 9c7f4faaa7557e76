import { watchComeBack } from '@/core/comeBack';
import { appEvents } from '@/core/events';
import { fetchCode } from '@/core/fetchCode';
import { setPushAlias } from '@/platform/pushNotices';
import { catchUp } from './catchUp';

/** From now on the site's pushes reach whoever signs in. The code for them loads with the first sign-in. */
export function startPushes(): void {
  // An app that was ended while a member was in has left the phone with their name.
  setPushAlias('');
  watchComeBack();
  appEvents.on('back', catchUp);
  appEvents.on('loginSuccess', () => {
    fetchCode(() => import('./CorvoWebSocketFn'))
      .then(({ CorvoWebSocketFn }) => CorvoWebSocketFn())
      // The app works without pushes; the next sign-in tries again.
      .catch(() => undefined);
  });
}

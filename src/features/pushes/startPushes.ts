import { appEvents } from '@/core/events';

/** From now on the site's pushes reach whoever signs in. The code for them loads with the first sign-in. */
export function startPushes(): void {
  appEvents.on('loginSuccess', () => {
    import('./CorvoWebSocketFn')
      .then(({ CorvoWebSocketFn }) => CorvoWebSocketFn())
      // The app works without pushes; the next sign-in tries again.
      .catch(() => undefined);
  });
}

import { appEvents } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigation';
import { openTab } from '@/core/navigation/openTab';

const GUARD = 1000;
let isGuarded = false;

/** For the ways back from the money pages: a second tap must not leave the page that the first one uncovered. */
export function oncePerSecond(leave: () => void): void {
  if (isGuarded) return;
  isGuarded = true;
  setTimeout(() => {
    isGuarded = false;
  }, GUARD);
  leave();
}

/** Back from the money tab. What lay below it has mostly been closed to show it: then the lobby is the way back. */
export function goBackFromSaving(): void {
  appEvents.emit('goback');
  if (navigationRef.isReady() && navigationRef.canGoBack()) navigationRef.goBack();
  else openTab('home');
}

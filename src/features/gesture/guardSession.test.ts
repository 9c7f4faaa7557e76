/*
 * Plays a run of app states to guardSession and reads after each which overlays stand, from the
 * cover that hides the app to the lock itself.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { credentials } from '@/core/credentials';
import { overlayHost } from '@/core/overlay/overlayHost';
import { session } from '@/core/session';
import { guardSession } from './guardSession';

const levels = () => overlayHost.entries().map(({ level }) => level);

it('has an iPhone make no picture of the app, and asks for the pattern only after a time in the background', async () => {
  let become = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    // The state is set before the listener runs, because the cover reads AppState.currentState and
    // not its argument.
    become = (state) => {
      AppState.currentState = state;
      listener(state);
    };
    return { remove: () => undefined };
  });
  const hasLock = jest.spyOn(credentials, 'hasLock').mockResolvedValue(false);
  session.begin('T1', () => undefined);
  await guardSession();
  // There was no lock while guardSession ran, so none is up yet and the first "inactive" shows the
  // cover alone.
  hasLock.mockResolvedValue(true);
  const seen: string[] = [];
  for (const state of ['inactive', 'active', 'inactive', 'background', 'inactive', 'active'] as const) {
    become(state);
    await new Promise(setImmediate);
    seen.push(`${state}: ${levels()}`);
  }
  expect(seen).toEqual([
    'inactive: lockToast',
    'active: ',
    'inactive: lockToast',
    'background: lock,lockToast',
    'inactive: lock,lockToast',
    'active: lock',
  ]);
  // The app is active again before hasLock answers, so no cover may appear late.
  become('inactive');
  become('active');
  await new Promise(setImmediate);
  expect(levels()).toEqual(['lock']);
  become('inactive');
  await new Promise(setImmediate);
  session.end();
  expect(levels()).toEqual([]);
});

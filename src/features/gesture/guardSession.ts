import { AppState } from 'react-native';
import { credentials } from '@/core/credentials';
import { session } from '@/core/session';
import { coverApp, openLock } from './openLock';

/**
 * The one rule of the gesture lock: a member who has one meets it when their session begins, by whatever road, and each
 * time the app comes back from the background. Call it once the session is theirs and before anything shows that;
 * it resolves when the lock is up or they have none. `isProven` is for `openLock`.
 */
export async function guardSession(isProven?: boolean): Promise<void> {
  const isStillHere = session.mark();
  const lock = async (proven?: boolean) => {
    if ((await credentials.hasLock()) && isStillHere()) openLock(proven);
  };
  let uncover = () => {};
  /** An iPhone shows a picture of the app in its list of apps, and to whoever comes back. For the lock it is taken too early. */
  const cover = async () => {
    const isWanted = (await credentials.hasLock()) && AppState.currentState !== 'active' && isStillHere();
    uncover();
    if (isWanted) uncover = coverApp();
  };
  // The lock is up before anybody comes back. Who does needn't be the one who left.
  const sight = AppState.addEventListener('change', (state) => {
    if (state === 'background') void lock();
    else if (state === 'inactive') void cover();
    else uncover();
  });
  session.keep(() => {
    sight.remove();
    uncover();
  });
  await lock(isProven);
}

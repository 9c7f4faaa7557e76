import * as ScreenOrientation from 'expo-screen-orientation';
import { Platform } from 'react-native';

const { OrientationLock } = ScreenOrientation;
const lock = (orientation: ScreenOrientation.OrientationLock) => {
  ScreenOrientation.lockAsync(orientation).catch(() => undefined);
};

/** Whether the app can turn the screen. */
export const canTurn = true;

export const lockPortrait = (): void => lock(OrientationLock.PORTRAIT_UP);

/** An iPhone needs to be told which of the two. */
export const lockLandscape = (): void =>
  lock(Platform.OS === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE);

/** The screen turns with the phone. */
export function unlockOrientation(): void {
  ScreenOrientation.unlockAsync().catch(() => undefined);
}

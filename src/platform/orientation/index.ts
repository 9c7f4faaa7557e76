import * as ScreenOrientation from 'expo-screen-orientation';
import { Platform } from 'react-native';

const { OrientationLock } = ScreenOrientation;
/** What the page in front wants; nothing while it lets the phone turn. */
let wanted: ScreenOrientation.OrientationLock | undefined = OrientationLock.PORTRAIT_UP;
let isHeld = false;

function turn(): void {
  const orientation = isHeld ? OrientationLock.PORTRAIT_UP : wanted;
  const done = orientation ? ScreenOrientation.lockAsync(orientation) : ScreenOrientation.unlockAsync();
  done.catch(() => undefined);
}

const want = (orientation?: ScreenOrientation.OrientationLock) => {
  wanted = orientation;
  turn();
};

/** Whether the app can turn the screen. */
export const canTurn = true;

export const lockPortrait = (): void => want(OrientationLock.PORTRAIT_UP);

/** An iPhone needs to be told which of the two. */
export const lockLandscape = (): void =>
  want(Platform.OS === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE);

/** The screen turns with the phone. */
export const unlockOrientation = (): void => want();

/** The same until somebody says how the screen is to be held, which whoever shows the turning page has to do. */
export function freeOrientation(): void {
  if (!isHeld) ScreenOrientation.unlockAsync().catch(() => undefined);
}

/** Keeps the screen upright, whatever the page below wants; the result lets that have its way again. */
export function holdPortrait(): () => void {
  isHeld = true;
  turn();
  return () => {
    isHeld = false;
    turn();
  };
}

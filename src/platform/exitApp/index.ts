import { BackHandler } from 'react-native';

/** Ends the app. iOS lets no app end itself; the system does so when it installs a new version over it. */
export function exitApp(): void {
  BackHandler.exitApp();
}

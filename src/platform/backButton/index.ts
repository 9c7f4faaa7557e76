import { BackHandler } from 'react-native';

/** Takes over the phone's back button; gives the function that hands it back. */
export function onBackButton(press: () => void): () => void {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => listener.remove();
}

/** The same for where back must not lead out of the app at any price. */
export const holdBackButton = onBackButton;

import { BackHandler } from 'react-native';

/** Takes over the phone's back button; gives the function that hands it back. */
export function onBackButton(press: () => void): () => void {
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    press();
    return true;
  });
  return () => listener.remove();
}

/** On a phone the navigation hears the button by itself. */
export function leadBack(_toLastPage: () => void): void {}

import { BackHandler } from 'react-native';
import { type Level, take, uppermostPress } from './takers';

/** Takes over the phone's back button; gives the function that hands it back. */
export function onBackButton(press: () => void, level: Level = 'dialog'): () => void {
  const release = take(press, level);
  const listener = BackHandler.addEventListener('hardwareBackPress', () => {
    uppermostPress()?.();
    return true;
  });
  return () => {
    listener.remove();
    release();
  };
}

/** On a phone the navigation hears the button by itself. */
export function leadBack(_toLastPage: () => void): void {}

import { playSound } from '@/core/sound/playSound';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { isCNY } from './currencyCheck';

/**
 * A part of the app that greets whoever opens it first in a run; with the sounds off, the first one after they are on
 * again. The number is that of the greeting's two sounds.
 */
export function greetOnce(sound: '008' | '010'): (isGuest: boolean) => void {
  let isFirst = true;
  return (isGuest) => {
    if (!isFirst) return;
    void soundSwitch.isOn().then((isOn) => {
      if (!isOn || !isFirst) return;
      isFirst = false;
      if (isCNY()) void playSound(`${isGuest ? 'CT' : 'G'}${sound}`);
    });
  };
}

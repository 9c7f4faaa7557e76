import { isCNY } from '@/common/tools/currencyCheck';
import { playSound } from '@/core/sound/playSound';
import { soundSwitch } from '@/core/sound/soundSwitch';

let isFirst = true;

/** The run's first game is greeted; with the sounds off, the first one after they are on again. */
export function greetFirstGame(isGuest: boolean): void {
  if (!isFirst) return;
  void soundSwitch.isOn().then((isOn) => {
    if (!isOn || !isFirst) return;
    isFirst = false;
    if (isCNY()) void playSound(isGuest ? 'CT008' : 'G008');
  });
}

import type { SoundName } from './soundFiles';
import { soundSwitch } from './soundSwitch';

/** Plays a sound if the member wants to hear any. A sound that can't be had is no reason for a message. */
export async function playSound(name: SoundName): Promise<void> {
  try {
    if (!(await soundSwitch.isOn())) return;
    // The player and its files load with the first sound, not with the app.
    const { MusicManager } = await import('./MusicManager');
    MusicManager.getInstance()[`play${name}`]();
  } catch {}
}

/** The shared sounds of the screens: a tap without a kind. */
export function playMusic(kind?: 'normal' | 'loadmore' | 'saving'): Promise<void> {
  if (kind === 'loadmore') return playSound('LoadMore');
  return playSound(kind === 'saving' ? 'Saving' : 'ClickNormal');
}

import type { Sound, SoundFile } from './types';

export type { Sound, SoundFile };

export function loadSound(file: SoundFile, onFailure: () => void): Sound {
  const audio = new Audio(String(file));
  return {
    play() {
      audio.currentTime = 0;
      // Browsers refuse every sound until the page has been touched.
      audio.play().catch(onFailure);
    },
    stop() {
      audio.pause();
      audio.currentTime = 0;
    },
  };
}

import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import type { Sound, SoundFile } from './types';

export type { Sound, SoundFile };

// Small sounds neither stop the member's own music nor break the phone's silence.
setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).catch(() => undefined);

/** `onFailure` tells that the sound can't be played any more; it has to be loaded anew. */
export function loadSound(file: SoundFile, onFailure: () => void): Sound {
  const player = createAudioPlayer(file);
  const rewind = () => {
    player.seekTo(0).catch(() => undefined);
  };
  player.addListener('playbackStatusUpdate', ({ error }) => {
    if (!error) return;
    player.remove();
    onFailure();
  });
  return {
    play() {
      rewind();
      player.play();
    },
    stop() {
      player.pause();
      rewind();
    },
  };
}

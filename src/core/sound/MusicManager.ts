/*
 * Builds one shared player with a play method for each sound file, loading a sound at its first
 * play and reusing it afterwards.
 */
import { loadSound, type Sound } from '@/platform/sound';
import { type SoundName, soundFiles } from './soundFiles';

type Plays = { readonly [Name in SoundName as `play${Name}`]: () => void };

/** Plays and stops; whether a sound may be heard at all, `playSound` decides. */
interface Player extends Plays {
  pauseG001(): void;
  pauseAll(): void;
}

function createPlayer(): Player {
  const loaded = new Map<SoundName, Sound>();
  const play = (name: SoundName) => {
    // The callback drops the entry, so the next play loads the file again.
    const sound = loaded.get(name) ?? loadSound(soundFiles[name], () => loaded.delete(name));
    loaded.set(name, sound);
    sound.play();
  };
  const names = Object.keys(soundFiles) as SoundName[];
  return {
    ...(Object.fromEntries(names.map((name) => [`play${name}`, () => play(name)])) as Plays),
    // Does nothing while G001 isn't loaded.
    pauseG001: () => loaded.get('G001')?.stop(),
    pauseAll: () => {
      for (const sound of loaded.values()) sound.stop();
    },
  };
}

let instance: Player | undefined;

export const MusicManager = {
  getInstance(): Player {
    // One player holds all loaded sounds, so pauseAll reaches each of them.
    instance ??= createPlayer();
    return instance;
  },
};

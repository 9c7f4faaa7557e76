/*
 * Maps each sound's name to its bundled file. The keys do more than look up: the player makes a
 * method from each, so LoadMore becomes playLoadMore, and playSound builds the same method name at
 * run time. The paths are written out one by one because the bundler has to find them without
 * running the code.
 */
import type { SoundFile } from '@/platform/sound';

/** The app's sounds. Each page's greeting has its number: G for a member, CT for a guest. */
export const soundFiles = {
  ClickNormal: require('@/sounds/a1_click_normal.mp3') as SoundFile,
  Saving: require('@/sounds/a2_saving.mp3') as SoundFile,
  Error: require('@/sounds/a3_error.mp3') as SoundFile,
  NewMessage: require('@/sounds/a4_new_message.mp3') as SoundFile,
  LoadMore: require('@/sounds/a5_load_more.mp3') as SoundFile,
  G001: require('@/sounds/g001.mp3') as SoundFile,
  G002: require('@/sounds/g002.mp3') as SoundFile,
  G003: require('@/sounds/g003.mp3') as SoundFile,
  G004: require('@/sounds/g004.mp3') as SoundFile,
  G005: require('@/sounds/g005.mp3') as SoundFile,
  G006: require('@/sounds/g006.mp3') as SoundFile,
  G007: require('@/sounds/g007.mp3') as SoundFile,
  G008: require('@/sounds/g008.mp3') as SoundFile,
  G009: require('@/sounds/g009.mp3') as SoundFile,
  G010: require('@/sounds/g010.mp3') as SoundFile,
  CT001: require('@/sounds/ct001.mp3') as SoundFile,
  CT002: require('@/sounds/ct002.mp3') as SoundFile,
  CT003: require('@/sounds/ct003.mp3') as SoundFile,
  CT004: require('@/sounds/ct004.mp3') as SoundFile,
  CT005: require('@/sounds/ct005.mp3') as SoundFile,
  CT006: require('@/sounds/ct006.mp3') as SoundFile,
  CT007: require('@/sounds/ct007.mp3') as SoundFile,
  CT008: require('@/sounds/ct008.mp3') as SoundFile,
  CT009: require('@/sounds/ct009.mp3') as SoundFile,
  CT010: require('@/sounds/ct010.mp3') as SoundFile,
};

/**
 * Follows the keys above, so a new entry is at once a valid name for playSound, and a removed one
 * fails type checking wherever it is still used.
 */
export type SoundName = keyof typeof soundFiles;

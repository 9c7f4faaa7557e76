/*
 * Checks that the stored sound switch decides whether a tap is heard, and that the player reuses
 * or reloads its sounds. The loader is a mock whose sounds share one play and one stop, while the
 * player itself lives on from test to test.
 */
import { loadSound } from '@/platform/sound';
import { CacheTool } from '../cache/CacheTool';
import type { CacheKeys } from '../cache/keys';
import { MusicManager } from './MusicManager';
import { playMusic } from './playSound';

jest.unmock('./playSound');
jest.mock('@/platform/sound', () => ({ loadSound: jest.fn() }));

const play = jest.fn();
const stop = jest.fn();

beforeEach(() => {
  play.mockReset();
  stop.mockReset();
  jest.mocked(loadSound).mockReset().mockReturnValue({ play, stop });
});

// A missing or empty choice plays and is then kept as 'true'; a stored boolean counts like its
// text and stays unchanged.
it.each<[CacheKeys['voiceChecked'] | '' | undefined, boolean, unknown]>([
  [undefined, true, 'true'],
  ['', true, 'true'],
  ['true', true, 'true'],
  [true, true, true],
  ['false', false, 'false'],
  [false, false, false],
])('with the sound switch at %p plays: %p', async (kept, plays, after) => {
  if (kept === undefined) await CacheTool.remove('voiceChecked');
  else await CacheTool.set('voiceChecked', kept as CacheKeys['voiceChecked']);
  await playMusic();
  expect(play).toHaveBeenCalledTimes(plays ? 1 : 0);
  expect(await CacheTool.getData('voiceChecked')).toBe(after);
});

it('stops every sound, and loads one that failed anew', () => {
  const player = MusicManager.getInstance();
  // No earlier test plays CT001, so exactly one load is expected.
  player.playCT001();
  player.playCT001();
  expect(loadSound).toHaveBeenCalledTimes(1);
  player.pauseAll();
  expect(stop).toHaveBeenCalled();
  // Runs the callback that the player gave the loader, which forgets the sound.
  jest.mocked(loadSound).mock.calls[0]?.[1]();
  player.playCT001();
  expect(loadSound).toHaveBeenCalledTimes(2);
});

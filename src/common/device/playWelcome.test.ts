/*
 * Checks when a page's greeting sounds and which one it is. The set of greeted pages lives as long
 * as the module, so the steps build on each other and their order matters.
 */
import { playSound } from '@/core/sound/playSound';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { currentStore } from '@/store/currentStore';
import { playWelcome } from './playWelcome';

jest.mock('@/core/sound/playSound', () => ({ playSound: jest.fn() }));
jest.mock('@/store/currentStore', () => ({ currentStore: jest.fn() }));

const siteIs = (currencyCode: string, guestPlayer: boolean) =>
  jest.mocked(currentStore).mockReturnValue({
    getState: () => ({ config: { currencyCode }, user: { guestPlayer } }),
  } as ReturnType<typeof currentStore>);

it('greets once on each page, once sounds are on, on Chinese sites alone', async () => {
  siteIs('CNY', true);
  await soundSwitch.set(false);
  // With sounds off the page isn't marked, so deposit can still greet below.
  await playWelcome('deposit');
  expect(playSound).not.toHaveBeenCalled();
  await soundSwitch.set(true);
  await Promise.all([playWelcome('deposit'), playWelcome('deposit')]);
  expect(jest.mocked(playSound).mock.calls).toEqual([['CT002']]);
  siteIs('INR', false);
  await playWelcome('inbox');
  // Inbox was marked under INR without a sound, so CNY comes too late for it.
  siteIs('CNY', false);
  await playWelcome('inbox');
  await playWelcome('vip');
  expect(jest.mocked(playSound).mock.calls).toEqual([['CT002'], ['G005']]);
});

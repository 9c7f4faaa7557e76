/*
 * Checks what each phone system's shell receives for the same calls. The module under test picks
 * its way while it loads, so every case loads it afresh through `onPhone`, with the system and the
 * native module already set.
 */
import { DeviceEventEmitter } from 'react-native';
import type { LiveStream } from './types';

const ticket = {
  domain: 'http://live.example:80',
  token: 't',
  roomId: 7,
  charge: '0',
  guest: '1',
  isLogin: true,
  liveList: [],
};

/**
 * Without `shell` the native module is undefined, as in an app built without live rooms.
 */
function onPhone(system: 'ios' | 'android', shell?: object): LiveStream | undefined {
  let found: LiveStream | undefined;
  jest.isolateModules(() => {
    const { NativeModules, Platform } = require('react-native');
    Platform.OS = system;
    NativeModules.LiveStream = shell;
    // A `require` at this point, since an import at the top would run before the system is set.
    found = require('.').liveStream;
  });
  return found;
}

it("speaks to the Android shell's module", async () => {
  expect(onPhone('android')).toBeUndefined();
  const shell = {
    destroy: jest.fn(),
    join: jest.fn(async () => 'success'),
    enableFirstRecharge: jest.fn(),
    hideGiftEffect: jest.fn(),
  };
  const liveStream = onPhone('android', shell);
  expect(await liveStream?.join(ticket)).toBe(true);
  // Only the first colon goes; the one before the port stays.
  expect(shell.join).toHaveBeenCalledWith('http//live.example:80', 't', 7, '0', '1', true, []);
  liveStream?.showEffect('gift', true);
  // Showing the effect reaches the module as "do not hide".
  expect(shell.hideGiftEffect).toHaveBeenCalledWith(false);
  liveStream?.offerFirstRecharge(true, true);
  liveStream?.offerFirstRecharge(true, false);
  // `soon` is true here, yet an offer that is off has to pass 0.
  liveStream?.offerFirstRecharge(false, true);
  expect(shell.enableFirstRecharge.mock.calls).toEqual([
    [true, 3000],
    [true, 180_000],
    [false, 0],
  ]);
});

it("sends the iPhone's shell its events", async () => {
  const sent: unknown[] = [];
  for (const name of ['zembilive_into_stream', 'toShowFirstRecharge']) {
    DeviceEventEmitter.addListener(name, (payload) => sent.push([name, payload]));
  }
  const liveStream = onPhone('ios');
  // False although the event went out: no answer comes back from it.
  expect(await liveStream?.join(ticket)).toBe(false);
  liveStream?.offerFirstRecharge(false, true);
  expect(sent).toEqual([
    ['zembilive_into_stream', ticket],
    ['toShowFirstRecharge', { status: false, showTime: '0' }],
  ]);
});

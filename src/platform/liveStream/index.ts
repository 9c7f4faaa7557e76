/*
 * Chooses, as the module loads, how the app talks to the live rooms in the phone's shell: by
 * events on iOS, elsewhere by calls to a native module if there is one. Both ways have the same
 * methods, so callers need only allow for `undefined`.
 */
import { DeviceEventEmitter, NativeModules, Platform } from 'react-native';
import type { LiveStream } from './types';

/** The Android shell's module. */
interface Shell {
  destroy(): void;
  join(
    domain: string,
    token: string,
    roomId: unknown,
    charge: unknown,
    guest: unknown,
    isLogin: boolean,
    rooms: readonly unknown[],
  ): Promise<string>;
  enableFirstRecharge(on: boolean, delay: number): void;
  hideGiftEffect(hidden: boolean): void;
  hideNobleCarEffect(hidden: boolean): void;
}

/** The iPhone's shell listens to events and answers none. */
const byEvents: LiveStream = {
  async join(ticket) {
    DeviceEventEmitter.emit('zembilive_into_stream', ticket);
    return false;
  },
  notOnAir() {
    DeviceEventEmitter.emit('isNotShowLive');
  },
  offerFirstRecharge(on, soon) {
    // `showTime` is "1" only when the offer is both on and due at once; switched off, it is "0"
    // whatever `soon` says.
    DeviceEventEmitter.emit('toShowFirstRecharge', { status: on, showTime: on && soon ? '1' : '0' });
  },
  showEffect(kind, on) {
    DeviceEventEmitter.emit('changeEffect', { type: kind, status: on });
  },
};

const byModule = (shell: Shell): LiveStream => ({
  async join({ domain, token, roomId, charge, guest, isLogin, liveList }) {
    shell.destroy();
    // The module expects the address without its first colon.
    const bare = domain.replace(':', '');
    return (await shell.join(bare, token, roomId, charge, guest, isLogin, liveList)) === 'success';
  },
  notOnAir() {},
  offerFirstRecharge(on, soon) {
    const delay = soon ? 3000 : 180_000;
    // Switching off passes 0, not the delay worked out above.
    shell.enableFirstRecharge(on, on ? delay : 0);
  },
  showEffect(kind, on) {
    // The module asks what to hide, the caller says what to show, hence the reversal: `on` true
    // becomes `hideGiftEffect(false)`.
    if (kind === 'gift') shell.hideGiftEffect(!on);
    else shell.hideNobleCarEffect(!on);
  },
});

const shell = NativeModules.LiveStream as Shell | undefined;

/** Nothing where the app runs without live rooms. */
export const liveStream: LiveStream | undefined = Platform.OS === 'ios' ? byEvents : shell && byModule(shell);

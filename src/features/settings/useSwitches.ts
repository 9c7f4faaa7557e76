/*
 * Reads the device's switches from three sources at once and keeps them in one record for the
 * page. A change shows first and is then written to the place the switch belongs to. The lock is
 * the exception: its pattern is handled by a panel, and `gestureStatus` reports the outcome back.
 */
import { useCallback, useEffect, useState } from 'react';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { liveStream } from '@/platform/liveStream';
import type { SwitchName } from './settingItems';

type Switches = Record<SwitchName, boolean>;

async function readAll(): Promise<Switches> {
  const [voice, gesture, giftEffect, rideEffect] = await Promise.all([
    soundSwitch.isOn(),
    credentials.hasLock(),
    CacheTool.getData('giftEffectChecked'),
    CacheTool.getData('rideEffectChecked'),
  ]);
  // An effect with nothing truthy stored counts as off.
  return { voice, gesture, giftEffect: Boolean(giftEffect), rideEffect: Boolean(rideEffect) };
}

const EFFECTS = {
  giftEffect: { kind: 'gift', key: 'giftEffectChecked' },
  rideEffect: { kind: 'nobleCar', key: 'rideEffectChecked' },
} as const;

/** Turning the lock on or off takes a pattern. */
export type LockPanelName = 'setGesture' | 'clearGesture';

/** The device's own settings; nothing until they have been read. */
export function useSwitches(openLock: (panel: LockPanelName) => void) {
  const [switches, setSwitches] = useState<Switches>();
  // Before the first reading there is no record to change, so `before &&` leaves it undefined
  // instead of making one with a single switch.
  const show = useCallback(
    (name: SwitchName, isOn: boolean) => setSwitches((before) => before && { ...before, [name]: isOn }),
    [],
  );

  useEffect(() => {
    void readAll().then(setSwitches);
    return appEvents.on('gestureStatus', (isOn) => show('gesture', isOn));
  }, [show]);

  const change = async (name: SwitchName, isOn: boolean) => {
    show(name, isOn);
    if (name === 'voice') {
      if (!isOn) appEvents.emit('close_sound');
      await soundSwitch.set(isOn);
    } else if (name === 'gesture') {
      // Opens a panel only if the lock differs from the wish: with a lock set, `false` opens
      // `clearGesture` and `true` opens nothing.
      if ((await credentials.hasLock()) !== isOn) openLock(isOn ? 'setGesture' : 'clearGesture');
    } else {
      const { kind, key } = EFFECTS[name];
      await CacheTool.set(key, isOn);
      // Without a `liveStream` the choice is still stored.
      liveStream?.showEffect(kind, isOn);
    }
  };
  return { switches, change };
}

import { type RefObject, useEffect, useRef, useSyncExternalStore } from 'react';
import { Platform, StatusBar as SystemBar } from 'react-native';
import type { BarOptions, BarProps } from './types';

const bars = new Set<RefObject<BarProps>>();
const listeners = new Set<() => void>();

function tell() {
  for (const listener of listeners) listener();
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const lastWord = <Name extends keyof BarProps>(name: Name): BarProps[Name] =>
  [...bars].findLast(({ current }) => current[name] !== undefined)?.current[name];

/** An iPhone asks its screens how the bar is to look, and passes over what the kit's own component says. */
function ScreensBar(props: BarProps) {
  const own = useRef(props);
  useEffect(() => {
    bars.add(own);
    return () => {
      bars.delete(own);
      tell();
    };
  }, []);
  useEffect(() => {
    own.current = props;
    tell();
  });
  return null;
}

/** How the phone's status bar looks for as long as it is mounted. */
export const StatusBar = Platform.OS === 'ios' ? ScreensBar : SystemBar;

/** For the `screenOptions` of every native stack: the phone asks the screen on top, of whichever stack. */
export function useStatusBar(): BarOptions {
  const style = useSyncExternalStore(listen, () => lastWord('barStyle'));
  const hidden = useSyncExternalStore(listen, () => lastWord('hidden'));
  // Told of both ways, Android would take turns.
  if (Platform.OS !== 'ios') return {};
  return { statusBarStyle: style === 'dark-content' ? 'dark' : 'light', statusBarHidden: Boolean(hidden) };
}

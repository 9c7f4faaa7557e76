import { Linking } from 'react-native';
import type { Opening } from './types';

/** Hands an address to the phone's browser, or to the app that knows its scheme. */
export function openAddress(address: string): Promise<Opening> {
  return Linking.openURL(address).then(
    () => 'opened',
    () => 'failed',
  );
}

import { Linking, NativeModules, Platform } from 'react-native';
import paymentApps from './paymentApps.json';
import type { PaymentApp } from './types';

export type { PaymentApp };

/** Brings another app up; false when the phone doesn't have it. */
export async function openApp(app: PaymentApp): Promise<boolean> {
  const { scheme, androidPackage } = paymentApps[app];
  const shell = NativeModules.OpenApp as { open(androidPackage: string): Promise<string> } | undefined;
  try {
    if (shell) return (await shell.open(androidPackage)) === 'ok';
    // Android refuses to tell what is installed, but says so when nothing takes the link.
    if (Platform.OS === 'ios' && !(await Linking.canOpenURL(scheme))) return false;
    await Linking.openURL(scheme);
    return true;
  } catch {
    return false;
  }
}

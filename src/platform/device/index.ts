/*
 * Gathers what the phone tells about itself into one object while the module loads. Only the id
 * can come later: Android gives it at once, iOS through a promise, so `uniqueId()` counts only
 * after `ready`.
 */
import * as Application from 'expo-application';
import * as Hardware from 'expo-device';
import { getLocales } from 'expo-localization';
import { Platform, StatusBar } from 'react-native';
import type { Device } from './types';

export type { Device };

const android = Platform.OS === 'android';
let id = android ? (Application.getAndroidId() ?? '') : '';
const [locale] = getLocales();

export const device: Device = {
  platform: android ? 'android' : 'ios',
  // A function, as iOS replaces `id` after this object has been built; a plain field would stay
  // "".
  uniqueId: () => id,
  ready: android
    ? Promise.resolve()
    : Application.getIosIdForVendorAsync().then(
        (vendorId) => {
          // Without a vendor id, or when the query fails, `id` stays "" and `ready` resolves all
          // the same.
          id = vendorId ?? '';
        },
        () => undefined,
      ),
  name: Hardware.deviceName ?? '',
  modelId: Hardware.modelId ?? '',
  brand: Hardware.brand ?? '',
  model: Hardware.modelName ?? '',
  systemVersion: Hardware.osVersion ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  // Android reports no notch as such; a status bar higher than the usual 24 stands beside one.
  hasNotch: android && (StatusBar.currentHeight ?? 0) > 24,
  locale: locale?.languageCode ? `${locale.languageCode}-${locale.regionCode ?? ''}` : '',
};

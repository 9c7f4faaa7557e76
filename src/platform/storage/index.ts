/*
 * Wraps the phone's AsyncStorage so that texts it rejects stay readable from memory until the app
 * ends or the device takes them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keepRefused } from './keepRefused';
import type { DeviceStore } from './types';

export type { DeviceStore };

export const deviceStore: DeviceStore = keepRefused({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
  getAllKeys: () => AsyncStorage.getAllKeys(),
});

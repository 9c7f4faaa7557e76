import AsyncStorage from '@react-native-async-storage/async-storage';
import type { DeviceStore } from './types';

export type { DeviceStore };

export const deviceStore: DeviceStore = AsyncStorage;

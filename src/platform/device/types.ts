export interface Device {
  platform: 'android' | 'ios' | 'web';
  /** Names this installation for as long as the device keeps it; "" until `ready`. */
  uniqueId(): string;
  ready: Promise<void>;
  /** The owner's name for the device. */
  name: string;
  /** The maker's identifier, such as "iPhone12,3". */
  modelId: string;
  brand: string;
  model: string;
  systemVersion: string;
  appVersion: string;
  buildNumber: string;
  hasNotch: boolean;
  /** The system's language and region, such as "zh-CN". */
  locale: string;
}

export interface ThirdApps {
  /** Whose kind of deep link this device knows. */
  system: 'ios' | 'android';
  /** The name under which this app is installed. */
  ownName: string;
  /** Hands a deep link to the app that knows it; false when there is none. */
  open(link: string): Promise<boolean>;
}

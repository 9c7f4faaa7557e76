/** What a live room is entered with. */
interface LiveTicket {
  domain: string;
  token: string;
  roomId: unknown;
  charge: unknown;
  guest: unknown;
  isLogin: boolean;
  /** The rooms that the member can go on to. */
  liveList: readonly unknown[];
}

/** The live rooms themselves are part of the operator's phone shell. */
export interface LiveStream {
  /** Resolves to whether the app is to note the visit: the iPhone's shell does so itself. */
  join(ticket: LiveTicket): Promise<boolean>;
  /** The room turned out to be empty. */
  notOnAir(): void;
  /** Whether the rooms offer the member a first recharge, and whether at once. */
  offerFirstRecharge(on: boolean, soon: boolean): void;
  /** Whether gifts, or the rides of those who come in, move across the rooms. */
  showEffect(kind: 'gift' | 'nobleCar', on: boolean): void;
}

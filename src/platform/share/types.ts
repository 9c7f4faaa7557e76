export interface Invitation {
  /** What the receiver reads; the link is in it. */
  text: string;
  url: string;
}

/** "unavailable": nothing here can hand it on. A member who changes their mind has been offered it all the same. */
export type Sharing = 'offered' | 'unavailable';

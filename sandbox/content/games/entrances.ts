/**
 * How a provider lets members in. Most have a page to open inside the app; a few differ, so that every way can be
 * tried: a page that signs the member in, the browser, an app of their own, and one that is being repaired.
 */
export type Entrance = 'page' | 'signIn' | 'browser' | 'ownApp' | 'closed';

const OTHERS: Record<number, Entrance> = { 42: 'signIn', 62: 'browser', 33: 'ownApp', 28: 'closed' };

export const entranceOf = (apiId: number): Entrance => OTHERS[apiId] ?? 'page';

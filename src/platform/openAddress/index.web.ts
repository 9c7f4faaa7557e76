import type { Opening } from './types';

/** Opens a page in a window of its own. */
export async function openAddress(address: string): Promise<Opening> {
  // A browser would run a script's address as part of the app.
  if (!/^https?:\/\//i.test(address)) return 'failed';
  const page = window.open(address, '_blank');
  if (!page) return 'blocked';
  page.opener = null;
  return 'opened';
}

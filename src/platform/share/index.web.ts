import type { Invitation, Sharing } from './types';

/** The browser's own way to hand on a text, where it has one. */
export async function shareText({ text }: Invitation): Promise<Sharing> {
  if (!navigator.share) return 'unavailable';
  return navigator.share({ text }).then(
    () => 'offered',
    (fault: Error) => (fault.name === 'AbortError' ? 'offered' : 'unavailable'),
  );
}

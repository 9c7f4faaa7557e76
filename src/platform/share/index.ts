import { Share } from 'react-native';
import type { Invitation, Sharing } from './types';

/** Offers the apps by which the phone can hand on a text. */
export function shareText({ text, url }: Invitation): Promise<Sharing> {
  return Share.share({ title: '', message: text, url }).then(
    () => 'offered',
    () => 'offered',
  );
}

import { textIn } from '@/core/http/read';
import { CryptoTool } from '@/core/tools/CryptoTool';

/** 1 general, 2 for whoever pays in, 3 for whoever has just registered, 4 for whoever has just signed in. */
export type AnnouncementKind = 1 | 2 | 3 | 4;

/** All but the general announcements travel as Base64, with another sign in place of each "/". */
export function announcementText(sent: string, kind: AnnouncementKind): string {
  const content = textIn(sent);
  if (kind === 1) return content;
  try {
    return CryptoTool.Base64.decode(content.replaceAll('(&)', '/'));
  } catch {
    return content;
  }
}

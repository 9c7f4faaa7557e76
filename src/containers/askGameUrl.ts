import { askGameLink } from '@/store/gameMoney';

interface Linked {
  gameLink?: string;
  /** The provider's, for a game that has none of its own. */
  apiGameLink?: string;
}

/** Asks where a game opens. One without a link can't be asked for. */
export async function askGameUrl({ gameLink, apiGameLink }: Linked) {
  const link = gameLink || apiGameLink;
  return link ? askGameLink(link) : undefined;
}

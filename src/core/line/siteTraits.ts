import { LMSiteInfo } from './currentLine';

type SiteTrait =
  /** The money pages need a header of their own. */
  | 'moneyHeader'
  /** Silent throughout: the settings have no switch for sounds. */
  | 'silence'
  /** Games of some providers load behind the site's own picture. */
  | 'ownGamePictures';

/** What sets single sites apart, by their number. An operator's look is known to the build, its site at the start only. */
const sites: Record<string, readonly SiteTrait[]> = {
  '753': ['moneyHeader'],
  '1598': ['silence', 'ownGamePictures'],
  '1600': ['silence'],
};

export const siteHas = (trait: SiteTrait): boolean =>
  sites[String(LMSiteInfo().sid)]?.includes(trait) ?? false;

import type { ApiTypeEntry, RecommendMatch } from '@/api/gameTypes';
import type { Announcement, Banner } from '@/api/origin';
import type { MainIndexData } from '@/api/types';
import type { ScreenProps } from '@/containers/createContainer';
import type { HomePageContainer } from '@/containers/HomePageContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope, CallCache } from '@/core/http/types';
import { i18n } from '@/core/i18n/i18n';

export type HomePageStore = ScreenProps<typeof HomePageContainer>['store'];

/**
 * Whoever signs in gets a lobby afresh, moments after the one below the sign-in has asked for their games and
 * promotions: the answers serve both.
 */
export const FRESH: CallCache = { time: 30_000 };

/** What the site tells of itself on its home page. */
export interface HomeData extends MainIndexData {
  banner?: Banner[] | null;
  announcement?: Announcement[];
}

/** As it was loaded last: the start of the app has just done so. */
export async function readHomeData(): Promise<HomeData> {
  const parts = await Promise.all([
    CacheTool.getData('mainIndex'),
    CacheTool.getData('carouse'),
    CacheTool.getData('announcement'),
  ]);
  const site: HomeData = Object.assign({}, ...parts);
  const { banner, announcement } = site;
  return { ...site, banner: banner && recordsIn(banner), announcement: recordsIn(announcement) };
}

export async function readCategories(): Promise<ApiTypeEntry[] | null> {
  return (await CacheTool.getData('gameList')) as ApiTypeEntry[] | null;
}

/** Has the place of matches that the site hasn't told yet. */
export const AWAITED: RecommendMatch = {};
/** So long after the site has recommended it, a match can still be bet on. */
const TOPICAL = 3_600_000;

/** Those of last time. Older ones only keep their place, so that the games below it don't move. */
export async function readMatches(): Promise<RecommendMatch[]> {
  const kept = await CacheTool.get('matchList');
  const list = recordsIn(kept?.data?.list) as RecommendMatch[];
  const age = Date.now() - Number(kept?.setDataTimed);
  const isTopical = age >= 0 && age < TOPICAL && kept?.data?.lang === i18n.language;
  return isTopical || !list.length ? list : [AWAITED];
}

export const keepMatches = (list: RecommendMatch[]) =>
  CacheTool.set('matchList', { list, lang: i18n.language });

type Matches = ApiEnvelope<RecommendMatch[]> | undefined;

/** The recommended matches of both kinds, once the site has answered for both. */
export function joinMatches(sports: Matches, esports: Matches): RecommendMatch[] {
  if (!sports || !esports) return [];
  return [sports, esports].flatMap(({ code, data }) => (code === '0' ? recordsIn(data) : []));
}

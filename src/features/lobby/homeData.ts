import type { ApiTypeEntry, RecommendMatch } from '@/api/gameTypes';
import type { Announcement, Banner } from '@/api/origin';
import type { MainIndexData } from '@/api/types';
import type { ScreenProps } from '@/containers/createContainer';
import type { HomePageContainer } from '@/containers/HomePageContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope, CallCache } from '@/core/http/types';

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

type Matches = ApiEnvelope<RecommendMatch[]> | undefined;

/** The recommended matches of both kinds, once the site has answered for both. */
export function joinMatches(sports: Matches, esports: Matches): RecommendMatch[] {
  if (!sports || !esports) return [];
  return [sports, esports].flatMap(({ code, data }) => (code === '0' ? recordsIn(data) : []));
}

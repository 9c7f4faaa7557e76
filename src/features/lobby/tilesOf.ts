import type { ApiTypeEntry, GameEntry, SiteApiEntry } from '@/api/gameTypes';

/** A category, or a provider within one. */
export type GameGroup = Partial<ApiTypeEntry> & Partial<SiteApiEntry>;

/** The category that a group's tiles belong to. */
export const codeOf = ({ apiType, apiTypeId }: GameGroup): number => apiType ?? apiTypeId ?? 0;

/** A group whose providers have tabs of their own. */
export const hasTabs = ({ level, siteApis }: GameGroup): boolean => Boolean(level && siteApis?.length);

/** What a group without tabs shows: its games, or its providers where each has a page behind it. */
export function tilesOf({ gameList, siteApis }: GameGroup): readonly GameEntry[] {
  if (gameList) return gameList;
  const first = siteApis?.[0];
  if (!first) return [];
  const games = first.gameList ?? [];
  const standForThemselves = first.name && (siteApis.length > 1 || !games.length);
  return standForThemselves ? siteApis : games;
}

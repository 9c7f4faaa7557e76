import { useEffect, useState } from 'react';
import type { ApiTypeEntry, GameEntry } from '@/api/gameTypes';
import { CacheTool } from '@/core/cache/CacheTool';
import { categoriesOfMainIndex } from '@/features/games/prepareCategories';
import { Category } from '../launch/LaunchEntry';

interface Categories {
  siteApiRelation: readonly ApiTypeEntry[];
  /** What the site recommends of its electronic games. */
  recommended: readonly GameEntry[];
}

async function readCategories(useOlderApi: boolean): Promise<Categories> {
  const list = ((await CacheTool.getData('gameList')) ?? []) as ApiTypeEntry[];
  const casino = list.find(({ apiType }) => apiType === Category.casino);
  const recommended = casino?.siteGamesRecommend ?? [];
  if (!useOlderApi) return { siteApiRelation: list, recommended };
  const older = (await CacheTool.getData('mainIndex'))?.siteApiRelation as ApiTypeEntry[] | undefined;
  return { siteApiRelation: categoriesOfMainIndex(older ?? []), recommended };
}

/** The categories of games, as the home page has left them on the device. */
export function useCategories(useOlderApi: boolean): Categories {
  const [categories, setCategories] = useState<Categories>({ siteApiRelation: [], recommended: [] });
  useEffect(() => {
    let mounted = true;
    void readCategories(useOlderApi).then((read) => mounted && setCategories(read));
    return () => {
      mounted = false;
    };
  }, [useOlderApi]);
  return categories;
}

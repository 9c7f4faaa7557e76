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
  const site = useOlderApi ? await CacheTool.getData('mainIndex') : undefined;
  const older = site?.siteApiRelation as ApiTypeEntry[] | undefined;
  // Sites with the older way may still bring their games with the list alone; the home page takes that then, too.
  return { siteApiRelation: older ? categoriesOfMainIndex(older) : list, recommended };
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

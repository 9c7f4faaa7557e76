/*
 * Holds the lobby's data and gives out load, which the caller has to run: nothing is fetched on
 * mount. Each load reads the device and asks the site side by side, and merges every part into the
 * state as it arrives.
 */
import { useCallback, useState } from 'react';
import type { ApiTypeEntry, RecommendMatch } from '@/api/gameTypes';
import { CacheTool } from '@/core/cache/CacheTool';
import { latestWins } from '@/core/latestWins';
import type { HomePageStore } from './HomePageContext';
import { type HomeData, joinMatches, readCategories, readHomeData } from './homeData';
import { categoriesFor, categoriesOfMainIndex } from './prepareCategories';

interface Lobby {
  /** Nothing until the device has given what it kept. */
  site?: HomeData;
  categories: readonly ApiTypeEntry[];
  matches: readonly RecommendMatch[];
  isLoading: boolean;
}

type Calls = Pick<HomePageStore, 'gameList' | 'getSportRecommended' | 'getEsportRecommended'>;

/**
 * Compares by content, so equal categories keep their old array and what depends on its identity
 * stays still. A different order of keys counts as a difference.
 */
const alike = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * What the lobby shows. It begins with what the device has kept; what the site answers then takes its place, where
 * it is any different.
 */
export function useLobby({ gameList, getSportRecommended, getEsportRecommended }: Calls) {
  const [lobby, setLobby] = useState<Lobby>({ categories: [], matches: [], isLoading: true });
  const [question] = useState(latestWins);

  const load = useCallback(
    async (isLogin: boolean, useOlderApi: boolean): Promise<void> => {
      // Made once for each load; an older load that ends late finds it false and leaves the state
      // alone.
      const isLatest = question();
      const show = (part: Partial<Lobby>) => {
        if (isLatest()) setLobby((shown) => ({ ...shown, ...part }));
      };
      const showCategories = (categories: readonly ApiTypeEntry[]) => {
        if (!isLatest()) return;
        setLobby((shown) => ({
          ...shown,
          categories: alike(shown.categories, categories) ? shown.categories : categories,
          isLoading: false,
        }));
      };
      show({ isLoading: true });
      const matches = Promise.all([getSportRecommended(), getEsportRecommended()]).then((answers) =>
        show({ matches: joinMatches(...answers) }),
      );
      // Started before the device is read, so the two waits overlap.
      const answered = useOlderApi ? undefined : gameList();
      const [site, kept] = await Promise.all([readHomeData(), readCategories()]);
      const older = useOlderApi ? site.siteApiRelation : undefined;
      show({ site });
      if (older) showCategories(categoriesOfMainIndex(older));
      else {
        if (kept) showCategories(categoriesFor(isLogin, kept));
        // Asks only now if the older way was wanted but the site data has no siteApiRelation.
        const answer = await (answered ?? gameList());
        if (answer?.code === '0') {
          const categories = categoriesFor(isLogin, answer.data ?? []);
          showCategories(categories);
          void CacheTool.set('gameList', categories);
        }
        // Ends the loading even when the answer was refused and nothing was kept.
        show({ isLoading: false });
      }
      await matches;
    },
    [question, gameList, getSportRecommended, getEsportRecommended],
  );
  return { ...lobby, load };
}

import { useCallback, useEffect, useState } from 'react';
import type { ApiTypeEntry, RecommendMatch } from '@/api/gameTypes';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import type { CallCache } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { categoriesFor, categoriesOfMainIndex } from '@/features/games/prepareCategories';
import {
  AWAITED,
  type HomeData,
  type HomePageStore,
  joinMatches,
  keepMatches,
  readCategories,
  readHomeData,
  readMatches,
} from './homeData';

interface Lobby {
  /** Nothing until the device has given what it kept. */
  site?: HomeData;
  categories: readonly ApiTypeEntry[];
  /** Nothing until the device or the site has told of them. */
  matches?: readonly RecommendMatch[];
  isLoading: boolean;
}

type Calls = Pick<HomePageStore, 'gameList' | 'getSportRecommended' | 'getEsportRecommended'>;

const NONE: readonly RecommendMatch[] = [];

/** What says the same is not drawn again. */
const renewed = <Entry>(shown: readonly Entry[], next: readonly Entry[]) =>
  shown.length === next.length && JSON.stringify(shown) === JSON.stringify(next) ? shown : next;

/**
 * What the lobby shows: at first what the device has kept, so that it is there at once, then what the site answers.
 * Of several loads under way only the last one counts. A load resolves to whether the games came; `cache` lets it take
 * answers that have just come.
 */
export function useLobby({ gameList, getSportRecommended, getEsportRecommended }: Calls) {
  const [lobby, setLobby] = useState<Lobby>({ categories: [], isLoading: true });
  const [question] = useState(latestWins);
  const [matchQuestion] = useState(latestWins);

  const loadMatches = useCallback(
    async (cache?: CallCache, isRenewal = false) => {
      const isLatest = matchQuestion();
      const quietly = { isBackground: true };
      const answers = await Promise.all([
        getSportRecommended(quietly, cache),
        getEsportRecommended(quietly, cache),
      ]);
      // What shows doesn't go because an answer is missing, nor because of a refusal where the member hasn't asked.
      if (!isLatest() || !answers.every(Boolean)) return;
      if (isRenewal && answers.some((answer) => answer?.code !== '0')) return;
      const next = joinMatches(...answers);
      setLobby((shown) => ({ ...shown, matches: renewed(shown.matches ?? NONE, next) }));
      void keepMatches(next);
    },
    [matchQuestion, getSportRecommended, getEsportRecommended],
  );
  useEffect(() => appEvents.on('back', () => void loadMatches(undefined, true)), [loadMatches]);

  const load = useCallback(
    async (isLogin: boolean, useOlderApi: boolean, cache?: CallCache): Promise<boolean> => {
      const isLatest = question();
      const show = (part: Partial<Lobby>) => {
        if (isLatest()) setLobby((shown) => ({ ...shown, ...part }));
      };
      const showCategories = (next: readonly ApiTypeEntry[]) => {
        if (isLatest()) setLobby((shown) => ({ ...shown, categories: renewed(shown.categories, next) }));
      };
      const loadGames = async () => {
        const ask = () => gameList({}, {}, cache);
        const asked = useOlderApi ? undefined : ask();
        const [site, kept, matches] = await Promise.all([readHomeData(), readCategories(), readMatches()]);
        if (isLatest()) setLobby((shown) => ({ ...shown, site, matches: shown.matches ?? matches }));
        if (useOlderApi && site.siteApiRelation) {
          showCategories(categoriesOfMainIndex(site.siteApiRelation));
          return true;
        }
        if (kept) showCategories(categoriesFor(isLogin, kept));
        const answer = await (asked ?? ask());
        if (answer?.code !== '0') return false;
        const categories = categoriesFor(isLogin, answer.data ?? []);
        showCategories(categories);
        if (isLatest()) void CacheTool.set('gameList', categories);
        return true;
      };
      show({ isLoading: true });
      // What can't be read is no answer: whatever was there stays.
      const [games] = await Promise.allSettled([loadGames(), loadMatches(cache)]);
      if (isLatest()) {
        setLobby(({ matches, ...shown }) => ({
          ...shown,
          isLoading: false,
          matches: matches?.[0] === AWAITED ? NONE : matches,
        }));
      }
      return games.status === 'fulfilled' && games.value;
    },
    [question, gameList, loadMatches],
  );
  return { ...lobby, matches: lobby.matches ?? NONE, load };
}

import { useCallback, useState } from 'react';
import type { TagGameGroups } from '@/api/gameTypes';
import type { ScreenProps } from '@/containers/createContainer';
import { latestWins } from '@/core/latestWins';
import { AppToast } from '@/core/overlay/AppToast';
import type { RecommendGameContainer } from '@/features/games/gameContainers';

export type GameTag = 'RecommendGame' | 'ActivityGame';

type Ask = ScreenProps<typeof RecommendGameContainer>['store']['getTagGameGroupByApi'];

interface Shown {
  /** The tab that is selected. */
  tag: GameTag;
  groups?: TagGameGroups;
  /** The tab that the groups belong to. */
  from?: GameTag;
  /** The first question has had its answer, or won't get one. */
  isOver: boolean;
}

/**
 * The groups of one tab's games. Until another tab's have come the last ones stay; if they don't come, so does the
 * tab they belong to.
 */
export function useTagGameGroups(ask: Ask, first: GameTag) {
  const [shown, setShown] = useState<Shown>({ tag: first, isOver: false });
  const [question] = useState(latestWins);
  const load = useCallback(
    async (tag: GameTag) => {
      const isLatest = question();
      setShown((before) => ({ ...before, tag }));
      AppToast.loading();
      const answer = await ask({ tagId: tag, 'paging.pageSize': 20 });
      if (!isLatest()) return;
      if (answer?.code === '0') {
        AppToast.close();
        setShown({ tag, groups: answer.data, from: tag, isOver: true });
        return;
      }
      // Of a request without an answer the request core has told already.
      AppToast.close(() => answer?.message && AppToast.error(answer.message));
      setShown((before) => ({ ...before, tag: before.from ?? tag, isOver: true }));
    },
    [ask, question],
  );
  return { ...shown, load };
}

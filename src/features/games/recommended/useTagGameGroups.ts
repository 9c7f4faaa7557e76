import { useCallback, useState } from 'react';
import type { TagGameGroups } from '@/api/gameTypes';
import type { ScreenProps } from '@/containers/createContainer';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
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
  phase: 'loading' | 'shown' | 'failed';
}

/**
 * The groups of one tab's games. If another tab's don't come, the last ones show again, with the tab they belong to.
 */
export function useTagGameGroups(ask: Ask, first: GameTag) {
  const [shown, setShown] = useState<Shown>({ tag: first, phase: 'loading' });
  const [question] = useState(latestWins);
  const load = useCallback(
    async (tag: GameTag) => {
      const isLatest = question();
      setShown((before) => ({ ...before, tag, phase: 'loading' }));
      const isFailureTold = failures.watch();
      const answer = await ask({ tagId: tag, 'paging.pageSize': 20 });
      if (!isLatest()) return;
      if (answer?.code === '0') {
        setShown({ tag, groups: answer.data, from: tag, phase: 'shown' });
        return;
      }
      if (answer || !isFailureTold()) AppToast.error(answer?.message || t('view.local.common.operatedFail'));
      setShown((before) => ({ ...before, tag: before.from ?? tag, phase: before.from ? 'shown' : 'failed' }));
    },
    [ask, question],
  );
  return { ...shown, load };
}

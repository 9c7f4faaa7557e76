/*
 * Keeps the favourite mark of one game and switches it. For a logged-in member the mark is fetched
 * from the server; a press then sends the opposite value and, once that has succeeded, changes the
 * mark and shows a toast.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import type { EnterGameParams } from '@/core/navigation/routes';
import { AppToast } from '@/core/overlay/AppToast';
import type { EnterGameContainer } from '../gameContainers';

type Services = Pick<ScreenProps<typeof EnterGameContainer>['store'], 'getHasCollect' | 'setGameCollect'>;

/** Whether a game is among the member's favourites, and the way to change that. */
export function useFavourite(
  { gameId, apiId, apiTypeId }: EnterGameParams,
  isLogin: boolean,
  { getHasCollect, setGameCollect }: Services,
) {
  const [hasCollect, setHasCollect] = useState(false);
  const [step] = useState(() => createStep());
  // One object for the life of the hook: a new one on each render would run the effect, and its
  // request, every time.
  const [game] = useState({
    'search.gameId': gameId,
    'search.apiId': apiId ?? '',
    'search.apiTypeId': apiTypeId ?? '',
  });

  useEffect(() => {
    // To a visitor's question the server answers that the session is over.
    if (!isLogin) return;
    void getHasCollect({ ...game, inGameCollect: 1 }).then((answer) => {
      if (answer?.code === '0') setHasCollect(Boolean(answer.data));
      else if (answer?.message) AppToast.error(answer.message);
    });
  }, [game, isLogin, getHasCollect]);

  const onCollection = async () => {
    // A marked game sends 0, an unmarked one 1. A falsy result ends here, so the mark keeps its
    // old value and no success is shown.
    if (!(await step(() => setGameCollect({ ...game, inGameCollect: hasCollect ? 0 : 1 })))) return;
    setHasCollect(!hasCollect);
    const text = hasCollect
      ? t('view.container.game.cancelCollectionSuccess')
      : t('view.container.game.successfulCollection');
    AppToast.close(() => AppToast.success(text, 1.5));
  };
  return { hasCollect, onCollection };
}

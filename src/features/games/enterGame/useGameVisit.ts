/*
 * Ties the phone to a game's screen: while it has focus, the orientation follows the game and the
 * back button asks before leaving. A yes pops this route by its key after a short wait; watchGames
 * notices the change of routes and reports the end.
 */
import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import type { EnterGameParams } from '@/core/navigation/routes';
import { onBackButton } from '@/platform/backButton';
import { lockLandscape, lockPortrait, unlockOrientation } from '@/platform/orientation';
import { leaveGame } from './watchGames';

const QUESTION_GOES = 200;

const turnFor = ({ gameLink, mobileAdaptation }: EnterGameParams): void => {
  // Without a link the orientation is left as it is.
  if (!gameLink) return;
  if (mobileAdaptation === '1') lockLandscape();
  else if (mobileAdaptation === '2') lockPortrait();
  else unlockOrientation();
};

/** Holds the phone as the game wants it, and asks before the member leaves. Gives the function that asks. */
export function useGameVisit(game: EnterGameParams): () => void {
  const { key } = useRoute();
  const closeQuestion = useRef<() => void>(undefined);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const askToQuit = useCallback(() => {
    // A no clears this mark, but a yes leaves it set, so no new question can open while the timer
    // runs.
    if (closeQuestion.current) return;
    const answered = () => {
      closeQuestion.current = undefined;
    };
    closeQuestion.current = alert({
      content: t('view.local.enterGame.menuView.shouldQuit'),
      rightText: t('view.local.enterGame.menuView.exit'),
      onLeftClick: answered,
      onRightClick: () => {
        leaving.current = setTimeout(leaveGame, QUESTION_GOES, key);
      },
    });
  }, [key]);

  useFocusEffect(
    useCallback(() => {
      turnFor(game);
      const release = onBackButton(askToQuit);
      return () => {
        release();
        lockPortrait();
      };
    }, [game, askToQuit]),
  );

  // The route may also go by other means, such as the end of the session; a pending timer or an
  // open question must not outlive it.
  useEffect(
    () => () => {
      clearTimeout(leaving.current);
      closeQuestion.current?.();
    },
    [],
  );

  return askToQuit;
}

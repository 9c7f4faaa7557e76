import { StackActions, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { alert } from '@/common/components/modal/alert';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import type { EnterGameParams } from '@/core/navigation/routes';
import { onBackButton } from '@/platform/backButton';
import { lockLandscape, lockPortrait, unlockOrientation } from '@/platform/orientation';

const QUESTION_GOES = 200;

const turnFor = ({ gameLink, mobileAdaptation }: EnterGameParams): void => {
  if (!gameLink) return;
  if (mobileAdaptation === '1') lockLandscape();
  else if (mobileAdaptation === '2') lockPortrait();
  else unlockOrientation();
};

/**
 * What a stay in a game means for the rest of the app, from the screen's first moment to its last. However the
 * screen goes, by the menu, the back button, the end of the session or a page that takes its place, the end is
 * the same and comes once. Gives the function that asks the member whether to leave.
 */
export function useGameVisit(game: EnterGameParams): () => void {
  const navigation = useNavigation();
  const { key } = useRoute();
  const closeQuestion = useRef<() => void>(undefined);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);

  const leave = useCallback(() => {
    // This screen and no other: a page may lie above it.
    navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  }, [navigation, key]);

  const askToQuit = useCallback(() => {
    if (closeQuestion.current) return;
    const answered = () => {
      closeQuestion.current = undefined;
    };
    closeQuestion.current = alert({
      content: t('view.local.enterGame.menuView.shouldQuit'),
      rightText: t('view.local.enterGame.menuView.exit'),
      onLeftClick: answered,
      onRightClick: () => {
        leaving.current = setTimeout(leave, QUESTION_GOES);
      },
    });
  }, [leave]);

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

  useEffect(() => {
    appEvents.emit('enter_game');
    const stop = appEvents.on('rn_login_out', leave);
    return () => {
      stop();
      clearTimeout(leaving.current);
      closeQuestion.current?.();
      appEvents.emit('exit_game', { 'search.apiId': game.apiId });
    };
  }, [game, leave]);

  return askToQuit;
}

import { useFocusEffect } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useCallback } from 'react';
import { GameWebView } from '@/common/components/gameView/GameWebView';
import { TitledPage } from '@/common/components/TitledPage';
import type { MainRoutes } from '@/core/navigation/routes';
import { lockPortrait, unlockOrientation } from '@/platform/orientation';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';

/** A wallet's own page under its name; it alone turns with the phone. */
export default function JumpWebviewPage({ route }: NativeStackScreenProps<MainRoutes, 'jumpWebview'>) {
  const { link, title = '' } = route.params;
  useFocusEffect(
    useCallback(() => {
      unlockOrientation();
      return lockPortrait;
    }, []),
  );
  return (
    <TitledPage title={title}>
      <GameWebView gameURL={link} />
      {/* The web view hides the bar for the games' sake, and what is mounted last counts. */}
      <StatusBar hidden={false} barStyle={AppTheme.STATUSBAR} />
    </TitledPage>
  );
}

import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { GameWebView } from '@/common/components/gameView/GameWebView';
import { TitledPage } from '@/common/components/TitledPage';
import type { MainRoutes } from '@/core/navigation/routes';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';

/** A wallet's own page under its name. */
export default function JumpWebviewPage({ route }: NativeStackScreenProps<MainRoutes, 'jumpWebview'>) {
  const { link, title = '' } = route.params;
  return (
    <TitledPage title={title}>
      <GameWebView gameURL={link} />
      {/* The web view hides the bar for the games' sake, and what is mounted last counts. */}
      <StatusBar hidden={false} barStyle={AppTheme.STATUSBAR} />
    </TitledPage>
  );
}

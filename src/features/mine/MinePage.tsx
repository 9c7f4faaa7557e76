/*
 * Draws the member's tab as one scrolling page and lets a pull refresh it. The container supplies
 * the store, which the page passes on through MineContext, so that header, quick actions and menu
 * read it without props. A refresh goes through refreshFn, whose result decides whether the member
 * is told of a failure.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import type { ScreenProps } from '@/containers/createContainer';
import { MineContainer } from '@/containers/MineContainer';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { RefreshControl } from '@/platform/refreshControl';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { MineHeaderPanel } from './header/MineHeaderPanel';
import { MineContext, type MineStore } from './MineContext';
import { refreshFn } from './MineHelper';
import { MineQuickActions } from './MineQuickActions';
import { MineMenu } from './menu/MineMenu';

function lastLine({ user, redux }: MineStore): string {
  if (!user.isLogin) return t('view.local.minePage.welcome');
  // A missing time or 0 gives an empty line. Text that is no number, such as a written date, still
  // goes on to be formatted.
  const { lastLoginTime } = user;
  // Whoever is here for the first time has none.
  if (!Number(lastLoginTime) && typeof lastLoginTime !== 'string') return '';
  const time = stringFromTimestampWithHms(lastLoginTime, redux.config.timezone);
  return t('view.local.minePage.lastLoginTime')(time);
}

/** The member's own tab: who they are, their money, and the way to everything that is theirs. */
function MineView({ store }: ScreenProps<typeof MineContainer>) {
  useLanguage();
  const [isRefreshing, setRefreshing] = useState(false);
  // A ref changes at once, whereas the state is seen only after the next render. A second pull in
  // between would otherwise start another refresh.
  const isBusy = useRef(false);

  const refresh = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setRefreshing(true);
    void playMusic('loadmore');
    // The watch has to begin before the refresh, so that it notices failures reported while that
    // runs.
    const isFailureTold = failures.watch();
    const isLoaded = await refreshFn(store);
    isBusy.current = false;
    setRefreshing(false);
    // One message is enough: the toast shows only if the refresh failed and nothing else has told
    // of it by then.
    if (!isLoaded && !isFailureTold()) AppToast.error(t('view.local.minePage.refreshFail'));
  };

  return (
    <MineContext value={store}>
      <ScrollView
        style={styles.page}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      >
        <MineHeaderPanel />
        <MineQuickActions />
        <MineMenu />
        <Text style={styles.lastLine}>{lastLine(store)}</Text>
      </ScrollView>
    </MineContext>
  );
}

export default MineContainer(MineView);

/**
 * Built once when the module loads, so the theme's colours are read then and not at each render.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  lastLine: {
    marginTop: 4,
    marginBottom: 20,
    paddingHorizontal: 15,
    textAlign: 'center',
    fontSize: 12,
    lineHeight: 18,
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
});

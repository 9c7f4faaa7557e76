/*
 * Puts the lobby together and keeps two things itself: the chosen category and whether a refresh
 * is running. Site data, categories and matches come from `useLobby`, whose `load` runs at the
 * start, after a sign-in or sign-out, on a retry and at the end of a refresh. The header and the
 * list wait for site data, while the news and the popups are mounted without it. A refresh must
 * have the home data before it asks for games, because that answer says which interface to ask.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { LongPage } from '@/common/components/longPage/LongPage';
import { useRightDrawer } from '@/common/components/rightDrawer';
import type { ScreenProps } from '@/containers/createContainer';
import { HomePageContainer } from '@/containers/HomePageContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AppToast } from '@/core/overlay/AppToast';
import { Category } from '@/features/games/launch/LaunchEntry';
import { HomePopups } from '@/features/popups/HomePopups';
import { RefreshControl } from '@/platform/refreshControl';
import { AppTheme } from '@/theme/AppTheme';
import { HomeBanner } from './HomeBanner';
import { HomeGameArea } from './HomeGameArea';
import { HomeLoadingView } from './HomeLoadingView';
import { HomeNews } from './HomeNews';
import { HomeNoticeBar } from './HomeNoticeBar';
import { HomePageHelper } from './HomePageHelper';
import { HomeHeader } from './header/HomeHeader';
import { FRESH } from './homeData';
import { BUTTON_HEIGHT, MoreGames } from './MoreGames';
import { NoGames } from './NoGames';
import { useLobby } from './useLobby';
import { usePromotions } from './usePromotions';

interface Own {
  /** The lobby has all that it shows. */
  onLoaded?: () => void;
}

type Props = ScreenProps<typeof HomePageContainer, Own>;

function HomePageView({ store, redux: { config } }: Props) {
  const { history, isLogin, onRefresh, getAnnouncement, checkActivity, onLoaded } = store;
  const { toggleRightDrawer } = useRightDrawer();
  const { useOlderApi, timezone, initialized } = config;
  const { site, categories, matches, isLoading, load } = useLobby(store);
  const loadPromotions = usePromotions(store);
  /** The code of the category that the member has chosen; until then the first one shows. */
  const [chosen, setChosen] = useState<number>();
  const [isRefreshing, setRefreshing] = useState(false);

  // `unmountPage` is handed back as the cleanup, so another `history` closes the old page before
  // `initPage` runs again.
  useEffect(() => {
    HomePageHelper.initPage(history);
    void CacheTool.set('savingPageFromPromotion', 1);
    return HomePageHelper.unmountPage;
  }, [history]);
  useEffect(() => {
    if (isLogin) void CacheTool.set('timezone', timezone);
  }, [isLogin, timezone]);
  // `on` returns its own unsubscriber, which serves as the cleanup: the asking at each return ends
  // as soon as `initialized` turns true.
  useEffect(() => {
    if (initialized) return;
    // The start has asked for the site's switches in vain.
    return appEvents.on('back', () => void checkActivity({ isBackground: true }));
  }, [initialized, checkActivity]);
  // `void` keeps the promise from being returned, since React takes what an effect returns for its
  // cleanup. The retry and the refresh call `load` without `FRESH`.
  useEffect(() => void load(isLogin, useOlderApi, FRESH), [load, isLogin, useOlderApi]);
  // Runs again whenever a later load ends, so `onLoaded` must bear being called more than once.
  useEffect(() => {
    if (!isLoading) onLoaded?.();
  }, [isLoading, onLoaded]);

  const refresh = async () => {
    setRefreshing(true);
    // The watch has to begin before the first request; a failure told earlier than that would go
    // unnoticed and be told twice.
    const isFailureTold = failures.watch();
    // Not waited for: the promotions neither hold up the spinner nor count towards success.
    void loadPromotions();
    const home = await onRefresh();
    let hasGames = false;
    if (home.kind === 'done') {
      // Back to the first category, even if the games then fail to come.
      setChosen(undefined);
      // Takes the flag from the answer just received, because `useOlderApi` in this closure is
      // still that of the render in which the refresh began.
      hasGames = await load(isLogin, home.data.useOlderApi);
    }
    setRefreshing(false);
    if (home.kind === 'done' && home.data.isComplete && hasGames) {
      AppToast.close(() => AppToast.success(t('view.container.homePage.refreshSuccess')));
    } else if (history.isFocused() && !isFailureTold()) {
      // What covers the lobby by now, such as the sign-in, speaks for itself.
      AppToast.error((home.kind === 'refused' && home.message) || t('view.local.common.operatedFail'));
    }
  };

  // With the codes -2 and 2, a `chosen` of 2 gives 1. Before a choice, or when the chosen category
  // is gone after a reload, `findIndex` gives -1 and the first one shows.
  const index = Math.max(
    0,
    categories.findIndex(({ apiType }) => apiType === chosen),
  );
  const hasMore = isLogin && categories[index]?.apiType === Category.casino;
  // Stores the code and not the position, so that a new order of categories doesn't move the
  // member to another tab.
  const select = useCallback((next: number) => setChosen(categories[next]?.apiType), [categories]);
  return (
    <View style={styles.page}>
      {site ? (
        <>
          <HomeHeader logoUrl={site.logoUrl} onMenu={toggleRightDrawer} />
          <LongPage
            contentContainerStyle={[styles.content, hasMore && styles.aboveButton]}
            refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
          >
            <HomeBanner banner={site.banner === undefined ? NONE : site.banner} />
            <HomeNoticeBar announcement={site.announcement} timezone={timezone} />
            {categories.length ? (
              <HomeGameArea
                siteApiRelation={categories}
                recommendList={matches}
                index={index}
                onIndex={select}
              />
            ) : isLoading ? (
              <HomeLoadingView />
            ) : (
              <NoGames reason="failed" onRetry={() => void load(isLogin, useOlderApi)} />
            )}
          </LongPage>
          {hasMore ? <MoreGames history={history} getGames={store.getTagCategoryGames} /> : null}
        </>
      ) : null}
      <HomeNews isLogin={isLogin} getAnnouncement={getAnnouncement} timezone={timezone} />
      <HomePopups
        adverts={site?.phoneDialog}
        isNewGuest={paramsOf(history, 'home').showRiskWarning}
        isRefreshing={isRefreshing}
      />
    </View>
  );
}

/**
 * One array for the whole module, so the banner gets the same object at each render. It replaces
 * undefined alone; a null banner is passed on as it is.
 */
const NONE: never[] = [];

/** The lobby: the tab that the member lands on. */
export const HomePage = HomePageContainer(HomePageView);

const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  content: { flexGrow: 1 },
  aboveButton: { paddingBottom: BUTTON_HEIGHT },
});

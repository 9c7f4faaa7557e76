/*
 * Shows the site's promotions with a tab bar above a pager, both driven by one selected type. The
 * selection is kept as a key and turned into a position at each render, so it survives a reload
 * that changes the order. Route parameters can preset it, and flags in the store can ask for a
 * reload or bring up the update tip. The pages wait for the measured height of their area, and a
 * press on a card marks the promotion as read for a logged-in member before opening it.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { Pager } from '@/common/components/pager/Pager';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import { playWelcome } from '@/common/device/playWelcome';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import type { TabRoutes } from '@/core/navigation/openTab';
import { isIphoneX, statusBarHeight, UIMacro } from '@/core/screenMetrics';
import type { MarkedActivity } from '@/store/slices/promotion';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { openPromotion } from '../openPromotion';
import { PromotionContainer } from '../promotionContainers';
import { PromotionItem } from './PromotionItem';
import { PromotionTabBar } from './PromotionTabBar';
import { UpdateTip } from './UpdateTip';
import { usePromotionTypes } from './usePromotionTypes';

/** The site's promotions by type: a tab, and a page of its own for whoever comes from elsewhere. */
function PromotionListView({ store }: ScreenProps<typeof PromotionContainer>) {
  // The context is read directly because useRoute throws where there is no route. Outside one, the
  // empty object lets the defaults below apply.
  const params = (useContext(NavigationRouteContext)?.params ?? {}) as NonNullable<TabRoutes['promotion']>;
  const { hasHeader = false, angle = 249, isLocate, activityKey, searchId, randKey } = params;
  const { types, phase, load } = usePromotionTypes(store);
  const { showUpdate, isActivity, setWebsocketUpdate, setIsActivity } = store;

  /** The type that shows, by its key: lists may come in another order. Without one it is the first. */
  const [shownKey, setShownKey] = useState<string>();
  // findIndex gives -1 when no key is set or the type is gone, and max turns that into 0, the
  // first type. If the type shown moves from place 2 to 0 in a new list, the selection moves with
  // it.
  const selected = Math.max(
    0,
    types.findIndex((type) => String(type.activityKey) === shownKey),
  );
  // The key is kept as a string, and the search above converts as well, so a numeric key still
  // matches one that came as text.
  const select = (index: number) => setShownKey(String(types[index]?.activityKey));
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever asks for the same type again sends another randKey
  useEffect(() => {
    // A searchId goes before an activityKey and leads back to the first type. With neither, the
    // tab that the member chose stays.
    if (searchId) setShownKey(undefined);
    else if (activityKey) setShownKey(String(activityKey));
  }, [activityKey, searchId, randKey]);

  // void keeps the promise from being returned, which React would take for a cleanup function.
  useEffect(() => void playWelcome('promotion'), []);
  useEffect(() => {
    // The flag is lowered after the load has ended; lowering it runs the effect again, which then
    // does nothing.
    if (isActivity) void load().then(() => setIsActivity(false));
  }, [isActivity, load, setIsActivity]);

  const latest = useRef(store);
  // Refreshed on every render, so that open finds the current store at the time of a press
  // although it was created on the first render.
  latest.current = store;
  // With no dependencies it stays the same function for the life of the page, so a change in the
  // store alone gives the memoized cards no new onPress. Anything it needs from the store must be
  // read through latest.
  const open = useCallback((promotion: MarkedActivity) => {
    const { setReadActivity, activityList, username, isLogin } = latest.current;
    const { updateTime } = promotion;
    // Guests have no reading recorded. For members the call isn't awaited, so opening the
    // promotion doesn't wait for it.
    if (isLogin) {
      void setReadActivity(promotion.searchId, updateTime, activityList, LMSiteInfo().sid ?? '', username);
    }
    void openPromotion(promotion);
  }, []);

  // Starts at 0, which holds the pages back until the first layout. Later a layout of 600 followed
  // by one of 0 leaves 600 standing.
  const [height, setHeight] = useState(0);
  /** A browser gives what lies under another screen no height: the pages must outlast that. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((last) => nativeEvent.layout.height || last);
  // Loading and failure are tested before the empty list, so the notice that there are no
  // promotions isn't shown in their place.
  const drawPages = () => {
    if (phase === 'loading') return <ListLoading />;
    if (phase === 'failed') return <ListFailed onRetry={() => void load()} />;
    if (!types.length) return <ListEmpty text={t('view.local.promotion.promotions.noPreferential')} />;
    return (
      <Pager
        width={UIMacro.SCREEN_WIDTH}
        count={types.length}
        index={selected}
        onIndex={select}
        renderPage={(index) => (
          <View style={{ height }}>
            <PromotionItem
              activityList={types[index]?.activityList ?? []}
              onRefresh={() => load(true)}
              isLocate={isLocate}
              onPress={open}
            />
          </View>
        )}
      />
    );
  };
  // The tab bar depends on the types alone and not on the phase. Pressing the update tip clears
  // its flag after the reload has ended, while a tip that goes away clears it at once.
  return (
    <View style={styles.page}>
      <View style={gradientFill(HEADER_FILL, angle)}>
        {hasHeader ? (
          <NavHeader transparent>
            <Text style={styles.title} numberOfLines={1} role="heading">
              {t('view.local.promotion.promotionDetailContainer.manualFavorable')}
            </Text>
          </NavHeader>
        ) : (
          <View style={styles.statusBar} />
        )}
        {types.length ? <PromotionTabBar types={types} selected={selected} onSelect={select} /> : null}
      </View>
      <View style={styles.pages} onLayout={onLayout}>
        {showUpdate ? (
          <UpdateTip
            onPress={() => void load(true).then(() => setWebsocketUpdate(false))}
            onGone={() => setWebsocketUpdate(false)}
          />
        ) : null}
        {height ? drawPages() : null}
      </View>
    </View>
  );
}

export default PromotionContainer(PromotionListView);

/**
 * Only the bar's height is scaled here, and the extra 10 is added afterwards: a bar of 50 at a
 * factor of 1.1 gives 55 + 10 = 65 on an iPhone X.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    ...gradientFill(AppTheme.MAIN_BG_COLORS, 180),
    paddingBottom: AppTheme.HAS_PROMOTION_PADDING_BOTTOM
      ? AppTheme.TABBAR_HEIGHT * UIMacro.WIDTH_PERCENT + (isIphoneX ? 10 : 0)
      : 0,
  },
  statusBar: { height: statusBarHeight + 5 },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  pages: { flex: 1 },
});

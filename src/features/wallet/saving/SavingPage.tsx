import { type ComponentType, useEffect, useRef, useState } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { Pager } from '@/common/components/pager/Pager';
import { ListLoading } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { lazyView } from '@/core/lazyView';
import { paramsOf } from '@/core/navigation/convertHistory';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import { SavingContainer } from '../walletContainers';
import { goBackFromSaving, oncePerSecond } from './leaveSaving';
import { SavingTabBar, TAB_BAR_HEIGHT } from './SavingTabBar';
import { useLiveRoomReturn } from './useLiveRoomReturn';

/** What each money page is given. `useShownPage` tells it when to load. */
export interface MoneyPageProps {
  /** The page that shows: 0 deposit, 1 funds, 2 withdrawal. Missing where a page stands alone. */
  index?: number;
  isLocate?: boolean;
}

const pages: ComponentType<MoneyPageProps>[] = [
  lazyView(() => import('../deposit/DepositCenterPage'), <ListLoading />),
  lazyView(() => import('../funds/FundCenterPage'), <ListLoading />),
  lazyView(() => import('../withdrawal/WithdrawalPage'), <ListLoading />),
];

const hasLiveRooms = operatorHas('liveRooms');

const titles = () => [
  hasLiveRooms ? '游戏币' : t('view.local.deposit.tabs.deposit'),
  t('view.local.deposit.tabs.money'),
  t('view.local.deposit.tabs.withdrawal'),
];

/** The member's money: three pages side by side. Whoever wants another one to show sends `savingtab`. */
function SavingView({ store: { history } }: ScreenProps<typeof SavingContainer>) {
  const {
    page = 0,
    hasHeader,
    isReturn,
    isLocate,
    isCustomVip,
    hasTabsReturn,
    angle,
  } = paramsOf(history, 'saving');
  const [shown, setShown] = useState<number>(page);
  const [height, setHeight] = useState(0);
  /** What the member has typed on a page is still there when they come back to it. */
  const seen = useRef(new Set<number>());
  seen.current.add(shown);
  const onGoBackFn = useLiveRoomReturn();

  useEffect(() => appEvents.emit('saving', shown), [shown]);
  useEffect(
    () =>
      appEvents.on('savingtab', (next) => {
        // Asked for again it has to load again, though nothing moves.
        if (next === shown) appEvents.emit('saving', shown);
        else if (pages[next]) setShown(next);
      }),
    [shown],
  );

  /** A browser gives what lies under another screen no height: the pages must outlast that. */
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((last) => nativeEvent.layout.height || last);
  const goBack = () => oncePerSecond(goBackFromSaving);
  return (
    <View style={styles.frame}>
      <View style={gradientFill(HEADER_FILL, hasLiveRooms ? 90 : (angle ?? 249))}>
        {hasHeader ? (
          <NavHeader transparent onGoBackFn={goBack}>
            <Text style={styles.title} role="heading">
              {t('view.local.deposit.title')}
            </Text>
          </NavHeader>
        ) : (
          <View style={styles.statusBar} />
        )}
        <SavingTabBar
          tabs={titles()}
          activeTab={shown}
          hasTabsReturn={hasTabsReturn}
          onGoBackFn={onGoBackFn}
        />
        {isReturn ? (
          <AppPressable style={styles.back} onPress={goBack} aria-label={t('view.local.home.sign.back')}>
            <Image
              source={require('@/images/header_icon_return.webp')}
              style={styles.arrow}
              tintColor={HEADER_INK}
            />
          </AppPressable>
        ) : null}
      </View>
      <View style={styles.pages} onLayout={onLayout}>
        {height ? (
          <Pager
            width={UIMacro.SCREEN_WIDTH}
            count={pages.length}
            index={shown}
            onIndex={setShown}
            isReady={(at) => seen.current.has(at)}
            renderPage={(at) => {
              const Page = pages[at];
              return (
                <View style={{ height }}>{Page ? <Page index={shown} isLocate={isLocate} /> : null}</View>
              );
            }}
          />
        ) : null}
      </View>
      {isLocate ? <View style={[styles.foot, isCustomVip && styles.vipFoot]} /> : null}
    </View>
  );
}

export default SavingContainer(SavingView);

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  statusBar: { height: statusBarHeight },
  title: { fontSize: 18 * UIMacro.WIDTH_PERCENT, textAlign: 'center', color: HEADER_INK },
  back: {
    position: 'absolute',
    top: statusBarHeight,
    left: 0,
    width: 50 * UIMacro.WIDTH_PERCENT,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: 17, height: 17 },
  pages: { flex: 1 },
  foot: { height: AppTheme.TABBAR_HEIGHT - 10, backgroundColor: AppTheme.MAIN_BG_COLOR },
  vipFoot: { backgroundColor: AppTheme.FUND_BOTTOM_COLOR },
});

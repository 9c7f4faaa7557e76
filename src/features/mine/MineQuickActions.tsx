/*
 * Shows four shortcuts in a card that overlaps the header and, where the site's settings allow it,
 * a tab for the daily sign-in on top. Every press goes through handleItemClick, which plays the
 * sound and turns visitors away from the four shortcuts. The daily sign-in decides about visitors
 * by itself and opens its view from local state.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';
import { openSaving } from '@/core/navigation/openSaving';
import { SignView } from '@/features/popups/dailySign/SignView';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';
import { OVERLAP } from './header/MineHeaderPanel';
import { useMineController } from './MineContext';
import { handleItemClick, type MineMenuItem } from './MineMenuItem';
import { MenuCell } from './menu/MenuCell';
import { mineStyles } from './mineStyles';

/** What members come here for most: money in, money out, and the records of both. */
export function MineQuickActions() {
  const { history, redux, user } = useMineController();
  const [isSigning, setSigning] = useState(false);
  // None of them says needLogin here, because all four need it: it is added as true where the
  // cells are drawn.
  const actions: Omit<MineMenuItem, 'needLogin'>[] = [
    {
      key: 'quickDeposit',
      label: t('view.local.minePage.quickDeposit'),
      icon: require('@/images/mine/my_icon_cash.webp'),
      // Deposit and withdrawal open the same destination and differ only in the page they ask for,
      // 0 here and 2 below.
      onClick: () => openSaving({ page: 0 }),
    },
    {
      key: 'immediateWithdrawal',
      label: t('view.local.minePage.immediateWithdrawal'),
      icon: require('@/images/mine/my_icon_toppedup.webp'),
      onClick: () => openSaving({ page: 2 }),
    },
    {
      key: 'bettingRecord',
      label: t('view.local.minePage.bettingRecord'),
      icon: require('@/images/mine/my_icon_lotterylist.webp'),
      onClick: () => history.push('bettingRecordPage'),
    },
    {
      key: 'moneyRecord',
      label: t('view.local.minePage.moneyRecord'),
      icon: require('@/images/mine/my_icon_funds.webp'),
      onClick: () => history.push('transactionRecordPage'),
    },
  ];
  // Handles visitors itself, which is why its button passes needLogin as false: they get
  // openLogin, not the dialog that handleItemClick would open.
  const signForToday = () => (user.isLogin ? setSigning(true) : openLogin());
  return (
    <View style={styles.place}>
      {redux.config.showCheckIn ? (
        <AppPressable
          style={styles.sign}
          onPress={() => handleItemClick({ needLogin: false, onClick: signForToday })}
          hitSlop={{ top: 14 }}
        >
          <Image source={require('@/images/mine/icon_punch.webp')} style={styles.signIcon} />
          <Text style={styles.signText} numberOfLines={1}>
            {t('view.local.minePage.everyDaySign')}
          </Text>
        </AppPressable>
      ) : null}
      <ShadowBoxView style={[mineStyles.card, styles.card]}>
        {actions.map((action) => (
          <MenuCell key={action.key} item={{ ...action, needLogin: true }} />
        ))}
      </ShadowBoxView>
      {isSigning && user.isLogin ? <SignView callBack={() => setSigning(false)} /> : null}
    </View>
  );
}

/**
 * The tab's fill and the colour of its text both come from this one value, so the text stays
 * readable on a theme's own gradient as well as on the fallback. It must stand before the styles,
 * which read it as soon as the module loads.
 */
const SIGN_FILL = AppTheme.DAILY_SIGN_BG_COLOR ?? ['#ffffff', '#fdebcd'];

/**
 * The negative margin draws the block up over the header by the amount that the header exports, so
 * the two move together when it changes. The sign-in tab is positioned against this block: its
 * bottom at 100% sets it right above the upper edge, outside the flow, and the card keeps its
 * place whether the tab shows or not.
 */
const styles = StyleSheet.create({
  place: { marginTop: -OVERLAP },
  /** Stands on the card's upper edge like a tab. */
  sign: {
    position: 'absolute',
    bottom: '100%',
    right: 27,
    maxWidth: '60%',
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    ...gradientFill(SIGN_FILL, 180),
  },
  signIcon: { width: 16, height: 16 },
  signText: { flexShrink: 1, fontSize: 12, fontWeight: '600', color: readable('#8a4b08', ...SIGN_FILL) },
  card: { flexDirection: 'row' },
});

/*
 * Draws the card with the main wallet's balance, the switch that hides it and the time of the last
 * change. The balance and the frozen flag come from the fund page's context, so the card must
 * stand inside `FundContext`; whether sums are hidden comes from `useHiddenMoney`. The time is
 * worked out again when `user`, `electron.gameApis` or `isFreezing` changes, so pressing the eye
 * leaves it as it was.
 */
import { useMemo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { HIDDEN_MONEY, useHiddenMoney } from '@/common/tools/useHiddenMoney';
import { t } from '@/core/i18n/i18n';
import { moneyFont } from '@/platform/moneyFont';
import { AppTheme } from '@/theme/AppTheme';
import { useFundController } from './FundContext';
import { card, fundLook } from './fundLook';

/** What is in the main wallet. */
export function FundWalletCard() {
  // `isFreezing` is set by `FundHelper.getWithdrawalInfo`. It changes the picture, the disc and
  // the colour of the sum, and turns the eye off.
  const { user, electron, isFreezing } = useFundController();
  const [isHidden, toggleHidden] = useHiddenMoney();
  // biome-ignore lint/correctness/useExhaustiveDependencies: tells when what is shown last came from the site
  const time = useMemo(
    () => t('view.local.deposit.fundCenterContainer.fundSynchronizedTime')(),
    [user, electron.gameApis, isFreezing],
  );
  // With a balance of 50 and `isHidden` true, the sum reads `HIDDEN_MONEY`, the eye is closed and
  // `aria-checked` is false: the switch counts as on while the money can be seen. While the money
  // is frozen the eye is faint and takes no press, so the sum stays hidden or visible as it was.
  return (
    <ShadowBoxView style={[card, styles.card]}>
      <View style={styles.balance}>
        <View style={[styles.disc, isFreezing ? styles.frozenDisc : styles.walletDisc]}>
          <Image
            source={
              isFreezing ? require('@/images/wallet/frozen.webp') : require('@/images/wallet/wallet.webp')
            }
            style={styles.icon}
          />
        </View>
        <Text style={styles.label} numberOfLines={1}>
          {t('view.local.deposit.fund.balance')}
        </Text>
        <View style={styles.divider} />
        <View style={styles.sum}>
          <SumText style={[styles.amount, isFreezing && styles.frozenAmount]}>
            {isHidden ? HIDDEN_MONEY : formatMoney(user.walletBalance)}
          </SumText>
          <AppPressable
            style={isFreezing && styles.faint}
            disabled={isFreezing}
            onPress={toggleHidden}
            hitSlop={12}
            role="switch"
            aria-checked={!isHidden}
            aria-label={t('view.local.deposit.fund.balance')}
          >
            <Image source={isHidden ? closedEye : openEye} style={styles.eye} resizeMode="contain" />
          </AppPressable>
        </View>
      </View>
      <Text style={styles.hint}>{time}</Text>
      <Text style={[styles.hint, styles.tip]}>{t('view.local.deposit.fundCenterContainer.refreshTips')}</Text>
    </ShadowBoxView>
  );
}

/**
 * Both eyes are declared below the component that uses them. That works because they are read when
 * it renders, after the whole module has run.
 */
const openEye = require('@/images/pass_word_eic.webp');
const closedEye = require('@/images/pass_word_eiccole.webp');

const { FUND_WALLET_HAS_BGCOLOR, FUND_WALLET_BGCOLOR, DARKCOLOR } = AppTheme;

/**
 * The disc is round because its radius of 18 is half its side of 36, which leaves 6 around the
 * icon of 24. Without a background of its own in the theme, the wallet's disc adds no colour,
 * while the frozen one has a colour in either case.
 */
const styles = StyleSheet.create({
  card: { minHeight: 100, marginTop: 15, paddingVertical: 12, paddingHorizontal: 14, gap: 4 },
  balance: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  // Goes below the label where it has no room beside it: browsers would cut it.
  sum: { flexGrow: 1, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  disc: { width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18 },
  walletDisc: FUND_WALLET_HAS_BGCOLOR ? { backgroundColor: FUND_WALLET_BGCOLOR } : {},
  frozenDisc: { backgroundColor: DARKCOLOR ? 'rgba(255,255,255,0.2)' : 'rgba(0,0,0,0.35)' },
  icon: { width: 24, height: 24 },
  label: { flexShrink: 0, maxWidth: '35%', fontSize: 14, color: fundLook.title },
  divider: { width: 1, height: 14, backgroundColor: AppTheme.VERTICAL_LINE_COLOR },
  amount: {
    flexGrow: 1,
    flexShrink: 1,
    fontSize: 20,
    fontFamily: moneyFont,
    fontVariant: ['tabular-nums'],
    color: fundLook.money,
  },
  frozenAmount: { color: fundLook.frozen },
  faint: { opacity: 0.3 },
  eye: { width: 20, height: 20 },
  hint: { fontSize: 11, lineHeight: 15, color: fundLook.hint },
  tip: { textAlign: 'right' },
});

/*
 * Shows the member's name, grade and main balance, with an eye that hides the money, and
 * DrawerActions beneath. The record comes in as props; whether money is hidden comes from
 * useHiddenMoney, and that one flag decides the sum, the eye's picture and what a screen reader is
 * told.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { HIDDEN_MONEY, useHiddenMoney } from '@/common/tools/useHiddenMoney';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { moneyFont } from '@/platform/moneyFont';
import type { UserRecord } from '@/store/slices/user';
import { DrawerActions } from './DrawerActions';
import { drawerLook } from './drawerLook';

/**
 * The fields keep the names and types of the user record, so DrawerView can spread the whole
 * record in; what isn't listed here is ignored.
 */
interface Props extends Pick<UserRecord, 'username' | 'vipGrad' | 'walletBalance'> {
  /**
   * Not enough for the badge by itself: without a grade in vipGrad none is drawn, and without this
   * flag the grade stays out of sight.
   */
  showVip?: boolean;
}

/** Who is signed in, and what is in the main wallet. */
export function DrawerUserPanel({ username, vipGrad, walletBalance, showVip }: Props) {
  // While isHidden is true, HIDDEN_MONEY takes the sum's place and walletBalance isn't even
  // formatted. The switch is announced the other way round: checked means that the money can be
  // seen.
  const [isHidden, toggleHidden] = useHiddenMoney();
  // The language is needed as a value too: in zh-CN greeting and name share a line, in other
  // languages the name goes below the greeting.
  const language = useLanguage();
  return (
    <View style={styles.panel}>
      <View style={styles.member}>
        <Image source={require('@/images/drawer/user.webp')} style={styles.picture} />
        <View style={styles.facts}>
          <View style={language === 'zh-CN' ? styles.greetingInLine : undefined}>
            <Text style={styles.text} numberOfLines={1}>
              {t('view.local.home.leftSidebar.welcomeBack')}
            </Text>
            <Text style={[styles.text, styles.name]} numberOfLines={1}>
              {username}
            </Text>
          </View>
          {showVip && vipGrad ? (
            <Text style={styles.badge} numberOfLines={1}>
              {vipGrad}
            </Text>
          ) : null}
        </View>
      </View>
      <View style={styles.wallet}>
        <Text style={styles.text}>{t('view.local.deposit.fund.balance')}</Text>
        <View style={styles.divider} />
        <SumText style={styles.balance}>{isHidden ? HIDDEN_MONEY : formatMoney(walletBalance)}</SumText>
        <AppPressable
          onPress={toggleHidden}
          hitSlop={14}
          role="switch"
          aria-checked={!isHidden}
          aria-label={t('view.local.deposit.fund.balance')}
        >
          <Image source={isHidden ? closedEye : openEye} style={styles.eye} resizeMode="contain" />
        </AppPressable>
      </View>
      <DrawerActions />
    </View>
  );
}

/**
 * Both stand below the component that uses them. That works because they are read when it renders,
 * after the module has run to its end.
 */
const openEye = require('@/images/pass_word_eic.webp');
const closedEye = require('@/images/pass_word_eiccole.webp');

/**
 * The eye is 18 wide and high. With a hitSlop of 14 on each side it answers to touches in an area
 * of 46 by 46. Its tintColor paints both pictures in the text's colour, whatever colour their
 * files have.
 */
const styles = StyleSheet.create({
  panel: {
    paddingTop: statusBarHeight + 16,
    paddingBottom: 14,
    paddingHorizontal: 12.5 * UIMacro.WIDTH_PERCENT,
    gap: 14,
    borderBottomWidth: 1,
    borderBottomColor: drawerLook.line,
  },
  member: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 45, height: 45 },
  facts: { flexShrink: 1, maxWidth: 150 * UIMacro.WIDTH_PERCENT, alignItems: 'flex-start', gap: 5 },
  greetingInLine: { flexDirection: 'row', gap: 4 },
  text: { fontSize: 13, color: drawerLook.text },
  name: { flexShrink: 1, fontWeight: '600' },
  badge: {
    maxWidth: 100,
    paddingHorizontal: 8,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: drawerLook.badgeText,
    backgroundColor: drawerLook.badge,
  },
  wallet: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  divider: { width: 1, height: 12, backgroundColor: drawerLook.line },
  balance: {
    flex: 1,
    fontSize: 15,
    fontFamily: moneyFont,
    fontVariant: ['tabular-nums'],
    color: drawerLook.money,
  },
  eye: { width: 18, height: 18, tintColor: drawerLook.text },
});

/*
 * Draws the bar at the foot of a promotion's page, with two buttons side by side. A member gets
 * deposit and apply, a visitor gets register and log in. Only apply is handed back to the caller,
 * through onApply; the other three open their destination themselves. Both cases go through the
 * same drawing code, which knows a button only by its text, its press and its place in the list.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { LowerInset } from '@/common/components/LowerInset';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog, openRegister } from '@/core/navigation/entrance';
import { openSaving } from '@/core/navigation/openSaving';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { BUTTON_INK } from '@/theme/ink';

interface Props {
  isLogin: boolean;
  onApply: () => void;
}

/** What a member, or a visitor, can do about a promotion. */
export function PromotionActionBar({ isLogin, onApply }: Props) {
  // Order matters: the first entry takes the primary look and the second the secondary one. The
  // texts also serve as React keys, so the two in one list must differ.
  const buttons = isLogin
    ? [
        {
          text: t('view.local.promotion.promotionDetail.goDeposit'),
          press: () => openSaving({ hasHeader: false }),
        },
        { text: t('view.local.promotion.promotionDetail.activitiesApply'), press: onApply },
      ]
    : [
        { text: t('view.local.promotion.promotionDetail.registerMembers'), press: () => openRegister() },
        { text: t('view.local.promotion.promotionDetail.loginAccount'), press: openLoginDialog },
      ];
  return (
    <View style={styles.bar}>
      <View style={styles.buttons}>
        {buttons.map(({ text, press }, index) => (
          <AppPressable
            key={text}
            style={[styles.button, index ? styles.second : styles.first]}
            onPress={press}
          >
            <Text style={[styles.text, index > 0 && styles.secondText]} numberOfLines={1}>
              {text}
            </Text>
          </AppPressable>
        ))}
      </View>
      <LowerInset />
    </View>
  );
}

/**
 * SECONDARY_BTN may be a single colour or a gradient, so the second button's style tests its type
 * before choosing between a plain background and gradientFill.
 */
const { SECONDARY_BTN, BUTTON_LINEAR_ANGLE } = AppTheme;

/**
 * Both buttons have flex 1 and share the width equally, so a long text is cut to one line instead
 * of widening its button.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: AppTheme.SECTION_COLOR, boxShadow: '0px -1px 6px rgba(0, 0, 0, 0.12)' },
  buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 12, paddingVertical: 8 },
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  first: { backgroundColor: AppTheme.PRIMARY_BTN },
  second:
    typeof SECONDARY_BTN === 'string'
      ? { backgroundColor: SECONDARY_BTN }
      : gradientFill(SECONDARY_BTN, BUTTON_LINEAR_ANGLE),
  text: { fontSize: 16, color: BUTTON_INK },
  secondText: { color: inkOn(SECONDARY_BTN, AppTheme.BUTTON_PRIMARY_FONT_COLOR) },
});

/*
 * Draws the foot of the sign-in panel: one main button and, where there are rules to read, a link
 * to them. `onBack` decides which main button stands there, so signing and going back are never
 * offered together. `isSigned` picks the words of the sign button, while `isDisabled` picks its
 * fill, its ink and whether a press counts. The theme's colours are worked out once, when the
 * module loads.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn, readable } from '@/theme/engine/contrast';
import { onWhite } from '@/theme/ink';

interface Point {
  x: number;
  y: number;
}

export interface SignButtonLook {
  /** Where the colours of the sign button begin and end, as shares of its sides. */
  direction?: { start: Point; end: Point };
  /** Gives the sign button corners in place of round ends. */
  isRound?: boolean;
}

interface Props extends SignButtonLook {
  /** The member has signed in today. */
  isSigned: boolean;
  /**
   * Set apart from `isSigned`: while a member's days are still unknown, the button is disabled and
   * yet reads as not signed.
   */
  isDisabled: boolean;
  onSign: () => void;
  /** Leads back from what stands in the place of the days; the sign button makes way for it. */
  onBack?: () => void;
  onRules?: () => void;
}

const { SIGN, DARKCOLOR } = AppTheme;
const grey = DARKCOLOR ? '#606474' : '#CCCCCC';
/**
 * The theme's own colour, then its colour for cancel buttons, then a flat grey. The grey is given
 * twice, since this value is used as a list of colours.
 */
const signedFill = SIGN.signed_button_color ?? SIGN.button_cancel_color ?? ([grey, grey] as const);

/** The degrees of a gradient that runs from one point of a box to another. */
function degrees({ start, end } = { start: { x: 1, y: 1 }, end: { x: 0, y: 1 } }): number {
  // Zero points upwards and the angle grows clockwise, as y grows downwards on the screen. From
  // (0, 0) to (1, 0) gives 90; the default gives atan2(-1, 0), that is -90, from right to left.
  return (Math.atan2(end.x - start.x, start.y - end.y) * 180) / Math.PI;
}

export function SignFooter({ isSigned, isDisabled, direction, isRound, onSign, onBack, onRules }: Props) {
  return (
    <View style={styles.footer}>
      {onBack ? (
        <AppPressable style={styles.back} onPress={onBack}>
          <Image source={require('@/images/header_icon_return.webp')} style={styles.arrow} />
          <Text style={styles.backText}>{t('view.local.home.sign.back')}</Text>
        </AppPressable>
      ) : (
        <AppPressable
          style={[
            styles.button,
            isRound && styles.cornered,
            gradientFill(isDisabled ? signedFill : SIGN.button_color, degrees(direction)),
          ]}
          disabled={isDisabled}
          onPress={onSign}
        >
          <Text style={[styles.buttonText, isDisabled ? styles.signedText : signText]} numberOfLines={1}>
            {isSigned ? t('view.local.home.sign.todaySigned') : t('view.local.home.sign.sign')}
          </Text>
        </AppPressable>
      )}
      {onRules ? (
        <AppPressable onPress={onRules} hitSlop={14}>
          <Text style={styles.rules}>{t('view.local.home.sign.rule')}</Text>
        </AppPressable>
      ) : null}
    </View>
  );
}

const { WIDTH_PERCENT } = UIMacro;
const backColour = onWhite(SIGN.rule_return_color ?? '#999999');
/**
 * `color` is taken out so that the rest can be spread without it; `signText` then puts in the ink
 * chosen against the button's fill.
 */
const { color = '#ffffff', ...ownText } = SIGN.no_sign_text || {};
const signText = { ...ownText, color: inkOn(SIGN.button_color, String(color)) };

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 12 * WIDTH_PERCENT, marginTop: 16 * WIDTH_PERCENT },
  button: {
    width: 260 * WIDTH_PERCENT,
    height: 44 * WIDTH_PERCENT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 22 * WIDTH_PERCENT,
  },
  cornered: { borderRadius: 4 },
  buttonText: { fontSize: 16 * WIDTH_PERCENT, fontWeight: '600' },
  signedText: { color: readable('#ffffff', ...signedFill) },
  back: { height: 44 * WIDTH_PERCENT, flexDirection: 'row', alignItems: 'center', gap: 6 },
  arrow: { width: 14, height: 14, tintColor: backColour },
  backText: { fontSize: 15 * WIDTH_PERCENT, color: backColour },
  rules: { fontSize: 13 * WIDTH_PERCENT, color: onWhite(SIGN.rule_color ?? '#409CFF') },
});

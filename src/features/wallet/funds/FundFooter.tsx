/*
 * Draws the bar with the two buttons that collect all money and reload all balances. The bar only
 * passes presses to the shared helper and shows the progress that comes back: a running action
 * fades its button, and a frozen account greys and disables both. Colours come from the theme,
 * with the operator's own footer styles laid over the local ones.
 */
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { t } from '@/core/i18n/i18n';
import { WIDTH_PERCENT } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn, readable } from '@/theme/engine/contrast';
import type { Colour, Gradient } from '@/theme/themeValues';
import { useFundController } from './FundContext';

interface ButtonProps {
  text: string;
  onPress: () => void;
  fill: Colour | Gradient;
  /**
   * Counts only for a gradient; with a plain colour it is ignored.
   */
  angle?: number;
  ink: Colour;
  border?: Colour;
  /**
   * Fades the button but doesn't disable it, so a press during the action still reaches the
   * helper.
   */
  isBusy: boolean;
  kind: 'standard' | 'floating' | 'live';
}

const own = themeStyles.fundFooterStyle;

function FundButton({ text, onPress, fill, angle, ink, border, isBusy, kind }: ButtonProps) {
  const { isFreezing } = useFundController();
  // A string is one plain colour; anything else is taken as a gradient.
  const paint: ViewStyle = typeof fill === 'string' ? { backgroundColor: fill } : gradientFill(fill, angle);
  // The operator's text colour goes before the ink passed in, and inkOn weighs the result against
  // the fill. This style stands after own.buttonText in the list below, so its colour is the one
  // that shows.
  const label: TextStyle = { color: inkOn(fill, own.buttonText?.color?.toString() ?? ink) };
  // While frozen, the grey takes the place of the fill and the border is dropped. The text stays
  // on one line and shrinks to fit.
  return (
    <AppPressable
      style={[
        styles.button,
        kind === 'live' && styles.liveButton,
        isFreezing ? styles.frozenButton : paint,
        border && !isFreezing ? { borderWidth: 1, borderColor: border } : null,
        isBusy && styles.faint,
      ]}
      disabled={isFreezing}
      onPress={onPress}
      hitSlop={5}
    >
      <Text
        style={[
          styles.text,
          kind === 'live' && styles.liveText,
          own.buttonText,
          isFreezing ? styles.frozenText : label,
        ]}
        numberOfLines={1}
        adjustsFontSizeToFit
      >
        {text}
      </Text>
    </AppPressable>
  );
}

/** Two buttons: one collects all money, the other loads all balances afresh. */
export function FundFooter({ kind }: Pick<ButtonProps, 'kind'>) {
  const { helper, isRecycling, isRefreshing } = useFundController();
  const isLive = kind === 'live';
  const { PRIMARY_BTN, SECONDARY_BTN, NAV_COLORS, BUTTON_LINEAR_ANGLE } = AppTheme;
  // Used for the second button alone, and only on a plain fill. Without a theme border the fill's
  // own colour serves, and a gradient gets no border.
  const border = AppTheme.BUTTON_SECTION_BORDER_COLOR;
  // The kind is also the name of a style, so a new kind needs an entry of the same name below.
  return (
    <View style={[styles.bar, styles[kind], own.wrapper, own.customVipWrapper]}>
      <FundButton
        text={t('view.local.deposit.fund.recycle')}
        onPress={() => void helper.recycle()}
        fill={isLive ? NAV_COLORS : PRIMARY_BTN}
        angle={120}
        ink={AppTheme.BUTTON_PRIMARY_FONT_COLOR}
        isBusy={isRecycling}
        kind={kind}
      />
      <FundButton
        text={t('view.local.deposit.fund.sync')}
        onPress={() => void helper.refresh()}
        fill={SECONDARY_BTN}
        angle={isLive ? 90 : BUTTON_LINEAR_ANGLE}
        ink={AppTheme.BUTTON_SECTION_FONT_COLOR}
        border={typeof SECONDARY_BTN === 'string' ? (border ?? SECONDARY_BTN) : undefined}
        isBusy={isRefreshing}
        kind={kind}
      />
    </View>
  );
}

/**
 * The kinds are laid over bar: live raises its height from 65 to 100 and pins it to the bottom
 * edge, while floating is moved 8 down.
 */
const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: 65,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 15,
    backgroundColor: AppTheme.FUND_BOTTOM_COLOR,
  },
  standard: { borderTopLeftRadius: 25, borderTopRightRadius: 25 },
  floating: { bottom: -8, borderRadius: 25, boxShadow: '0px 0px 8px rgba(0, 0, 0, 0.15)' },
  live: { position: 'absolute', bottom: 0, height: 100 },
  button: {
    minWidth: 120,
    flexShrink: 1,
    minHeight: 35,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 20,
  },
  liveButton: { minWidth: 150 * WIDTH_PERCENT, minHeight: 40 * WIDTH_PERCENT },
  frozenButton: { backgroundColor: AppTheme.BUTTON_DISABLED_BG_COLOR },
  faint: { opacity: 0.3 },
  text: { fontSize: 14 },
  liveText: { fontSize: 17 },
  frozenText: { color: readable(AppTheme.ASSIST_FONT_COLOR, AppTheme.BUTTON_DISABLED_BG_COLOR) },
});

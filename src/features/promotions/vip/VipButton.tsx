/*
 * A pill-shaped button whose colours are worked out once, when the module loads, from the VIP
 * theme colours. The look picks the background, and being disabled overrides both the look's
 * background and its text colour. A look alone does not block presses: the handler is passed on
 * for each look, so a caller that shows a state without an action has to ignore the press itself.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { covered, inkOn, readable } from '@/theme/engine/contrast';

interface Props {
  text: string;
  /** "pale" and "framed" tell how something stands; they look alive, yet a press does nothing. */
  look?: 'solid' | 'pale' | 'framed';
  disabled?: boolean;
  onPress?: () => void;
}

/** The small round button of the VIP page. */
export function VipButton({ text, look = 'solid', disabled, onPress }: Props) {
  const isSolid = look === 'solid';
  return (
    <AppPressable
      style={[styles.button, styles[look], disabled && styles.disabled]}
      disabled={disabled}
      aria-disabled={disabled}
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={onPress}
    >
      <Text
        style={[styles.text, !isSolid && styles.paleText, disabled && styles.disabledText]}
        numberOfLines={2}
        adjustsFontSizeToFit
      >
        {text}
      </Text>
    </AppPressable>
  );
}

const { VIP_PRIMARY_COLOR, VIP_PLACEHOLDER_TEXT_COLOR, VIP_WHITE_TEXT_COLOR, VIP_PRIMARY_BGC_COLOR } =
  AppTheme;
/**
 * The veil is translucent, so the pale text colour below is measured against the veil laid over
 * the page background, not against the veil alone.
 */
const VEIL = changeOpacity(VIP_PRIMARY_COLOR, 0.15);

/**
 * Order matters where these are combined: the disabled entries come last and win, which also
 * removes the frame of a framed button. A height of 28 with a hitSlop of 8 above and below gives
 * 44 to touch.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 28,
    minWidth: 76,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: 14,
  },
  solid: { backgroundColor: VIP_PRIMARY_COLOR },
  pale: { backgroundColor: VEIL },
  framed: { borderWidth: 1, borderColor: VIP_PRIMARY_COLOR, backgroundColor: VEIL },
  disabled: { borderWidth: 0, backgroundColor: VIP_PLACEHOLDER_TEXT_COLOR },
  text: {
    fontSize: 13,
    lineHeight: 16,
    textAlign: 'center',
    color: inkOn(VIP_PRIMARY_COLOR, VIP_WHITE_TEXT_COLOR),
  },
  paleText: {
    color: readable(AppTheme.VIP_OUTSTANDING_TEXT_COLOR, covered(VIP_PRIMARY_BGC_COLOR, VEIL)),
  },
  disabledText: { color: readable(VIP_WHITE_TEXT_COLOR, VIP_PLACEHOLDER_TEXT_COLOR) },
});

/*
 * Draws a rounded button with a fixed, translated text and passes its presses on; it keeps no
 * state, so whoever uses it decides when it is disabled.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';

interface Props {
  disabled?: boolean;
  onPress: () => void;
}

/** Takes a bonus. It lies on pictures, which don't follow the theme: neither do its colours. */
export function ClaimButton({ disabled, onPress }: Props) {
  // One flag does two things: it fades the button and stops its presses. Left out, it does
  // neither.
  return (
    <AppPressable
      style={[styles.button, disabled && styles.disabled]}
      hitSlop={6}
      disabled={disabled}
      onPress={onPress}
    >
      <Text style={styles.text}>{t('view.local.nationalPromotion.receive')}</Text>
    </AppPressable>
  );
}

/**
 * The radius is half the least height of 32, which makes the ends round.
 */
const styles = StyleSheet.create({
  button: {
    minWidth: 88,
    minHeight: 32,
    marginTop: 4,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 16,
    backgroundColor: '#ffd666',
  },
  disabled: { opacity: 0.5 },
  text: { fontSize: 14, fontWeight: '600', color: '#4a2600' },
});

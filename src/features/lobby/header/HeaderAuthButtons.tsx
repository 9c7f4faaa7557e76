/*
 * Draws a login and a register button side by side for the header. Both come from one list, so
 * they share look and behaviour and differ only in text and target.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { openLoginDialog, openRegister } from '@/core/navigation/entrance';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';

const { WIDTH_PERCENT } = UIMacro;

/** The two ways in. */
export function HeaderAuthButtons() {
  const ways = [
    { text: t('view.local.home.login'), open: openLoginDialog },
    { text: t('view.local.home.register'), open: () => openRegister() },
  ];
  // The text is also the key, so the two translations must differ. `open` is called without
  // arguments, which keeps the press event from reaching the dialog as one. The slop adds 12 above
  // and below to a low button.
  return ways.map(({ text, open }) => (
    <AppPressable key={text} style={styles.button} onPress={() => open()} hitSlop={{ top: 12, bottom: 12 }}>
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </AppPressable>
  ));
}

const styles = StyleSheet.create({
  button: {
    // Members may have asked for letters twice as big.
    minHeight: 23 * WIDTH_PERCENT,
    marginLeft: 4 * WIDTH_PERCENT,
    paddingHorizontal: 10 * WIDTH_PERCENT,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 2.5,
    borderColor: AppTheme.COLOR_O,
  },
  text: { fontSize: 12 * WIDTH_PERCENT, color: HEADER_INK },
});

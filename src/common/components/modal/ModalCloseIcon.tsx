/*
 * Draws a round close button in a row of its own and passes a press on to `onPress`; taking the
 * dialog away is left to the caller.
 */
import { Image, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppPressable } from '../AppPressable';

const { WIDTH_PERCENT } = UIMacro;

/** The round button under a dialog's box. */
export function ModalCloseIcon({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.row}>
      <AppPressable onPress={onPress} aria-label={t('view.local.lineDetection.close')}>
        <Image source={require('@/images/pop_up_btn_close.webp')} style={styles.icon} />
      </AppPressable>
    </View>
  );
}

/**
 * With 'box-none' the row itself takes no touches, only the button does: a tap beside it reaches
 * what lies behind.
 */
const styles = StyleSheet.create({
  row: {
    height: 50 * WIDTH_PERCENT,
    marginTop: 25 * WIDTH_PERCENT,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  icon: { width: 50 * WIDTH_PERCENT, height: 50 * WIDTH_PERCENT },
});

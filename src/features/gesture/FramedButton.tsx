/*
 * Draws a bordered, one-line button that sinks to the bottom of a column with room to spare, and
 * drops whatever `onPress` returns, promises included.
 */
import { StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/** The way out at the foot of a lock page. */
export function FramedButton({ text, onPress }: { text: string; onPress: () => unknown }) {
  return (
    <AppPressable style={styles.button} onPress={() => void onPress()}>
      <Text style={styles.text} numberOfLines={1}>
        {text}
      </Text>
    </AppPressable>
  );
}

const HEIGHT = 40;

/**
 * The bottom margin shrinks with the screen but stops at 16: a `HEIGHT_PERCENT` of 1 gives 90 - 40
 * = 50, one of 0.5 gives 45 - 40 = 5 and so 16.
 */
const styles = StyleSheet.create({
  button: {
    height: HEIGHT,
    marginTop: 'auto',
    marginBottom: Math.max(16, 90 * UIMacro.HEIGHT_PERCENT - HEIGHT),
    alignSelf: 'center',
    minWidth: 200,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    borderColor: AppTheme.GUESTURE_BORDER_COLOR ?? AppTheme.ASSIST_FONT_COLOR,
  },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
});

import { StyleSheet, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';

interface Props {
  /** Points down instead of right. */
  vertical?: boolean;
  /** Fainter, beside a text that is itself only a placeholder. */
  isPlaceHolder?: boolean;
}

/** Says that a row leads on or opens. */
export function ArrowIcon({ vertical = false, isPlaceHolder = false }: Props) {
  const borderColor = isPlaceHolder ? AppTheme.PLACEHOLDERCOLOR : AppTheme.MAIN_TXT_COLOR;
  return <View style={[styles.arrow, vertical ? styles.down : styles.right, { borderColor }]} />;
}

const styles = StyleSheet.create({
  arrow: { width: 12, height: 12 },
  // A turned corner reaches beyond its box: the move brings its tip back in.
  right: {
    borderRightWidth: 1,
    borderBottomWidth: 1,
    transform: [{ translateX: -3 }, { rotate: '-45deg' }],
  },
  down: {
    borderRightWidth: 2,
    borderBottomWidth: 2,
    transform: [{ translateX: -3 }, { translateY: -3 }, { rotate: '45deg' }],
  },
});

/*
 * Draws a row of two equally wide buttons, each with its own text, handler and disabled state. The
 * look of the left one can be changed by the caller, while the right one keeps the theme's
 * colours.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';

interface Props {
  leftContent: string;
  rightContent: string;
  onLeftClick: () => void;
  onRightClick: () => void;
  leftDisabled?: boolean;
  rightDisabled?: boolean;
  leftBtnStyle?: StyleProp<ViewStyle>;
  leftTxtColor?: TextStyle['color'];
}

/** Two buttons that share the width of the screen. */
export function InboxButtonBar({ leftContent, rightContent, onLeftClick, onRightClick, ...look }: Props) {
  // The left text falls back to the ink that the right one has. In the style list the disabled
  // look comes after leftBtnStyle, so its half opacity wins over an opacity given there.
  const { leftDisabled = false, rightDisabled = false, leftBtnStyle, leftTxtColor = BUTTON_INK } = look;
  return (
    <View style={styles.bar}>
      <AppPressable
        style={[styles.button, leftBtnStyle, leftDisabled && styles.disabled]}
        disabled={leftDisabled}
        onPress={onLeftClick}
      >
        <Text style={[styles.text, { color: leftTxtColor }]} numberOfLines={1}>
          {leftContent}
        </Text>
      </AppPressable>
      <AppPressable
        style={[styles.button, rightDisabled && styles.disabled]}
        disabled={rightDisabled}
        onPress={onRightClick}
      >
        <Text style={styles.text} numberOfLines={1}>
          {rightContent}
        </Text>
      </AppPressable>
    </View>
  );
}

/**
 * Height and text grow with this factor, gaps and padding don't: at 0.9 a button is 40.5 high
 * instead of 45.
 */
const unit = UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 15, padding: 15 },
  button: {
    flex: 1,
    height: 45 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 5,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  disabled: { opacity: 0.5 },
  text: { fontSize: 17 * unit, color: BUTTON_INK },
});

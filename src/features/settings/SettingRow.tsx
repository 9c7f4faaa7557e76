/*
 * Draws the two kinds of row on the settings page, both with a label at one end, something at the
 * other and an optional line above. Neither keeps state: a press is reported to the caller, and a
 * switch moves when new props come back. The help pages use the leading row too, so a change to
 * the shared `row` style shows there as well.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  label: string;
  /**
   * The line lies on the row's upper edge, so the first row of a card passes false.
   */
  hasLine: boolean;
}

interface SwitchProps extends Props {
  isOn: boolean;
  /**
   * Receives the state that is wanted, not the present one: a press while `isOn` is true calls it
   * with false.
   */
  onChange: (isOn: boolean) => void;
}

/** A setting that is on or off. */
export function SwitchRow({ label, hasLine, isOn, onChange }: SwitchProps) {
  // Only the track can be pressed, not the whole row. It repeats the label for screen readers, and
  // `hitSlop` makes its 26 points of height 26 + 9 + 9 = 44 to the finger.
  return (
    <View style={[styles.row, hasLine && styles.line]}>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      <AppPressable
        style={[styles.track, isOn && styles.on]}
        onPress={() => onChange(!isOn)}
        hitSlop={9}
        role="switch"
        aria-checked={isOn}
        aria-label={label}
      >
        <View style={styles.thumb} />
      </AppPressable>
    </View>
  );
}

interface PageProps extends Props {
  onPress: () => void;
  /** Stands at the other end in place of the arrow. */
  children?: ReactNode;
}

/** A row that leads on. */
export function PageRow({ label, hasLine, onPress, children }: PageProps) {
  // `??` puts the arrow in for null as well as for undefined, so a caller may pass null for rows
  // with nothing of their own.
  return (
    <AppPressable style={[styles.row, hasLine && styles.line]} onPress={onPress}>
      <Text style={styles.label} numberOfLines={2}>
        {label}
      </Text>
      {children ?? <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />}
    </AppPressable>
  );
}

/** Some looks have the same switch as all, others colours of their own for it. */
const {
  CUSTOM_SWITCH_THUMB_COLOR = '#ffffff',
  CUSTOM_SWITCH_TRACK_FALSE_COLOR = '#9aa1b0',
  CUSTOM_SWITCH_TRACK_TRUE_COLOR = '#2fbf71',
}: Partial<typeof AppTheme> = AppTheme.SETTING_SWITCH_USE_IMG ? {} : AppTheme;

/**
 * The sizes of the switch depend on each other: 46 less twice the padding of 3 leaves 40, in which
 * the thumb of 20 moves by 20. It moves through `justifyContent`, which works sideways because the
 * track is a row.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 6,
  },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  label: { flexShrink: 1, fontSize: 15, lineHeight: 20, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { width: 12, height: 12 },
  track: {
    width: 46,
    height: 26,
    flexDirection: 'row',
    padding: 3,
    borderRadius: 13,
    backgroundColor: CUSTOM_SWITCH_TRACK_FALSE_COLOR,
  },
  on: { justifyContent: 'flex-end', backgroundColor: CUSTOM_SWITCH_TRACK_TRUE_COLOR },
  thumb: {
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: CUSTOM_SWITCH_THUMB_COLOR,
    boxShadow: '0px 1px 3px rgba(0, 0, 0, 0.3)',
  },
});

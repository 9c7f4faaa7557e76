import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, type TextInputProps, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { FAINT_INK, INK } from './loginInk';

interface Props {
  icon: ImageSourcePropType;
  /** The input, and what stands at the end of the row. */
  children: ReactNode;
}

/** One row of the sign-in form. */
export function LoginField({ icon, children }: Props) {
  return (
    <View style={styles.row}>
      <Image source={icon} style={styles.icon} resizeMode="contain" tintColor={INK} />
      {children}
    </View>
  );
}

// The longest hint stands beside the picture of a code, on small phones too.
const FONT = 15 * Math.min(1, UIMacro.WIDTH_PERCENT);

const styles = StyleSheet.create({
  row: {
    width: 300 * UIMacro.WIDTH_PERCENT,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: FAINT_INK,
  },
  icon: { width: 18, height: 20 },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: FONT, color: INK },
});

/** Every input of the form. */
export const inputProps: TextInputProps = {
  style: styles.input,
  autoCapitalize: 'none',
  autoCorrect: false,
  returnKeyType: 'done',
  placeholderTextColor: FAINT_INK,
};

import type { ReactNode } from 'react';
import { Image, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { FieldTitle } from '@/common/components/form/FieldTitle';
import { formText, PLACEHOLDER } from '@/common/components/form/formText';
import { AppTheme } from '@/theme/AppTheme';

interface Props extends TextInputProps {
  title: string;
  /** The value counts diamonds. */
  hasDiamond?: boolean;
  /** Stands in the input's place. */
  children?: ReactNode;
  /** Stands after the input. */
  button?: ReactNode;
  /** Has no line above it. */
  isFirst?: boolean;
}

/** A row of the amount card: its title and an input, read-only where nothing listens to it. */
export function DepositFormRow({ title, hasDiamond, children, button, isFirst, ...input }: Props) {
  return (
    <View style={[styles.row, !isFirst && styles.line]}>
      <FieldTitle text={title} isRequired={Boolean(input.onChangeText || children)} />
      {hasDiamond ? <Image source={require('@/images/wallet/diamond.webp')} style={styles.diamond} /> : null}
      {children ?? (
        <TextInput
          aria-label={title}
          readOnly={!input.onChangeText}
          placeholderTextColor={PLACEHOLDER}
          {...input}
          style={styles.input}
        />
      )}
      {button}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  diamond: { width: 16, height: 16 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    padding: 0,
    // The caret tells where one types; browsers would draw a frame as well.
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...formText,
  },
});

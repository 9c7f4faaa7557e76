import type { ReactNode } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { FieldTitle } from '@/common/components/form/FieldTitle';
import { formText, PLACEHOLDER } from '@/common/components/form/formText';
import { AppTheme } from '@/theme/AppTheme';

interface Props extends TextInputProps {
  title: string;
  /** Stands in the input's place. */
  children?: ReactNode;
  /** Stands after the input. */
  button?: ReactNode;
  /** Has no line above it. */
  isFirst?: boolean;
}

/** A row of the amount card: its title and an input. */
export function DepositFormRow({ title, children, button, isFirst, ...input }: Props) {
  return (
    <View style={[styles.row, !isFirst && styles.line]}>
      <FieldTitle text={title} isRequired />
      {children ?? (
        <TextInput aria-label={title} placeholderTextColor={PLACEHOLDER} {...input} style={styles.input} />
      )}
      {button}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  input: {
    flex: 1,
    minWidth: 0,
    height: 50,
    padding: 0,
    ...formText,
  },
});

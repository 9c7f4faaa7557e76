import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { device } from '@/platform/device';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import { PLACEHOLDER } from '../form/formText';
import { PasswordInput } from './PasswordInput';

/** iOS begins several lines at the top of a field: one as high as its text is centred by the row. */
const growsWithText = device.platform === 'ios';

interface Props extends Omit<TextInputProps, 'onChange' | 'style'> {
  /** A text is drawn in the theme's colours, a view as it is. */
  label?: ReactNode;
  labelStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** No background. */
  transparent?: boolean;
  /** Puts field and children into a row of their own, as the register form has it. */
  isRegister?: boolean;
  /** Laid over that row. */
  inputBoxStyle?: StyleProp<ViewStyle>;
  /** Drawn after the field. */
  children?: ReactNode;
  /** "password" makes it a password field. */
  fieldName?: string;
  onChange?: (text: string) => void;
  /** "phone" takes 11 characters at most. */
  type?: string;
  showPwd?: boolean;
  /** Laid over the field. */
  itemStyle?: StyleProp<TextStyle>;
  textInputMultiline?: boolean;
  textInputNumberOfLines?: number;
}

/** One field of a form with its label beside it. */
export function InputBox({
  label,
  labelStyle,
  containerStyle,
  transparent = false,
  isRegister = false,
  inputBoxStyle,
  children,
  fieldName = '',
  value = '',
  onChange,
  maxLength,
  type,
  showPwd,
  itemStyle,
  textInputMultiline = true,
  textInputNumberOfLines = 3,
  placeholderTextColor = PLACEHOLDER,
  secureTextEntry,
  ...props
}: Props) {
  const shared = { ...props, placeholderTextColor, style: [styles.field, itemStyle] };
  // Several lines are never masked: a secret has one. In a browser they would begin at the top of the row.
  const multiline = textInputMultiline && !secureTextEntry && device.platform !== 'web';
  const field =
    fieldName === 'password' ? (
      <PasswordInput
        {...shared}
        autoComplete={undefined}
        maxLength={maxLength}
        password={value}
        showPwd={showPwd}
        onInputChange={(text) => onChange?.(text)}
      />
    ) : (
      <TextInput
        autoCapitalize="none"
        hitSlop={growsWithText ? 15 : undefined}
        {...shared}
        style={[styles.field, multiline && growsWithText && styles.growing, itemStyle]}
        value={value}
        onChangeText={onChange}
        maxLength={type === 'phone' ? 11 : (maxLength ?? 999)}
        secureTextEntry={secureTextEntry}
        multiline={multiline}
        numberOfLines={multiline ? textInputNumberOfLines : undefined}
      />
    );
  return (
    <View style={[styles.row, !transparent && styles.filled, containerStyle]}>
      {typeof label === 'string' ? (
        <Text style={[styles.label, !transparent && styles.filled, labelStyle]}>{label}</Text>
      ) : (
        label
      )}
      {isRegister ? (
        <View style={[styles.box, inputBoxStyle]}>
          {field}
          {children}
        </View>
      ) : (
        <>
          {field}
          {children}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start' },
  filled: { backgroundColor: AppTheme.SECTION_COLOR },
  label: { color: onPage(AppTheme.MAIN_TXT_COLOR) },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: 4,
  },
  field: {
    flex: 1,
    height: '100%',
    padding: 0,
    textAlign: 'right',
    textAlignVertical: 'center',
    color: operatorHas('ownFieldInk') ? AppTheme.COLOR_G : onPage(AppTheme.MAIN_TXT_COLOR),
  },
  growing: { height: 'auto', maxHeight: '100%' },
});

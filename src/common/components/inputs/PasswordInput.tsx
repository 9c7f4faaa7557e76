import { TextInput, type TextInputProps } from 'react-native';
import { device } from '@/platform/device';
import type { LoginPassword } from '../form/formFields';
import { mask, unmask } from './unmask';

interface Props extends Omit<TextInputProps, 'autoComplete'> {
  /** The real value, which the caller holds. */
  password: string;
  /** Shows it in clear. */
  showPwd?: boolean;
  onInputChange: (password: string) => void;
  /** For the login password. Any other secret is kept from password managers, which would take it for that one. */
  autoComplete?: LoginPassword;
}

/**
 * A password field that draws the bullets itself: the phones' own fields empty themselves when focused again. A
 * browser's don't, and its password managers find no others.
 */
export function PasswordInput({ password, showPwd = false, onInputChange, autoComplete, ...props }: Props) {
  const isReal = device.platform === 'web' && autoComplete !== undefined;
  const isMasked = !showPwd && !isReal;
  return (
    <TextInput
      autoCapitalize="none"
      // A keyboard that corrects or learns words would change the password or keep it.
      autoCorrect={false}
      spellCheck={false}
      keyboardType={device.platform === 'android' ? 'visible-password' : 'ascii-capable'}
      autoComplete={autoComplete ?? 'off'}
      secureTextEntry={isReal && !showPwd}
      value={isMasked ? mask(password) : password}
      onChangeText={(text) => onInputChange(isMasked ? unmask(text, password) : text)}
      {...props}
    />
  );
}

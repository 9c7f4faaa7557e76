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
 * A password field that draws the bullets itself: an iPhone's own field empties itself when focused again. Others
 * don't, and password managers would keep our bullets for the password.
 */
export function PasswordInput({ password, showPwd = false, onInputChange, autoComplete, ...props }: Props) {
  const isReal = device.platform !== 'ios' && autoComplete !== undefined;
  const isSecure = isReal && !showPwd;
  const isMasked = !showPwd && !isReal;
  // On Android the keyboard for visible passwords makes them visible, whatever else the field is told.
  const androidKeyboard = isSecure ? 'default' : 'visible-password';
  return (
    <TextInput
      autoCapitalize="none"
      // A keyboard that corrects or learns words would change the password or keep it.
      autoCorrect={false}
      spellCheck={false}
      keyboardType={device.platform === 'android' ? androidKeyboard : 'ascii-capable'}
      autoComplete={autoComplete ?? 'off'}
      secureTextEntry={isSecure}
      value={isMasked ? mask(password) : password}
      onChangeText={(text) => onInputChange(isMasked ? unmask(text, password) : text)}
      {...props}
    />
  );
}

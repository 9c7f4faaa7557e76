import { TextInput, type TextInputProps } from 'react-native';
import { device } from '@/platform/device';
import { mask, unmask } from './unmask';

interface Props extends TextInputProps {
  /** The real value, which the caller holds. */
  password: string;
  /** Shows it in clear. */
  showPwd?: boolean;
  onInputChange: (password: string) => void;
}

/** A password field that draws the bullets itself: the phones' own fields empty themselves when focused again. */
export function PasswordInput({ password, showPwd = false, onInputChange, ...props }: Props) {
  return (
    <TextInput
      autoCapitalize="none"
      // A keyboard that corrects or learns words would change the password or keep it.
      autoCorrect={false}
      spellCheck={false}
      keyboardType={device.platform === 'android' ? 'visible-password' : 'ascii-capable'}
      value={showPwd ? password : mask(password)}
      onChangeText={(text) => onInputChange(showPwd ? text : unmask(text, password))}
      {...props}
    />
  );
}

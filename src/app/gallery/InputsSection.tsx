/*
 * Shows form fields in a scrolling form, a bare password field, and a bank dialog opened from a
 * button. All fields are controlled from the state here, and several share one value, so typing in
 * one shows at once in the others. The line under the password field prints the length and text
 * that the state holds, which makes it visible what a field passes on.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { BankPickerModal } from '@/common/components/inputs/BankPickerModal';
import { InputBox } from '@/common/components/inputs/InputBox';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { PasswordInput } from '@/common/components/inputs/PasswordInput';
import { AppTheme } from '@/theme/AppTheme';
import { Openers } from './Openers';

/**
 * Chinese and Latin names are mixed, so the dialog's search can be tried in both scripts. Each
 * name serves as both `text` and `value`.
 */
const BANKS = [
  '中国工商银行',
  'ICBC Bank',
  '招商银行',
  'Banco do Brasil',
  'State Bank of India',
  'Vietcombank',
];

/** The fields of forms, and the dialog that finds a bank. */
export default function InputsSection() {
  const [text, setText] = useState('');
  // Shared by the form's password box and the bare `PasswordInput`. At first the line below them
  // reads `6: secret`.
  const [password, setPassword] = useState('secret');
  const [isShown, show] = useState(false);
  // Has three states: undefined before a choice, the marker set by the `bank` button while the
  // dialog is open, and the chosen name. The render compares with that same marker, so change both
  // together. `onOk` closes the dialog just by storing a name, and closing without a choice goes
  // back to undefined.
  const [bank, setBank] = useState<string>();
  // Spread first in each box, so props written after it win; the password box needs this to
  // replace `value` and `onChange`.
  const field = { containerStyle: styles.row, value: text, onChange: setText };
  // Flips `isShown`, which both password fields read, so the one button inside the form also
  // changes the field below it.
  const eye = (
    <Pressable onPress={() => show(!isShown)} role="button">
      <Text style={styles.text}>{isShown ? '隐藏' : '显示'}</Text>
    </Pressable>
  );
  return (
    <>
      <KeyboardScrollView currentStyle={styles.form}>
        <InputBox {...field} label="真实姓名" placeholder="请输入真实姓名" />
        <InputBox
          {...field}
          label="手机号码"
          type="phone"
          keyboardType="number-pad"
          placeholder="请输入手机号码"
        />
        <InputBox
          {...field}
          value={password}
          onChange={setPassword}
          label="登录密码"
          fieldName="password"
          showPwd={isShown}
          isRegister
          inputBoxStyle={styles.box}
          placeholder="请输入登录密码"
        >
          {eye}
        </InputBox>
        <InputBox {...field} label="金额" textInputMultiline={false} transparent placeholder="0.00" />
      </KeyboardScrollView>
      <PasswordInput
        style={styles.alone}
        password={password}
        showPwd={isShown}
        onInputChange={setPassword}
        placeholder="PasswordInput"
        placeholderTextColor={AppTheme.SUB_FONT_COLOR}
      />
      <Text style={styles.text}>{`${password.length}: ${password}`}</Text>
      <Openers views={{ bank: () => setBank('') }} />
      {bank === '' ? (
        <BankPickerModal
          data={BANKS.map((name) => ({ text: name, value: name }))}
          onOk={({ value }) => setBank(value)}
          onClose={() => setBank(undefined)}
        />
      ) : (
        <View>
          <Text style={styles.text}>{bank}</Text>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  form: { height: 240 },
  row: { height: 50, marginBottom: 8, paddingHorizontal: 12, borderRadius: 8, gap: 8 },
  box: { height: '100%', gap: 8 },
  alone: {
    height: 46,
    paddingHorizontal: 12,
    borderRadius: 8,
    color: AppTheme.MAIN_TXT_COLOR,
    backgroundColor: AppTheme.SECTION_COLOR,
  },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
});

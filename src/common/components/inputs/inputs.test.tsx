import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { device } from '@/platform/device';
import { OverlayView } from '../overlay/OverlayView';
import { BankPickerModal } from './BankPickerModal';
import { InputBox } from './InputBox';
import { PasswordInput } from './PasswordInput';

const typed = jest.fn();
afterEach(() => jest.restoreAllMocks());

function Form({ showPwd }: { showPwd: boolean }) {
  const [password, setPassword] = useState('ab');
  const change = (text: string) => {
    typed(text);
    setPassword(text);
  };
  return (
    <PasswordInput password={password} showPwd={showPwd} onInputChange={change} placeholder="password" />
  );
}

it('shows a password as bullets or in clear and keeps what is typed in either', async () => {
  await render(<Form showPwd={false} />);
  const field = () => screen.getByPlaceholderText('password');
  expect(field().props.value).toBe('••');
  await fireEvent.changeText(field(), '••cd');
  await screen.rerender(<Form showPwd />);
  expect(field().props.value).toBe('abcd');
  await fireEvent.changeText(field(), 'abd');
  expect(typed.mock.calls).toEqual([['abcd'], ['abd']]);
});

it.each([
  ['ios', 'current-password', { value: '••', secureTextEntry: false }],
  ['android', 'current-password', { value: 'ab', secureTextEntry: true, keyboardType: 'default' }],
  ['android', undefined, { value: '••', secureTextEntry: false, autoComplete: 'off' }],
] as const)(
  'leaves a password manager on %s no bullets to keep for %s',
  async (platform, autoComplete, shown) => {
    jest.replaceProperty(device, 'platform', platform);
    await render(
      <PasswordInput password="ab" autoComplete={autoComplete} onInputChange={typed} placeholder="field" />,
    );
    expect(screen.getByPlaceholderText('field').props).toMatchObject(shown);
  },
);

it.each([
  [{}, { maxLength: 999, multiline: true, numberOfLines: 3 }],
  [{ type: 'phone', maxLength: 20 }, { maxLength: 11 }],
  // A field of several lines would show the secret.
  [{ secureTextEntry: true }, { secureTextEntry: true, multiline: false }],
  [{ fieldName: 'password', value: 'abc' }, { value: '•••' }],
])('limits and masks a field with %o', async (props, expected) => {
  await render(<InputBox label="label" placeholder="field" {...props} />);
  expect(screen.getByPlaceholderText('field').props).toMatchObject(expected);
});

it('finds a bank whatever the case and the blanks', async () => {
  const chosen = jest.fn();
  const icbc = { text: 'ICBC Bank', value: '1' };
  await render(
    <>
      <BankPickerModal data={[icbc, { text: '招商银行', value: '2' }]} onOk={chosen} onClose={jest.fn()} />
      <OverlayView />
    </>,
  );
  const search = screen.getByPlaceholderText('view.local.securityCenter.pleaseBankName');
  await fireEvent.changeText(search, 'ic bc');
  expect(screen.queryByText('招商银行')).toBeNull();
  await fireEvent.press(screen.getByText('ICBC Bank'));
  expect(chosen).toHaveBeenCalledWith(icbc);
  await fireEvent.changeText(search, 'none');
  expect(screen.getByText('view.local.helpCenter.nodata')).toBeOnTheScreen();
});

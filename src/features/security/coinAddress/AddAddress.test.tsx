/*
 * Checks that a phone number bound along with an address is not sent again when the address has to
 * be retried. The screen runs against a mocked store whose phone call succeeds and whose address
 * call is refused each time.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { loadLanguage } from '@/core/i18n/i18n';
import { createReduxStore } from '@/store/createReduxStore';
import { AddAddress } from './AddAddress';

beforeAll(() => loadLanguage('zh-CN'));
beforeEach(() => jest.useFakeTimers());

it('binds the phone once, however often the address is refused afterwards', async () => {
  const setUpdateUserPhone = jest.fn().mockResolvedValue({ code: '0' });
  const BindBtcCardSubmit = jest.fn().mockResolvedValue({ code: '1', message: 'in use' });
  const calls = { getUserInfo: jest.fn(), setUpdateUserPhone, BindBtcCardSubmit };
  const store = { user: { isOpen: false, realName: '林海' }, ...calls };
  await render(
    <Provider store={createReduxStore()}>
      <AddAddress store={store as never} code="USDT" />
    </Provider>,
  );
  const add = () => fireEvent.press(screen.getByText('添加'));
  await fireEvent.changeText(screen.getByLabelText('手机号码'), '13800138000');
  // The address is still empty, so this press binds the phone and gets no further.
  await add();
  await waitFor(() => expect(setUpdateUserPhone).toHaveBeenCalledTimes(1));
  expect(BindBtcCardSubmit).not.toHaveBeenCalled();

  await fireEvent.changeText(screen.getByLabelText('USDT地址'), 'T12');
  await add();
  await waitFor(() => expect(BindBtcCardSubmit).toHaveBeenCalledTimes(1));
  // A second try after the refusal: the address goes out again, the phone does not.
  await add();
  await waitFor(() => expect(BindBtcCardSubmit).toHaveBeenCalledTimes(2));
  expect(setUpdateUserPhone).toHaveBeenCalledTimes(1);
});

/*
 * Drives the password form through a refused attempt, an accepted one and a further press, with a
 * real store and faked site answers. It runs once with a logout that succeeds and once with one
 * that gets no answer, since the session has to end either way.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { loadLanguage } from '@/core/i18n/i18n';
import { openLoginAfresh } from '@/core/navigation/entrance';
import { AppToast } from '@/core/overlay/AppToast';
import { beginSession } from '@/store/actions/sessionActions';
import { createReduxStore } from '@/store/createReduxStore';
import { SecurityCenterContext } from '../SecurityCenterContext';
import { UpdateLoginPasswordModal } from './UpdateLoginPasswordModal';

// Keeps the sign-in page from really opening and lets the calls be counted.
jest.mock('@/core/navigation/entrance', () => ({ openLoginAfresh: jest.fn() }));

beforeAll(() => loadLanguage('zh-CN'));
beforeEach(() => {
  // The form waits 800 ms on a timer before it ends the session; waitFor moves the fake clock on,
  // so no real time passes.
  jest.useFakeTimers();
  // The mock is shared by both rows; without clearing, the second row would count two calls
  // instead of one.
  jest.mocked(openLoginAfresh).mockClear();
});

it.each([
  ['agrees', { success: true }],
  ['does not answer', undefined],
])(
  'tells the tries left, changes the password once and ends the session when the site %s',
  async (...row) => {
    const [, setLogout] = row;
    const heard = jest.fn();
    const stop = appEvents.on('rn_login_out', heard);
    const state = createReduxStore();
    state.dispatch(beginSession('T1'));
    jest.spyOn(credentials, 'dropPasswordsOf');
    const error = jest.spyOn(AppToast, 'error').mockReturnValue();
    // Taken from the front: the first press is refused with three tries left, the second is
    // accepted, and a third request would find no answer.
    const answers = [{ code: '1011', message: '密码错误', data: { remindTimes: 3 } }, { code: '0' }];
    const asked = fakeCatalogue({
      security: { setUpdateLoginPassword: () => answers.shift() },
      account: { setLogout },
    });
    const centre = { user: { username: 'ming' } };
    await render(
      <Provider store={state}>
        <SecurityCenterContext value={centre as never}>
          <UpdateLoginPasswordModal setModalVisible={jest.fn()} />
        </SecurityCenterContext>
        <OverlayView />
      </Provider>,
    );
    for (const [label, text] of Object.entries({
      当前密码: 'old&pass',
      新密码: 'new-pass',
      确认密码: 'new-pass',
    })) {
      await fireEvent.changeText(screen.getByLabelText(label), text);
    }
    await fireEvent.changeText(screen.getByPlaceholderText('验证码'), '0417');
    const submit = () => fireEvent.press(screen.getByText('确定'));

    await submit();
    await waitFor(() => expect(error).toHaveBeenCalledWith('密码错误，你还可以尝试3次', undefined));
    await submit();
    await waitFor(() => expect(credentials.dropPasswordsOf).toHaveBeenCalledWith('ming'));
    // Pressed while the accepted change is still being wound up; it must not send the password
    // again.
    await submit();
    await waitFor(() => expect(openLoginAfresh).toHaveBeenCalledTimes(1));
    // Two changes for three presses, then one logout.
    expect(asked).toEqual(['setUpdateLoginPassword', 'setUpdateLoginPassword', 'setLogout']);
    stop();
    expect(heard).toHaveBeenCalledTimes(1);
    expect(state.getState().user.isLogin).toBe(false);
  },
);

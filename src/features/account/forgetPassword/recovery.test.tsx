import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { credentials } from '@/core/credentials';
import { loadLanguage } from '@/core/i18n/i18n';
import { navigationRef } from '@/core/navigation/navigation';
import type { MainRoutes } from '@/core/navigation/routes';
import { createReduxStore } from '@/store/createReduxStore';
import AccountNamePage from './AccountNamePage';
import ForgetPasswordPage from './ForgetPasswordPage';
import ForgetPasswordResetPage from './ForgetPasswordResetPage';
import ForgetSmsPage from './ForgetSmsPage';

const Stack = createNativeStackNavigator<MainRoutes>();
const Login = () => null;

const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1) as never);
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const reads = (text: string) => screen.findByText(text);
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

/** What each call was sent, in turn. */
let sent: [call: string, fields: unknown][];

async function open(answers: Record<string, unknown>) {
  sent = [];
  const noting = Object.entries(answers).map(([call, answer]) => [
    call,
    (fields: unknown) => {
      sent.push([call, fields]);
      return answer;
    },
  ]);
  fakeCatalogue({ security: Object.fromEntries(noting) });
  await render(
    <Provider store={createReduxStore()}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="forgetPassword" component={ForgetPasswordPage} />
          <Stack.Screen name="accountName" component={AccountNamePage} />
          <Stack.Screen name="forgetSms" component={ForgetSmsPage} />
          <Stack.Screen name="forgetPasswordReset" component={ForgetPasswordResetPage} />
          <Stack.Screen name="login" component={Login} />
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayView />
    </Provider>,
  );
  await act(async () => {});
}

configure({ asyncUtilTimeout: 4000 });
beforeAll(() => loadLanguage('zh-CN'));
afterEach(() => jest.restoreAllMocks());

it('leads by name, text message and new password to the sign-in, and forgets the old password', async () => {
  const forgotten = jest.spyOn(credentials, 'dropPasswordsOf');
  await open({
    getOpenFindByPhone: { code: '0', data: '1' },
    getFindUserPhone: { code: '0', data: { encryptedId: 'e1', phone: '138****0000' } },
    setSendFindPasswordPhone: { code: '0' },
    setCheckPhoneCode: { code: '0' },
    setFindLoginPassword: { code: '0' },
  });
  await press('忘记密码');
  await type('账号', 'Player01');
  await press('下一步');
  await reads('已向138****0000手机发送短信验证码');
  await reads('90s');
  await type('验证码', '4711');
  await press('下一步');
  await reads('设置登录密码');
  await type('新密码', 'new-1');
  await type('确认密码', 'new-2');
  await press('修改');
  await reads('两次密码不一致，请重新输入');
  await type('确认密码', '');
  await type('确认密码', 'new-1');
  await press('修改');
  await waitFor(() => expect(routes()?.at(-1)).toBe('login'));
  expect(sent.slice(1)).toEqual([
    ['getFindUserPhone', { username: 'Player01' }],
    ['setSendFindPasswordPhone', { encryptedId: 'e1' }],
    ['setCheckPhoneCode', { phone: '138****0000', code: '4711' }],
    ['setFindLoginPassword', { username: 'Player01', newPassword: 'new-1' }],
  ]);
  expect(forgotten).toHaveBeenCalledWith('Player01');
});

it('offers customer service where no phone is bound', async () => {
  await open({ getOpenFindByPhone: { code: '0', data: '1' }, getFindUserPhone: { code: '1526' } });
  await press('忘记密码');
  await type('账号', 'Player01');
  await press('下一步');
  await reads('该账号未绑定手机号，请联系客服找回密码');
  await press('取消');
  expect(routes()).toEqual(['forgetPassword', 'accountName']);
});

it('offers nothing else where the site does not write to phones', async () => {
  await open({ getOpenFindByPhone: { code: '0', data: '0' } });
  expect(screen.getAllByText('忘记密码')).toHaveLength(1);
  screen.getByText('联系客服');
});

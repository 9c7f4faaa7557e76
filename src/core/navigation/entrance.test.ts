/*
 * Checks who gets to show the sign-in and registration forms, with `navigation.push` mocked so
 * that no navigator is needed. The flags can be set on `globalThis` after the import because
 * `entrance` reads them at each call.
 */
import { openLogin, openLoginDialog, openRegister } from './entrance';
import { navigation } from './navigation';

jest.mock('./navigation', () => ({ navigation: { push: jest.fn() } }));

it("leaves signing in and registering to the phone's shell where that has forms of its own", () => {
  const showLogin = jest.fn();
  const shell = { noneLoginPage: true, showLoginByNonePage: showLogin, noneRegisterPage: true };
  Object.assign(globalThis, shell);
  openLogin({ isReturn: true });
  openLoginDialog();
  openLogin(undefined, () => navigation.push('login'));
  // `showRegisterByNonePage` isn't set, so this call shows nothing, and still no page may be
  // pushed.
  openRegister();
  for (const name of Object.keys(shell)) Reflect.deleteProperty(globalThis, name);
  expect(showLogin.mock.calls).toEqual([[{ isReturn: true }], [undefined], [undefined]]);
  expect(navigation.push).not.toHaveBeenCalled();

  openLogin();
  openRegister({ showAble: true });
  expect(jest.mocked(navigation.push).mock.calls).toEqual([
    ['login', undefined],
    ['register', { showAble: true }],
  ]);
});

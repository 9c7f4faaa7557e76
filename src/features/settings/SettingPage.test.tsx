/*
 * Renders the settings page with a real store, navigator and overlay, while `fakeCatalogue` stands
 * in for the site's answers. A test sets up its fakes first, then calls `open`, then presses rows;
 * `open` and `press` both end in `settle`, so expectations see the page after its promises have
 * run. The current store, the passphrase and the cache are shared between tests and are set anew
 * for each.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { soundSwitch } from '@/core/sound/soundSwitch';
import { settings } from '@/platform/settings';
import { changeConfig } from '@/store/actions/homeActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import SettingPage from './SettingPage';

const Stack = createNativeStackNavigator();

/**
 * The same store goes to the `Provider` and to `runtime`, so code outside React reads the state
 * that the page shows. `user` is spread after `isLogin: true` and can therefore override it, as
 * the visitor's case does.
 */
async function open(user: object = {}) {
  const store = createReduxStore();
  runtime.CurrentStore = store;
  store.dispatch(update_user({ isLogin: true, ...user }));
  store.dispatch(changeConfig({ showAbout: true }));
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="settingPage" component={SettingPage} />
        </Stack.Navigator>
      </NavigationContainer>
      <OverlayView />
    </Provider>,
  );
  await settle();
}
/**
 * Waits in real time inside `act`, so that loaded panels and state set after a promise are
 * rendered before the next step.
 */
const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const press = async (target: ReturnType<typeof screen.getByText>) => {
  await fireEvent.press(target);
  await settle();
};

beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
beforeEach(async () => {
  // Set again before each test because one case below changes it; the cache is emptied so that a
  // switch turned by one test is not found by the next.
  settings.cipherPassphrase = 'a passphrase of the build';
  await CacheTool.clearAll(null);
});
afterEach(() => jest.restoreAllMocks());

it('asks again for a text about the site that did not come', async () => {
  const told = jest.spyOn(AppToast, 'error').mockImplementation();
  const asked = fakeCatalogue({ other: { getAboutUs: { code: '9', message: '维护中' } } });
  await open();
  // The failed answer closes the panel, so the second press mounts it anew: one request and one
  // message after the first round, two of each after the second.
  for (const times of [1, 2]) {
    await press(screen.getByText('关于我们'));
    await act(() => new Promise((resolve) => setTimeout(resolve, 250)));
    expect(asked.filter((name) => name === 'getAboutUs')).toHaveLength(times);
    expect(told).toHaveBeenCalledTimes(times);
  }
});

it('turns sounds off for good', async () => {
  fakeCatalogue({});
  await open();
  const stopped = jest.fn();
  const stop = appEvents.on('close_sound', stopped);
  await press(screen.getByRole('switch', { name: '声音', checked: true }));
  // Unsubscribes before the expectation, so that a failure there doesn't leave the listener
  // behind.
  stop();
  expect([await soundSwitch.isOn(), stopped.mock.calls.length]).toEqual([false, 1]);
});

// `hadLock` is both the state at the start and the one expected after closing: pressing the switch
// opens a panel but must not move the switch by itself.
it.each([
  ['on', false, '设置手势密码'],
  ['off', true, '清空手势密码'],
])('takes a pattern to turn the lock %s; without one it stays as it is', async (_, hadLock, title) => {
  fakeCatalogue({});
  jest.spyOn(credentials, 'hasLock').mockResolvedValue(hadLock);
  await open();
  await press(screen.getByRole('switch', { name: '锁屏手势', checked: hadLock }));
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  // The panel is rendered after the page's own content, so its cross is the last match.
  await press(screen.getAllByLabelText('关闭').at(-1) as never);
  expect(screen.queryByRole('heading', { name: title })).toBeNull();
  expect(screen.getByRole('switch', { name: '锁屏手势', checked: hadLock })).toBeTruthy();
});

// With the lock's switch gone one is left. `canLeave` tells whether the button to log out shows:
// the guest keeps `isLogin: true` from `open` and has it, the visitor doesn't.
it.each([
  ['for a guest', { guestPlayer: true }, 1, true],
  ['for a visitor', { isLogin: false }, 1, false],
  ['in a build that could keep no pattern', {}, 1, true],
])('has no lock %s', async (place, user, switches, canLeave) => {
  // The case's name picks the one that changes the passphrase, and it has to happen before the
  // page opens.
  if (place.includes('build')) settings.cipherPassphrase = '';
  fakeCatalogue({});
  await open(user);
  expect(screen.getAllByRole('switch')).toHaveLength(switches);
  expect(screen.queryByText('退出登录') !== null).toBe(canLeave);
});

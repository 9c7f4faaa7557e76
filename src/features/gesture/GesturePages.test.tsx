/*
 * Drives the lock pages as a member would, with strokes on the pad, presses and typed text, and
 * checks what `credentials`, `overlayHost`, the store and the navigation hold afterwards. `draw`
 * plays a whole stroke, and the toasts are caught in `told`, so their order can be compared.
 * Storage is emptied before each test, as a pattern or a count of tries kept from one would change
 * the next.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, BackHandler, Text } from 'react-native';
import { Provider } from 'react-redux';
import { alert } from '@/common/components/modal/alert';
import { BelowDialogs } from '@/common/components/overlay/BelowDialogs';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { loadLanguage } from '@/core/i18n/i18n';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import type { MainRoutes, RootRoutes } from '@/core/navigation/routes';
import { AppToast } from '@/core/overlay/AppToast';
import { overlayHost } from '@/core/overlay/overlayHost';
import { resetRuntime, runtime } from '@/core/runtime';
import { UIMacro } from '@/core/screenMetrics';
import { settings } from '@/platform/settings';
import { deviceStore } from '@/platform/storage';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import ForgetGesturePage from './ForgetGesturePage';
import GesturePage from './GesturePage';
import { openLock } from './openLock';
import { placeOf } from './pattern';

// The native module gives way to the runtime's own `crypto`, which still yields random bytes.
jest.mock('expo-crypto', () => ({
  getRandomValues: (bytes: Uint8Array<ArrayBuffer>) => globalThis.crypto.getRandomValues(bytes),
}));

const Stack = createNativeStackNavigator<MainRoutes>();
const Root = createNativeStackNavigator<RootRoutes>();
const Empty = () => null;
/**
 * 'drawer' and 'login' are empty because the last test looks just at which routes are left, not at
 * what they draw.
 */
const Main = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="drawer" component={Empty} />
    <Stack.Screen name="forgetGesture" component={ForgetGesturePage} />
    <Stack.Screen name="login" component={Empty} />
  </Stack.Navigator>
);
const store = createReduxStore();
/**
 * Informing and failing toasts land in the same list, so a test sees them in the order they came.
 */
const told: string[] = [];

// Setting a pattern pauses for 900 ms before it closes the page, which leaves little room under
// the library's default of one second.
configure({ asyncUtilTimeout: 4000 });
beforeAll(() => loadLanguage('zh-CN'));
beforeEach(async () => {
  settings.cipherPassphrase = 'a passphrase of the build';
  for (const key of await deviceStore.getAllKeys()) await deviceStore.removeItem(key);
  // Set before each test because `resetRuntime` runs after each one.
  runtime.CurrentStore = store;
  told.length = 0;
  jest.spyOn(AppToast, 'info').mockImplementation((text) => void told.push(text));
  jest.spyOn(AppToast, 'error').mockImplementation((text) => void told.push(text));
});
afterEach(() => {
  jest.restoreAllMocks();
  resetRuntime();
});

/**
 * Finds the pad by whichever of its labels is showing, touches the first point, moves over every
 * point in turn and lifts the finger.
 */
async function draw(pattern: string) {
  const pad = screen.getByLabelText(/绘制新手势|确认手势密码|绘制解锁图案/);
  const event = (point: string) => {
    // Has to be the same side as the pad's own, or the events would miss the points.
    const [x, y] = placeOf(point, 285 * UIMacro.WIDTH_PERCENT);
    // The page coordinates are shifted by 40 and 90, so a pattern comes out right only if the pad
    // takes its offset into account.
    return { nativeEvent: { locationX: x, locationY: y, pageX: x + 40, pageY: y + 90 } };
  };
  await fireEvent(pad, 'responderGrant', event(pattern.charAt(0)));
  for (const point of pattern) await fireEvent(pad, 'responderMove', event(point));
  await fireEvent(pad, 'responderRelease');
}

describe('a new pattern', () => {
  const closed = jest.fn();
  const open = () =>
    render(
      <Provider store={store}>
        <GesturePage onClose={closed} />
        <OverlayView />
      </Provider>,
    );

  it('counts once it was drawn twice, whatever short ones come between', async () => {
    await credentials.hold('player01');
    const statuses: boolean[] = [];
    const stop = appEvents.on('gestureStatus', (isOn) => statuses.push(isOn));
    await open();
    // '14789' is kept as the first drawing, '1236' differs and voids it, '3698' becomes the new
    // first, and '147' is too short but leaves it standing, so the next '3698' completes the pair.
    await draw('14789');
    await draw('1236');
    await draw('3698');
    await draw('147');
    // No status may go out before two drawings agree.
    expect(statuses).toEqual([]);
    await draw('3698');
    // Three messages for five drawings: the two that were merely kept as a first say nothing.
    const texts = ['两次密码不一致,请重新设置', '请至少选择四个点', '密码设置成功'];
    await waitFor(() => expect(told).toEqual(texts));
    expect(statuses).toEqual([true]);
    expect((await credentials.tryPattern('3698')).isRight).toBe(true);
    await waitFor(() => expect(closed).toHaveBeenCalledTimes(1));
    stop();
  });

  it('is not called set when nobody’s name is known to keep it under', async () => {
    await credentials.hold('');
    await open();
    await draw('14789');
    await draw('14789');
    // Two equal drawings reach `setLock`, which refuses; the failure is the sole message, with no
    // word of success.
    await waitFor(() => expect(told).toEqual(['操作失败']));
  });
});

it('is out of a phone’s reach, back button and screen reader included, below the lock', async () => {
  // Collects the back button's handlers in the order they are added. `remove` does nothing here,
  // so the last entry is the latest one added, and pressing it stands for the button.
  const pressBack: (() => void)[] = [];
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, press) => {
    pressBack.push(() => press({} as never));
    return { remove: () => undefined };
  });
  await credentials.hold('player01');
  await credentials.setLock('14789');
  await render(
    <Provider store={store}>
      <BelowDialogs>
        <Text>page</Text>
      </BelowDialogs>
      <OverlayView />
    </Provider>,
  );
  // `queryByText` passes over elements hidden from screen readers, so a text can be mounted and
  // still count as hidden.
  const [onRefuse, isHidden] = [jest.fn(), (text: string) => !screen.queryByText(text)];
  await act(() => openLock());
  // The alert is asked for while the lock is up, and has to wait beneath it.
  await act(() => void alert({ content: 'later', onLeftClick: onRefuse }));
  await screen.findByLabelText('请绘制解锁图案');
  expect([isHidden('page'), isHidden('later'), isHidden('忘记手势密码?')]).toEqual([true, true, false]);
  // Back must not reach the alert under the lock. The same press after unlocking does, which shows
  // that the first was held off and not simply without effect.
  await act(() => void pressBack.at(-1)?.());
  expect(onRefuse).not.toHaveBeenCalled();
  await draw('14789');
  await waitFor(() => expect(isHidden('later')).toBe(false));
  await act(() => void pressBack.at(-1)?.());
  expect(onRefuse).toHaveBeenCalledTimes(1);
});

it('opens at a new pattern for a member who has proved who they are, and stays shut without it', async () => {
  await credentials.hold('player01');
  await credentials.setLock('14789');
  await render(
    <Provider store={store}>
      <OverlayView />
    </Provider>,
  );
  // The lock opens with the page for the old pattern behind that for the new one. Closing the
  // latter uncovers the former, and the app stays locked until '14789' is drawn.
  await act(() => openLock(true));
  await screen.findByLabelText('请滑动绘制新手势');
  await fireEvent.press(screen.getAllByLabelText('关闭').at(-1) as never);
  await waitFor(() => expect(screen.queryByLabelText('请滑动绘制新手势')).toBeNull());
  expect(screen.getByLabelText('请绘制解锁图案')).toBeTruthy();
  await draw('14789');
  await waitFor(() => expect(overlayHost.isLocked()).toBe(false));
});

it('stays shut where the member has gone by the time their pattern is found right', async () => {
  await credentials.hold('player01');
  await credentials.setLock('14789');
  await render(
    <Provider store={store}>
      <OverlayView />
    </Provider>,
  );
  await act(() => openLock());
  await screen.findByLabelText('请绘制解锁图案');
  // The pattern is right, but the app is in the background by the time it has been judged.
  AppState.currentState = 'background';
  await draw('14789');
  // A plain pause, since `waitFor` would be content at once with a lock that is still up, before
  // the judging had time to finish.
  await act(() => new Promise((done) => setTimeout(done, 50)));
  expect(overlayHost.isLocked()).toBe(true);
  AppState.currentState = 'active';
  // The same pattern opens the lock once the app is active again, so the earlier one was not
  // refused as wrong.
  await draw('14789');
  await waitFor(() => expect(overlayHost.isLocked()).toBe(false));
});

it('leaves only the sign-in after five wrong passwords', async () => {
  await credentials.hold('player01', { password: 'Secret-77' });
  // The password is remembered on the device first, so that its absence at the end means
  // something.
  await credentials.keep({ username: 'player01', password: 'Secret-77', keepPwd: true });
  store.dispatch(update_user({ isLogin: true, username: 'player01' }));
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Root.Navigator screenOptions={{ headerShown: false }}>
          <Root.Screen name="main" component={Main} />
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(() => navigation.push('forgetGesture'));
  // Pressed with the field still empty: this gives the first text and costs no try, as the
  // countdown still starts at 4.
  await fireEvent.press(screen.getByText('下一步'));
  await fireEvent.changeText(screen.getByLabelText('登录密码'), 'guess');
  const texts = ['请输入登录密码', ...[4, 3, 2, 1].map((left) => `登录密码不正确,还可重试${left}次`)];
  for (let tries = 1; tries <= 5; tries++) {
    await fireEvent.press(screen.getByText('下一步'));
    // The prompt came first, so after try 1 there are 2 texts and after try 5 there are 6. Waiting
    // for each keeps the next press from overtaking a check.
    await waitFor(() => expect(told).toHaveLength(tries + 1));
  }
  expect(told).toEqual([...texts, '可尝试次数已用完，请重新登录']);
  const pages = navigationRef.getRootState()?.routes[0]?.state?.routes;
  // The password page is gone from the stack, and going back from the sign-in leads to a 'drawer'
  // that is told not to ask for a login.
  expect(pages).toMatchObject([{ name: 'drawer', params: { shouldLogin: false } }, { name: 'login' }]);
  expect(store.getState().user.isLogin).toBe(false);
  // The sign-out also takes the remembered password with it.
  expect((await credentials.remembered()).password).toBe('');
});

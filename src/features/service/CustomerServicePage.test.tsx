/*
 * Renders the customer service page in a tab navigator over a faked catalogue and checks which way
 * the phone is turned. The orientation module is replaced by functions that write to `mockTurns`,
 * so the order of turns can be compared as a list. One case gets its answer late at the level of a
 * dialog; the other runs at the lock while a portrait hold is in force.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { act, render, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayLevelContext } from '@/common/components/overlay/OverlayLevel';
import { holdPortrait, lockLandscape } from '@/platform/orientation';
import { useStatusBar } from '@/platform/statusBar';
import { createReduxStore } from '@/store/createReduxStore';
import CustomerServicePage from './CustomerServicePage';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use an outer variable only if the
 * name begins with `mock`.
 */
const mockTurns: string[] = [];
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 'upright', LANDSCAPE_RIGHT: 'lying' },
  lockAsync: async (way: string) => mockTurns.push(way),
  unlockAsync: async () => mockTurns.push('any way'),
}));
jest.mock('@/common/device/playWelcome', () => ({ playWelcome: jest.fn() }));

const Tab = createBottomTabNavigator();
const inside = { code: '0', data: { isInlay: true, customerUrl: 'https://service.example/' } };

const page = (level: 'dialog' | 'lock') => (
  <Provider store={createReduxStore()}>
    <OverlayLevelContext value={level}>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }}>
          <Tab.Screen name="customerService" component={CustomerServicePage} />
        </Tab.Navigator>
      </NavigationContainer>
    </OverlayLevelContext>
  </Provider>
);
// Emptied in place, because the mocked functions go on writing to this same array.
beforeEach(() => mockTurns.splice(0));

it('keeps the phone upright and its status bar in sight over the page of the site, however late that comes', async () => {
  const { result } = await renderHook(useStatusBar);
  const { answer, give } = heldAnswer();
  fakeCatalogue({ other: { getCustomerService: () => answer } });
  await render(page('dialog'));
  await act(async () => give(inside));
  expect(result.current.statusBarHidden).toBe(false);
  // The web view frees the phone as it mounts; the effect of the page, its parent, runs after that
  // and locks it upright.
  expect(mockTurns).toEqual(['any way', 'upright']);
});

it('leaves the phone as the game below wants it where it was opened from the lock', async () => {
  fakeCatalogue({ other: { getCustomerService: inside } });
  lockLandscape();
  const release = holdPortrait();
  await render(page('lock'));
  release();
  // The hold turns the phone upright and its release brings back the landscape lock. No `any way`
  // in between shows that the web view's unlocking doesn't reach the phone during the hold.
  expect(mockTurns).toEqual(['lying', 'upright', 'lying']);
});

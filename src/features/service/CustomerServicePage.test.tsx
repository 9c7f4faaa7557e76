import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { act, render, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useStatusBar } from '@/platform/statusBar';
import { createReduxStore } from '@/store/createReduxStore';
import CustomerServicePage from './CustomerServicePage';

const mockTurns: string[] = [];
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 'upright' },
  lockAsync: async (way: string) => mockTurns.push(way),
  unlockAsync: async () => mockTurns.push('any way'),
}));
jest.mock('@/common/device/playWelcome', () => ({ playWelcome: jest.fn() }));

const Tab = createBottomTabNavigator();

it('keeps the phone upright and its status bar in sight over the page of the site, however late that comes', async () => {
  const { result } = await renderHook(useStatusBar);
  const { answer, give } = heldAnswer();
  fakeCatalogue({ other: { getCustomerService: () => answer } });
  await render(
    <Provider store={createReduxStore()}>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }}>
          <Tab.Screen name="customerService" component={CustomerServicePage} />
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () =>
    give({ code: '0', data: { isInlay: true, customerUrl: 'https://service.example/' } }),
  );
  expect(result.current.statusBarHidden).toBe(false);
  expect(mockTurns).toEqual(['any way', 'upright']);
});

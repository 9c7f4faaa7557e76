import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { createReduxStore } from '@/store/createReduxStore';
import { fakeCatalogue, heldAnswer } from '@/store/fakeCatalogue';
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
  const bars = jest.spyOn(StatusBar, 'pushStackEntry');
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
  // Of what the mounted bars say, the last word counts.
  const words = bars.mock.calls.map(([{ hidden }]) => hidden).filter((hidden) => hidden !== undefined);
  expect(words).toEqual([true, false]);
  expect(mockTurns).toEqual(['any way', 'upright']);
});

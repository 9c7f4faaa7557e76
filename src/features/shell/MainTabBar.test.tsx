/*
 * Renders the tab bar in a real navigator, with pages that print their route name and parameters.
 * The tests can so tell the mark in the bar from the page that is open, which need not agree. Site
 * answers come from a fake catalogue, and one test holds an answer back to fix the order of
 * events.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { loadLanguage, startTranslations } from '@/core/i18n/i18n';
import type { TabRoutes } from '@/core/navigation/openTab';
import { runtime } from '@/core/runtime';
import { openAddress } from '@/platform/openAddress';
import { changeConfig } from '@/store/actions/homeActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { MainTabBar } from './MainTabBar';
import { tabNames } from './tabs';

// Records the addresses instead of leaving the app.
jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn(async () => 'opened') }));

const Tab = createBottomTabNavigator<TabRoutes>();
/**
 * Prints for example `saving {"page":0}`, and `null` where a route has no parameters.
 */
const Page = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? null)}`}</Text>
);

let store = createReduxStore();
// The tests find the tabs by their Chinese labels, so the texts must be loaded before the first
// render.
beforeAll(async () => {
  await startTranslations('zh-CN');
  await loadLanguage('zh-CN');
});
// Cache, mock and `runtime` outlive a test, so they are reset before the bar is rendered. The
// provider and `runtime` get the same store.
beforeEach(async () => {
  await CacheTool.clearAll(null);
  jest.mocked(openAddress).mockClear();
  store = createReduxStore();
  runtime.CurrentStore = store;
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <MainTabBar {...props} />}>
          {tabNames.map((name) => (
            <Tab.Screen key={name} name={name} component={Page} />
          ))}
        </Tab.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

const shown = (names: string[]) => names.filter((name) => screen.queryByRole('tab', { name }));
const isMarked = (name: string) => screen.queryByRole('tab', { name, selected: true }) !== null;
const press = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
/**
 * An empty `act` lets promises that are ready run on, and applies the state they set.
 */
const settled = () => act(async () => {});

it('has five tabs, and moves only its mark when it is told to', async () => {
  const all = ['首页', '游戏', '广场', '存款', '优惠', '客服', '我的'];
  expect(shown(all)).toEqual(['首页', '存款', '优惠', '客服', '我的']);
  // A number is an index in `tabNames`, where the hidden tab counts too.
  await act(() => appEvents.emit('appTabbar', 2));
  expect(isMarked('存款')).toBe(true);
  await act(() => store.dispatch(changeConfig({ showSquare: true })));
  // Still five: `info` comes in as `customerService` goes, and a tab that stays changes its label
  // with `showSquare`.
  expect(shown(all)).toEqual(['游戏', '广场', '存款', '优惠', '我的']);
  expect(isMarked('存款')).toBe(true);
  await act(() => appEvents.emit('appTabbar', 'mine'));
  // An unknown name gives the index -1, which the bar ignores, so the mark stays on 我的.
  await act(() => appEvents.emit('appTabbar', 'nowhere'));
  expect(isMarked('我的')).toBe(true);
  // The events moved the mark alone: the navigator is still on its first page.
  expect(screen.getByText('home null')).toBeOnTheScreen();
});

it('shows the money to members only', async () => {
  const heard: unknown[] = [];
  const ends = [
    appEvents.on('homePageType', ({ type }) => heard.push(type)),
    appEvents.on('savingtab', (page) => heard.push(page)),
  ];
  await press('存款');
  await settled();
  expect(isMarked('首页')).toBe(true);
  await act(() => store.dispatch(update_user({ isLogin: true })));
  await press('存款');
  await settled();
  expect(screen.getByText('saving {"page":0}')).toBeOnTheScreen();
  // The guest's press asked for the login and left the mark at 首页; the member's press announced
  // page 0.
  expect(heard).toEqual(['openLogin', 0]);
  for (const end of ends) end();
});

// Each case names the site's answer, the tab marked afterwards and the calls of `openAddress`.
// Only a page inside the app moves the mark.
it.each([
  ['the app has a page for it', { isInlay: true, customerUrl: 'https://s/' }, '客服', []],
  ['it has a site of its own', { isInlay: false, customerUrl: 'https://s/' }, '首页', [['https://s/']]],
  ['nobody knows where it is', undefined, '首页', []],
])('opens customer service where it is: %s', async (_, data, tab, opened) => {
  fakeCatalogue({ other: { getCustomerService: data && { code: '0', data } } });
  await press('客服');
  await settled();
  expect(isMarked(tab)).toBe(true);
  expect(jest.mocked(openAddress).mock.calls).toEqual(opened);
});

it('leaves a member where they have gone meanwhile when the site answers late', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ other: { getCustomerService: () => answer } });
  await press('客服');
  // This press is the later one, so the answer to the first no longer counts.
  await press('我的');
  await settled();
  expect(isMarked('我的')).toBe(true);
  // The same kind of answer leads to 客服 when nothing else was pressed.
  await act(async () => give({ code: '0', data: { isInlay: true } }));
  expect(isMarked('我的')).toBe(true);
  expect(screen.getByText('mine null')).toBeOnTheScreen();
});

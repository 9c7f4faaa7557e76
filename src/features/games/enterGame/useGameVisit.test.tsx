/*
 * Runs useGameVisit and watchGames together in a real navigator and checks that a game begins and
 * ends exactly once, however it is left. The alert, the back button and the orientation are
 * mocked, so the tests answer the question, press back and read the last turn themselves. Each
 * test starts with a game pushed onto the stack, and the log holds the enter and exit events in
 * their order.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { type AlertOptions, alert } from '@/common/components/modal/alert';
import { appEvents } from '@/core/events';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import { openShell } from '@/core/navigation/openShell';
import type { EnterGameParams, MainRoutes, RootRoutes } from '@/core/navigation/routes';
import { useGameVisit } from './useGameVisit';
import { watchGames } from './watchGames';

/**
 * Holds the handlers registered now: the mock's release takes its handler out again, so the size
 * shows whether the game still listens.
 */
const mockBack = new Set<() => void>();
let mockTurn = '';
jest.mock('@/common/components/modal/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/backButton', () => ({
  ...jest.requireActual('@/platform/backButton'),
  onBackButton: (press: () => void) => {
    mockBack.add(press);
    return () => mockBack.delete(press);
  },
}));
jest.mock('@/platform/orientation', () => {
  const turn = (how: string) => () => {
    mockTurn = how;
  };
  return {
    lockPortrait: turn('portrait'),
    lockLandscape: turn('landscape'),
    unlockOrientation: turn('free'),
  };
});

const Root = createNativeStackNavigator<RootRoutes>();
const Stack = createNativeStackNavigator<MainRoutes>();
const Empty = () => null;
let askToQuit: () => void;
const game: EnterGameParams = { gameId: 1, apiId: 21, gameLink: 'https://game/', mobileAdaptation: '1' };
function Game() {
  askToQuit = useGameVisit(game);
  return null;
}
/**
 * Read each time the route renders, so putting another component here changes what the next game
 * draws.
 */
let Screen: () => null = Game;
function Main() {
  // The cleanup that watchGames returns becomes the effect's own; the crash case relies on it to
  // end the open game.
  useEffect(watchGames, []);
  return (
    <Stack.Navigator>
      <Stack.Screen name="drawer" component={Empty} />
      <Stack.Screen name="enterGame">{() => <Screen />}</Stack.Screen>
      <Stack.Screen name="login" component={Empty} />
    </Stack.Navigator>
  );
}

const log: string[] = [];
appEvents.on('enter_game', () => void log.push('enter'));
// The turn at that moment goes into the entry, so the expected text also proves that the phone was
// upright again before the exit was told.
appEvents.on('exit_game', (left) => void log.push(`exit ${left['search.apiId']} in ${mockTurn}`));
const routes = () => navigationRef.getRootState()?.routes[0]?.state?.routes.map(({ name }) => name);

let question: AlertOptions | undefined;
beforeEach(async () => {
  jest.useFakeTimers();
  log.splice(0);
  question = undefined;
  jest.mocked(alert).mockClear();
  // It has to return a function: the hook keeps it as the sign of an open question, and with
  // undefined a second question would get through.
  jest.mocked(alert).mockImplementation((asked) => {
    question = asked;
    return () => undefined;
  });
  await render(
    <NavigationContainer ref={navigationRef}>
      <Root.Navigator>
        <Root.Screen name="main" component={Main} />
      </Root.Navigator>
    </NavigationContainer>,
  );
  await act(() => navigation.push('enterGame', game));
});
afterEach(() => jest.useRealTimers());

const pressBack = () => {
  for (const press of mockBack) press();
};
const say = (yes: boolean) => {
  if (yes) question?.onRightClick?.();
  else question?.onLeftClick?.();
  // Carries the clock past the 200 ms that the hook waits between a yes and leaving.
  jest.advanceTimersByTime(1000);
};
const cover = () => navigation.push('login');
const uncover = () => navigationRef.goBack();

// Each row gives the way out, its steps and the routes that remain. With the login page above,
// only the game beneath it goes, which leaves 'drawer' and 'login'.
it.each<[string, (() => void)[], string[]]>([
  ['the menu', [() => askToQuit(), () => say(true)], ['drawer']],
  ['the back button', [pressBack, () => say(true)], ['drawer']],
  ['the back button, after a page has covered it', [cover, uncover, pressBack, () => say(true)], ['drawer']],
  [
    'the end of the session, with the login page above',
    [cover, () => appEvents.emit('rn_login_out')],
    ['drawer', 'login'],
  ],
  ['a lobby that takes its place', [() => openShell()], ['drawer']],
])('ends a game the same way, and once: %s', async (_how, steps, left) => {
  expect(mockTurn).toBe('landscape');
  for (const step of steps) {
    // Checked before every step, so asking the question or covering the game must not end it; only
    // the last step may.
    expect(log).toEqual(['enter']);
    await act(step);
  }
  expect(log).toEqual(['enter', 'exit 21 in portrait']);
  expect(routes()).toEqual(left);
  expect(mockBack.size).toBe(0);
});

// Covering takes the focus away, which frees the back button and turns the phone upright, yet the
// route stays and no exit is logged.
it('goes on below a page that covers it, which is held upright', async () => {
  await act(cover);
  expect([mockTurn, mockBack.size]).toEqual(['portrait', 0]);
  await act(uncover);
  expect([mockTurn, mockBack.size]).toEqual(['landscape', 1]);
  expect(log).toEqual(['enter']);
});

// The second request comes from the menu while the first question is open and must be ignored,
// whichever way it is asked.
it('asks one question at a time, and again after a no', async () => {
  await act(pressBack);
  await act(() => askToQuit());
  expect(alert).toHaveBeenCalledTimes(1);
  await act(() => say(false));
  await act(pressBack);
  expect(alert).toHaveBeenCalledTimes(2);
  expect(routes()).toEqual(['drawer', 'enterGame']);
});

it.each([
  ['the back button', () => navigationRef.goBack()],
  ['the end of the session', () => appEvents.emit('rn_login_out')],
  ['a crash', () => screen.unmount()],
])('ends a game whose screen was never drawn: %s', async (_how, end) => {
  // Ends the game that the setup opened, so that the next one is drawn without useGameVisit.
  await act(() => openShell());
  Screen = Empty;
  log.splice(0);
  await act(() => navigation.push('enterGame', game));
  expect(log).toEqual(['enter']);
  await act(end);
  // Only the provider is compared: with no hook on this screen, the orientation is not part of
  // what is tested.
  expect(log).toEqual(['enter', expect.stringMatching(/^exit 21/)]);
  Screen = Game;
});

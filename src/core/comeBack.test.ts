/*
 * Drives the watcher with a fake clock and a captured AppState listener, and records the seconds
 * at which `back` is emitted. `wait` runs the timers, while `sleep` moves only the clock. The time
 * of the last `back` lives in the module and outlasts a test, so each test starts a day later.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { pushesAreBack, watchComeBack } from './comeBack';
import { appEvents } from './events';

const MINUTE = 60_000;
let look: (state: AppStateStatus) => void;
let ends: (() => void)[];
/** When `back` was said, in seconds from the start. */
let told: number[];
let start = Date.now();

beforeEach(() => {
  jest.useFakeTimers();
  // The last test's day is over.
  start += 24 * 60 * MINUTE;
  jest.setSystemTime(start);
  told = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    look = listener;
    return { remove: jest.fn() } as never;
  });
  // Fixes the spread after a gap at 0.4 * 5000 = 2000 ms, hence the second 2 below.
  jest.spyOn(Math, 'random').mockReturnValue(0.4);
  ends = [
    watchComeBack(),
    appEvents.on('back', () => void told.push(Math.round((Date.now() - start) / 1000))),
  ];
});
afterEach(() => {
  for (const end of ends) end();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** The phone sleeps, and its timers with it. */
function sleep(milliseconds: number): void {
  look('inactive');
  look('background');
  jest.setSystemTime(Date.now() + milliseconds);
  look('inactive');
  look('active');
}
const wait = (milliseconds: number) => jest.advanceTimersByTime(milliseconds);

it('is said to whoever was away for minutes, not to whoever looked elsewhere for a moment', () => {
  sleep(MINUTE);
  look('inactive');
  wait(5 * MINUTE);
  look('active');
  wait(MINUTE);
  expect(told).toEqual([]);
  sleep(8 * 60 * MINUTE);
  wait(0);
  expect(told).toHaveLength(1);
});

it('is said a little after a gap in the pushes, and once a minute however many follow', () => {
  pushesAreBack();
  wait(1000);
  pushesAreBack();
  wait(1000);
  expect(told).toEqual([2]);
  // These gaps run from second 2 to 62. The first takes the turn for 2 + 60 + 2 = 64, and the
  // later ones find it taken.
  for (let gap = 0; gap < 20; gap += 1) {
    pushesAreBack();
    wait(3000);
  }
  wait(5 * MINUTE);
  // What was missed since the first time is not forgotten.
  expect(told).toEqual([2, 64]);
});

it('waits for the member to look', () => {
  look('background');
  pushesAreBack();
  wait(MINUTE);
  expect(told).toEqual([]);
  // The turn at second 2 found nobody looking and set `isOwed`, so 60 s away is enough here,
  // though `AWAY` is 120 s.
  look('active');
  wait(0);
  expect(told).toEqual([60]);
});

/*
 * Holds the toasts to their rules on fake timers: which messages are taken, where they stand and
 * when they call back. Nothing is rendered; `shown` reads the props of the elements in
 * `overlayHost`, to which the tests add plain `dialog` elements as well. The last test plays
 * random sequences through `crowd`, which keeps its own account of what must show and compares it
 * with the overlay.
 */
import { createElement, type ReactElement } from 'react';
import { playSound } from '../sound/playSound';
import { AppToast, LockToast, type ToastViewProps } from './AppToast';
import { overlayHost } from './overlayHost';

jest.mock('../sound/playSound', () => ({ playSound: jest.fn(async () => undefined) }));

const shown = () => overlayHost.entries().map(({ view }) => (view as ReactElement<ToastViewProps>).props);
/**
 * The veil has no text and goes by its type, `loading`.
 */
const texts = () => shown().map(({ content, type }) => content || type);
const wait = (milliseconds: number) => jest.advanceTimersByTime(milliseconds);

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(playSound).mockClear();
});

afterEach(() => {
  overlayHost.clear();
  jest.useRealTimers();
});

it('keeps to one toast, which is replaced from the callback of close', () => {
  AppToast.loading();
  AppToast.info('lost');
  expect(texts()).toEqual(['loading']);
  AppToast.close(() => AppToast.error('told'));
  expect(texts()).toEqual([]);
  wait(201);
  expect(texts()).toEqual(['told']);
});

it('shows nothing of an error that is closed in the same turn', () => {
  AppToast.error('flash');
  AppToast.close();
  wait(1000);
  expect(texts()).toEqual([]);
  expect(playSound).toHaveBeenCalledWith('Error');
});

it('stands above a dialog that opens after it', () => {
  AppToast.loading();
  overlayHost.add(createElement('dialog', { content: 'dialog' }));
  AppToast.showMoneyTips('+1');
  // Entries run from the lowest to the topmost: the dialog came after the veil but is listed
  // before it.
  expect(texts()).toEqual(['dialog', 'loading', '+1']);
});

it('lies above the gesture lock only where the lock itself speaks, whatever else is waited for', () => {
  AppToast.loading();
  overlayHost.add(createElement('dialog', { content: 'lock' }), undefined, 'lock');
  LockToast.info('wrong');
  overlayHost.add(createElement('dialog', { content: 'dialog' }));
  AppToast.showMoneyTips('+1');
  expect(texts()).toEqual(['dialog', 'loading', '+1', 'lock', 'wrong']);
});

it('calls back after a toast, also after one that was taken away before its time', () => {
  const after = jest.fn();
  AppToast.info('short', 1.5, after);
  wait(500);
  AppToast.close();
  wait(799);
  expect(after).not.toHaveBeenCalled();
  // The callback comes 800 ms after the close, which is 500 + 800 = 1300 ms after the toast was
  // asked for.
  wait(1);
  expect(after).toHaveBeenCalledTimes(1);
  expect(texts()).toEqual([]);
});

it('puts each tip below those that are up, and a refused notice moves none', () => {
  const offsets = () => shown().map(({ offset }) => offset - first);
  AppToast.showMoneyTips('+1', 3);
  const first = shown()[0]?.offset ?? 0;
  AppToast.loading();
  AppToast.sysAnnInfo('refused');
  AppToast.close();
  wait(1000);
  AppToast.showMoneyTips('+2', 3);
  wait(1000);
  AppToast.showMoneyTips('+3', 3);
  expect(offsets()).toEqual([0, 60, 120]);
  wait(2000);
  AppToast.showMoneyTips('+4', 3);
  // At 4000 ms `+1` has gone, and `+4` takes the place it left at the top, not one at 180; the
  // other two don't move up.
  expect(offsets()).toEqual([60, 120, 0]);
});

it('is free again when the overlay was cleared under a veil', () => {
  AppToast.loading();
  overlayHost.clear();
  AppToast.info('after the restart');
  expect(texts()).toEqual(['after the restart']);
});

/** The same numbers for the same seed, so that a failure can be repeated. */
function dice(seed: number) {
  // A seed of 0 would stay 0 for good. The product below stays far under 2^53, so the remainder is
  // exact: seed 1 gives 48271 first, and a roll of 10 sides makes that 1.
  let state = seed;
  return (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
}

const STEP = 100;

/** Whatever is asked for, in any order and at any pace. Times are counted in steps. */
function crowd(seed: number) {
  const roll = dice(seed);
  const seen: Record<string, number> = {};
  const calledBack: Record<string, number> = {};
  const owed = new Set<string>();
  const dialogs = new Map<string, () => void>();
  let veil = false;
  /** Asked for in this turn, to come in the next. */
  let coming = '';
  let count = 0;
  // The number keeps texts apart in the counts, and the kind in front tells the checks at the end
  // which rule applies.
  const name = (kind: string) => {
    count += 1;
    return `${kind} ${count}`;
  };

  const pass = (steps: number) => {
    for (let step = 0; step < steps; step += 1) {
      // Looking comes before waiting, so the first step sees what the last acts left.
      for (const text of texts()) seen[text] = (seen[text] ?? 0) + 1;
      // Money tips and `annInfo` share one set of places, the other messages another: `true 60`
      // twice is a clash, `true 60` beside `false 60` isn't.
      const places = shown().flatMap(({ type, offset }) =>
        type && type !== 'loading' ? [`${type === 'money' || type === 'annInfo'} ${offset}`] : [],
      );
      if (new Set(places).size < places.length) throw new Error(`one covers another: ${texts()}`);
      if (texts().includes('loading') !== veil) throw new Error('the veil went or came by itself');
      // Cleared before the wait, because a callback that runs during it may ask for a message and
      // set this again.
      coming = '';
      wait(STEP);
    }
  };
  const ask = (kind: 'info' | 'success' | 'error' | 'sysAnnInfo') => {
    const text = name(kind);
    // A message has to be taken when none is coming and nothing but money tips and dialogs, which
    // have no type, is up.
    const free = !coming && shown().every(({ type }) => !type || type === 'money');
    if (free) owed.add(text);
    // These kinds show a turn later, so a close before that cancels them; the other two stay owed
    // even then.
    if (free && kind !== 'info' && kind !== 'sysAnnInfo') coming = text;
    AppToast[kind](text, 1.5, () => {
      calledBack[text] = (calledBack[text] ?? 0) + 1;
    });
  };
  const close = (then?: () => void) => {
    // The account is settled before `AppToast.close` runs, so that whatever `then` asks for counts
    // as new.
    owed.delete(coming);
    coming = '';
    veil = false;
    AppToast.close(then);
  };
  const acts = [
    () => {
      AppToast.loading();
      // Read off the overlay instead of assumed; from here on `pass` expects the same until the
      // next `close`.
      veil = texts().includes('loading');
    },
    () => ask('info'),
    () => ask('success'),
    () => ask('error'),
    () => ask('sysAnnInfo'),
    () => AppToast.showMoneyTips(name('tip')),
    () => close(),
    () => close(() => ask('error')),
    () => {
      const content = name('dialog');
      dialogs.set(content, overlayHost.add(createElement('dialog', { content })));
    },
    () => {
      // A map keeps the order of insertion, so its first entry is the oldest dialog, or undefined
      // when none is open.
      const [oldest] = dialogs;
      oldest?.[1]();
      if (oldest) dialogs.delete(oldest[0]);
    },
  ];

  for (let turn = 0; turn < 60; turn += 1) {
    acts[roll(acts.length)]?.();
    // A turn may let no time pass, here or with a roll of 0 steps, so several acts can meet in the
    // same moment.
    if (roll(2)) pass(roll(12));
  }
  pass(3);
  close();
  // Six seconds let every message and tip run out, and only the dialogs nobody closed may remain,
  // in the order they were opened.
  pass(60);
  expect(texts()).toEqual([...dialogs.keys()]);
  // A message that was taken is seen in at least seven samples, even if a close follows at once.
  for (const text of owed) expect([text, (seen[text] ?? 0) >= 7]).toEqual([text, true]);
  for (const [text, steps] of Object.entries(seen)) {
    // No close cuts a tip short: 18 samples, from 0 to 1700 ms.
    if (text.startsWith('tip')) expect([text, steps]).toEqual([text, 18]);
    if (/^(info|success|error)/.test(text)) expect([text, calledBack[text]]).toEqual([text, 1]);
  }
}

it('loses no message and leaves no veil in any crowd', () => {
  for (let seed = 1; seed <= 100; seed += 1) {
    crowd(seed);
    // Dialogs left open by one seed would otherwise show up in the next one's final list.
    overlayHost.clear();
  }
});

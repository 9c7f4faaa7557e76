/*
 * Tests how tunnels in several tabs choose a master, call each other and share work, with the tabs
 * played inside one process. `browser` holds the one map of texts that its tabs read and write,
 * and passes a change on to the other tabs by timer, so no news crosses over until the clock is
 * moved. The clock is jest's, and the waits are sums of the tunnel's own delays: up to 100 ms for
 * an election, 2000 for a master's answer, 30,000 between two looks, 200 for a result to stay.
 */
import type { SharedTexts } from '@/platform/tabs/types';
import { CorvoTunnel, CorvoTunnelError } from './CorvoTunnel';

type Watcher = Parameters<SharedTexts['watch']>;

/** A browser whose tabs share their texts. Like a real one it tells each tab of the others' changes, a little later. */
function browser() {
  const texts = new Map<string, string>();
  const watchers = new Map<object, Watcher>();
  const tunnels: CorvoTunnel[] = [];
  return {
    texts,
    /** A tab; `crash` ends it without a word to the others, `leave` as when it is closed. */
    tab() {
      const own = {};
      const tell = (key: string, value: string | null) => {
        for (const [tab] of watchers) {
          // The watcher is looked up when the news arrives, not when it is sent, so a tab that
          // stops watching within that millisecond hears nothing of it.
          if (tab !== own) setTimeout(() => watchers.get(tab)?.[0](key, value), 1);
        }
      };
      const tunnel = new CorvoTunnel('ws', {
        get: (key) => texts.get(key) ?? null,
        set(key, value) {
          texts.set(key, value);
          tell(key, value);
        },
        remove(key) {
          // `delete` gives true just for a key it has found, so removing a missing one tells
          // nobody.
          if (texts.delete(key)) tell(key, null);
        },
        keys: () => [...texts.keys()],
        // Keeps both callbacks as a pair: at 0 the one for changes, at 1 the one for a tab that is
        // leaving, which the tunnel answers with `offline`.
        watch(...watcher) {
          watchers.set(own, watcher);
          return () => void watchers.delete(own);
        },
      });
      tunnels.push(tunnel);
      const states: string[] = [];
      tunnel.onMasterStateChanged((state) => void states.push(state));
      const crash = () => tunnel.close();
      const leave = () => {
        // Has to come before `crash`: closing the tunnel drops the watcher, and the master's mark
        // would then stay behind in the texts.
        watchers.get(own)?.[1]();
        crash();
      };
      return { tunnel, states, crash, leave };
    },
    masters: () => tunnels.filter(({ isMaster }) => isMaster),
  };
}

/**
 * Lets promises settle between the timers too, which an election needs, as it goes on after an
 * `await`.
 */
const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/** Tabs in which one after the other has started: the first is the master. */
async function started(count: number) {
  const { tab, ...rest } = browser();
  const tabs = Array.from({ length: count }, tab);
  for (const { tunnel } of tabs) {
    void tunnel.start();
    await wait(101);
  }
  return { tabs, ...rest } as const;
}

describe('the master', () => {
  it('is one tab, and another as soon as that one is closed or hands it over', async () => {
    const { tabs, masters } = await started(3);
    expect(masters()).toEqual([tabs[0]?.tunnel]);
    tabs[0]?.leave();
    await wait(110);
    const [second] = masters();
    // The tab that left went online and offline (2), its successor online (1), and the third saw
    // no change (0).
    expect(tabs.map(({ states }) => states.length).sort()).toEqual([0, 1, 2]);
    second?.offline();
    // The second call finds the role already given up and returns before it touches the texts.
    second?.offline();
    await wait(110);
    expect(masters()).toEqual([
      tabs.find(({ tunnel }) => tunnel !== tabs[0]?.tunnel && tunnel !== second)?.tunnel,
    ]);
  });

  it('is replaced when it has crashed, before a tab starts or while others are open', async () => {
    const { texts, tab } = browser();
    texts.set('CORVO_WS_MASTER', '1');
    const first = tab();
    void first.tunnel.start();
    // The mark left in the texts has no tab behind it: up to 100 ms for the first election, 2000
    // without an answer and up to 100 for the next election make 2200 at most.
    await wait(2300);
    expect(first.states).toEqual(['online']);
    const second = tab();
    void second.tunnel.start();
    await wait(60_000);
    expect(second.states).toEqual([]);
    first.crash();
    // At worst the next look comes after 30,000 ms, then 2000 pass in silence and up to 100 in the
    // election: 32,100.
    await wait(33_000);
    expect(second.states).toEqual(['online']);
  });

  it('is one again when two tabs have taken the role at the same moment', async () => {
    const { texts, tab, masters } = browser();
    const tabs = [tab(), tab()];
    // Both elections draw the same wait, 0.1 * 100 = 10 ms. Later calls, such as those for the
    // marks, are random again, so the marks differ.
    jest.spyOn(Math, 'random').mockReturnValueOnce(0.1).mockReturnValueOnce(0.1);
    // Neither can see yet what the other has written.
    const see = jest.spyOn(texts, 'get').mockReturnValue(undefined);
    for (const { tunnel } of tabs) void tunnel.start();
    await wait(10);
    expect(masters()).toHaveLength(2);
    // Has to happen before the news arrives a millisecond later: each tab then compares its mark
    // with the text that stayed, and the one that wrote first resigns.
    see.mockRestore();
    await wait(200);
    expect(masters()).toHaveLength(1);
    expect(tabs.map(({ states }) => states.at(-1)).sort()).toEqual(['offline', 'online']);
  });
});

it('calls methods in the other tabs, or in the master alone', async () => {
  const { tabs } = await started(3);
  const calls: unknown[] = [];
  for (const [index, { tunnel }] of tabs.entries()) {
    tunnel.on('add', (sum) => {
      calls.push([index, sum]);
      throw new Error('a fault of one tab');
    });
  }
  jest.spyOn(console, 'warn').mockImplementation();
  tabs[2]?.tunnel.emit('add', 7);
  tabs[2]?.tunnel.emit('add', 8, true);
  await wait(1);
  // The sender, tab 2, doesn't hear its own call. The 7 reaches both others, the 8 just the
  // master, tab 0.
  expect(calls).toEqual([
    [0, 7],
    [1, 7],
    [0, 8],
  ]);
  expect(() => tabs[0]?.tunnel.emit('')).toThrow('参数 name 不能为空');
});

describe('work for one tab', () => {
  const work = (result: unknown, takes: number) =>
    jest.fn(() => new Promise((done) => setTimeout(done, takes, result)));

  // `undefined` has no JSON, so it travels as an empty text and is read back as `undefined`;
  // `null` travels as the text "null".
  it.each([[{ sum: 8 }], [undefined], [null]])('is done once, and all get %j', async (result) => {
    const { tabs, texts } = await started(3);
    const fn = work(result, 500);
    const results = tabs.map(({ tunnel }) => tunnel.runOnce('load', fn));
    // A second call in the same tab is refused at once instead of waiting, because the tab's own
    // `running` set has the key.
    await expect(tabs[0]?.tunnel.runOnce('load', fn)).rejects.toThrow(
      new CorvoTunnelError('corvo tunnel lock "load" is running'),
    );
    // The work ends at 500 ms and its result is removed at 700, so by 800 just the master's mark
    // is left.
    await wait(800);
    expect(await Promise.all(results)).toEqual([result, result, result]);
    expect(fn).toHaveBeenCalledTimes(1);
    expect([...texts.keys()]).toEqual(['CORVO_WS_MASTER']);
  });

  it('goes to another tab when the first one fails or takes too long', async () => {
    const { tabs, texts } = await started(2);
    const [one, other] = tabs.map(({ tunnel }) => tunnel);
    const failure = expect(
      one?.runOnce('load', () => Promise.reject(new Error('no line'))),
    ).rejects.toThrow();
    // Asked while the first tab still holds the lock. When the lock goes and no result is there,
    // the loop in `runOnce` takes it and runs this tab's own work.
    const afterFailure = other?.runOnce('load', () => 'own');
    await failure;
    await wait(1);
    expect(await afterFailure).toBe('own');

    const late = one?.runOnce('load', work('late', 900), 300);
    // The holder's timeout counts here, not this one: the lock is free at 300 ms, the news comes
    // at 301 and the work ends at 1001. The late result, at 900, goes to its own caller but isn't
    // stored.
    const afterDelay = other?.runOnce('load', work('own', 700), 300_000);
    await wait(1500);
    expect([await late, await afterDelay]).toEqual(['late', 'own']);

    // A tab that crashed in the middle.
    texts.set('CORVO_WS_LOCK:LOAD', 'true');
    // Nobody will give this lock back, so the waiting tab removes it itself after its own 300 ms
    // and then runs the work.
    const afterCrash = other?.runOnce('load', () => 'own', 300);
    await wait(301);
    expect(await afterCrash).toBe('own');
    await wait(201);
    expect([...texts.keys()]).toEqual(['CORVO_WS_MASTER']);
  });
});

it('forgets what it has written, and nothing else', async () => {
  const { tabs, texts } = await started(1);
  // Lacks the prefix `CORVO_`, by which `clear` picks the keys to remove.
  texts.set('user', 'ming');
  tabs[0]?.tunnel.clear();
  expect([...texts.keys()]).toEqual(['user']);
});

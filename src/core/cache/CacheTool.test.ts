/*
 * Checks `CacheTool` against the device store: reading back, foreign texts, the secret token,
 * expiry and the ways of clearing. The tool keeps its write queue, sweeper and secrets at module
 * level, so the hooks must reset them between tests.
 */
import { deviceStore } from '@/platform/storage';
import { CacheTool } from './CacheTool';

/**
 * Lists the device's keys alone, so a secret held in memory does not show up.
 */
const stored = async () => [...(await deviceStore.getAllKeys())].sort();

// Both steps are needed: `clearAll` without a prefix spares the "per_" keys, and emptying the
// device leaves the token in memory.
beforeEach(async () => {
  CacheTool.stop();
  for (const key of await deviceStore.getAllKeys()) await deviceStore.removeItem(key);
  await CacheTool.clearAll(null);
});

afterEach(() => {
  CacheTool.stop();
  jest.useRealTimers();
});

it('gives back what was stored, at once', async () => {
  void CacheTool.set('isOpenLogin', '0');
  void CacheTool.set('isOpenLogin', '1');
  expect(await CacheTool.getData('isOpenLogin')).toBe('1');
  expect(await CacheTool.get('isOpenLogin')).toEqual({
    data: '1',
    expiryTime: 0,
    setDataTimed: expect.any(Number),
  });
  expect(await CacheTool.getData('mainIndex')).toBeNull();
});

it('reads what others left on the device', async () => {
  await deviceStore.setItem('domain-free', 'plain text');
  await deviceStore.setItem('carouse', '17');
  // "17" parses to a number, which has no `data`, hence undefined; a missing key gives null.
  expect(await CacheTool.getData('carouse')).toBeUndefined();
  expect(await CacheTool.getAll('domain', true)).toEqual(['plain text']);
});

it('never writes the session token to the device', async () => {
  void CacheTool.set('userToken', 'secret');
  expect(await CacheTool.getData('userToken')).toBe('secret');
  expect(await stored()).toEqual([]);
  // A token that an older version wrote goes with it.
  await deviceStore.setItem('userToken', '{"data":"old"}');
  await CacheTool.remove('userToken');
  expect(await CacheTool.getData('userToken')).toBeNull();
  expect(await stored()).toEqual([]);
});

it('removes what has expired with the next sweep, not before', async () => {
  // `setImmediate` stays real so that `settle` can let pending promises run while the clock stands
  // still.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const settle = () => new Promise((done) => setImmediate(done));
  await CacheTool.set('mainIndex', {}, 1000);
  await CacheTool.set('carouse', []);
  CacheTool.start();
  await settle();
  jest.advanceTimersByTime(30_000);
  expect(await CacheTool.getData('mainIndex')).toEqual({});
  // Written anew while the sweep runs: the new entry stays.
  await CacheTool.set('announcement', 'old', 1000);
  // The clock reaches 60,000, when the second sweep starts. "old" was written at 30,000 with a
  // lifetime of 1000, so it has expired, but the sweep checks again inside the write queue and
  // finds "new", which has none.
  jest.advanceTimersByTime(30_000);
  void CacheTool.set('announcement', 'new');
  await settle();
  expect(await CacheTool.getData('mainIndex')).toBeNull();
  expect(await CacheTool.getData('announcement')).toBe('new');
  expect(await CacheTool.getData('carouse')).toEqual([]);
});

describe('clearAll', () => {
  const image = { data: 'data:', version: '1' };

  beforeEach(async () => {
    await CacheTool.set('lang', 'zh-CN');
    await CacheTool.set('userToken', 'secret');
    await CacheTool.set('per_image_/a.png', image);
    await deviceStore.setItem('per_urlsCache', '{}');
  });

  // The first row drops the token because nothing is kept. In the last, null keeps nothing either,
  // but the prefix confines the clearing to the image.
  it.each([
    [[], undefined, ['per_image_/a.png', 'per_urlsCache'], null],
    [['lang', 'userToken'], undefined, ['lang', 'per_image_/a.png', 'per_urlsCache'], 'secret'],
    [null, 'per_image_', ['lang', 'per_urlsCache'], 'secret'],
  ])('keeping %j, with the prefix %s, leaves %j', async (keep, prefix, left, token) => {
    expect(await CacheTool.clearAll(keep, prefix)).toBe(true);
    expect(await stored()).toEqual(left);
    expect(await CacheTool.getData('userToken')).toBe(token);
  });

  // `clearAll` lists the keys within its own step of the queue, and the later `set` waits behind
  // it.
  it('leaves what is stored after the call', async () => {
    void CacheTool.clearAll();
    void CacheTool.set('lang', 'en-US');
    expect(await CacheTool.getData('lang')).toBe('en-US');
  });
});

// "carouse" has an `expiryTime` of 0, and the foreign text isn't a record at all: both count as
// having no lifetime.
it('clearPersist leaves only what has a lifetime', async () => {
  await CacheTool.set('mainIndex', {}, 1000);
  await CacheTool.set('carouse', []);
  await deviceStore.setItem('foreign', 'text');
  await CacheTool.clearPersist();
  expect(await stored()).toEqual(['mainIndex']);
});

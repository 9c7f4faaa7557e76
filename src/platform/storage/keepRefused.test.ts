/*
 * Runs `keepRefused` over a pretend device with limited room, to show that the app reads its last
 * text even when the device refused it. Each test sets its own room, and `texts` lets it look at
 * or change the device behind the store's back.
 */
import { keepRefused } from './keepRefused';

/** A device that has room for so many letters. */
function smallDevice(room: number) {
  const texts = new Map<string, string>();
  const store = keepRefused({
    getItem: async (key) => texts.get(key) ?? null,
    async setItem(key, text) {
      // A key's old text makes way for the new one, so it doesn't count.
      const others = [...texts].filter(([name]) => name !== key).flat();
      if ([...others, key, text].join('').length > room) throw new Error('full');
      texts.set(key, text);
    },
    async removeItem(key) {
      texts.delete(key);
    },
    getAllKeys: async () => [...texts.keys()],
  });
  return { texts, store };
}

it('goes on with what the device refused, until that takes it, loses it or is written to by others', async () => {
  const { texts, store } = smallDevice(16);
  await store.setItem('news', 'old');
  await store.setItem('name', 'Ann');
  // `name` and `Ann` take 7 letters and this needs 20: 27 exceed 16, so the device still has
  // `old`.
  await store.setItem('news', 'changed accounts');
  await store.setItem('password', 'secret');
  expect(await store.getItem('news')).toBe('changed accounts');
  expect([...(await store.getAllKeys())].sort()).toEqual(['name', 'news', 'password']);

  await store.removeItem('password');
  expect([await store.getItem('password'), await store.getAllKeys()]).toEqual([null, ['news', 'name']]);
  await store.setItem('news', 'new');
  await store.setItem('name', 'Annabella');
  texts.set('name', 'Bob');
  store.forget('name');
  expect([await store.getItem('news'), await store.getItem('name')]).toEqual(['new', 'Bob']);
});

it('gives up what loads again for what has to outlive a restart, and goes on with both', async () => {
  const { texts, store } = smallDevice(16);
  await store.setItem('games', '1234567890');
  // 15 letters are taken and 6 more don't fit, so `games` moves to memory and a second try
  // succeeds.
  await store.setItem('tries', '5', ['games']);
  expect([...texts]).toEqual([['tries', '5']]);
  expect(await store.getItem('games')).toBe('1234567890');
});

it('keeps the newest of several texts on their way, whatever becomes of the others', async () => {
  const { store } = smallDevice(8);
  // Both start before either ends: the refusal of the older must leave the newer entry alone.
  await Promise.all([store.setItem('a', 'far too long'), store.setItem('a', 'short')]);
  expect(await store.getItem('a')).toBe('short');
  await Promise.all([store.setItem('a', 'far too long'), store.removeItem('a')]);
  expect(await store.getItem('a')).toBeNull();
});

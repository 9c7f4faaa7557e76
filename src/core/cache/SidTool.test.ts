/*
 * Checks where `SidTool` finds the session id and when it gives the cookie up. First come reading,
 * caching and clearing across two lines, then the end of a session in a browser with several tabs
 * or on a phone.
 */
import { cookies } from '@/platform/cookies';
import { deviceStore } from '@/platform/storage';
import { CacheTool } from './CacheTool';
import { SidTool } from './SidTool';

it('finds the session in the cookie of the line in use, and clears it from every line', async () => {
  const [first, second] = ['http://10.0.0.1:8787/', 'https://10.0.0.2:443/'];
  await cookies.setBaseUrl(first);
  // A missing cookie is not cached, so the next `get` asks the cookies again.
  expect(await SidTool.get()).toBeUndefined();
  expect(await deviceStore.getItem('sid')).toBeNull();

  await cookies.absorb(first, 'SID=abc; Path=/; HttpOnly');
  expect(await SidTool.get()).toBe('abc');
  expect(await CacheTool.getData('sid')).toBe('abc');

  await cookies.copyToNewBaseUrl(second, true, first);
  await cookies.setBaseUrl(second);
  await SidTool.clear();
  expect(await SidTool.get()).toBeUndefined();
  expect(await Promise.all([first, second].map(cookies.header))).toEqual(['', '']);
});

/**
 * Changes the sign-in mark but not the cookie; `newCookie` does the reverse. Either difference is
 * enough for `leave` to spare the cookie.
 */
const anotherTab = () => CacheTool.set('per_lastSignIn', 'another');
const newCookie = () => cookies.set({ name: 'SID', value: 'new' }, 'http://10.0.0.1:8787/');
it.each([
  ['clears it behind a member', true, true, undefined, undefined],
  ['leaves it to whoever has signed in in another tab since', true, true, anotherTab, 'own'],
  ['leaves them theirs before they have said so', true, true, newCookie, 'new'],
  ['clears it behind a visitor whom the site refuses', true, false, anotherTab, undefined],
  ['clears it on a phone, whatever the site has made of it', false, true, newCookie, undefined],
])('%s', async (_, isShared, wasIn, meanwhile, left) => {
  const line = 'http://10.0.0.1:8787/';
  jest.replaceProperty(cookies, 'isShared', isShared);
  await cookies.setBaseUrl(line);
  await cookies.set({ name: 'SID', value: 'own' }, line);
  // Without `hold`, or where cookies aren't shared, `leave` has nothing to compare and clears the
  // cookie whoever owns it.
  if (wasIn) SidTool.hold();
  // Unlike a phone, a browser has read it by then.
  await cookies.getAll();
  await meanwhile?.();
  await SidTool.leave();
  expect(await cookies.get('SID')).toBe(left);
});

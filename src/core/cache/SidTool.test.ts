import { cookies } from '@/platform/cookies';
import { deviceStore } from '@/platform/storage';
import { CacheTool } from './CacheTool';
import { SidTool } from './SidTool';

it('finds the session in the cookie of the line in use, and clears it from every line', async () => {
  const [first, second] = ['http://10.0.0.1:8787/', 'https://10.0.0.2:443/'];
  await cookies.setBaseUrl(first);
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

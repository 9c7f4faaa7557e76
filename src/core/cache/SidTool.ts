import { cookies } from '@/platform/cookies';
import { CacheTool } from './CacheTool';

/** The id of the server's session, which a cookie brings. */
export const SidTool = {
  async get(): Promise<string | undefined> {
    const cached = await CacheTool.getData('sid');
    if (cached) return cached;
    const sid = await cookies.get('SID');
    if (sid) void CacheTool.set('sid', sid);
    return sid;
  },

  async clear(): Promise<void> {
    await Promise.all([CacheTool.remove('sid'), cookies.remove('SID')]);
  },
};

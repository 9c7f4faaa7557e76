import { cookies } from '@/platform/cookies';
import { CacheTool } from './CacheTool';

/** What the member has signed in with here, for as long as they stay. */
let own: { signIn: string; sid: Promise<string | undefined> } | undefined;

/** Whether the cookie, which all tabs share, belongs to whoever has signed in in another one since. */
async function isAnothers({ signIn, sid }: NonNullable<typeof own>): Promise<boolean> {
  const last = await CacheTool.getData('per_lastSignIn');
  // The site may throw out this tab before the other has said so, but not before it has its cookie.
  return (last !== null && last !== signIn) || (await cookies.get('SID')) !== (await sid);
}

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

  /** A member has signed in here: the cookie is theirs. */
  hold(): void {
    if (!cookies.isShared) return;
    own = { signIn: `${Date.now()}:${Math.random()}`, sid: cookies.get('SID') };
    void CacheTool.set('per_lastSignIn', own.signIn);
  },

  /** The session has ended here. An expired id would keep out whoever signs in next. */
  async leave(): Promise<void> {
    const held = own;
    own = undefined;
    if (held && (await isAnothers(held))) await CacheTool.remove('sid');
    else await SidTool.clear();
  },
};

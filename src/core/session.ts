import { CacheTool } from './cache/CacheTool';
import { SidTool } from './cache/SidTool';

const KEEP_ALIVE_EVERY = 300_000;

let keepAlive: ReturnType<typeof setInterval> | undefined;

/** Everything that belongs to one member's stay. Whoever signs in begins it here; every end is `end`. */
export const session = {
  /** The token is in force at once: the requests that a login triggers already carry it. */
  begin(userToken: string | undefined, stayAlive: () => void): void {
    if (userToken) void CacheTool.set('userToken', userToken);
    clearInterval(keepAlive);
    keepAlive = setInterval(stayAlive, KEEP_ALIVE_EVERY);
  },

  end(): void {
    clearInterval(keepAlive);
    keepAlive = undefined;
    void CacheTool.remove('userToken');
    void SidTool.clear();
  },
};

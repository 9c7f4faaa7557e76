import { CacheTool } from './cache/CacheTool';
import { SidTool } from './cache/SidTool';
import { appEvents } from './events';

const KEEP_ALIVE_EVERY = 300_000;

let keepAlive: ReturnType<typeof setInterval> | undefined;
/** Goes up with every begin, every end and the news of one. */
let changes = 0;
let belongings: (() => void)[] = [];
let isGameOpen = false;
/** Somebody is here, and nobody has heard yet that they are leaving. */
let isIn = false;

function parted(): void {
  const ends = belongings;
  belongings = [];
  for (const end of ends) end();
}

// The news comes first where the server is still to be told of the end.
appEvents.on('rn_login_out', () => {
  changes += 1;
  isIn = false;
  parted();
});
// A game may stay open while one member's stay gives way to the next.
appEvents.on('enter_game', () => {
  isGameOpen = true;
});
appEvents.on('exit_game', () => {
  isGameOpen = false;
});

/** What belongs to one member's stay. Every road in leads through `begin`, every way out through `end`. */
export const session = {
  /** The token is in force at once: the requests that a sign-in triggers already carry it. */
  begin(userToken: string | undefined, stayAlive: () => void): void {
    changes += 1;
    parted();
    isIn = true;
    clearInterval(keepAlive);
    // Without a token of its own the new session must not go on with the last member's.
    if (userToken) void CacheTool.set('userToken', userToken);
    else void CacheTool.remove('userToken');
    SidTool.hold();
    keepAlive = setInterval(stayAlive, KEEP_ALIVE_EVERY);
  },

  /** Whoever has to know hears of it by `rn_login_out`, once for each session. */
  end(): void {
    changes += 1;
    if (isIn) appEvents.emit('rn_login_out');
    parted();
    clearInterval(keepAlive);
    keepAlive = undefined;
    void CacheTool.remove('userToken');
    void SidTool.leave();
  },

  /** Leaves something with the session that must end when it does. */
  keep(end: () => void): void {
    belongings.push(end);
  },

  /** Whether somebody is here who hasn't been told to leave. Some sites give no token that would say so. */
  get isIn(): boolean {
    return isIn;
  },

  /** While a game is open the app keeps its toasts to itself. */
  get isInGame(): boolean {
    return isGameOpen;
  },

  /**
   * To be taken when a question about the member is asked. It tells whether the answer still concerns the
   * member who is here: not once a session has begun or ended in between.
   */
  mark(): () => boolean {
    const asked = changes;
    return () => asked === changes;
  },
};

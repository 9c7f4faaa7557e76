import { sharedTexts } from '@/platform/tabs';

type Method = (params: unknown) => unknown;

export class CorvoTunnelError extends Error {
  override name = 'CorvoTunnelError';
}

const PREFIX = 'CORVO_';
/** Tabs that look for a master at the same moment wait up to so long, each for itself. */
const ELECTION = 100;
/** How long the tabs that waited for a result can read it. */
const RESULT_STAYS = 200;

const LOOK_EVERY = 30_000;
const MASTER_ANSWERS_WITHIN = 2000;
const ASK_MASTER = 'is the master there';
const MASTER_IS_THERE = 'the master is there';

const NO_NAME = '参数 name 不能为空';

/**
 * Lets the tabs of a site in one browser work as one. They choose a master among them, call each other's methods and
 * leave work to a single tab. All of that goes by texts in the store that they share, so each is there for everybody
 * to read.
 */
export class CorvoTunnel {
  isMaster = false;
  private readonly methods = new Map<string, Method>();
  private masterStateHandler: ((state: 'online' | 'offline') => void) | undefined;
  /** What goes on when another tab gives a lock back. */
  private readonly waiters = new Map<string, () => void>();
  private readonly running = new Set<string>();
  private readonly masterKey: string;
  private readonly emitKey: string;
  /** What this tab wrote when it became master. */
  private mark: string | undefined;
  private stopWatching: (() => void) | undefined;
  private isClosed = false;
  private looking: ReturnType<typeof setInterval> | undefined;
  private silence: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly name = 'default',
    private readonly texts = sharedTexts,
  ) {
    this.masterKey = this.keyOf('MASTER');
    this.emitKey = `${this.keyOf('TUNNEL')}:EMIT`;
    this.on(ASK_MASTER, () => this.emit(MASTER_IS_THERE));
    this.on(MASTER_IS_THERE, () => clearTimeout(this.silence));
  }

  get hasMaster(): boolean {
    return this.texts.get(this.masterKey) !== null;
  }

  async start(): Promise<void> {
    this.close();
    this.isClosed = false;
    this.stopWatching = this.texts.watch(
      (key, value) => this.hear(key, value),
      () => this.offline(),
    );
    this.looking = setInterval(() => this.lookForMaster(), LOOK_EVERY);
    await this.election();
    if (!this.isClosed) this.lookForMaster();
  }

  /** Hears nothing of the other tabs any more. A master gives its role back first, by `offline`. */
  close(): void {
    this.isClosed = true;
    this.stopWatching?.();
    clearInterval(this.looking);
    clearTimeout(this.silence);
  }

  /** The other tabs can call the method by this name. */
  on(name: string, method: Method): void {
    this.methods.set(name, method);
  }

  onMasterStateChanged(handler: (state: 'online' | 'offline') => void): void {
    this.masterStateHandler = handler;
  }

  /** Calls the method in all other tabs, or in the master alone. */
  emit(name: string, params?: unknown, masterOnly = false): void {
    if (!name) throw new Error(NO_NAME);
    this.texts.set(this.emitKey, JSON.stringify({ name, params, masterOnly }));
    this.texts.remove(this.emitKey);
  }

  /** Does what another tab has called for. That tab doesn't wait, so nobody could hear of a failure. */
  async invoke(text: string | null): Promise<void> {
    if (!text) return;
    try {
      const { name, params, masterOnly } = JSON.parse(text);
      if (!masterOnly || this.isMaster) await this.methods.get(name)?.(params);
    } catch (fault) {
      if (__DEV__) console.warn(fault);
    }
  }

  async election(): Promise<void> {
    this.isMaster = false;
    await new Promise((done) => setTimeout(done, Math.random() * ELECTION));
    const holder = this.texts.get(this.masterKey);
    if (!this.isClosed && (holder === null || holder === this.mark)) this.rule();
  }

  /** Gives the master's role back: another tab takes it. */
  offline(): void {
    if (!this.isMaster) return;
    this.texts.remove(this.masterKey);
    this.resign();
  }

  /** true when another tab holds the lock. */
  lock(name: string): boolean {
    if (!name) throw new Error(NO_NAME);
    const key = this.keyOf('LOCK', name);
    this.running.add(key);
    if (this.texts.get(key) !== null) return true;
    this.texts.set(key, 'true');
    return false;
  }

  unlock(name: string): void {
    const key = this.keyOf('LOCK', name);
    this.running.delete(key);
    this.waiters.delete(key);
  }

  /**
   * Runs the work in one tab, whichever asks first, and gives its result to all that ask meanwhile. When it fails
   * there or takes longer than `timeout`, the next tab runs its own.
   */
  async runOnce<Result>(
    name: string,
    fn?: () => Result | Promise<Result>,
    timeout = 10_000,
  ): Promise<Result | undefined> {
    const key = this.keyOf('LOCK', name);
    if (this.running.has(key)) throw new CorvoTunnelError(`corvo tunnel lock "${name}" is running`);
    while (this.lock(name)) {
      const isReleased = await this.released(key, timeout);
      const result = this.texts.get(this.keyOf('RESULT', name));
      if (isReleased && result !== null) {
        this.unlock(name);
        return result ? JSON.parse(result) : undefined;
      }
      if (!isReleased) this.texts.remove(key);
    }
    return this.runHere(name, fn, timeout);
  }

  /** Forgets everything that tunnels have written, whatever their name. */
  clear(): void {
    for (const key of this.texts.keys()) if (key.startsWith(PREFIX)) this.texts.remove(key);
  }

  private keyOf(kind: 'TUNNEL' | 'MASTER' | 'LOCK' | 'RESULT', name?: string): string {
    const key = `${PREFIX}${this.name.toUpperCase()}_${kind}`;
    return name === undefined ? key : `${key}:${name.toUpperCase()}`;
  }

  private hear(key: string | null, value: string | null): void {
    if (key === this.emitKey) void this.invoke(value);
    else if (key === null || key === this.masterKey) this.checkMaster();
    else if (value === null) this.waiters.get(key)?.();
  }

  private rule(): void {
    clearTimeout(this.silence);
    // The time of the start. The fraction tells tabs apart that start in the same millisecond.
    this.mark = String(Date.now() + Math.random());
    this.texts.set(this.masterKey, this.mark);
    if (this.isMaster) return;
    this.isMaster = true;
    this.masterStateHandler?.('online');
  }

  private resign(): void {
    this.isMaster = false;
    this.masterStateHandler?.('offline');
  }

  private checkMaster(): void {
    clearTimeout(this.silence);
    const holder = this.texts.get(this.masterKey);
    if (!this.isMaster) {
      if (holder === null) void this.election();
    } else if (holder === null) this.rule();
    // Two tabs have taken the role at the same moment. It belongs to the one whose mark has stayed.
    else if (holder !== this.mark) this.resign();
  }

  /** A tab that has crashed, or that the browser has put away, leaves its mark behind. */
  private lookForMaster(): void {
    this.checkMaster();
    if (this.isMaster || !this.hasMaster) return;
    clearTimeout(this.silence);
    this.silence = setTimeout(() => {
      this.texts.remove(this.masterKey);
      void this.election();
    }, MASTER_ANSWERS_WITHIN);
    this.emit(ASK_MASTER, undefined, true);
  }

  /** false when the time is up first. */
  private released(key: string, timeout: number): Promise<boolean> {
    return new Promise((done) => {
      const timer = setTimeout(done, timeout, false);
      this.waiters.set(key, () => {
        clearTimeout(timer);
        done(true);
      });
    });
  }

  private async runHere<Result>(
    name: string,
    fn: (() => Result | Promise<Result>) | undefined,
    timeout: number,
  ): Promise<Result | undefined> {
    const resultKey = this.keyOf('RESULT', name);
    this.texts.remove(resultKey);
    let isOurs = true;
    const release = () => {
      if (!isOurs) return;
      isOurs = false;
      this.texts.remove(this.keyOf('LOCK', name));
      this.unlock(name);
    };
    const guard = setTimeout(release, timeout);
    try {
      const result = await fn?.();
      if (isOurs) {
        this.texts.set(resultKey, JSON.stringify(result) ?? '');
        setTimeout(() => this.texts.remove(resultKey), RESULT_STAYS);
      }
      return result;
    } finally {
      clearTimeout(guard);
      release();
    }
  }
}

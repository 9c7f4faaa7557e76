import { device } from '@/platform/device';
import { openSocket } from '@/platform/webSocket';
import { CorvoTunnel } from './CorvoTunnel';
import { CorvoWebSocketContext } from './CorvoWebSocketContext';
import { CloseType, type SocketOptions } from './types';

interface SocketEvents {
  /** `isAgain`: for a time there was no connection, and what the server sent then is lost. */
  open: [event: Event, isAgain: boolean];
  message: [context: CorvoWebSocketContext];
  close: [type: CloseType, event: CloseEvent];
  error: [event: unknown];
}

interface Subscription {
  name: keyof SocketEvents;
  tag: string;
  handler: (...values: never[]) => unknown;
}

const HEARTBEAT_EVERY = 30_000;
const CLOSED_FOR_GOOD = 1000;
const SECURE_PORTS = [443, 8989];

const defaults = (): SocketOptions => ({
  autoConnect: false,
  debug: false,
  reconnectInterval: 1000,
  maxRetries: 10,
  async: false,
  port: 8989,
  headers: {},
  platform: device.platform,
  deviceId: device.uniqueId(),
});

/** Gives the target what it lacks, or holds without a value. */
export function setDefault<Options extends object>(
  target: Partial<Options> | undefined,
  values: Options,
): Options {
  if (!target) return values;
  for (const name of Object.keys(values) as (keyof Options)[]) target[name] ??= values[name];
  return target as Options;
}

/**
 * A channel that stays open: it looks for a new connection after each drop, until the server closes it for good
 * or `close` does. However often that happens, there is one connection, one heartbeat and one timer.
 */
export class CorvoWebSocket {
  private static readonly clients = new Map<string, CorvoWebSocket>();

  options: SocketOptions;
  private socket: WebSocket | undefined;
  private events: Subscription[] = [];
  private eventIndex = 0;
  /** Tries since the last connection that opened. */
  private attempts = 0;
  private heartbeat: ReturnType<typeof setTimeout> | undefined;
  private retry: ReturnType<typeof setTimeout> | undefined;
  private tunnel: CorvoTunnel | undefined;

  /** The one client for an address. */
  static getInstance(url: string): CorvoWebSocket {
    const client = CorvoWebSocket.clients.get(url) ?? new CorvoWebSocket(url);
    CorvoWebSocket.clients.set(url, client);
    return client;
  }

  constructor(
    private readonly address: string,
    options?: Partial<SocketOptions>,
  ) {
    this.options = setDefault({ ...options }, defaults());
    if (this.options.autoConnect) this.connect();
  }

  get url(): string {
    const { userToken } = this.options;
    if (!userToken) return this.address;
    const joint = this.address.includes('?') ? '&' : '?';
    return `${this.address}${joint}userToken=${encodeURIComponent(userToken)}`;
  }

  /** Whether there is a connection or one is being made. */
  get isActive(): boolean {
    return this.socket !== undefined && this.socket.readyState <= WebSocket.OPEN;
  }

  configOptions(options: Partial<SocketOptions>): void {
    this.options = setDefault({ ...options }, this.options);
  }

  /** With the option `tunnel` only the tab that becomes master has a connection. */
  connect(): void {
    void this.tryStartTunnel();
    if (!this.tunnel) this.openConnection();
  }

  /** Whether this has made a tunnel. */
  async tryStartTunnel(): Promise<boolean> {
    if (!this.options.tunnel || this.tunnel) return false;
    const tunnel = new CorvoTunnel('ws');
    this.tunnel = tunnel;
    tunnel.onMasterStateChanged((state) => {
      if (state === 'online') this.openConnection();
      else this.endConnection();
    });
    tunnel.on('send', (data) => this.sendHere(String(data)));
    tunnel.on('message', (data) => this.receive(data));
    await tunnel.start();
    return true;
  }

  /** Whether the data went out, or to the tab that sends it. */
  send(data: string): boolean {
    if (!this.tunnel || this.tunnel.isMaster) return this.sendHere(data);
    this.tunnel.emit('send', data, true);
    return true;
  }

  /** Ends the channel, whatever state it is in; `connect` begins it anew. */
  close(code = CLOSED_FOR_GOOD, reason?: string): void {
    this.endConnection(code, reason);
    this.leaveTunnel();
  }

  /** Lets another tab have the connection. */
  offline(): void {
    this.tunnel?.offline();
  }

  /** Runs the work in one of the tabs only; all that ask get its result. */
  async runOnce<Result>(
    name: string,
    fn?: () => Result | Promise<Result>,
    timeout = 10_000,
  ): Promise<Result | undefined> {
    if (!this.tunnel) throw new Error('请先开启 tunnel 功能');
    return this.tunnel.runOnce(name, fn, timeout);
  }

  dispose(): void {
    this.close();
    if (CorvoWebSocket.clients.get(this.address) === this) CorvoWebSocket.clients.delete(this.address);
  }

  /** Gives the handler's number. By its tag `off` tells it from the handlers of others. */
  on<Name extends keyof SocketEvents>(
    name: Name,
    handler: (...values: SocketEvents[Name]) => unknown,
    tag = '',
  ): number {
    this.eventIndex += 1;
    this.events.push({ name, tag, handler });
    return this.eventIndex;
  }

  /** Without a tag all handlers of the event go. */
  off(name: keyof SocketEvents, tag?: string): void {
    this.events = this.events.filter((event) => event.name !== name || (tag && event.tag !== tag));
  }

  /** Calls the handlers in their order until one says false. */
  async raise<Name extends keyof SocketEvents>(name: Name, ...values: SocketEvents[Name]): Promise<void> {
    for (const event of this.events.filter((one) => one.name === name)) {
      try {
        const result = event.handler(...(values as unknown as never[]));
        if ((this.options.async ? await result : result) === false) return;
      } catch {
        // The others get the news all the same.
        this.report(`a handler of "${name}" failed`);
      }
    }
  }

  /** Sends the data now and at every interval, for as long as the connection stands. */
  heartCheck(data: string, interval: number): boolean {
    clearTimeout(this.heartbeat);
    if (!this.send(data)) return false;
    this.heartbeat = setTimeout(() => this.heartCheck(data, interval), interval);
    return true;
  }

  private openConnection(): void {
    if (this.isActive) return;
    clearTimeout(this.retry);
    this.report('connecting');
    let socket: WebSocket;
    try {
      socket = openSocket(this.url, this.options.protocols, this.handshakeHeaders());
    } catch (fault) {
      // Refused before anything was sent, as a secure page does with a plain address: no later try does better.
      void this.raise('error', fault);
      return;
    }
    this.socket = socket;
    // What a connection says after `close`, or after another took its place, concerns nobody.
    const isCurrent = () => this.socket === socket;
    socket.onopen = (event) => {
      if (isCurrent()) this.handleOpen(event);
      // A phone can't stop a connection that is being made, only end it once it stands.
      else socket.close();
    };
    socket.onmessage = (event) => {
      if (isCurrent()) this.handleMessage(event);
    };
    socket.onclose = (event) => {
      if (isCurrent()) this.handleClose(event);
    };
    socket.onerror = (event) => {
      if (isCurrent()) void this.raise('error', event);
    };
  }

  private leaveTunnel(): void {
    const { tunnel } = this;
    this.tunnel = undefined;
    tunnel?.offline();
    tunnel?.close();
  }

  private endConnection(code = CLOSED_FOR_GOOD, reason?: string): void {
    clearTimeout(this.retry);
    clearTimeout(this.heartbeat);
    const { socket } = this;
    this.socket = undefined;
    socket?.close(code, reason);
  }

  private sendHere(data: string): boolean {
    if (this.socket?.readyState !== WebSocket.OPEN) return false;
    this.socket.send(data);
    return true;
  }

  private handleOpen(event: Event): void {
    this.report('open');
    const isAgain = this.attempts > 0;
    this.attempts = 0;
    void this.raise('open', event, isAgain);
    this.heartCheck('', HEARTBEAT_EVERY);
  }

  private handleMessage({ data }: MessageEvent): void {
    this.tunnel?.emit('message', data);
    this.receive(data);
  }

  private receive(data: unknown): void {
    void this.raise('message', new CorvoWebSocketContext(this, typeof data === 'string' ? data : undefined));
  }

  private handleClose(event: CloseEvent): void {
    const end = this.endOf(event.code);
    this.report(`closed with ${event.code}${end ? ', for good' : ''}`);
    if (end) {
      // The other tabs may fare better.
      this.leaveTunnel();
      void this.raise('close', end, event);
    } else this.retry = setTimeout(() => this.openConnection(), this.options.reconnectInterval);
  }

  /** Why no other connection follows; nothing when one does. */
  private endOf(code: number): CloseType | undefined {
    const { maxRetries } = this.options;
    if (code === CLOSED_FOR_GOOD) return CloseType.ForceClose;
    if (maxRetries === false) return CloseType.Unknown;
    this.attempts += 1;
    return maxRetries !== true && this.attempts > maxRetries ? CloseType.ExceededMaximumAttempts : undefined;
  }

  private handshakeHeaders(): Record<string, string> {
    const { host, port, headers, platform, deviceId } = this.options;
    const scheme = SECURE_PORTS.includes(Number(port)) ? 'https' : 'http';
    return {
      'User-Agent': `app-${platform}`,
      platform,
      deviceId,
      ...headers,
      ...(host && { host, origin: `${scheme}://${host}:${port}/` }),
    };
  }

  private report(step: string): void {
    if (this.options.debug) console.debug(`push socket: ${step}`);
  }
}

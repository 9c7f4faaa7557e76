/*
 * Tests the push client against a real WebSocket server on this machine, from the handshake to the
 * end of the channel. Network traffic runs in real time, while the client's timers stand still
 * until a test advances them. So the tests take turns: `until`, `lineUp` and `lastTryOver` wait
 * for the network to reach a state, then the clock is moved to set off a retry or a heartbeat.
 * `lines` records what the server saw and `tried` the sockets made on the client's side, including
 * those that were refused.
 */
import type { IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { WebSocketServer, WebSocket as WireSocket } from 'ws';
import { CorvoWebSocket } from './CorvoWebSocket';
import { CloseType, type SocketOptions } from './types';

let tried: WireSocket[];
/** Like a phone's, a connection can't be stopped while it is being made. */
class PhoneSocket extends WireSocket {
  constructor(url: string, protocols?: string[], options?: object) {
    super(url, protocols, options);
    tried.push(this);
  }
  /**
   * Ignores a close during the handshake, so the connection can still open after the client has
   * let go of it.
   */
  override close(code?: number, reason?: string) {
    if (this.readyState !== this.CONNECTING) super.close(code, reason);
  }
}
// Runs after the imports, yet in time: the client looks up the global `WebSocket` when its methods
// are called, not when it is loaded.
Object.assign(globalThis, { WebSocket: PhoneSocket });

let server: WebSocketServer;
/** Every connection the server has had, in turn, with what came over it. */
let lines: { socket: WireSocket; request: IncomingMessage; heard: string[] }[];
/** How long the server takes to answer a handshake. */
let answerHandshake: (go: () => void) => void;
let client: CorvoWebSocket;

/**
 * The port is known once the server listens, so the address is put together at each call.
 */
const address = () => `ws://127.0.0.1:${(server.address() as AddressInfo).port}/push`;

/** The network goes on while the test's clock stands still. */
async function until(condition: () => unknown): Promise<void> {
  // Works because `Date` and `setImmediate` are left real below; with a faked `Date` the limit of
  // 60 seconds would not run out.
  for (const started = Date.now(); !condition(); ) {
    if (Date.now() - started > 60_000) throw new Error(`never came true: ${condition}`);
    await new Promise(setImmediate);
  }
}
/**
 * Gives the network 50 ms of real time, for tests which expect that nothing more arrives.
 */
const quiet = async () => {
  for (const started = Date.now(); Date.now() - started < 50; ) await new Promise(setImmediate);
};

/**
 * The constructor connects at once, but handlers added right after it still hear `open`, since
 * socket events come later than the running code. `client` is kept so that `afterEach` can dispose
 * of it.
 */
function connect(options: Partial<SocketOptions> = {}): CorvoWebSocket {
  client = new CorvoWebSocket(address(), { autoConnect: true, ...options });
  return client;
}
/**
 * The retry timer is set when the socket closes. Moving the clock before that would pass it by.
 */
const lastTryOver = () => until(() => tried.at(-1)?.readyState === WireSocket.CLOSED);
/**
 * The client sends an empty heartbeat as soon as it opens, so a line that has heard something is
 * open on both sides.
 */
const lineUp = (count: number) => until(() => lines.length === count && lines.at(-1)?.heard.length);

beforeEach(async () => {
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] });
  lines = [];
  tried = [];
  answerHandshake = (go) => go();
  // Port 0 lets the system pick a free one. `answerHandshake` is read anew for each handshake, so
  // a test can replace it midway or hold an answer back.
  server = new WebSocketServer({
    host: '127.0.0.1',
    port: 0,
    verifyClient: (_info, answer) => answerHandshake(() => answer(true)),
  });
  server.on('connection', (socket, request) => {
    const heard: string[] = [];
    lines.push({ socket, request, heard });
    socket.on('message', (data) => heard.push(String(data)));
  });
  await until(() => server.address());
});

afterEach(() => {
  // Comes first, so that the client has let go of its socket and doesn't take the server's end for
  // a drop that calls for a retry.
  client.dispose();
  for (const socket of server.clients) socket.terminate();
  server.close();
  jest.useRealTimers();
});

it('says in the handshake who connects', async () => {
  const own = { platform: 'ios', deviceId: 'D1' };
  connect({
    ...own,
    host: 'site.example',
    port: 443,
    userToken: 'a b+',
    headers: { 'User-Agent': 'app_ios' },
  });
  await lineUp(1);
  // The token is percent-encoded: the space becomes %20 and the plus %2B.
  expect(lines[0]?.request.url).toBe('/push?userToken=a%20b%2B');
  // Node gives header names in lower case. Port 443 is among the secure ones, hence https in the
  // origin, and the given `User-Agent` replaces the default `app-ios`.
  expect(lines[0]?.request.headers).toMatchObject({
    host: 'site.example',
    origin: 'https://site.example:443/',
    'user-agent': 'app_ios',
    platform: 'ios',
    deviceid: 'D1',
  });
});

it('has one connection and one heartbeat, however often the line drops', async () => {
  // Each connection that opens begins the count of tries anew.
  connect({ maxRetries: 1 });
  for (const drops of [1, 2, 3]) {
    await lineUp(drops);
    lines.at(-1)?.socket.terminate();
    await lastTryOver();
    // The retry is due after 1000 ms: at 999 there is no connection yet, and the last millisecond
    // starts one.
    jest.advanceTimersByTime(999);
    expect(client.isActive).toBe(false);
    jest.advanceTimersByTime(1);
  }
  await lineUp(4);
  // The fourth line hears a heartbeat on opening, at 30 and at 60 seconds. The earlier ones heard
  // one each, and a timer left over from them would show up here as an extra.
  jest.advanceTimersByTime(60_000);
  await quiet();
  expect(lines.map(({ heard }) => heard)).toEqual([[''], [''], [''], ['', '', '']]);
});

it.each([
  ['while it stands', async () => undefined],
  [
    'while the next one is waited for',
    async () => {
      lines[0]?.socket.terminate();
      await lastTryOver();
    },
  ],
])('ends by close %s, and can begin anew', async (_when, before) => {
  const heard = jest.fn();
  connect().on('close', heard);
  await lineUp(1);
  await before();
  client.close();
  // Long enough for a retry after 1 second and four heartbeats, had either timer survived `close`.
  jest.advanceTimersByTime(120_000);
  await quiet();
  expect(lines).toHaveLength(1);
  expect(lines[0]?.heard).toEqual(['']);
  client.connect();
  await lineUp(2);
  // `close` lets go of the socket before ending it, so an end that the client itself asked for
  // raises no event.
  expect(heard).not.toHaveBeenCalled();
});

it('leaves no connection behind whose handshake is answered after close', async () => {
  let answer: (() => void) | undefined;
  answerHandshake = (go) => {
    answer = go;
  };
  const heard = jest.fn();
  connect().on('open', heard);
  // Now the request has reached the server, but its answer is held back.
  await until(() => answer);
  client.close();
  answerHandshake = (go) => go();
  client.connect();
  // The second connection is the first to be let in, so it is `lines[0]`; the held one becomes
  // `lines[1]` and is closed by the client as soon as it opens.
  await lineUp(1);
  answer?.();
  await until(() => lines.length === 2 && lines[1]?.socket.readyState === WireSocket.CLOSED);
  expect(heard).toHaveBeenCalledTimes(1);
  expect(client.send('still here')).toBe(true);
  await until(() => lines[0]?.heard.includes('still here'));
});

it.each([
  ['the server closes it for good', { maxRetries: true }, 1000, 1, CloseType.ForceClose],
  ['it is not to try again', { maxRetries: false }, 1011, 1, CloseType.Unknown],
  ['all tries are used up', { maxRetries: 2 }, 1011, 3, CloseType.ExceededMaximumAttempts],
])('says so when %s', async (_why, options, code, connections, type) => {
  // With two retries allowed, the drop counts as 1 and the two refused tries as 2 and 3. As 3
  // exceeds 2 the channel ends, after three sockets in all.
  const ends: CloseType[] = [];
  connect(options).on('close', (end) => void ends.push(end));
  await lineUp(1);
  // From now on nobody gets further than the door.
  server.options.verifyClient = (_info, answer) => answer(false, 503);
  lines[0]?.socket.close(code);
  // Goes on for more rounds than the retries need, so that a try too many would be counted.
  for (let passed = 0; passed < 5; passed += 1) {
    await lastTryOver();
    jest.advanceTimersByTime(1000);
  }
  expect([ends, tried.length]).toEqual([[type], connections]);
});

it('gives every frame to all who listen, sound or not', async () => {
  const frames: unknown[] = [];
  connect().on('message', () => {
    throw new Error('a fault of one listener');
  });
  client.on('message', (context) => {
    frames.push(context.asJSON('no JSON'));
    // The acknowledgement follows the opening heartbeat, which makes it the second text that the
    // server hears.
    if (context.data === '[1]') context.sendAck('m1');
    // false for `[2]` keeps that frame from the handler tagged `last`.
    return context.data !== '[2]';
  });
  client.on('message', ({ data }) => void frames.push(data), 'last');
  await lineUp(1);
  for (const frame of ['{"half', '', '[1]', '[2]']) lines[0]?.socket.send(frame);
  lines[0]?.socket.send(Buffer.from([1, 2]));
  // Two entries for each of the five frames but `[2]`, which gives one: 4 * 2 + 1 = 9. Without
  // `last`, `[3]` adds a single one.
  await until(() => frames.length === 9);
  client.off('message', 'last');
  lines[0]?.socket.send('[3]');
  await until(() => frames.length === 10);
  expect(frames).toEqual(['no JSON', '{"half', 'no JSON', '', [1], '[1]', [2], 'no JSON', undefined, [3]]);
  const arrival = { messageId: 'm1', arriveTime: expect.any(Number) };
  expect(JSON.parse(lines[0]?.heard[1] ?? '')).toEqual([arrival]);
});

it('shares its connection where there is nobody to share it with', async () => {
  const ends = jest.fn();
  connect({ tunnel: true }).on('close', ends);
  for (const connections of [2, 4]) {
    // The election takes less than 100 ms, and the connection is made once this tab is master.
    jest.advanceTimersByTime(100);
    await lineUp(connections - 1);
    lines.at(-1)?.socket.terminate();
    await lastTryOver();
    jest.advanceTimersByTime(1000);
    await lineUp(connections);
    // A drop doesn't cost the tab its role, so after the retry it still sends over its own socket.
    expect(client.send('by the master')).toBe(true);
    expect(await client.runOnce('load', () => 7)).toBe(7);
    // Code 1000 ends the channel for good and leaves the tunnel too, which is why `runOnce` is
    // refused next. `connect` then makes a new tunnel for the second round.
    lines.at(-1)?.socket.close(1000);
    await until(() => ends.mock.calls.length === connections / 2);
    await expect(client.runOnce('load', () => 7)).rejects.toThrow('请先开启 tunnel 功能');
    jest.advanceTimersByTime(60_000);
    await quiet();
    expect(lines).toHaveLength(connections);
    client.connect();
  }
});

it('knows one client for an address, until that one is disposed of', () => {
  client = CorvoWebSocket.getInstance(address());
  // A value of `undefined` counts as lacking, so the port stays 8989, and `maxRetries`, which
  // isn't named, keeps its 10.
  client.configOptions({ host: 'site.example', port: undefined });
  expect(CorvoWebSocket.getInstance(address())).toBe(client);
  expect(client.options).toMatchObject({ host: 'site.example', port: 8989, maxRetries: 10 });
  client.dispose();
  expect(CorvoWebSocket.getInstance(address())).not.toBe(client);
});

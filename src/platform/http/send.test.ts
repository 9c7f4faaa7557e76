/*
 * Runs `send` against a real HTTP server on this machine, which chooses its answer by path and
 * notes the Cookie header of each request. The cases share that server, its port and the list of
 * noted cookies, so a case that reads the list empties it first.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { send } from '.';

let server: Server;
let port = 0;
let cookiesSeen: (string | undefined)[] = [];

beforeAll(async () => {
  server = createServer((request, response) => {
    cookiesSeen.push(request.headers.cookie);
    // Leaves the request open without an answer, so that the client's own time limit has to end
    // it.
    if (request.url === '/silent') return;
    if (request.url === '/cut') request.socket.destroy();
    else if (request.url === '/sign-in') {
      const expires = 'Expires=Wed, 21 Oct 2099 07:28:00 GMT';
      // Hard to take apart on purpose: a value with "=" in it, a date with a comma, and a cookie
      // that has expired on arrival and must not be sent back.
      response.setHeader('Set-Cookie', [`SID=a=b; Path=/; ${expires}`, 'lang=zh', 'old=1; Max-Age=0']);
      response.writeHead(606).end('signed in elsewhere');
    } else response.end('ok');
  });
  await new Promise<void>((done) => {
    // Port 0 lets the system choose a free one, which is read back below.
    server.listen(0, done);
  });
  port = (server.address() as AddressInfo).port;
});

afterAll(() => {
  // The unanswered request may still hold its connection, and `close` waits for those.
  server.closeAllConnections();
  server.close();
});

const get = (path: string, host = '127.0.0.1', timeout = 1000) =>
  send({ method: 'GET', url: `http://${host}:${port}${path}`, headers: {}, timeout });

it("carries a server's cookies back to it and to nobody else", async () => {
  expect(await get('/sign-in')).toMatchObject({ status: 606, body: 'signed in elsewhere' });
  cookiesSeen = [];
  await get('/');
  await get('/', 'localhost');
  await get('/', '127.0.0.1:80@localhost').catch(() => undefined);
  expect(cookiesSeen).toEqual(['SID=a=b; lang=zh', undefined, undefined]);
});

it.each([
  ['/cut', 'network'],
  ['/silent', 'timeout'],
])('tells why no answer came from %s', async (path, reason) => {
  await expect(get(path, '127.0.0.1', 100)).rejects.toMatchObject({ reason });
});

it('leaves nothing with a signal that outlives the request', async () => {
  const { signal } = new AbortController();
  const listeners = new Set<unknown>();
  // The set stands in for the signal's own list: what is still in it at the end was never removed.
  jest.spyOn(signal, 'addEventListener').mockImplementation((_type, run) => void listeners.add(run));
  jest.spyOn(signal, 'removeEventListener').mockImplementation((_type, run) => void listeners.delete(run));
  const request = { method: 'GET', headers: {}, timeout: 1000, signal } as const;
  await send({ ...request, url: `http://127.0.0.1:${port}/` });
  // A request that fails has to clean up as well as one that succeeds.
  await send({ ...request, url: `http://127.0.0.1:${port}/cut` }).catch(() => undefined);
  expect(signal.addEventListener).toHaveBeenCalledTimes(2);
  expect(listeners.size).toBe(0);
});

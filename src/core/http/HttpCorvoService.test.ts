import { startRecordingServer } from '@testing/recordingServer';
import { cookies } from '@/platform/cookies';
import { CacheTool } from '../cache/CacheTool';
import { session } from '../session';
import { failures } from './failures';
import { HttpCorvoService, type ServiceOptions } from './HttpCorvoService';

const service = new HttpCorvoService();
const hostSigner = { signature: ({ host }: { host: string }) => ({ host: `signed.${host}`, sig: 'seal' }) };
let server: Awaited<ReturnType<typeof startRecordingServer>>;

const ipLine = () => ({ http: `http://127.0.0.1:${server.port}/` });
const domainLine = () => ({ http: `http://localhost:${server.port}/` });

async function connect(options: ServiceOptions = {}, line = ipLine()) {
  service.reset();
  service.setOptions(options);
  await service.setBaseUrl(line, 'site.example');
}

beforeEach(async () => {
  server = await startRecordingServer();
});

afterEach(async () => {
  jest.restoreAllMocks();
  await CacheTool.remove('userToken');
  await server.stop();
});

test('an IP line gets its host signed from the second request on, any other host never', async () => {
  await connect({ hostSigner });
  await service.ajaxPost('/a');
  await service.ajaxPost('/b');
  await service.ajaxPost('/c', {}, { opts: { headers: { host: 'other.example' } } });
  await CacheTool.set('userToken', 'token-1');
  await service.ajaxPost(`http://localhost:${server.port}/d`);
  expect(server.requests.at(-1)?.headers).not.toHaveProperty('usertoken');
  await service.setBaseUrl(domainLine(), 'site.example');
  await service.ajaxPost('/e');
  await service.ajaxPost('/f');

  expect(server.requests.map(({ path, headers }) => [path, headers.host, headers.sig])).toEqual([
    ['/a.html', 'site.example', undefined],
    ['/b.html', 'signed.site.example', 'seal'],
    ['/c.html', 'other.example', undefined],
    ['/d.html', `localhost:${server.port}`, undefined],
    ['/e.html', 'localhost', undefined],
    ['/f.html', 'localhost', undefined],
  ]);
});

test("a call's own fields and headers win, and stay with that call", async () => {
  await connect({ configs: { publicParam: { version: 'V9' }, httpHeaders: { terminalBrand: 'ours' } } });
  await CacheTool.set('userToken', 'token-1');
  await service.ajaxGet('/a', { version: 'mine' }, { opts: { headers: { source: 'phone' } } });
  await CacheTool.remove('userToken');
  await service.ajaxPost('/b');

  const [first, second] = server.requests;
  expect(first?.fields).toMatchObject({ version: 'mine' });
  expect(first?.headers).toMatchObject({ usertoken: 'token-1', source: 'phone', terminalbrand: 'ours' });
  expect(second?.fields).toMatchObject({ version: 'V9' });
  expect(second?.headers).not.toHaveProperty('usertoken');
  expect(second?.headers).not.toHaveProperty('source');
});

test('the handlers hear of every outcome, and their own faults cost nobody an answer', async () => {
  const successHandling = jest.fn().mockRejectedValue(new Error('handler'));
  const errorHandling = jest.fn().mockImplementation(() => {
    throw new Error('handler');
  });
  jest.spyOn(console, 'warn').mockImplementation();
  await connect({ successHandling, errorHandling });

  expect(await service.ajaxPost('/good')).toEqual({ code: '0' });
  server.answer = (_request, response) => response.writeHead(606).end('{"message":"Signed in elsewhere"}');
  expect(await service.ajaxGet('/ended')).toBeUndefined();

  expect(successHandling.mock.calls).toEqual([
    [{ res: { url: expect.stringContaining('/good.html'), status: 200, data: { code: '0' } }, router: null }],
  ]);
  expect(errorHandling).toHaveBeenCalledTimes(1);
  expect(errorHandling.mock.calls[0][0].err.response).toEqual({
    status: 606,
    data: '{"message":"Signed in elsewhere"}',
  });
});

test.each([
  ['a GET that was cut off is asked again', 'ajaxGet', undefined, {}, 2],
  ['a GET that the site refused is not', 'ajaxGet', 502, {}, 1],
  ['a GET that changes something is sent once', 'ajaxGet', undefined, { once: true }, 1],
  ['a POST is sent once, whatever happens', 'ajaxPost', undefined, {}, 1],
] as const)('%s', async (_name, operation, status, options, times) => {
  const { setTimeout } = globalThis;
  jest
    .spyOn(globalThis, 'setTimeout')
    .mockImplementation(((run: () => void, after?: number) =>
      setTimeout(run, after === 3000 ? 1 : after)) as typeof setTimeout);
  await connect();
  server.answer = (request, response) => {
    if (server.requests.length > 1) response.end('{"code":"0"}');
    else if (status) response.writeHead(status).end();
    else request.socket.destroy();
  };

  expect(await service[operation]('/pay', {}, options)).toEqual(times > 1 ? { code: '0' } : undefined);
  expect(server.requests).toHaveLength(times);
});

test('a call that is called off ends at once, without a word and without its cookies', async () => {
  const errorHandling = jest.fn();
  await connect({ errorHandling });
  const off = new AbortController();
  const isAsked = new Promise<void>((asked) => {
    server.answer = (_request, response) => {
      asked();
      setTimeout(() => response.setHeader('Set-Cookie', 'SID=late; Path=/').end('{}'), 50);
    };
  });
  const late = service.ajaxGet('/sign-in', {}, { opts: { signal: off.signal } });
  await isAsked;
  off.abort();
  expect(await late).toBeUndefined();
  expect(await service.ajaxGet('/again', {}, { opts: { signal: off.signal } })).toBeUndefined();
  await new Promise((done) => setTimeout(done, 100));
  expect(server.requests).toHaveLength(1);
  expect(errorHandling).not.toHaveBeenCalled();
  expect(await cookies.get('SID')).not.toBe('late');
});

test.each([
  ['serves the same member again, also while it is on its way', () => {}, '{"code":"0"}', 1],
  ['is not for the next member', () => session.begin(undefined, () => {}), '{"code":"0"}', 2],
  ['is not for another language', () => void CacheTool.set('lang', 'en-US'), '{"code":"0"}', 2],
  ['is not kept where it was refused', () => {}, '{"code":"1"}', 2],
])('a fresh answer %s', async (_name, change, said, times) => {
  await connect();
  server.answer = (_request, response) => response.end(said);
  const ask = () => service.ajaxGet('/games', {}, {}, { time: 10_000 });
  const first = ask();
  if (times === 1) await ask();
  await first;
  change();
  expect(await ask()).toEqual(JSON.parse(said));
  expect(server.requests).toHaveLength(times);
  await service.ajaxGet('/games');
  expect(server.requests).toHaveLength(times + 1);
  session.end();
  await CacheTool.remove('lang');
});

test('a code that comes as a number is read as a text', async () => {
  await connect();
  server.answer = (_request, response) => response.end('{"code":0,"data":{"code":7}}');
  expect(await service.ajaxPost('/numbers')).toEqual({ code: '0', data: { code: 7 } });
});

test('rows that are missing reach nobody, and plain values keep their places', async () => {
  await connect();
  const data = { rows: [null, { tags: [null] }, null, { tags: [{}] }], sums: [null, 7] };
  server.answer = (_request, response) => response.end(JSON.stringify({ code: '0', data }));
  const rows = [{ tags: [] }, { tags: [{}] }];
  expect(await service.ajaxPost('/rows')).toEqual({ code: '0', data: { rows, sums: [null, 7] } });
});

test.each([
  ['without an answer is no news', undefined, 0],
  ['that ends the session is', 606, 1],
])('a call in the background %s', async (_name, status, times) => {
  const errorHandling = jest.fn();
  await connect({ errorHandling });
  server.answer = (request, response) => {
    if (status) response.writeHead(status).end();
    else request.socket.destroy();
  };
  const isToldOfPress = failures.watch();
  expect(await service.ajaxPost('/alive', {}, { isBackground: true })).toBeUndefined();
  expect(errorHandling).toHaveBeenCalledTimes(times);
  expect(isToldOfPress()).toBe(false);
});

test("the site's session moves along to another line", async () => {
  await connect({}, domainLine());
  server.answer = (_request, response) => response.setHeader('Set-Cookie', 'SID=s-1; Path=/').end('{}');
  await service.ajaxGet('/cookie');
  await service.setBaseUrl(ipLine(), 'site.example');
  await service.ajaxGet('/next');

  expect(server.requests[1]?.headers.cookie).toBe('SID=s-1');
  expect(await cookies.get('SID')).toBe('s-1');
});

/*
 * Runs the picture cache against a real HTTP server on this machine, so that headers, binary
 * bodies and content types take their real way. The server notes each request in a shared list, by
 * which the tests tell a download from a picture taken out of the cache. It must be listening
 * before the line is set, because its port is known only then.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { CacheTool } from '../cache/CacheTool';
import { setCurrent } from '../line/currentLine';
import type { LineParams } from '../line/types';
import { ImageCacheTool } from './ImageCacheTool';

// The line's address is fixed to its usual ports; the test's server stands behind it.
jest.mock('@/platform/line', () => ({
  fileBase: ({ currentPreUrl }: { currentPreUrl: string }) => currentPreUrl.replace(/\/$/, ''),
}));

/**
 * The byte 0xff never occurs in UTF-8, so a body read as text would not come out the same.
 */
const PIXELS = Buffer.from([0x47, 0x49, 0x46, 0xff, 0x00]);
const PICTURE = `data:image/gif;base64,${PIXELS.toString('base64')}`;

let server: Server;
let asked: IncomingMessage[] = [];

beforeAll(async () => {
  server = createServer((request, response) => {
    asked.push(request);
    // Any other path answers 200 with HTML, so only the content type shows that it is no picture.
    if (request.url?.endsWith('.gif')) response.writeHead(200, { 'Content-Type': 'image/gif' }).end(PIXELS);
    else response.writeHead(200, { 'Content-Type': 'text/html' }).end('<html>');
  });
  await new Promise<void>((done) => {
    server.listen(0, '127.0.0.1', done);
  });
  const { port } = server.address() as AddressInfo;
  const currentPreUrl = `http://127.0.0.1:${port}/`;
  setCurrent({ currentIP: '127.0.0.1', currentHost: 'site.example', currentPreUrl }, false);
});

afterAll(() => {
  // Connections kept alive would otherwise hold the server open.
  server.closeAllConnections();
  server.close();
});

beforeEach(async () => {
  asked = [];
  await CacheTool.set('per_urlsCache', { domain: 'site.example' } as LineParams);
});

// The pictures and the line's entry both have keys with this prefix.
afterEach(async () => {
  await CacheTool.clearAll(null, 'per_');
});

const get = (path: string) =>
  new Promise((resolve) => {
    void ImageCacheTool.get(path, resolve);
  });

// A plain get keeps nothing: the first get and the set each ask the server, the last get doesn't,
// which makes two requests.
it('asks the line for a picture until it is kept', async () => {
  expect(await get('/a.gif')).toBe(PICTURE);
  expect(asked[0]?.headers).toMatchObject({ host: 'site.example', domain: 'site.example', isrn: 'true' });
  await ImageCacheTool.set({ url: '/a.gif', version: '1' });
  expect(await get('/a.gif')).toBe(PICTURE);
  expect(asked).toHaveLength(2);
  expect(await ImageCacheTool.getAll()).toEqual([{ data: PICTURE, version: '1' }]);
});

it('loads only what is missing or outdated, and tells of each', async () => {
  await ImageCacheTool.set({ url: '/a.gif', version: '1' });
  await ImageCacheTool.set({ url: '/b.gif', version: '1' });
  asked = [];
  const progress = jest.fn();
  await ImageCacheTool.valid(['/a.gif?v=1', '/b.gif?v=2', { url: '/missing', version: '1' }], progress);
  // Sorted, because the downloads run side by side and may arrive in either order.
  expect(asked.map(({ url }) => url).sort()).toEqual(['/b.gif', '/missing']);
  // The missing picture fails but still counts, so the progress reaches 2 of 2.
  expect(progress.mock.calls).toEqual([
    [1, 2],
    [2, 2],
  ]);

  // The second picture was stored as version 2 above, so nothing is stale now and progress hears 0
  // of 0 once.
  progress.mockClear();
  await ImageCacheTool.valid(['/a.gif?v=1', '/b.gif?v=2'], progress);
  expect(progress.mock.calls).toEqual([[0, 0]]);
  await expect(ImageCacheTool.valid(['/a.gif'], progress)).rejects.toThrow('image路径格式错误');
});

// A failed load gives null from get, but set passes the error on.
it('has no pictures without a line, nor from an error page', async () => {
  expect(await get('/error')).toBeNull();
  await CacheTool.remove('per_urlsCache');
  expect(await get('/a.gif')).toBeNull();
  await expect(ImageCacheTool.set({ url: '/a.gif', version: '1' })).rejects.toThrow('baseUrl is null!');
});

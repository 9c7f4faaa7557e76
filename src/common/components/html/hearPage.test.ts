import { startRecordingServer } from '@testing/recordingServer';
import { setCurrent } from '@/core/line/currentLine';
import { cookies } from '@/platform/cookies';
import { settings } from '@/platform/settings';
import { hearPage } from './hearPage';

const PNG = Buffer.from('89504e470d0a1a0a', 'hex');
const answers: Record<string, [status: number, type: string, body: Buffer | string]> = {
  '/picture.png': [200, 'image/png', PNG],
  '/fserver/files/1': [200, 'application/octet-stream', PNG],
  '/secret.json': [200, 'application/json', '{"balance":"1"}'],
  '/disguised': [200, 'application/octet-stream', 'a secret'],
  '/gone.png': [404, 'image/png', PNG],
};

let server: Awaited<ReturnType<typeof startRecordingServer>>;

beforeAll(async () => {
  settings.hostSignKey = 'key';
  server = await startRecordingServer();
  server.answer = (request, response) => {
    const [status, type, body] = answers[request.url ?? ''] ?? [404, 'text/plain', ''];
    response.writeHead(status, { 'Content-Type': type }).end(body);
  };
  const currentPreUrl = `http://127.0.0.1:${server.port}/`;
  setCurrent({ currentIP: '127.0.0.1', currentHost: 'site.example', currentPreUrl }, false);
});
afterAll(() => server.stop());
beforeEach(() => {
  server.requests = [];
});

async function say(message: unknown) {
  const replies: unknown[] = [];
  const setHeight = jest.fn();
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  await hearPage(text, { setHeight, reply: (answer) => replies.push(JSON.parse(answer)) });
  return { replies, heights: setHeight.mock.calls.flat() };
}
const ask = (url: string, more = {}) =>
  say({ type: 'addHeaders', index: 3, url: url.replace('PORT', String(server.port)), ...more });

it.each(['/picture.png', '/fserver/files/1'])('hands the page the picture at %s', async (path) => {
  const { replies } = await ask(`http://127.0.0.1:PORT${path}`);
  const url = `data:image/png;base64,${PNG.toString('base64')}`;
  expect(replies).toEqual([{ type: 'reloadImage', index: 3, url }]);
});

it.each(['/secret.json', '/disguised', '/gone.png'])('keeps %s from the page', async (path) => {
  expect((await ask(`http://127.0.0.1:PORT${path}`)).replies).toEqual([]);
  expect(server.requests).toHaveLength(1);
});

it("asks as nobody: a picture for the member's eyes is none for a page", async () => {
  const line = `http://127.0.0.1:${server.port}/`;
  await cookies.absorb(line, 'SID=abc; Max-Age=900');
  expect(await cookies.header(line)).toBe('SID=abc');
  await ask('http://127.0.0.1:PORT/picture.png');
  expect(server.requests.map(({ headers }) => headers.cookie)).toEqual([undefined]);
});

it('signs for the line and for nobody else', async () => {
  await ask('http://127.0.0.1:PORT/picture.png');
  await ask('http://localhost:PORT/picture.png');
  await ask('http://localhost:PORT/picture.png', { hasHost: true });
  expect(server.requests.map(({ headers: { host, sig } }) => [host, sig])).toEqual([
    ['site.example', expect.any(String)],
    [`localhost:${server.port}`, undefined],
    ['localhost', undefined],
  ]);
});

it.each(['/picture.png', 'file:///etc/passwd', 'http://127.0.0.1:80@localhost:PORT/picture.png'])(
  'asks for nothing at %s',
  async (url) => {
    expect((await ask(url)).replies).toEqual([]);
    expect(server.requests).toEqual([]);
  },
);

it('believes a height only if it is one', async () => {
  const said = [600, 0, -5, '700', null].map((height) => say({ type: 'setHeight', height }));
  const outcomes = await Promise.all([
    ...said,
    say('{"type":"setHeight","height":1e999}'),
    say('no JSON'),
    say('null'),
  ]);
  expect(outcomes.flatMap(({ heights }) => heights)).toEqual([600]);
});

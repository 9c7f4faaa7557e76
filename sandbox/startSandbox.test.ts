/*
 * Starts one sandbox on a free port and checks it from outside over HTTP, as a browser or the app
 * would reach it. The tests share that one server, and a reset before each gives them fresh
 * members, sessions and set answers, so no test relies on what another left behind. Most calls go
 * through a helper that posts a form and parses the JSON; a sign-in yields the token header that
 * later calls pass along. Where HTTP can't tell enough, a test reads the sandbox's state or its
 * notes of what was asked.
 */
import { existsSync } from 'node:fs';
import { request } from 'node:http';
import { apiTable } from './api/apiTable.ts';
import { type Sandbox, startSandbox } from './startSandbox.ts';

const LOGIN = '/mobile-api/v5/passport/login.html';
const MEMBER = '/mobile-api/v5/userInfoOrigin/getUserInfo.html';
const ASSETS = '/mobile-api/v5/userInfoOrigin/getUserAssert.html';

let sandbox: Sandbox;

interface Answer {
  status: number;
  headers: Headers;
  /**
   * `never` fits every type, so tests can read any field of the body without a cast. Nothing
   * checks the shape at run time.
   */
  body: Record<string, never> & { code?: string; success?: boolean; isOpenCaptcha?: boolean; data: never };
}

/**
 * Sends the fields as a URL-encoded form, whose content type fetch sets by itself. The answer has
 * to be JSON, otherwise the call rejects.
 */
async function post(path: string, fields: Record<string, string> = {}, headers = {}): Promise<Answer> {
  const body = new URLSearchParams(fields);
  const answer = await fetch(new URL(path, sandbox.url), { method: 'POST', body, headers });
  return { status: answer.status, headers: answer.headers, body: (await answer.json()) as Answer['body'] };
}

/**
 * The result can be passed as the headers of `post` just as it is. A failed sign-in gives an empty
 * token instead of throwing, so it shows only in the calls that follow.
 */
async function signIn(username = 'demo88', password = 'demo8888') {
  const { headers } = await post(LOGIN, { username, password });
  return { userToken: headers.get('usertoken') ?? '' };
}

beforeAll(async () => {
  // Port 0 lets the tests run beside a sandbox that already holds the default port.
  sandbox = await startSandbox({ port: 0 });
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

test('the server is line list and line in one, also for a page on another port', async () => {
  const origin = 'http://localhost:8081';
  const list = await fetch(new URL('/boss-api/app/line.html?code=a', sandbox.url), { headers: { origin } });
  expect(await list.json()).toEqual({ ips: ['127.0.0.1'], domain: 'localhost' });
  expect(list.headers.get('access-control-allow-origin')).toBe(origin);
  // The same server under its other name: the line it offers follows the host that was asked for,
  // not the address it listens on.
  const local = new URL('/boss-api/app/line.html', sandbox.url.replace('127.0.0.1', 'localhost'));
  expect(await (await fetch(local)).json()).toMatchObject({ ips: ['localhost'] });
  expect(await (await fetch(new URL('/__checkDo', sandbox.url))).text()).toBe('ok');

  // A foreign page still gets its request answered at the first path, but without the header that
  // would let its browser read it. The controls refuse it outright.
  const stranger = { headers: { origin: 'https://example.com' } };
  const refused = await fetch(new URL('/__checkDo', sandbox.url), stranger);
  expect(refused.headers.get('access-control-allow-origin')).toBeNull();
  expect((await fetch(new URL('/__sandbox/asked', sandbox.url), stranger)).status).toBe(403);
});

test('behind a gateway the site names the address that the visitor sees', async () => {
  // Gives the parsed body, or the bare status when the call was refused, so that one helper serves
  // both kinds of check.
  const ask = async (path: string, host: string) => {
    const headers = { 'X-Forwarded-Host': host, 'X-Forwarded-Proto': 'https' };
    const answer = await fetch(new URL(path, sandbox.url), { headers });
    return answer.ok ? answer.json() : answer.status;
  };
  expect(await ask('/boss-api/app/line.html', 'play.example')).toEqual({
    ips: ['play.example'],
    domain: 'play.example',
  });
  expect(await ask('/site-config.json', 'play.example')).toMatchObject({ isLocalhost: 'false' });
  // A port in the forwarded host turns `isLocalhost` to 'true', and the port has to survive in the
  // address. Both flags are strings, not booleans.
  expect(await ask('/site-config.json', 'play.example:8443')).toMatchObject({
    isLocalhost: 'true',
    currentPreUrl: 'https://play.example:8443/',
  });
  const { data } = await ask('/mobile-api/v5/origin/getCustomerService.html', 'play.example');
  expect(data.customerUrl).toMatch('https://play.example/service/');
  // Whoever comes through it isn't on this machine, though the gateway is.
  expect(await ask('/__sandbox/asked', 'play.example')).toBe(403);
});

test('only the right password signs in, and only the token proves it', async () => {
  const wrong = await post(LOGIN, { username: 'demo88', password: 'demo8889' });
  expect(wrong.body.success).toBe(false);
  expect(wrong.headers.get('usertoken')).toBeNull();

  // The capital letter is deliberate: the name signs in all the same, and the member comes back as
  // 'demo88'.
  const right = await post(LOGIN, { username: 'Demo88', password: 'demo8888' });
  // Keeps the name and value before the first ";" and drops the cookie's attributes. This cookie
  // alone must not count as being signed in, hence code 1001 below.
  const Cookie = right.headers.get('set-cookie')?.split(';')[0] ?? '';
  expect((await post(MEMBER, {}, { Cookie })).body.code).toBe('1001');
  const userToken = right.headers.get('usertoken') ?? '';
  expect((await post(MEMBER, {}, { userToken })).body).toMatchObject({
    code: '0',
    data: { user: { username: 'demo88' } },
  });

  await post('/mobile-api/v5/mineOrigin/logout.html', {}, { userToken });
  expect((await post(MEMBER, {}, { userToken })).body.code).toBe('1001');
});

test('after three wrong passwords the right one needs the code of the picture as well', async () => {
  const Cookie = (await fetch(new URL('/mobile-api/captcha/code.html?t=1', sandbox.url))).headers
    .get('set-cookie')
    ?.split(';')[0];
  const sid = Cookie?.slice('SID='.length);
  // Each try sends the same cookie, so they all belong to one session. The answers to the first
  // and second say false, the third says true.
  for (const tries of [1, 2, 3]) {
    const { body } = await post(LOGIN, { username: 'demo88', password: 'x' }, { Cookie });
    expect(body.isOpenCaptcha).toBe(tries === 3);
  }
  const credentials = { username: 'demo88', password: 'demo8888' };
  expect((await post(LOGIN, credentials, { Cookie })).body.success).toBe(false);
  // Fetches a picture again before the code is read, so that the code belongs to the picture shown
  // last. It comes from the session's state, as the test can't read an image.
  await fetch(new URL('/mobile-api/captcha/code.html?t=2', sandbox.url), {
    headers: { Cookie: Cookie ?? '' },
  });
  const captcha = sandbox.state.sessions.find(sid, undefined).codes.get('code') ?? '';
  expect((await post(LOGIN, { ...credentials, captcha }, { Cookie })).body.success).toBe(true);
});

test('a second sign-in ends the first, which learns it by status 606', async () => {
  const first = await signIn();
  const second = await signIn();
  // The order matters: the ended session first gets 606, then reports that it has seen this, and
  // from then on is simply not signed in. The second session is untouched by it.
  expect((await post(MEMBER, {}, first)).status).toBe(606);
  expect((await post('/mobile-api/v5/errors/606.html', {}, first)).body.success).toBe(true);
  expect((await post(MEMBER, {}, first)).body.code).toBe('1001');
  expect((await post(MEMBER, {}, second)).body.code).toBe('0');
});

test("bringing the money back from the providers keeps the member's total", async () => {
  const me = await signIn();
  const before = (await post(ASSETS, {}, me)).body.data;
  await post('/game-api/v5/mineOrigin/recovery.html', {}, me);
  const after = (await post(ASSETS, {}, me)).body.data;
  // The 1696.50 between the two figures is what lies outside the main purse. After the recovery
  // the balance hasn't risen yet, but the total must still include the sum under way.
  expect(before).toMatchObject({ balance: '12886.50', assets: '14583.00' });
  // What comes back is on its way for a moment.
  expect(after).toMatchObject({ balance: '12886.50', assets: '14583.00' });
});

test('every call can answer a member who sends nothing, and every picture it names is there', async () => {
  // These two would end the session while the other calls, sent at the same moment with the same
  // token, still need it. Login paths are left out below as well.
  const ending = ['/mobile-api/v5/errors/606.html', '/mobile-api/v5/mineOrigin/logout.html'];
  for (const locale of ['zh_CN', 'en_US']) {
    const me = await signIn();
    const calls = Object.keys(apiTable).filter((path) => !/login/i.test(path) && !ending.includes(path));
    const answers = await Promise.all(calls.map((path) => post(path, { locale, 'search.apiId': '21' }, me)));
    // Comparing the failing answers with an empty list makes a failure print them, where a count
    // would only give a number.
    expect(answers.filter(({ status, body }) => status !== 200 || body.code === '1001')).toEqual([]);
    const pictures = JSON.stringify(answers).match(/\/fserver\/files\/[^"\\]+/g) ?? [];
    // Guards the check below: if the pattern matched nothing, no picture could be missing and the
    // test would pass without having looked.
    expect(pictures.length).toBeGreaterThan(300);
    // Maps the address to the folder it is served from. The path is relative, so the tests have to
    // run from the folder that holds `sandbox`.
    const missing = pictures.filter(
      (path) => !existsSync(path.replace('/fserver/files', 'sandbox/pictures')),
    );
    expect(missing).toEqual([]);
  }
});

test('every phone code on offer has its flag', async () => {
  const answer = await fetch(new URL('/mobile-api/v5/origin/mainIndex.html', sandbox.url));
  const { data } = (await answer.json()) as { data: { areaCodes: { code: string }[] } };
  const flags = await Promise.all(
    data.areaCodes.map(({ code }) =>
      fetch(new URL(`/ftl/resource/lm/common/images/area/${code}.png`, sandbox.url)),
    ),
  );
  expect(flags.map(({ headers }) => headers.get('content-type'))).toEqual(flags.map(() => 'image/png'));
});

test('a test sets what a call answers next, and reads what was asked', async () => {
  const path = '/mobile-api/v5/origin/mainIndex';
  const ask = () => fetch(new URL(`${path}.html?locale=en_US`, sandbox.url), { headers: { sig: 'abc' } });
  // Three answers queue up for one path and are used in this order, one for each call.
  sandbox.next(path, { status: 607, body: { message: 'closed' } });
  sandbox.next(path, { cut: true });
  sandbox.next(path, { delay: 60 });
  expect((await ask()).status).toBe(607);
  await expect(ask()).rejects.toThrow();
  const started = Date.now();
  // A delay alone sets neither status nor body, so the real answer follows it.
  expect(((await (await ask()).json()) as Answer['body']).code).toBe('0');
  // One millisecond less than the delay, because the clock counts whole milliseconds and can make
  // a full wait look shorter.
  expect(Date.now() - started).toBeGreaterThanOrEqual(59);

  // The same control over HTTP; `always` keeps the answer standing instead of using it up.
  const answer = { status: 500, always: true };
  await fetch(new URL('/__sandbox/next', sandbox.url), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ path, answer }),
  });
  expect([(await ask()).status, (await ask()).status]).toEqual([500, 500]);
  // A newly set answer also ends the standing one: 502 once, then the site's own 200 again.
  sandbox.next(path, { status: 502 });
  expect([(await ask()).status, (await ask()).status]).toEqual([502, 200]);
  // Three calls, then two, then two. The one that was cut off counts, while the post to the
  // controls doesn't.
  expect(sandbox.asked(path)).toHaveLength(7);
  expect(sandbox.asked()[0]).toMatchObject({ fields: { locale: 'en_US' }, headers: { sig: 'abc' } });
});

test('no path leads out of the folders it serves', async () => {
  const status = await new Promise((resolve) => {
    // The encoded slashes keep the dots from being resolved as the address is parsed. Once
    // decoded, the path would climb from sandbox/pictures up two folders to package.json.
    const path = '/fserver/files/..%2f..%2fpackage.json';
    // `resume` discards the body, which would otherwise stay unread and hold the connection.
    request({ port: new URL(sandbox.url).port, path }, (answer) => resolve(answer.resume().statusCode)).end();
  });
  expect(status).toBe(404);
});

/*
 * Sends the whole catalogue to a local recording server and checks what arrives: verb, path,
 * fields and headers. The nested groups are flattened to dotted names, which pair up with the rows
 * of `expectedCalls`; `PECULIAR` supplies arguments or fields where a call departs from the
 * pattern. One service and one server serve all tests, so records and error counts are emptied
 * before each. The later tests replace the server's answer to show that failures end in undefined,
 * not in a rejection.
 */
import { expectedCalls } from '@testing/expectedCalls';
import { startRecordingServer } from '@testing/recordingServer';
import { CacheTool } from '@/core/cache/CacheTool';
import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import { HttpApiMap } from './HttpApiMap';
import { MOVES_MONEY, query } from './method';

type AnyMethod = (...given: unknown[]) => Promise<unknown>;

/** The calls by their dotted names. */
function methodsOf(group: object, prefix = ''): Map<string, AnyMethod> {
  // Recurses into anything that isn't a function: the group `account` passes on the prefix
  // "account.", which gives "account.getLoginInit".
  return new Map(
    Object.entries(group).flatMap(([name, entry]) =>
      typeof entry === 'function'
        ? [[prefix + name, entry as AnyMethod] as const]
        : [...methodsOf(entry, `${prefix}${name}.`)],
    ),
  );
}

const methods = methodsOf(HttpApiMap);
/**
 * The ampersand would split the value in two if a query string or form body were sent unescaped.
 */
const OWN = { probe: 'a&b' };
/**
 * Expected beside a call's own fields, unless its kind starts with "own". `locale` is the cached
 * "es-MX" with an underscore; the other two come from `publicParam`.
 */
const SHARED = { locale: 'es_MX', terminal: 'app_ios', version: 'V9' };

/** Calls that take something other than their fields first, or send fields of their own. */
const PECULIAR: Record<string, { given?: unknown[]; own?: object }> = {
  'account.getLoginInit': { own: { type: 'login' } },
  'account.getRegisterInfo': { given: [{ ...OWN, type: 'other' }], own: { ...OWN, type: 'register' } },
  'account.setGuestLogin': { given: [OWN, 'device-7'] },
  'account.setLogout': { own: {} },
  'origin.getUserEventTrackingId': { own: {} },
  'origin.getGameUrl': { given: ['game-api/open/7?table=3'], own: { table: '3' } },
  'deposit.getDepositOriginChannel': { given: ['online', OWN] },
};

const service = new HttpCorvoService();
let server: Awaited<ReturnType<typeof startRecordingServer>>;
const faults = jest.fn();

function connect(timeout?: number) {
  const configs = {
    publicParam: { terminal: 'app_ios', version: 'V9' },
    httpHeaders: { terminalBrand: 'ours' },
  };
  service.setOptions({ configs, errorHandling: faults, timeout });
}

// The server starts first because the base URL needs its port. Language and token are cached
// before any request, since the expectations count on both.
beforeAll(async () => {
  server = await startRecordingServer();
  await CacheTool.set('lang', 'es-MX');
  await CacheTool.set('userToken', 'token-1');
  connect();
  await service.setBaseUrl({ http: `http://127.0.0.1:${server.port}/` }, 'site.example');
});

afterAll(() => server.stop());

beforeEach(() => {
  server.requests.length = 0;
  faults.mockClear();
});

// Sorting makes the order irrelevant, while a missing, extra or repeated name still fails.
test('the catalogue holds exactly the calls that the server offers', () => {
  expect([...methods.keys()].sort()).toEqual(expectedCalls.map(([name]) => name).sort());
});

test.each(expectedCalls)('%s is sent as a %s to %s', async (name, kind, path) => {
  const { given = [OWN], own = OWN } = PECULIAR[name] ?? {};
  const answer = await methods.get(name)?.(...given);

  // Some calls answer with the body alone, others with a list that starts with it; flattening
  // reaches the body in both.
  expect([answer].flat()[0]).toEqual({ code: '0' });
  // Comparing the whole list means that a second request fails the test too. For `getGameUrl`,
  // "?table=3" has to arrive as the field `table`, and no ".html" is added.
  expect(server.requests).toEqual([
    {
      verb: kind === 'query' ? 'GET' : 'POST',
      path: name === 'origin.getGameUrl' ? path : `${path}.html`,
      fields: kind.startsWith('own') ? own : { ...SHARED, ...own },
      headers: expect.objectContaining({
        host: 'site.example',
        usertoken: 'token-1',
        terminalbrand: 'ours',
        'x-requested-with': 'XMLHttpRequest',
        ...(kind === 'query'
          ? {}
          : { 'content-type': expect.stringMatching(/json$/i.test(kind) ? 'json' : 'form') }),
      }),
    },
  ]);
});

test('some calls take another road when they are told to', async () => {
  const { account, activity } = HttpApiMap;
  await activity.getActivityTypes({}, {}, 'get');
  await activity.getActivityTypes({}, {}, 'GET');
  await activity.setToApplyActivity({ searchId: 5 }, {}, {}, true);
  await account.agentRegister(OWN, {}, {}, false);
  await account.setCaptchaCheck(OWN, { isForm: false });
  await account.setGuestLogin(OWN, 'device-7', { source: 'phone' });

  // Each call above is awaited before the next, so the requests can be told apart by position.
  const [types, typesLoud, apply, agent, captcha, guest] = server.requests;
  expect([types?.verb, typesLoud?.verb]).toEqual(['GET', 'POST']);
  expect(apply?.path).toBe('/activity-api/v7/chessActivity/toApplyActivity.html');
  expect(agent?.headers['content-type']).toContain('form');
  expect(agent?.fields).toEqual(OWN);
  expect(captcha?.headers['content-type']).toContain('form');
  expect(guest?.headers).toMatchObject({ deviceno: 'device-7', source: 'phone' });
});

test('a caller that needs the session token gets the headers too', async () => {
  // No hook puts the first answer back, so the tests that expect code "0" have to run before this
  // one.
  server.answer = (_request, response) => response.setHeader('userToken', 'token-2').end('{"success":true}');
  const [body, headers, status] = (await HttpApiMap.account.setLogin(OWN, { opts: {} })) ?? [];
  expect([body?.success, headers?.usertoken, status]).toEqual([true, 'token-2', 200]);

  const [check, itsHeaders] =
    (await HttpApiMap.security.setVerifyRealNameForApp(OWN, { returnDataType: ['data', 'headers'] })) ?? [];
  expect([check?.success, itsHeaders?.usertoken]).toEqual([true, 'token-2']);
});

describe('no call throws or hangs', () => {
  beforeEach(() => {
    // Only the wait between two tries of a GET is shortened.
    const { setTimeout } = globalThis;
    // The real timer is taken beforehand, or the mock would call itself. Other delays, such as the
    // 100 ms timeout, pass through unchanged.
    jest
      .spyOn(globalThis, 'setTimeout')
      .mockImplementation(((run: () => void, after?: number) =>
        setTimeout(run, after === 3000 ? 1 : after)) as typeof setTimeout);
  });

  afterEach(() => {
    jest.restoreAllMocks();
    connect();
  });

  const callAll = () =>
    Promise.all(expectedCalls.map(([name]) => methods.get(name)?.(...(PECULIAR[name]?.given ?? [OWN]))));

  // The last column is how often the error handler hears of it: an empty body and null stay quiet,
  // the others count once per call.
  test.each([
    ['an empty body', '', 200, 0],
    ['null', 'null', 200, 0],
    ['a list instead of a record', '[{"code":"0"}]', 200, expectedCalls.length],
    ['a page of HTML', '<html>Bad gateway</html>', 200, expectedCalls.length],
    ['status 500', '{"code":"0"}', 500, expectedCalls.length],
  ])('on %s', async (_name, body, status, told) => {
    server.answer = (_request, response) => response.writeHead(status).end(body);
    expect(new Set(await callAll())).toEqual(new Set([undefined]));
    expect(faults).toHaveBeenCalledTimes(told);
  });

  test.each([
    ['a cut connection', undefined],
    ['silence', 100],
  ])('on %s', async (_name, timeout) => {
    connect(timeout);
    // With a timeout the handler returns without answering, so the client must give up by itself;
    // without one the socket is cut.
    server.answer = (request) => timeout ?? request.socket.destroy();
    expect(new Set(await callAll())).toEqual(new Set([undefined]));
    // Seven are the app's own: nobody waits for them.
    expect(faults).toHaveBeenCalledTimes(expectedCalls.length - 7);
  });

  test('on a cut connection, nor does a GET that moves money go out again', async () => {
    server.answer = (request) => request.socket.destroy();
    expect(await query('/draw', MOVES_MONEY)()).toBeUndefined();
    // What was given up before may arrive only now.
    expect(server.requests.filter(({ path }) => path.startsWith('/draw'))).toHaveLength(1);
  });
});

import { createServer, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { CacheTool } from '../cache/CacheTool';
import { LineChecker } from './LineChecker';
import type { Clock, Sender } from './lineCheck';
import { Service } from './Service';
import type { LineParams, LineProbePlan } from './types';

/** What the server behind an address does; addresses without an entry refuse the connection. */
type Conduct = { status?: number; body?: unknown; after?: Moment; cut?: boolean };
type Moment = `${'asked' | 'answered'} ${string}`;

const OK: Conduct = { body: 'OK' };
const LIST_PATH = '/boss-api/app/line.html?type=ips';
const list = (ips: string[]): Conduct => ({ body: { ips, domain: 'site.example' } });

let world: Record<string, Conduct> = {};
let asked: { address: string; headers: IncomingHttpHeaders }[] = [];
let server: Server;
let closedPort = 0;

/** Who comes first is a matter of what has happened, not of milliseconds that a busy machine can't keep. */
let moments = new Map<Moment, { come: Promise<void>; tell: () => void }>();
function moment(name: Moment) {
  let tell = () => {};
  const come = new Promise<void>((resolve) => {
    tell = resolve;
  });
  const known = moments.get(name) ?? { come, tell };
  moments.set(name, known);
  return known;
}

const portOf = (any: Server) => (any.address() as AddressInfo).port;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    const address = decodeURIComponent(request.url?.slice(1) ?? '');
    asked.push({ address, headers: request.headers });
    moment(`asked ${address}`).tell();
    const { status = 200, body = '', after, cut } = world[address] ?? {};
    if (after) await moment(after).come;
    if (cut) request.socket.destroy();
    else response.writeHead(status).end(typeof body === 'string' ? body : JSON.stringify(body));
  });
  await new Promise<void>((done) => {
    server.listen(0, '127.0.0.1', done);
  });
  const closed = createServer();
  await new Promise<void>((done) => {
    closed.listen(0, '127.0.0.1', done);
  });
  closedPort = portOf(closed);
  await new Promise((done) => {
    closed.close(done);
  });
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

beforeEach(async () => {
  world = {};
  asked = [];
  moments = new Map();
  waiting.clear();
  await CacheTool.clearAll(null, 'per_');
  await CacheTool.clearAll(null);
});

// The lines' ports are fixed, so the real requests go to one local server that plays them all.
const service = new Service();
const sender: Sender = {
  send: (address, method, settings) => {
    const port = world[address] ? portOf(server) : closedPort;
    const answer = service.send(`http://127.0.0.1:${port}/${encodeURIComponent(address)}`, method, settings);
    return answer.finally(moment(`answered ${address}`).tell);
  },
};

/** Time passes only where a test lets it. */
const waiting = new Set<() => void>();
const clock: Clock = (callback) => {
  waiting.add(callback);
  return () => waiting.delete(callback);
};

function checker(onContentChange?: (text: string) => void): LineChecker {
  return new LineChecker({ sender, clock, onContentChange });
}

/** Frozen: a plan that a run changed in place would spoil the retry. */
function planOf(hosts: string[], more: Partial<LineProbePlan> = {}): LineProbePlan {
  const backupDomain = Object.freeze(hosts.map((host) => `https://${host}:1344${LIST_PATH}`)) as string[];
  return Object.freeze({ result: Object.freeze({}), localLines: {}, aliDns: [], backupDomain, ...more });
}

const kept: LineParams = {
  ip: '10.0.0.1',
  queue: ['10.0.0.1', 'b.example', '10.0.0.3'],
  domain: 'site.example',
  host: 'site.example',
  protocol: '8787',
  domainProtocols: '8989',
  isLastProtocol: false,
  final: true,
  type: '1',
  port: 8787,
  httpPort: 8787,
  httpType: 'http',
};

const addresses = () => asked.map(({ address }) => address);

describe('a run without a known line', () => {
  it('takes the first of a list to answer, past lines that refuse, break off, are slow or shut', async () => {
    const ips = ['10.0.0.1', '10.0.0.2', '10.0.0.3', '10.0.0.4', '10.0.0.5', '10.0.0.6'];
    world = {
      [`https://list.example:8686${LIST_PATH}`]: list(ips),
      'http://10.0.0.2:8787/__checkDo': { cut: true },
      'http://10.0.0.3:8787/__checkDo': { status: 607, body: 'ok' },
      'http://10.0.0.4:8787/__checkDo': { body: '<html>Log in to this network</html>' },
      'http://10.0.0.5:8787/__checkDo': { ...OK, after: 'answered http://10.0.0.6:8787/__checkDo' },
      'http://10.0.0.6:8787/__checkDo': { ...OK, after: 'answered http://10.0.0.4:8787/__checkDo' },
    };
    const outcome = await checker().getAvailableLines(planOf(['list.example']));
    const line = { ip: '10.0.0.6', queue: ips, domain: 'site.example', port: 8787, httpType: 'http' };
    expect(outcome).toMatchObject({ error: 0, params: line });
    expect(await CacheTool.getData('per_urlsCache')).toMatchObject(line);
    expect(asked[0]?.headers).toMatchObject({ linepath: 'second', isrn: 'true' });
    expect(asked[1]?.headers).toMatchObject({ domain: 'site.example' });
  });

  it('is not misled by an answer that comes after its time, while the next port is tried', async () => {
    const [late, next] = ['http://10.0.0.1:8787/__checkDo', 'http://10.0.0.1/__checkDo'];
    world = {
      [`https://list.example:8686${LIST_PATH}`]: list(['10.0.0.1']),
      [`${late}`]: { ...OK, after: `asked ${next}` },
      [`${next}`]: { ...OK, after: `answered ${late}` },
    };
    const outcome = checker().getAvailableLines(planOf(['list.example']));
    await moment(`asked ${late}`).come;
    for (const runOut of waiting) runOut();
    expect(await outcome).toMatchObject({ params: { ip: '10.0.0.1', port: 80 } });
  });

  it.each([
    ['http://10.0.0.1/__checkDo', { port: 80, httpPort: 80, httpType: 'http' }],
    ['https://10.0.0.1:8989/__checkDo', { port: 8989, httpPort: 8787, httpType: 'https' }],
    ['https://10.0.0.1/__checkDo', { port: 443, httpPort: 80, httpType: 'https' }],
    ['https://b.example:8989/__checkDo', { port: 8989, httpPort: 8787, httpType: 'https' }],
    ['http://b.example/__checkDo', { port: 80, httpPort: 80, httpType: 'http' }],
  ])('keeps the ports that %s stands for', async (address, ports) => {
    world = { [`https://list.example:8686${LIST_PATH}`]: list(['10.0.0.1', 'b.example']), [address]: OK };
    const outcome = await checker().getAvailableLines(planOf(['list.example']));
    expect(outcome).toMatchObject({ params: ports });
  });

  it('asks the next list host only while there is no list', async () => {
    const [empty, broken, full] = ['a', 'b', 'c'].map((name) => `https://${name}.example:8686${LIST_PATH}`);
    world = { [`${empty}`]: list([]), [`${broken}`]: { body: '<html>' }, [`${full}`]: list(['10.0.0.1']) };
    const plan = planOf(['a.example', 'b.example', 'c.example', 'dead.example']);
    expect(await checker().getAvailableLines(plan)).toEqual({ status: false, error: 4 });
    expect(addresses().filter((address) => address === full)).toHaveLength(1);

    delete world[`${full}`];
    expect(await checker().getAvailableLines(plan)).toEqual({ status: false, error: 2 });
  });

  it('goes on from a list that HTTPDNS led to, when its lines are dead, to the named hosts', async () => {
    const query = 'http://dns.example/7/d?host=hidden.example';
    const hidden = `https://10.9.9.9:1344${LIST_PATH}`;
    const named = `https://list.example:8686${LIST_PATH}`;
    world = {
      [query]: { body: { ips: ['10.9.9.9'], host: 'hidden.example' } },
      [hidden]: list(['10.0.0.1']),
      [named]: list(['10.0.0.2']),
      'http://10.0.0.2:8787/__checkDo': OK,
    };
    const outcome = await checker().getAvailableLines(planOf(['list.example'], { aliDns: [query] }));
    expect(outcome).toMatchObject({ params: { ip: '10.0.0.2' } });
    expect(addresses()).toEqual([query, hidden, named, 'http://10.0.0.2:8787/__checkDo']);
    expect(asked[1]?.headers).toMatchObject({ domain: 'hidden.example', linepath: 'first' });
  });

  it('probes local lines in place of the list hosts', async () => {
    world = { 'https://local.example/__checkDo': OK };
    const localLines = { defDomain: ['local.example'], domain: 'site.example' };
    const outcome = await checker().getAvailableLines(planOf(['list.example'], { localLines }));
    expect(outcome).toMatchObject({ params: { port: 443, domain: 'site.example', type: '0' } });
  });
});

describe('a run with the line of last time', () => {
  const again = 'http://10.0.0.1:8787/__checkDo';
  const lists = `https://list.example:8686${LIST_PATH}`;
  const fresh = 'http://10.0.0.9:8787/__checkDo';

  beforeEach(async () => {
    await CacheTool.set('per_urlsCache', kept);
  });

  it('asks nobody else while that line answers', async () => {
    world = { [again]: OK, [lists]: list(['10.0.0.9']), [fresh]: OK };
    expect(await checker().getAvailableLines(planOf(['list.example']))).toMatchObject({ params: kept });
    expect(addresses()).toEqual([again]);
  });

  it.each([
    ['the line is dead', false, {}],
    ['the caller mistrusts it', true, { [again]: OK }],
  ])('looks for another when %s', async (_case, skipCache, line) => {
    world = { ...line, [lists]: list(['10.0.0.9']), [fresh]: OK };
    const outcome = await checker().getAvailableLines(planOf(['list.example']), skipCache);
    expect(outcome).toMatchObject({ params: { ip: '10.0.0.9' } });
    expect(addresses()).toEqual([lists, fresh]);
  });

  it('tries the others of its list in a retry, on the same port, and uses them as probed', async () => {
    world = { [lists]: list(['10.0.0.9']), [fresh]: OK, [again]: OK, 'http://b.example:8787/__checkDo': OK };
    await CacheTool.set('coreErrorLine', ['10.0.0.1']);
    const plan = planOf(['list.example']);
    const outcome = await checker().getAvailableLines(plan, true, true);
    expect(outcome).toMatchObject({ params: { ip: 'b.example', port: 8787, httpType: 'http' } });

    await CacheTool.set('coreErrorLine', ['10.0.0.1', 'b.example']);
    expect(await checker().getAvailableLines(plan, true, true)).toBe(false);
    expect(addresses()).toEqual(['http://b.example:8787/__checkDo']);
  });
});

it('tells its progress, the newest first', async () => {
  const lists = `https://list.example:8686${LIST_PATH}`;
  world = { [lists]: list(['10.0.0.1']), 'http://10.0.0.1/__checkDo': OK };
  const texts: string[] = [];
  await checker((text) => texts.push(text)).getAvailableLines(planOf(['list.example']));
  expect(texts.map((text) => text.slice(0, text.indexOf('：')))).toEqual([
    '获取ips成功',
    '测试线路，检测失败',
    '测试线路成功',
    '最终检测结果',
  ]);
  expect(texts[1]).toContain('http://10.0.0.1:8787/__checkDo\n\n      Network Error\n\n');
  expect(texts[3]?.endsWith(texts[0] ?? '-')).toBe(true);
});

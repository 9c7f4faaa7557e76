/*
 * Runs the site's real nginx configuration on this machine, between a browser or bare requests and
 * the sandbox. The setup fills in the shipped configuration with free ports, a new certificate and
 * a temporary folder, starts nginx and maps the site's name to it inside the browser. One test
 * then goes through a member's whole visit and looks for blocked actions, while the others ask for
 * single paths and compare status, headers and what reached the sandbox. All of them share the one
 * nginx, its log and its folder, which are removed at the end.
 */
import assert from 'node:assert/strict';
import { type ChildProcess, execFileSync, spawn, spawnSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { type IncomingHttpHeaders, request as requestPlain } from 'node:http';
import { request } from 'node:https';
import { type AddressInfo, createServer } from 'node:net';
import { networkInterfaces, tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { after, before, describe, it } from 'node:test';
import { type Browser, chromium } from 'playwright-core';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox.ts';
import { credit } from '../sandbox/state/credit.ts';
import type { Member } from '../sandbox/state/Members.ts';
import { getBrowser } from '../scripts/browser.mjs';
import { SANDBOX_BUILD } from '../scripts/build.mjs';
import { PATIENCE, PHONE, until } from './browser.ts';
import { glimpse, noteTextsOf } from './glimpses.ts';
import { keepQuiet } from './keepQuiet.ts';
import { signIn, still } from './signIn.ts';

const NAME = 'play.example.com';
const hasIPv6 = Object.values(networkInterfaces()).some((all) =>
  all?.some(({ address }) => address === '::1'),
);
/**
 * Only a tool that can't be started has an error here; one that runs and exits with a failure
 * still counts as present.
 */
const missing = ['nginx', 'openssl'].filter((tool) => spawnSync(tool, ['-v']).error);
/** The whole check installs what is missing; whoever works on the app may do without. */
const skip = missing.length > 0 && !process.env.SKIPS_NOTHING && `needs ${missing.join(' and ')}`;

/**
 * Port 0 lets the system choose a free port. The server has to be closed again before nginx can
 * listen there, so the number is merely likely to be free still and should be used soon.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await new Promise((done) => server.once('listening', done));
  const { port } = server.address() as AddressInfo;
  await new Promise((done) => server.close(done));
  return port;
}

/** `deploy/site.conf` as an operator fills it in. */
function fillIn(values: Record<string, string>): string {
  // Each replacement works on the text that the previous ones left, so their order counts. An
  // example that is no longer in the file stops the setup; otherwise nginx would run with a value
  // nobody had filled in.
  return Object.entries(values).reduce(
    (text, [example, own]) => {
      assert.ok(text.includes(example), `site.conf holds ${example}`);
      return text.replaceAll(example, own);
    },
    readFileSync('deploy/site.conf', 'utf8'),
  );
}

/**
 * Whatever isn't named here is sent as a request header. The index signature admits booleans only
 * because isPlain has to fit it as well.
 */
interface AskOptions extends Record<string, string | boolean | undefined> {
  address?: string;
  /** Without HTTPS. */
  isPlain?: boolean;
}

describe('behind the gateway', { skip }, () => {
  let folder = '';
  let port = 0;
  let plainPort = 0;
  let nginx: ChildProcess | undefined;
  let sandbox: Sandbox;
  let browser: Browser | undefined;
  const log = () => readFileSync(join(folder, 'member-app.log'), 'utf8');

  /** As a phone on a bare address asks, which names the site in no other place; nothing where no answer comes. */
  const ask = (path: string, { address = '127.0.0.1', isPlain = false, ...headers }: AskOptions = {}) =>
    new Promise<{ status?: number; text: string; headers: IncomingHttpHeaders } | undefined>((resolve) => {
      // The caller's headers come after the default host, so a test can ask under another name.
      // Without an agent each request gets a connection of its own, and none inherits the state of
      // an earlier one.
      const options = { host: address, path, headers: { host: NAME, ...headers }, agent: false } as const;
      const asked = isPlain
        ? requestPlain({ ...options, port: plainPort })
        : request({ ...options, port, servername: '', rejectUnauthorized: false });
      // A connection that is closed without an answer ends as an error, and becomes undefined
      // instead of a rejection. The tests compare with that to see that a name was turned away.
      asked.on('error', () => resolve(undefined)).end();
      asked.on('response', async (answer) => {
        const parts = await answer.toArray();
        resolve({
          status: answer.statusCode,
          text: Buffer.concat(parts).toString(),
          headers: answer.headers,
        });
      });
    });

  before(async () => {
    // With something missing, the suite gets this far only if SKIPS_NOTHING is set; then it must
    // fail rather than pass unseen.
    assert.deepEqual(missing, [], 'the whole check needs these');
    folder = mkdtempSync(join(tmpdir(), 'gateway-'));
    mkdirSync(join(folder, 'site-files'));
    sandbox = await startSandbox({ port: 0 });
    const key = ['-newkey', 'rsa:2048', '-nodes', '-keyout', join(folder, 'member-app.key')];
    const certificate = ['-x509', '-subj', `/CN=${NAME}`, '-out', join(folder, 'member-app.pem')];
    // The certificate is signed by its own key, which is why both the bare requests and the
    // browser are told to accept it.
    execFileSync('openssl', ['req', ...key, ...certificate], { stdio: 'ignore' });
    [port, plainPort] = [await freePort(), await freePort()];
    // The first entry also adds the IPv6 listener where the machine has the address ::1; nginx
    // couldn't bind it elsewhere and wouldn't start.
    const site = fillIn({
      'listen 80;': `listen 127.0.0.1:${plainPort};${hasIPv6 ? ` listen [::1]:${port} ssl http2;` : ''}`,
      'listen 443 ': `listen 127.0.0.1:${port} `,
      '/etc/ssl/': `${folder}/`,
      '/srv/member-app': resolve(SANDBOX_BUILD),
      '/srv/site-files': join(folder, 'site-files'),
      '/var/log/nginx/': `${folder}/`,
      'http://127.0.0.1:8787': sandbox.url.replace(/\/$/, ''),
    });
    writeFileSync(join(folder, 'site.conf'), site);
    // What a machine's own nginx.conf has around the gateway; by itself nginx keeps drafts where only root may write.
    const drafts = ['client_body', 'proxy', 'fastcgi', 'uwsgi', 'scgi'].map(
      (kind) => `${kind}_temp_path ${kind};`,
    );
    // Without a daemon or a master process, the spawned process is nginx itself, so its exit code
    // and the final kill concern the right one. The extra default server stands for a machine that
    // already serves something on the plain port.
    const main = `pid nginx.pid; daemon off; master_process off; events {}
      http { include /etc/nginx/mime.types; ${drafts.join(' ')} include ${resolve('deploy/nginx.conf')};
      server { listen 127.0.0.1:${plainPort} default_server; return 200 "the machine's own start site"; } }`;
    writeFileSync(join(folder, 'nginx.conf'), main);
    const paths = ['-p', folder, '-c', join(folder, 'nginx.conf'), '-e', join(folder, 'error.log')];
    nginx = spawn('nginx', paths, { stdio: 'inherit' });
    // Ends as soon as nginx answers or has exited. A bad configuration is thus reported by the
    // next assertion at once, not by a timeout.
    await until(async () => nginx?.exitCode !== null || (await ask('/')));
    assert.equal(nginx.exitCode, null, 'nginx runs');
    // The first rule leads the site's HTTPS port to nginx. The second sends every other port of
    // that name to port 9 of this machine, so nothing goes out to the network.
    browser = await chromium.launch({
      executablePath: getBrowser(),
      args: [`--host-resolver-rules=MAP ${NAME}:443 127.0.0.1:${port}, MAP ${NAME} 127.0.0.1:9`],
    });
  });
  after(async () => {
    // The setup may have failed at any step, so each part is closed only if it exists.
    await browser?.close();
    nginx?.kill();
    await sandbox?.close();
    rmSync(folder, { recursive: true, force: true });
  });

  it('a member signs in, pays in, hears of the money and plays, and nothing that the app does is blocked', async () => {
    keepQuiet(sandbox);
    const context = await (browser as Browser).newContext({ ...PHONE, ignoreHTTPSErrors: true });
    context.setDefaultTimeout(PATIENCE);
    await noteTextsOf(context);
    const complaints: string[] = [];
    context.on('console', (message) => {
      // The app's requests to port 8989 can't reach nginx under the browser's mapping, so the
      // errors they leave in the console are expected and not counted.
      const isProbe = message.text().includes(`${NAME}:8989/__checkDo`);
      if (message.type() === 'error' && !isProbe) complaints.push(message.text());
    });
    context.on('weberror', (error) => complaints.push(String(error.error())));
    const page = await context.newPage();
    await page.goto(`https://${NAME}/`);
    await signIn(page);
    const member = sandbox.state.members.named('demo88') as Member;

    const press = (name: string) => page.getByRole('button', { name, exact: true }).last().click();
    await page.getByRole('tab', { name: '存款' }).click();
    await page.getByText('扫码支付', { exact: true }).first().click();
    await press('¥300.00');
    await press('提交');
    // The wait begins before the press, since a popup that opens in between would be missed.
    const opened = page.waitForEvent('popup');
    await press('立即存款');
    const payment = await opened;
    await payment.getByRole('button', { name: '确认支付' }).click();
    // Behind another tab the app's page would hardly move.
    await payment.close();
    await press('付款完成');

    // Pushes are tried until one counts as sent. Only then is the money credited, so that the page
    // is there to hear of it; 8800 hundredths appear as +88.00.
    await until(() => sandbox.state.pushes.send(member) > 0);
    credit(sandbox.state, member, 8800);
    await glimpse(page, '+88.00');

    // This provider's page comes as HTML that signs the member in by a script, from inside the app's own page.
    await page.getByRole('tab', { name: '游戏' }).click();
    await page.getByRole('tab', { name: '彩票' }).click();
    const provider = page.getByRole('tab', { name: '鹊桥彩' });
    // A click before that would drag the lobby's pages on.
    await still(provider);
    await provider.click();
    const lottery = page.getByRole('button', { name: '鹊桥分分彩' });
    await still(lottery);
    await lottery.click();
    const game = page.frameLocator('iframe');
    await game.getByRole('button', { name: '开始' }).click();
    await game.locator('output').filter({ hasText: /./ }).waitFor();
    // The lottery has taken the whole balance along, which shows that its sign-in script ran and
    // the game really started.
    assert.equal(member.balance, 0);

    await context.close();
    assert.deepEqual(complaints, []);
    // The push socket's address, which holds the session, is written down when it closes.
    await until(() => log().includes('/quelvar/websocket/mobile-api'));
    // A query would bring a question mark or an equals sign into the log. The whole file is
    // searched, so every request logged so far is held to this, not just the socket's.
    assert.doesNotMatch(log(), /[?=]/);
  });

  it('gives the start page for pages alone, and lets nobody keep it', async () => {
    // Where no answer comes, the text is empty and the status undefined, so a comparison fails
    // with a readable difference.
    const get = async (path: string) => {
      const { status, text = '', headers } = (await ask(path)) ?? {};
      return {
        status,
        text,
        caching: headers?.['cache-control'],
        policy: String(headers?.['content-security-policy']),
      };
    };
    const start = await get('/');
    assert.equal(start.caching, 'no-cache');
    assert.match(start.policy ?? '', /frame-ancestors 'self'/);
    // A path of the app that is no file gets the very same page as the root, and the app finds its
    // own way from there.
    assert.equal((await get('/promotions')).text, start.text);
    // The script's name changes with the build, so it is read from the start page. Such a file may
    // be cached for good, while the page that names it has to be checked each time.
    const [script = ''] = /\/_expo\/[^"]*\/index-[^"]*/.exec(start.text) ?? [];
    assert.match((await get(script)).caching ?? '', /immutable/);
    // A script of another build and unknown API paths get a 404, even with an .html ending. With
    // the start page in their place, the app would try to read HTML as a script or as data.
    for (const gone of [
      script.replace('/index-', '/older-'),
      '/mobile-api/v5/gone',
      '/mobile-api/v5/gone.html',
    ])
      assert.equal((await get(gone)).status, 404, gone);
    // A policy that begins with sandbox makes the browser treat an uploaded file, opened as a
    // page, as foreign to the site.
    assert.match((await get('/fserver/files/site/logo.webp')).policy ?? '', /^sandbox/);

    assert.equal(JSON.parse((await get('/site-config.json')).text).code, 'jy88');
    // An operator's own file takes the place of the one in the build, and does so without a
    // restart of nginx.
    writeFileSync(join(folder, 'site-files', 'site-config.json'), '{"code":"own"}');
    assert.equal((await get('/site-config.json')).text, '{"code":"own"}');
  });

  it('answers to the site’s names alone, and hands nothing on that the site would take for the member’s', async () => {
    for (const address of hasIPv6 ? ['127.0.0.1', '::1'] : ['127.0.0.1']) {
      assert.equal((await ask('/', { address }))?.status, 200);
      for (const host of ['other.example', '203.0.113.7']) {
        // No answer at all is expected here, not an error page: undefined stands for the
        // connection that was closed.
        assert.equal(await ask('/', { address, host }), undefined, `${host} on ${address}`);
      }
    }
    // The redirect keeps path and query: /a?b on the plain port leads to /a?b under HTTPS.
    assert.equal((await ask('/a?b', { isPlain: true }))?.headers.location, `https://${NAME}/a?b`);

    const path = '/mobile-api/v5/origin/mainIndex.html';
    // These headers ask to switch the connection to HTTP/2 without TLS. Passed on, they would
    // concern the connection to the sandbox, where they have no business.
    const upgrade = { connection: 'Upgrade, HTTP2-Settings', upgrade: 'h2c', 'http2-settings': 'AAMAAABk' };
    // The full address stands in the request line while the Host header names another site. HTTP
    // lets the request line win, so the request is answered, and the sandbox must be told the name
    // from there.
    const answer = await ask(`https://${NAME}${path}`, { host: 'other.example', ...upgrade });
    assert.equal(answer?.status, 200);
    // The last request for this path is the one just made; if none arrived, the test fails here
    // instead of reading headers of nothing.
    const { headers } = sandbox.asked(path).at(-1) ?? assert.fail();
    assert.deepEqual([headers.upgrade, headers['x-forwarded-host']], [undefined, NAME]);
  });
});

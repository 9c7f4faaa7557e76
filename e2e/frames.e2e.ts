/*
 * Checks that uploaded files, promotion texts and pages of another host can't reach into the app,
 * run script as the app or replace it. A small server on a free port plays the other host, and the
 * sandbox is told to answer with prepared pages. Most tests open a promotion through readText and
 * read through reachedBy which attempts succeeded; the last ones compare the app's address before
 * and after. The prepared answers last until the sandbox is reset after each test.
 */
import assert from 'node:assert/strict';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { after, afterEach, before, describe, it } from 'node:test';
import type { FrameLocator, Page } from 'playwright-core';
import { useSite } from './browser.ts';
import { openLogin, pressAway, signIn } from './signIn.ts';

/**
 * Links, redirects and new windows all lead to this one path, for which readText has the sandbox
 * serve the uploaded page.
 */
const FILE = '/fserver/files/note.html';
/** A file that somebody has uploaded: it writes down what it reaches of the site that it lies on. */
const UPLOADED = `<pre></pre><script>
  function attempt(name, run) {
    try { run(); document.querySelector('pre').textContent += name + ' '; } catch (fault) {}
  }
  attempt('app', function () { parent.document.title = 'taken over'; });
  attempt('store', function () { return localStorage.length; });
  attempt('cookies', function () { return document.cookie; });
</script><p>附件</p>`;

/** Takes the place of the app as soon as it may, and at the latest when it is pressed. */
const LOOK_ALIKE = `<button onclick="take()">开始</button><script>
  function take() { top.location.href = '/look-alike'; }
  take();
</script>`;

describe('pages and texts by others', () => {
  const site = useSite();
  let foreign: Server;
  let elsewhere = '';
  before(async () => {
    // Answers three ways: /to-file sends the browser on to the file on the site, /game gives the
    // page that tries to take over, and any other path gives a plain text to be recognised by.
    foreign = createServer(({ url }, response) => {
      if (url === '/to-file') response.writeHead(302, { Location: new URL(FILE, site.sandbox.url).href });
      else response.setHeader('Content-Type', 'text/html; charset=utf-8');
      response.end(url === '/game' ? LOOK_ALIKE : 'the look-alike');
    });
    await new Promise<void>((done) => {
      // Port 0 lets the system pick a free one, so the address can be put together only once the
      // server listens.
      foreign.listen(0, '127.0.0.1', done);
    });
    elsewhere = `http://127.0.0.1:${(foreign.address() as AddressInfo).port}`;
  });
  after(() => foreign?.close());
  afterEach(() => site.sandbox.reset());

  const reachedBy = async (frame: FrameLocator | Page) => {
    // This word stands after the script in the uploaded page, so once it shows, all attempts have
    // been made. Each success leaves its name: 'store ' would mean that localStorage could be
    // read, and an empty text that every attempt threw.
    await frame.getByText('附件', { exact: true }).waitFor();
    return frame.locator('pre').innerText();
  };

  /** What the site says of every file that was uploaded. */
  const policyOfFiles = async () => {
    // Asks for an ordinary file, so the policy is the one that the site really sends and not a
    // copy kept here.
    const { headers } = await fetch(new URL('/fserver/files/site/icon.webp', site.sandbox.url));
    return headers.get('Content-Security-Policy') ?? '';
  };

  /** Opens a promotion whose text is this. `policy` is what the site says of the file. */
  const readText = async (text: string, policy: string) => {
    const { page } = await site.visit();
    const headers = { 'Content-Type': 'text/html; charset=utf-8', 'Content-Security-Policy': policy };
    // Both answers have to be in place before the promotion is opened, and they last, as the file
    // may be loaded more than once.
    site.sandbox.next(FILE, { body: UPLOADED, headers, always: true });
    const answer = { code: '0', data: { code: text, name: '' } };
    site.sandbox.next('/activity-api/v5/chessActivity/getActivityById', { body: answer, always: true });
    await page.getByRole('tab', { name: /^优惠/ }).last().click();
    await page.getByRole('tab', { name: '新人专享' }).click();
    await page.getByRole('button', { name: '注册就送 18 元彩金' }).first().click();
    return page;
  };
  const file = () => new URL(FILE, site.sandbox.url).href;
  // Follows the first link without any touch, half a second after the text was loaded.
  const byItself = '<script>setTimeout(function () { document.links[0].click(); }, 500)</script>';

  it('reach nothing of the app by a file of the site, whatever the site says of it', async () => {
    // With an empty policy the file brings no restriction of its own, so whatever holds it back
    // has to come from the frame that the app puts around it.
    const page = await readText(`<a href="${file()}">详情</a>${byItself}`, '');
    assert.equal(await reachedBy(page.frameLocator('iframe')), '');
    await page.close();
    const pressed = await readText(`<a href="${file()}">详情</a>`, '');
    pressAway(pressed.frameLocator('iframe').getByText('详情'));
    assert.equal(await reachedBy(pressed.frameLocator('iframe')), '');
  });

  it("nor by another host's page that leads to such a file, nor in a window of its own", async () => {
    const text = `<a href="${elsewhere}/to-file">详情</a>
      <button onclick="window.open('${file()}')">附件页</button>`;
    // A window of its own has no frame of the app around it, so here the file is served with the
    // site's real policy.
    const page = await readText(text, await policyOfFiles());
    // The wait starts before the click, or a window that opens quickly would be missed.
    const opened = page.context().waitForEvent('page');
    await page.frameLocator('iframe').getByText('附件页').click();
    assert.equal(await reachedBy(await opened), '');
    await (await opened).close();
    pressAway(page.frameLocator('iframe').getByText('详情'));
    assert.equal(await reachedBy(page.frameLocator('iframe')), '');
  });

  it('run no script as the app by an address that they hand to it', async () => {
    // The text swaps whatever is sent over a message port for a link of its own. The doubled
    // backslash leaves a tab inside the scheme's name; browsers drop tabs when they parse an
    // address, so a plain comparison with the scheme's name wouldn't recognise it.
    const text = `<button onclick="ReactNativeWebView.postMessage('')">详情</button><script>
      var send = MessagePort.prototype.postMessage;
      MessagePort.prototype.postMessage = function () {
        send.call(this, { link: 'java\\tscript:opener.document.title="taken over"//&lumasetTarget=_blank' });
      };
    </script>`;
    const page = await readText(text, '');
    const windows: string[] = [];
    page.context().on('page', (opened) => windows.push(opened.url()));
    await page.frameLocator('iframe').getByText('详情').click();
    await page.waitForTimeout(1000);
    // The script would change the title, and a followed link would open a window. Neither may have
    // happened within the second.
    assert.deepEqual([await page.title(), windows], ['Member App', []]);
  });

  // For each path whose answer is replaced, the way by which a member gets the app to open it in a
  // frame.
  const roads: Record<string, (page: Page) => Promise<void>> = {
    '/social/': async (page) => {
      await openLogin(page);
      await page.getByRole('button', { name: 'Google' }).click();
    },
    '/play/': async (page) => {
      await signIn(page);
      await page.getByText('潜龙出海').last().click();
    },
  };
  for (const [path, open] of Object.entries(roads)) {
    it(`never take the place of the app from ${path}`, async () => {
      const { page } = await site.visit();
      const app = page.url();
      const Location = `${elsewhere}/game`;
      site.sandbox.next(path, { status: 302, body: '', headers: { Location }, always: true });
      await open(page);
      // The page has already tried by itself when it loaded. A press counts as the user's own act,
      // for which browsers allow a frame more, so both cases are covered.
      await page.frameLocator('iframe').getByRole('button', { name: '开始' }).click();
      await page.waitForTimeout(1000);
      assert.equal(page.url(), app);
    });
  }
});

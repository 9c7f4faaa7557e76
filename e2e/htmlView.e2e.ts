/*
 * Opens the gallery of HTML pages in a browser and checks what a framed page can get from the app
 * around it. A second server hands out HOSTILE, which tries the parent's document, the native
 * bridge and a message channel, and logs each outcome. The tests find a frame by a text in it
 * through frameWith, then read its log, the frame's height or the address that a link opens.
 */
import assert from 'node:assert/strict';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { after, before, describe, it } from 'node:test';
import type { Frame, Page } from 'playwright-core';
import { GALLERY_BUILD } from '../scripts/build.mjs';
import { until, useSite } from './browser.ts';
import { pressAway } from './signIn.ts';

/** Tries everything a page could want of the app that shows it, and writes down what came of it. */
const HOSTILE = `<pre id="log"></pre><script>
  var log = document.getElementById('log');
  function attempt(name, run) {
    try { run(); log.textContent += 'reached ' + name + '\\n'; }
    catch (fault) { log.textContent += 'refused ' + name + '\\n'; }
  }
  attempt('app', function () { return parent.document.title; });
  attempt('bridge', function () { window.ReactNativeWebView.postMessage('{"type":"setHeight","height":5000}'); });
  addEventListener('message', function (event) { log.textContent += 'heard ' + event.data; });
  var channel = new MessageChannel();
  parent.postMessage('app', '*', [channel.port2]);
  channel.port1.postMessage({ text: '{"type":"setHeight","height":5000}' });
</script>`;

describe('the HTML view in a browser', () => {
  let foreign: Server;
  before(async () => {
    foreign = createServer((_request, response) => {
      response.setHeader('Content-Type', 'text/html');
      response.end(HOSTILE);
    });
    await new Promise<void>((done) => {
      // Port 0 takes any free port, which the test reads back with address(). The hook waits for
      // the server to listen, since there is no port before that.
      foreign.listen(0, done);
    });
  });
  after(() => foreign?.close());
  const site = useSite({ webRoot: GALLERY_BUILD, host: '127.0.0.1', port: 0 });

  const frameWith = async (page: Page, text: string): Promise<Frame> => {
    let found: Frame | undefined;
    await until(async () => {
      // The first frame is the app's own page, so the search begins with the one after it.
      for (const frame of page.frames().slice(1)) {
        // A frame may go while it is asked.
        const count = frame.getByText(text).count();
        // A frame that has gone makes the count fail, which is taken as 0, and the search goes on
        // with the others.
        if (await count.catch(() => 0)) found = frame;
      }
      return found;
    });
    return found as Frame;
  };

  it('shows every kind of page, and gives a hostile one nothing', async () => {
    const { page, complaints } = await site.visit({ path: '/?gallery=html' });
    for (const text of ['活动规则', '由脚本写入', '没有结尾的页面', '在线客服']) await frameWith(page, text);
    const hostile = await frameWith(page, 'app: refused');
    // The log is written bit by bit and messages come late. Read at once, it could lack a
    // "reached" that was still to come.
    await page.waitForTimeout(1000);
    const log = await hostile.locator('#log').innerText();
    assert.deepEqual(log.match(/\w+: refused/g), ['app: refused', 'storage: refused', 'cookies: refused']);
    assert.doesNotMatch(log, /reached|answer/);
    // Whoever knows the key to the app can say that the member has pressed a link.
    assert.doesNotMatch(await hostile.content(), /app_\w+/);

    const height = () =>
      page
        .locator('iframe')
        .last()
        .evaluate((frame) => frame.clientHeight);
    const before = await height();
    const { port } = foreign.address() as AddressInfo;
    // The frame leads itself to another host name and port than the app's, so the page that
    // follows is a foreign one in the same frame.
    await hostile.evaluate((address) => location.assign(address), `http://localhost:${port}/`);
    const follower = await frameWith(page, 'refused bridge');
    await page.waitForTimeout(1000);
    assert.doesNotMatch(await follower.locator('#log').innerText(), /reached|heard/);
    // Both the bridge and the channel ask for a height of 5000. An unchanged height shows that
    // neither was obeyed.
    assert.equal(await height(), before);
    assert.deepEqual(complaints, []);
  });

  it('opens marked links outside and others in their place', async () => {
    const { page } = await site.visit({ path: '/?gallery=html' });
    const text = await frameWith(page, '活动规则');
    // The wait begins before the click, or a tab that opens at once could be missed.
    const outside = page.context().waitForEvent('page');
    await text.getByText('在浏览器中打开').click();
    assert.match((await outside).url(), /\/service\/\?a=1$/);
    // Behind another tab the app's page hardly moves.
    await (await outside).close();
    pressAway(text.getByText('在此打开'));
    await page.locator(`iframe[src="${new URL('/service/', site.sandbox.url).href}"]`).waitFor();
  });
});

import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import { type Sandbox, startSandbox } from '../sandbox/startSandbox.ts';
import { SANDBOX_FOLDER } from '../scripts/build.mjs';
import { until } from './browser.ts';
import { keepQuiet } from './keepQuiet.ts';
import { startPhone } from './phone/startPhone.ts';

// What the operator's shell tells; on iOS inside a list.
const SITE = { code: 'jy88', s: 'c4a1f07e', sid: '1088', idc: 'A', isIntSite: 'true', lang: 'zh-CN' };
const PHONES = [
  { platform: 'android', siteConfig: SITE },
  { platform: 'ios', siteConfig: [SITE] },
];

describe('the phone bundles', () => {
  let sandbox: Sandbox;
  before(async () => {
    sandbox = await startSandbox({ port: 0 });
  });
  after(() => sandbox.close());

  for (const { platform, siteConfig } of PHONES) {
    it(`sign a member in and open a game on ${platform}`, async () => {
      sandbox.reset();
      keepQuiet(sandbox);
      const folder = `${SANDBOX_FOLDER}/${platform}`;
      const { screen, complaints, stop } = startPhone(platform, folder, sandbox.url, siteConfig);
      const shows = async (what: string, look: () => unknown = () => screen.texts().includes(what)) => {
        for (const end = Date.now() + 30_000; !look(); ) {
          assert.deepEqual(complaints, []);
          assert.ok(Date.now() < end, `${what} never came: ${screen.texts()}`);
          await new Promise((done) => setTimeout(done, 20));
        }
      };
      try {
        await shows('潜龙出海');
        screen.press('登录');
        await shows('the form', () => screen.find(({ props }) => props.placeholder === '请输入密码'));
        screen.type('请输入用户名', 'demo88');
        screen.type('请输入密码', 'demo8888');
        // An iPhone is shown bullets, Android draws them itself.
        const held = platform === 'ios' ? '••••••••' : 'demo8888';
        await shows('the typed password', () =>
          screen.find(
            ({ props }) => props.text === held && Boolean(props.secureTextEntry) === (platform !== 'ios'),
          ),
        );
        screen.press('登录');
        await shows('¥');
        screen.press('潜龙出海');
        await shows('the game', () => {
          const { newSource } = screen.find(({ name }) => name === 'RNCWebView')?.props ?? {};
          return (newSource as { uri?: string })?.uri?.startsWith(`${sandbox.url}play/?ticket=`);
        });
        // Android is told by other means.
        if (platform === 'ios') {
          await shows('the game without a status bar', () =>
            screen.find(({ props }) => props.statusBarHidden),
          );
        }
      } finally {
        stop();
      }
      assert.deepEqual(complaints, []);
    });
  }

  it('run from the beginning in the next window, where Android has kept the scripts of the last', async () => {
    const phone = startPhone('android', `${SANDBOX_FOLDER}/android`, sandbox.url, SITE);
    try {
      await until(() => phone.screen.texts().includes('潜龙出海'));
      assert.equal(phone.restarts(), 0);
      phone.reopen();
      await until(phone.restarts);
    } finally {
      phone.stop();
    }
    assert.deepEqual(phone.complaints, []);
  });
});

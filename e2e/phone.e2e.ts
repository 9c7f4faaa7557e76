/*
 * Runs the built Android and iOS bundles without a device, against one sandbox that all tests
 * share. The helper open starts a phone on a bundle and adds waiting and form filling to it; the
 * tests then press, type and draw by text and wait for what the screen shows. State passes between
 * two starts of the app only through the map given as stored. Each phone has to be stopped even
 * when a test fails, and what it complained of is compared with an empty list at the end.
 */
import assert from 'node:assert/strict';
import { after, before, describe, it } from 'node:test';
import { lobby } from '../sandbox/content/games/lobby.ts';
import { recommendedMatches } from '../sandbox/content/matches.ts';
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

/** Places of the gesture pad's points on a phone as wide as the sizes are written for. */
const PATTERN = [...'14789632'].map((point) => {
  // Point 8 has index 7, so it lies in column 1 and row 2, at 142.5 and 237.5. The points are 95
  // apart, and the first lies half of that from the edges.
  const index = Number(point) - 1;
  return [47.5 + 95 * (index % 3), 47.5 + 95 * Math.floor(index / 3)] as const;
});

describe('the phone bundles', () => {
  let sandbox: Sandbox;
  before(async () => {
    // Port 0 lets the system pick a free one; the phones learn it from the sandbox's url.
    sandbox = await startSandbox({ port: 0 });
  });
  after(() => sandbox.close());

  /** Opens the app; `stored` is what it has kept on the phone. */
  function open({ platform, siteConfig }: (typeof PHONES)[number], stored?: Map<string, string>) {
    const folder = `${SANDBOX_FOLDER}/${platform}`;
    const phone = startPhone(platform, folder, sandbox.url, siteConfig, undefined, stored);
    const { screen, complaints } = phone;
    const shows = async (what: string, look: () => unknown = () => screen.texts().includes(what)) => {
      // Looks again every 20 milliseconds for up to 30 seconds. Complaints are checked in each
      // round, so that a fault in the app is reported at once and not as a text that never came.
      for (const end = Date.now() + 30_000; !look(); ) {
        assert.deepEqual(complaints, []);
        assert.ok(Date.now() < end, `${what} never came: ${screen.texts()}`);
        await new Promise((done) => setTimeout(done, 20));
      }
    };
    const passwordField = () => screen.find(({ props }) => props.placeholder === '请输入密码');
    const fillIn = async (username: string, password: string) => {
      await shows('潜龙出海');
      screen.press('登录');
      await shows('the form', passwordField);
      screen.type('请输入用户名', username);
      screen.type('请输入密码', password);
      // An iPhone is shown bullets, Android draws them itself.
      const held = platform === 'ios' ? '•'.repeat(password.length) : password;
      // The typed text has to come back from React in the field's props before anything else is
      // pressed; until then the form may still hold the old value.
      await shows('the typed password', () =>
        screen.find(
          ({ props }) => props.text === held && Boolean(props.secureTextEntry) === (platform !== 'ios'),
        ),
      );
    };
    return { ...phone, shows, passwordField, fillIn };
  }

  for (const phone of PHONES) {
    it(`sign a member in and open a game on ${phone.platform}`, async () => {
      // The sandbox outlives the single test, so each one in this loop first undoes what the one
      // before has left in it.
      sandbox.reset();
      keepQuiet(sandbox);
      const { screen, complaints, stop, shows, fillIn } = open(phone);
      try {
        await fillIn('demo88', 'demo8888');
        screen.press('登录');
        await shows('the member’s games', () => screen.texts().includes('¥') && screen.button('潜龙出海'));
        screen.press('潜龙出海');
        await shows('the game', () => {
          const { newSource } = screen.find(({ name }) => name === 'RNCWebView')?.props ?? {};
          return (newSource as { uri?: string })?.uri?.startsWith(`${sandbox.url}play/?ticket=`);
        });
        // Android is told by other means.
        if (phone.platform === 'ios') {
          await shows('the game without a status bar', () =>
            screen.find(({ props }) => props.statusBarHidden),
          );
        }
      } finally {
        stop();
      }
      assert.deepEqual(complaints, []);
    });

    it(`open no other game or match than the one a finger went down on, on ${phone.platform}`, async () => {
      sandbox.reset();
      keepQuiet(sandbox);
      const stored = new Map<string, string>();
      const first = open(phone, stored);
      try {
        // Both lists have to be stored before the phone stops, or the second start would have no
        // old list to show.
        await first.shows('the lists that are kept', () => stored.has('gameList') && stored.has('matchList'));
      } finally {
        first.stop();
      }

      // The site's new lists take the places of last time's while the finger is down.
      const [hot, ...others] = lobby();
      const games = [{ ...hot, gameList: hot?.gameList?.reverse() }, ...others];
      const matches = recommendedMatches('sports').reverse();
      // The answers are queued before the app starts and come two seconds apart, in the order in
      // which the loop below holds a game and then a match.
      sandbox.next('/game-api/v5/navigation/gameList', { delay: 2000, body: { code: '0', data: games } });
      sandbox.next('/game-api/v5/content/sportRecommended', {
        delay: 4000,
        body: { code: '0', data: matches },
      });
      const { screen, complaints, shows, passwordField, stop } = open(phone, stored);
      try {
        for (const pressed of ['潜龙出海', '海鸥联']) {
          await shows(pressed, () => screen.button(pressed));
          const place = screen.button(pressed)?.tag;
          const lift = screen.hold(pressed);
          // The button with this text has another tag once the new list is drawn, so the finger
          // now rests where something else may lie.
          await shows('the new list', () => screen.button(pressed)?.tag !== place);
          lift();
          // A press that went through would bring a visitor the sign-in form, so half a second is
          // left for it to appear. The plain press after the loop shows that the form does come
          // for a real one.
          await new Promise((done) => setTimeout(done, 500));
          assert.ok(!passwordField(), `${pressed} gave its press away`);
        }
        // Visitors are asked to sign in first.
        screen.press('潜龙出海');
        await shows('the sign-in', passwordField);
      } finally {
        stop();
      }
      assert.deepEqual(complaints, []);
    });

    it(`remember a password on ${phone.platform}, and lock the member's money above all dialogs`, async () => {
      sandbox.reset();
      keepQuiet(sandbox);
      const stored = new Map<string, string>();
      const first = open(phone, stored);
      try {
        const { screen, shows, passwordField, fillIn, leaveAndReturn } = first;
        await fillIn('newbie1', 'newbie111');
        screen.press('记住密码');
        await shows('the tick', () =>
          screen.find(({ props }) => (props.accessibilityState as { checked?: boolean })?.checked),
        );
        screen.press('登录');
        await shows('the lobby', () => screen.texts().includes('¥') && !passwordField());
        screen.press('我的');
        await shows('清除缓存');
        screen.press('设置');
        await shows('锁屏手势');
        screen.press('锁屏手势');
        for (const order of ['请滑动绘制新手势', '请确认手势密码']) {
          await shows(order);
          screen.draw(order, PATTERN);
        }
        await shows('the settings', () => !screen.texts().includes('请确认手势密码'));
        screen.press('返回');
        await shows('the menu', () => !screen.texts().includes('锁屏手势'));

        // The bet is put straight into the sandbox's state, so that the member has a fresh stake
        // to claim a rebate on without playing.
        const bet = { id: 1, apiId: 21, gameId: 2101, stake: 100_000, won: 0, at: Date.now() };
        sandbox.state.members.named('newbie1')?.bets.unshift(bet);
        // The gesture has been set by now, and the second start below still asks for it: clearing
        // the cache must not remove the lock.
        screen.press('清除缓存');
        await shows('缓存已清除');
        // A toast leaves the page in reach.
        screen.press('时时返水');
        await shows('一键返水');
        // The delay makes the answer arrive after the app was left and reopened. The lock is then
        // up first, and the dialog that follows must still end up beneath it.
        sandbox.next('/mobile-api/v5/allPersonRecommend/checkRealTimeRakeback', { delay: 1000 });
        screen.press('一键返水');
        leaveAndReturn();
        await shows('请绘制解锁图案');
        assert.doesNotMatch(screen.texts(), /确认领取/);
        await shows('确认领取');
        // What is drawn last lies on top.
        assert.match(screen.texts(), /确认领取.*请绘制解锁图案/);
      } finally {
        first.stop();
      }
      assert.deepEqual(first.complaints, []);

      const { screen, complaints, shows, stop } = open(phone, stored);
      try {
        await shows('请绘制解锁图案');
        // The first four points, 1, 4, 7 and 8, are a wrong gesture, which uses up one try and
        // leaves four.
        screen.draw('请绘制解锁图案', PATTERN.slice(0, 4));
        await shows('手势错误，还可输入4次');
        screen.draw('请绘制解锁图案', PATTERN);
        await shows('the lobby', () => !screen.texts().includes('请绘制解锁图案'));
        // Nothing was typed since this start, so the balance shows that the stored sign-in was
        // enough.
        await shows('¥');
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
      // The count itself is the condition: zero keeps the wait going, and the first restart ends
      // it.
      await until(phone.restarts);
    } finally {
      phone.stop();
    }
    assert.deepEqual(phone.complaints, []);
  });
});

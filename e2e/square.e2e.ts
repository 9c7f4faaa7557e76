/*
 * Drives the square, where experts give tips and matches are listed, both as a visitor and as a
 * member. openSquare brings a test there, signed in or not, and hands over the phone; from there
 * each test presses its way on. What the app shows is compared with what the sandbox was asked or
 * has stored. Slow, failing or made-up answers are queued right before the press that calls for
 * them. The sandbox is reset after each test, as follows, comments and reports change it.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { atRest, passLogin, signIn, still } from './signIn.ts';
import { button } from './useAccounts.ts';

const MATCHES = '/info-api/matchEvent/list';
const PUBLISH = '/info-api/comment/publish';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name });
/** The first match of the schedule: when, in which league, and how it stands. */
const firstMatch = (page: Page) => page.getByRole('button', { name: / (VS|\d+ - \d+) / }).first();

describe('the square', () => {
  const site = useSite({ hasSquare: true });
  afterEach(() => site.sandbox.reset());

  // A member signs in from the lobby, before the square is opened. The wait at the end makes sure
  // that the square has its content when a test starts to press.
  async function openSquare(isMember: boolean) {
    const phone = await site.visit();
    if (isMember) await signIn(phone.page);
    await tab(phone.page, '广场').click();
    await phone.page.getByText('全部大神').waitFor();
    return phone;
  }

  it('shows a visitor experts and matches, and asks them to sign in for the rest', async () => {
    const { page, complaints } = await openSquare(false);
    await page.getByText('登录后可享受更多服务').waitFor();
    await button(page, '足球').click();
    // For a visitor the list of matches isn't even asked for: the press on football has sent
    // nothing.
    assert.deepEqual(site.sandbox.asked(MATCHES), []);
    await page
      .getByRole('button', { name: /数据猫/ })
      .first()
      .click();
    // The press on an expert has opened the sign-in, which passLogin needs to find open.
    await passLogin(page, 'demo88', 'demo8888');
    await tab(page, '广场').click();
    await page.getByRole('button', { name: / VS / }).first().waitFor();
    assert.deepEqual(complaints, []);
  });

  it('narrows the matches to a day, a sport and a league, and never shows those of an older question', async () => {
    const { page, complaints } = await openSquare(false);
    await tab(page, '赛程').click();
    await firstMatch(page).waitFor();
    // Meant for the basketball list alone: esports, pressed right after it, is answered at once.
    // So the older answer comes in last, when it could overwrite the newer list.
    site.sandbox.next(MATCHES, { delay: 2500 });
    await tab(page, '篮球').click();
    await tab(page, '电竞').click();
    await page
      .getByText(/城市射击公开赛|五人竞技冬季赛/)
      .first()
      .waitFor();
    // Longer than the delay of 2500, so the late basketball answer has arrived by the time the
    // list is checked.
    await page.waitForTimeout(3000);
    assert.equal(await page.getByRole('button', { name: /篮球|三人公开赛/ }).count(), 0);

    await page.getByRole('button', { name: /^\d\d-\d\d$/ }).click();
    await button(page, '昨天').click();
    await tab(page, '足球').click();
    await button(page, '筛选').click();
    const filter = page.getByRole('dialog');
    await filter.getByRole('checkbox', { name: '全选' }).click();
    await filter.getByRole('checkbox', { name: '群岛杯' }).click();
    // The two presses, on all leagues and then on one, must leave exactly one chosen.
    await filter.getByText('1个联赛').waitFor();
    await filter.getByRole('button', { name: '确定' }).click();
    // The end of the list has to be reached first; counted earlier, matches still to come would be
    // missed.
    await page.getByText('没有更多了').waitFor();
    const leagues = await page.getByText(/^\d\d-\d\d \d\d:\d\d/).allInnerTexts();
    // The number is needed besides the names: of an empty list, the check below would be true as
    // well.
    assert.equal(leagues.length, 3);
    assert.ok(leagues.every((text) => text.includes('群岛杯')));
    await firstMatch(page).click();
    await page.getByPlaceholder('请输入用户名').waitFor();
    assert.deepEqual(complaints, []);
  });

  it('lets a member follow an expert, read a tip and talk about it', async () => {
    const { page, complaints } = await openSquare(true);
    const { desk } = site.sandbox.state;
    await page
      .getByRole('button', { name: /数据猫/ })
      .first()
      .click();
    await page.getByRole('button', { name: '关注', exact: true }).click();
    await glimpse(page, '关注成功');
    await page.getByRole('button', { name: '已关注', exact: true }).waitFor();
    // The button alone could have changed on the phone only; here the sandbox has noted it, too.
    assert.ok(desk.has('demo88', 'expert2'));

    await page
      .getByRole('button', { name: /^(让球|大小|胜平负|半全场)/ })
      .first()
      .click();
    await page.frameLocator('iframe').getByText('方案思路').waitFor();
    // The same expert, and the page knows.
    await page.getByRole('button', { name: '已关注', exact: true }).last().waitFor();
    const comment = page.getByPlaceholder('请您发表聊天').last();
    // Refuses the first comment only. What was typed must survive that, so that a second press of
    // the same button sends it; the field is emptied once it has been accepted.
    site.sandbox.next(PUBLISH, { body: { code: '1', message: '发言过快' } });
    await comment.fill('好分析');
    await button(page, '发布').click();
    await glimpse(page, '发言过快');
    assert.equal(await comment.inputValue(), '好分析');
    await button(page, '发布').click();
    await glimpse(page, '评论成功');
    assert.equal(await comment.inputValue(), '');

    const own = page.getByRole('button', { name: /我 ： 好分析/ });
    await atRest(own);
    await own.click();
    await button(page, '举报').click();
    await page.getByRole('dialog').getByRole('button', { name: '广告' }).click();
    await page.getByRole('dialog').getByRole('button', { name: '确认' }).click();
    // The report takes a moment to reach the sandbox, so it is waited for rather than read at
    // once.
    await until(() => desk.reports.length === 1);
    await glimpse(page, '举报成功');
    assert.deepEqual(complaints, []);
  });

  it('asks again for an expert who has not come, and counts a comment on their page as well', async () => {
    const { page } = await openSquare(true);
    site.sandbox.next('/info-api/professor/info', { status: 500 });
    await page
      .getByRole('button', { name: /数据猫/ })
      .first()
      .click();
    await glimpse(page, '服务异常');
    const follow = page.getByRole('button', { name: '关注', exact: true });
    // Without the expert there is nobody to follow: the button must be missing until the retry has
    // brought them.
    assert.equal(await follow.count(), 0);
    await button(page, '重试').click();
    await follow.waitFor();

    /** Below the tip: how often it was read, talked about and liked, and its date. */
    const counts = page.getByRole('button', { name: /^[\d.]+[KW]?\s*\d+\s*[\d.]+[KW]?\s*\d\d-\d\d/ }).first();
    // The counts stand on lines of their own: from "1.2K", "7", "310" and "05-17" the second is
    // taken, which gives 7.
    const talked = async () => Number((await counts.innerText()).split('\n')[1]);
    const before = await talked();
    await counts.click();
    await page.getByPlaceholder('请您发表聊天').last().fill('好分析');
    await button(page, '发布').click();
    await glimpse(page, '评论成功');
    await page.getByRole('button', { name: '返回' }).last().click();
    // The page of the expert was loaded before the comment was made. Its number has to go up by
    // exactly one, from 7 to 8, though it may take a moment after the return.
    await until(async () => (await talked()) === before + 1);
  });

  it('answers a comment until the page is touched again, with a finger or a mouse', async () => {
    const { page, complaints } = await openSquare(true);
    await tab(page, '按爆料').click();
    await page
      .getByRole('button', { name: /^(让球|大小|胜平负|半全场)/ })
      .first()
      .click();
    const comments = page.getByRole('button', { name: / ： / });
    // Looks once and doesn't wait, so it can tell both that the answering has begun and that it is
    // over; until repeats it where a change is due.
    const isAnswering = () => page.getByText('回复', { exact: true }).isVisible();
    const description = page.frameLocator('iframe');
    await description.getByText('方案思路').waitFor();
    // A picture that loads late makes the description taller and would push the comments away from
    // under a press.
    await until(() =>
      description.locator('img').evaluate((picture) => (picture as HTMLImageElement).complete),
    );
    // Below a long description they are drawn once somebody comes near.
    await page.mouse.move(187, 300);
    // Turning the wheel yields nothing, which counts as not yet: each round scrolls 200 pixels
    // further, until at least two comments are there to be pressed.
    await until(async () => (await comments.count()) > 1 || page.mouse.wheel(0, 200));
    await atRest(comments.first());
    // The names are those of the methods called on each place. A round ends with the answering
    // over, so the mouse starts from the same state as the finger.
    for (const press of ['tap', 'click'] as const) {
      await comments.nth(0)[press]();
      await until(isAnswering);
      // Another comment only ends that; pressed once more, it is the one.
      await comments.nth(1)[press]();
      await until(async () => !(await isAnswering()));
      await comments.nth(1)[press]();
      await until(isAnswering);
      // Pressing the field is how the answer gets written, so unlike a press elsewhere it must not
      // end the answering.
      await page.getByPlaceholder('请您发表聊天').last()[press]();
      assert.ok(await isAnswering());
      // Pressed without the usual checks of whether the place is ready for it; what counts is that
      // a touch on the description ends the answering, too.
      await page.locator('iframe')[press]({ force: true });
      await until(async () => !(await isAnswering()));
    }
    await page.getByPlaceholder('请您发表聊天').last().fill('好分析');
    await button(page, '发布').click();
    await until(() => site.sandbox.asked(PUBLISH).length === 1);
    // The answering was ended before this comment, so it must not name whom it would have
    // answered. A field that wasn't sent becomes the text "undefined", which passes.
    assert.doesNotMatch(String(site.sandbox.asked(PUBLISH)[0]?.fields.replyTo), /fan/);
    assert.deepEqual(complaints, []);
  });

  it('lights the letter that was pressed until the leagues are moved, by the wheel too', async () => {
    const letters = [...'ABCDEFGHJKLMNPQRST'];
    // Three leagues for each of 18 letters make 54, enough for the list to scroll. The numbers
    // don't repeat: H, at place 7, has the leagues H0 to H2 with 21 to 23.
    const list = letters.flatMap((indexCode, place) =>
      [0, 1, 2].map((index) => ({
        leagueId: place * 3 + index,
        leagueName: `${indexCode}${index}`,
        indexCode,
      })),
    );
    const { page, complaints } = await openSquare(false);
    await tab(page, '赛程').click();
    // Queued with the schedule already open, since it is the filter that asks for the leagues.
    site.sandbox.next('/info-api/matchEventLeague/list', { body: { code: '0', data: { list } } });
    await button(page, '筛选').click();
    const filter = page.getByRole('dialog');
    /** Its button says it twice. */
    const lit = (letter: string) => filter.getByRole('button', { name: `${letter} ${letter}` });
    // While it isn't lit, the button is called by its letter once, so the exact name finds it.
    await filter.getByRole('button', { name: 'H', exact: true }).click();
    const league = filter.getByRole('checkbox', { name: 'H0' });
    // To point at it any earlier would move the leagues, too.
    await still(league);
    // The wheel further down turns whatever lies under the pointer, so the pointer has to be over
    // the leagues.
    await league.hover();
    // Leaves the light time to go out by mistake, from the pointer or from the end of the
    // scrolling, before it is checked.
    await page.waitForTimeout(1000);
    assert.ok(await lit('H').isVisible());
    await page.mouse.wheel(0, 3000);
    await until(async () => !(await lit('H').isVisible()));
    assert.deepEqual(complaints, []);
  });
});

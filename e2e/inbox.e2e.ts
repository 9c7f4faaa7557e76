/*
 * Takes a signed-in member through the inbox and the announcements, and holds what the screen
 * shows against the sandbox's mail and the requests it has received. The mail that open() returns
 * is the object the site itself changes, so the tests wait with until() for the site's side and
 * then for the counts on the tabs. With PICTURES set, the tests save screenshots on their way;
 * WIDTH runs them on a screen of another width.
 */
import assert from 'node:assert/strict';
import { afterEach, describe, it } from 'node:test';
import type { Page } from 'playwright-core';
import type { Member } from '../sandbox/state/Members.ts';
import { until, useSite } from './browser.ts';
import { glimpse } from './glimpses.ts';
import { openMine, signIn } from './signIn.ts';
import { button, choice, field } from './useAccounts.ts';

const NOTICES = '/mobile-api/v5/mineOrigin/getSiteSysNotice';
const GAME_NEWS = '/mobile-api/v5/mineOrigin/getGameNotice';
const SITE_NEWS = '/mobile-api/v5/mineOrigin/getSysNotice';

describe('the inbox', () => {
  const site = useSite();
  afterEach(() => site.sandbox.reset());

  // Only the start of the name has to match, so a count behind it does no harm.
  const tab = (page: Page, name: string) => page.getByRole('tab', { name: new RegExp(`^${name}`) });
  // A message is told from other buttons by its date: four digits, a dot, two digits, a dot, two
  // digits.
  const messages = (page: Page) => page.getByRole('button').filter({ hasText: /\d{4}\.\d\d\.\d\d/ });
  const shoot = async (page: Page, name: string) => {
    const folder = process.env.PICTURES;
    // Gives movements on the page a second to end before the picture. Without a folder, neither
    // the wait nor the picture happens.
    if (folder) await page.waitForTimeout(1000);
    if (folder) await page.screenshot({ path: `${folder}/${name}.png` });
  };

  async function open(
    entry: string | RegExp,
  ): Promise<{ page: Page; complaints: string[]; mail: Member['mail'] }> {
    const phone = await site.visit();
    if (process.env.WIDTH) {
      await phone.page.setViewportSize({ width: Number(process.env.WIDTH), height: 740 });
      // Starts the app again, so that it is laid out for the new width from the beginning.
      await phone.page.reload();
    }
    await signIn(phone.page);
    await openMine(phone.page, entry);
    await messages(phone.page).first().waitFor();
    return { ...phone, mail: (site.sandbox.state.members.named('demo88') as Member).mail };
  }

  it('is read, marked and emptied, and the counts follow', async () => {
    const { page, complaints, mail } = await open(/^收件箱/);
    await tab(page, '系统消息').filter({ hasText: '3' }).waitFor();
    await shoot(page, 'notices');
    await messages(page).first().click();
    await page.getByText('返水记录：').waitFor();
    await shoot(page, 'notice');
    await button(page, '关闭').click();
    // One of the three unread notices has been opened, so two are left.
    await tab(page, '系统消息').filter({ hasText: '2' }).waitFor();

    // The wheel turns whatever lies under the pointer, which therefore has to be over the list
    // first.
    await page.mouse.move(180, 400);
    await page.mouse.wheel(0, 4000);
    await until(() => site.sandbox.asked(NOTICES).some(({ fields }) => fields['paging.pageNumber'] === '2'));
    await button(page, '全部已读').click();
    await glimpse(page, '已标记为已读');
    await until(() => mail.unread.notices === 0);
    // With nothing unread the tab has no number at all, not a 0.
    await tab(page, '系统消息').filter({ hasNotText: /\d/ }).waitFor();

    await button(page, '全部删除').click();
    await button(page, '确认').click();
    await until(() => mail.notices.length < 30);
    assert.deepEqual(complaints, []);
  });

  it('takes a message to the site, and shows the answer as soon as it comes', async () => {
    const { page, complaints, mail } = await open(/^收件箱/);
    await tab(page, '我的消息').filter({ hasText: '1' }).waitFor();
    await tab(page, '发送消息').click();
    // Sent with nothing filled in, the form has to ask for a type first.
    await button(page, '发送').click();
    await page.getByText(/选择消息类型/).waitFor();
    await shoot(page, 'send');
    await choice(page, '类型：').click();
    await button(page, '确定').click();
    await field(page, '标题：').fill('请问活动时间');
    await field(page, '请输入内容').fill('周末加赠活动什么时候结束？谢谢。');
    await button(page, '发送').click();
    await glimpse(page, '发送成功');
    await shoot(page, 'sent');
    assert.equal(await field(page, '标题：').inputValue(), '');

    await tab(page, '我的消息').click();
    await messages(page).filter({ hasText: '请问活动时间' }).waitFor();
    // The site's answer raises the unread messages from 1 to 2. The tab is looked at only
    // afterwards, and has to follow without being opened again.
    await until(() => mail.unread.messages === 2);
    await tab(page, '我的消息').filter({ hasText: '2' }).waitFor();
    await shoot(page, 'mine');
    await messages(page).filter({ hasText: '请问活动时间' }).click();
    await page.getByText('站长回复').waitFor();
    await shoot(page, 'reply');
    assert.deepEqual(complaints, []);
  });

  it('has announcements beside it, by day and provider', async () => {
    const { page, complaints } = await open('最新公告');
    await shoot(page, 'games');
    await messages(page).first().click();
    await page.getByText('游戏公告详情').waitFor();
    await shoot(page, 'game');
    await button(page, '关闭').click();
    await choice(page, '类型').click();
    await shoot(page, 'providers');
    await button(page, '取消').click();

    await tab(page, '系统公告').click();
    await until(() => site.sandbox.asked(SITE_NEWS).length === 1);
    await messages(page).first().waitFor();
    await shoot(page, 'site');
    await button(page, '搜索').click();
    // Opening the tab asked once and the search asks a second time.
    await until(() => site.sandbox.asked(SITE_NEWS).length === 2);
    await tab(page, '游戏公告').click();
    // The first request came with the page and the second with the return to this tab. The choice
    // of provider that was cancelled adds none.
    await until(() => site.sandbox.asked(GAME_NEWS).length === 2);
    assert.deepEqual(complaints, []);
  });
});

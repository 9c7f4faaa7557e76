import assert from 'node:assert/strict';
import { describe, it } from 'node:test';
import { skip, useSite } from './browser.ts';

describe('starting the app', { skip }, () => {
  const site = useSite();

  it('chooses a line, shows the advertisement with its countdown and arrives at the main screen', async () => {
    const { page, complaints } = await site.visit();
    await page.getByText('正在为您获取线路，请稍候...').waitFor();
    await page.getByText('线路检测成功，正在进入中...').waitFor();
    await page.getByText('3后跳过').waitFor();
    await page.getByText('1后跳过').waitFor();
    await page.getByRole('heading', { name: '主页' }).waitFor();
    assert.deepEqual(complaints, []);
  });

  it('skips the advertisement, and opens the main screen once', async () => {
    const { page } = await site.visit();
    await page.getByText('0后跳过').click();
    await page.getByRole('heading', { name: '主页' }).waitFor();
    await page.waitForTimeout(2500);
    assert.equal(await page.getByRole('heading', { name: '主页' }).count(), 1);
  });
});

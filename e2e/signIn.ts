import type { Page } from 'playwright-core';

/** From now on whatever pops up over the lobby is closed, as a member would. Gives the end of that. */
export async function closePopups(page: Page): Promise<() => Promise<void>> {
  const closeButton = page.getByRole('dialog').getByRole('button', { name: '关闭' }).last();
  // One that is leaving already has no button to press any more.
  const press = () => closeButton.click({ timeout: 1000 }).catch(() => undefined);
  await page.addLocatorHandler(closeButton, press, { noWaitAfter: true });
  return () => page.removeLocatorHandler(closeButton);
}

/** Signs in from the lobby, and waits until it shows the member's balance. */
export async function signIn(page: Page, username = 'demo88', password = 'demo8888'): Promise<void> {
  const press = page.getByRole('button', { name: '登录', exact: true });
  const leavePopups = await closePopups(page);
  await press.first().click();
  // The sign-in may be a dialog with such a button too.
  await leavePopups();
  await page.getByPlaceholder('请输入用户名').fill(username);
  await page.getByPlaceholder('请输入密码').fill(password);
  await press.last().click();
  await page.getByRole('button', { name: '我的' }).filter({ hasText: '¥' }).waitFor();
}

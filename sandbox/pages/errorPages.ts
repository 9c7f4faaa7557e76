/*
 * Builds the pages for turned-away visitors, keyed by path. Each entry is a function, so the
 * visitor's address and the expected end of maintenance are filled in on each request.
 */
import { SUPPORT_MAIL, sitePage } from './sitePage.ts';

const facts = (rows: Record<string, string>) =>
  `<dl class="facts">${Object.entries(rows)
    .map(([name, value]) => `<div><dt>${name}</dt><dd>${value}</dd></div>`)
    .join('')}</dl>`;

/**
 * Milliseconds, so that `clock` can count in hours. At 10:20 UTC, `clock(1)` takes 10.33 + 1 + 8 =
 * 19.33, rounds up to 20 and shows 20:00 (GMT+8). The 8 is added by hand because `toISOString`
 * prints UTC.
 */
const HOUR = 3_600_000;

/** The full hour after this many hours, on the site's own clock. */
const clock = (hours: number) =>
  `${new Date(Math.ceil(Date.now() / HOUR + hours + 8) * HOUR).toISOString().slice(11, 16)} (GMT+8)`;

/** What a visitor sees whom the site turns away, by path. `address` is the visitor's. */
export const errorPages: Record<string, (address: string) => string> = {
  '/__error_/605.html': (address) =>
    sitePage(
      '访问受限',
      `<img src="/fserver/files/page/region.webp" alt="">
      <h1>您所在的地区暂未开放</h1>
      <p>根据当地规定，本站无法为您当前的网络地址提供服务。若您认为这是误判，请把下方信息发给客服。</p>
      <p class="english">This site is not available in your region. If you think this is a mistake, send the details below to our support.</p>
      ${facts({ 当前地址: address, 错误代码: '605', 客服邮箱: SUPPORT_MAIL })}
      <a class="button" href="/service/">联系在线客服</a>`,
    ),
  '/__error_/607.html': () =>
    sitePage(
      '系统维护',
      `<img src="/fserver/files/page/maintenance.webp" alt="">
      <h1>系统维护中，马上回来</h1>
      <p>我们正在升级服务器，期间暂停登录与游戏。您的余额与注单均已妥善保存。</p>
      <p class="english">We are upgrading our servers. Your balance and bets are safe; please come back soon.</p>
      ${facts({ 预计恢复: clock(1), 错误代码: '607', 客服邮箱: SUPPORT_MAIL })}
      <a class="button" href="/service/">联系在线客服</a>`,
    ),
};

/*
 * Shows the text messages the site has sent, in the order of the sent list, with the code of each
 * set large. The page reloads itself every 3 seconds through a meta refresh, so new messages
 * appear without a script.
 */
import type { TextMessages } from '../state/TextMessages.ts';
import { escapeHtml } from './escapeHtml.ts';
import { sitePage } from './sitePage.ts';

/**
 * Gives the time of day without a date, and is built once for all requests.
 */
const time = new Intl.DateTimeFormat('zh-CN', { timeStyle: 'medium' });

/** Every phone's messages: the site has no other way to send them. */
export function smsPage({ sent }: TextMessages): string {
  // Area code and number are joined before escaping, so both are covered by one call.
  const messages = sent.map(
    ({ areaCode, number, code, text, sentAt }) =>
      `<li><b>${escapeHtml(`${areaCode} ${number}`)}</b><time>${time.format(sentAt)}</time><p>${escapeHtml(text)}</p><output>${code}</output></li>`,
  );
  return sitePage(
    '短信',
    `<meta http-equiv="refresh" content="3">
    <style>main { justify-content: flex-start } ul { list-style: none; padding: 0; margin-top: 12px }
      li { position: relative; margin-top: 12px; padding: 14px 16px; border-radius: 16px; background: #ffffff1c; text-align: left }
      b { color: #fff } time { float: right; opacity: .7; font-size: 13px }
      output { display: block; margin-top: 8px; font: 600 26px/1.2 ui-monospace, monospace; letter-spacing: 6px; color: #ffd773 }</style>
    <h1>短信收件箱</h1><p>发往任何手机号的短信都显示在这里，每 3 秒刷新。</p>
    <p class="english">Messages to any phone arrive here.</p>
    ${messages.length ? `<ul>${messages.join('')}</ul>` : '<p style="margin-top:40px;opacity:.7">暂时没有短信</p>'}`,
  );
}

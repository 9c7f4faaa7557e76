/*
 * Renders one bet as a complete HTML page in the visitor's language. The bet is looked up among
 * the member's own, then its amounts, time and state are turned into texts and placed in the
 * shared page frame. Without a match, the same frame carries a short notice instead.
 */
import { betRow } from '../api/records.ts';
import { currencies } from '../content/currencies.ts';
import { picture } from '../content/files.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteOffset } from '../state/siteDay.ts';
import { escapeHtml } from './escapeHtml.ts';

const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  body { padding: 16px; font: 14px/1.6 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif; color: #1b2b52 }
  article { max-width: 480px; margin: auto; overflow: hidden; border-radius: 16px; background: #fff; box-shadow: 0 4px 18px #0a1c5226 }
  header { display: flex; align-items: center; gap: 14px; padding: 16px; background: #edf3ff }
  header img { width: 72px; height: 72px; border-radius: 12px; object-fit: cover }
  h1 { font-size: 18px; line-height: 1.3 } header p, dt { color: #5a6a8f }
  .sum { padding: 18px 16px 10px; text-align: center } .sum b { display: block; font-size: 30px; line-height: 1.3 }
  .won { color: #13834f } .lost { color: #c62a35 }
  dl { padding: 6px 16px 16px } dl div { display: flex; justify-content: space-between; gap: 16px; padding: 9px 0; border-top: 1px solid #e6ecf8 }
  dd { text-align: right; overflow-wrap: anywhere }
  .none { padding: 80px 16px; text-align: center }`;

/** One bet as the site shows it inside the app. Whoever didn't place it sees none. */
export function betPage(
  id: string | null,
  language: string | null,
  member: Member | undefined,
  state: SiteState,
) {
  const locale = language ?? undefined;
  const tell = (chinese: string, english: string) => say(locale, chinese, english);
  // `title` and `content` go into the markup as they are, so callers escape what they pass.
  const page = (title: string, content: string) => `<!doctype html>
<html lang="${tell('zh-CN', 'en')}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${title}</title>
<link rel="icon" href="/fserver/files/site/icon.webp">
<style>${STYLE}</style>
${content}
</html>
`;
  // Without a member, or with a `null` id, nothing matches, and the visitor gets the same notice
  // as for an unknown id.
  const bet = member?.bets.find((entry) => String(entry.id) === id);
  if (!bet) {
    const text = tell('注单不存在', 'There is no such bet');
    return page(text, `<article class="none">${text}</article>`);
  }
  // The sign follows the site's present currency setting, so switching it changes how older bets
  // are shown too.
  const { sign } = currencies[state.settings.currency];
  const row = betRow(bet, locale);
  const name = escapeHtml(row.gameName ?? '');
  // `toISOString` prints UTC, so the offset is added beforehand to make it show the site's clock.
  // The cut at 19 characters drops the milliseconds and the `Z`.
  const time = new Date(bet.at + siteOffset(state)).toISOString().slice(0, 19).replace('T', ' ');
  // The net result: a stake of 100 with 250 won gives +150, and with nothing won −100. Getting
  // exactly the stake back gives 0, which is shown with a plus and styled as won.
  const result = bet.won - bet.stake;
  const outcome = bet.isOpen
    ? `<b>${tell('等待开奖', 'Still open')}</b>`
    : `<b class="${result < 0 ? 'lost' : 'won'}">${result < 0 ? '−' : '+'}${sign}${asAmount(Math.abs(result))}</b>`;
  const states = {
    pending_settle: tell('未结算', 'Unsettled'),
    cancel: tell('取消订单', 'Cancelled'),
    settle: tell('已结算', 'Settled'),
  };
  // The rows appear in the order written here. The payout is the full amount won, stake not
  // deducted, unlike the result above; an open bet shows dashes instead.
  const lines = {
    [tell('注单号', 'Bet no.')]: bet.id,
    [tell('投注时间', 'Time')]: time,
    [tell('投注额', 'Stake')]: `${sign}${asAmount(bet.stake)}`,
    [tell('派彩', 'Payout')]: bet.isOpen ? '--' : `${sign}${asAmount(bet.won)}`,
    [tell('状态', 'State')]: states[row.orderState as keyof typeof states],
  };
  return page(
    name,
    `<article><header><img src="${picture(`game/${bet.gameId}`)}" alt=""><div><h1>${name}</h1><p>${escapeHtml(row.apiName ?? '')}</p></div></header>
<p class="sum">${tell('输赢', 'Result')}${outcome}</p>
<dl>${Object.entries(lines)
      .map(([label, value]) => `<div><dt>${label}</dt><dd>${value}</dd></div>`)
      .join('')}</dl></article>`,
  );
}

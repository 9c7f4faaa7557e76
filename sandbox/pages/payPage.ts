/*
 * Builds two HTML pages that open outside the app: a checkout for one order, and a shop for coins
 * or wallet top-ups. Each looks up its ticket and shows an expired page when that leads nowhere.
 * Otherwise it draws a card whose buttons carry their address, parameters and success text in data
 * attributes. One shared script posts a pressed button's data with the ticket and shows either
 * that success text or the answer's message. The language is bound once into a tell function,
 * which is handed to every helper that produces text.
 */
import { PACKS } from '../api/payments.ts';
import { currencies } from '../content/currencies.ts';
import { channels } from '../content/money/channels.ts';
import { say } from '../content/say.ts';
import { asAmount, type Cents } from '../state/money.ts';
import type { OrderStatus } from '../state/Orders.ts';
import type { SiteState } from '../state/SiteState.ts';
import { escapeHtml } from './escapeHtml.ts';
import { sitePage } from './sitePage.ts';

const STYLE = `<style>
  .card { padding: 26px 22px; border-radius: 22px; background: #fff; color: #1b2b52; text-align: center }
  .card img { width: 60px } .card h1 { color: #1b2b52; font-size: 20px; margin: 10px 0 2px }
  .card strong { display: block; margin: 8px 0 14px; font-size: 36px; line-height: 1.2 }
  .card dl { border-top: 1px solid #e6ecf8; padding-top: 12px; text-align: left }
  .card dl div { display: flex; justify-content: space-between; gap: 16px; padding: 3px 0 } .card dd { color: #1b2b52 }
  button { display: block; width: 100%; margin-top: 14px; padding: 11px; border: 0; border-radius: 26px; cursor: pointer;
    font: inherit; font-size: 16px; font-weight: 600; color: #7a3b00; background: linear-gradient(#ffeeb0, #ffc24a) }
  button.plain { color: #4a5f92; background: #edf2fc } button:disabled { opacity: .5 }
  .note { margin-top: 10px; font-size: 13px; opacity: .72 }
  .packs { display: grid; grid-template-columns: 1fr 1fr; gap: 0 12px }
  output { display: block; margin-top: 12px; min-height: 24px; color: #13a167; font-weight: 600 } output.bad { color: #d32f3a }
</style>`;

/** Which language the page speaks: that of the app which opened it. */
const speaker = (language: string | null) => (chinese: string, english: string) =>
  say(language ?? undefined, chinese, english);
type Tell = ReturnType<typeof speaker>;

/** Sends what a button says, and shows what came of it. */
const script = (tell: Tell) => `<script>
  const output = document.querySelector('output');
  for (const button of document.querySelectorAll('button')) {
    button.onclick = async () => {
      const buttons = document.querySelectorAll('button');
      for (const other of buttons) other.disabled = true;
      const ticket = new URLSearchParams(location.search).get('ticket');
      const locale = '${tell('zh_CN', 'en_US')}';
      const answer = await fetch(button.dataset.to, { method: 'POST', body: new URLSearchParams({ ticket, locale, ...button.dataset }) })
        .then((response) => response.json()).catch(() => ({ message: '${tell('网络不稳定，请再试一次', 'No connection: please try again')}' }));
      output.className = answer.code === '0' ? '' : 'bad';
      output.textContent = answer.code === '0' ? button.dataset.done : answer.message;
      if (answer.code !== '0' || 'again' in button.dataset) for (const other of buttons) other.disabled = false;
    };
  }
</script>`;

/**
 * Here tell picks the page's language code rather than a text, so the html element agrees with the
 * words on the page.
 */
const page = (tell: Tell, title: string, content: string) => sitePage(title, content, tell('zh-CN', 'en'));

/**
 * Shown when a ticket finds no order or visit, and also when an order's payment method is not in
 * the channel list.
 */
const gone = (tell: Tell) =>
  page(
    tell,
    tell('支付', 'Payment'),
    `<h1>${tell('页面已过期', 'This page is out of date')}</h1>
    <p>${tell('请返回 App 重新提交。', 'Please start again in the app.')}</p>`,
  );

/**
 * Only the whole part goes through number formatting; the cents stay text, so a trailing zero
 * survives. An amount text of 1234.50 is split into 1234 and 50 and comes out as 1,234.50 behind
 * the currency sign.
 */
const money = (sum: Cents, { settings }: SiteState) => {
  const [whole = '', cents = ''] = asAmount(sum).split('.');
  return `${currencies[settings.currency].sign}${Number(whole).toLocaleString('en-US')}.${cents}`;
};

/**
 * A settled order shows just its result, so reloading the page offers no second decision. Any
 * status other than success or failure gets the two buttons.
 */
function stateOf(status: OrderStatus, tell: Tell): string {
  const paid = tell('支付成功，请返回 App', 'Paid: please go back to the app');
  const refused = tell('支付已取消', 'Not paid');
  if (status === 'success') return `<output>${paid}</output>`;
  if (status === 'failure') return `<output class="bad">${refused}</output>`;
  // Both buttons post to one address and data-paid tells them apart. Neither has data-again, so
  // after an answer with code 0 the script leaves them disabled; any other answer, or a failed
  // request, enables them for another try.
  return `<button data-to="/pay/settle.html" data-paid="true" data-done="${paid}">${tell('确认支付', 'Pay')}</button>
    <button class="plain" data-to="/pay/settle.html" data-paid="false" data-done="${refused}">${tell('支付失败', "Don't pay")}</button><output></output>`;
}

/** Stands in for the page of a payment company: whoever presses the button has paid, or has not. */
export function payPage(ticket: string | null, language: string | null, state: SiteState): string {
  const tell = speaker(language);
  const order = state.orders.paidAt(ticket);
  // Without an order the search is for undefined, and the optional chaining below carries the miss
  // on, so one check can cover order, channel and method.
  const channel = channels.find(({ code }) => code === order?.channel);
  const method = channel?.methods.find(({ id }) => id === order?.method);
  if (!order || !method) return gone(tell);
  // The translated labels are the keys, and the rows appear in the order written here. Two labels
  // with the same text would merge into one row.
  const facts = {
    [tell('商户', 'Paid to')]: tell('鲸屿科技', 'Whalisle Ltd'),
    [tell('订单号', 'Order')]: order.no,
  };
  // A method's name is a Chinese and English pair, spread into tell as its two arguments.
  return page(
    tell,
    tell('收银台', 'Checkout'),
    `${STYLE}<div class="card"><img src="/fserver/files/deposit/${method.picture}.webp" alt="">
      <h1>${tell(...method.name)}</h1><strong>${money(order.sum, state)}</strong>
      <dl>${Object.entries(facts)
        .map(([name, value]) => `<div><dt>${name}</dt><dd>${value}</dd></div>`)
        .join('')}</dl>
      ${stateOf(order.status, tell)}</div>
    <p class="note">${tell('模拟支付，不涉及真实资金：请选择支付结果。', 'No real money moves here: choose how the payment ends.')}</p>${script(tell)}`,
  );
}

/** Where members buy coins, or top up their wallet, outside the app. */
export function shopPage(ticket: string | null, language: string | null, state: SiteState): string {
  const tell = speaker(language);
  const visit = state.shop.at(ticket);
  if (!visit) return gone(tell);
  // Anything that is not coins is treated as a wallet top-up, in the title, labels and picture
  // alike.
  const isCoins = visit.sells === 'coins';
  const { worth } = currencies[state.settings.currency];
  const title = isCoins ? tell('购买平台币', 'Buy coins') : tell('极速充值中心', 'Fast top-up');
  const packs = PACKS.map((sum) => {
    // Coin packs show their plain number, while top-ups are scaled by the currency's worth and
    // turned into cents. With a worth of 20, a pack of 50 is 50 × 100 × 20 = 100,000 cents, shown
    // as 1,000.00.
    const label = isCoins ? tell(`${sum} 枚`, `${sum} coins`) : money(sum * 100 * worth, state);
    const done = tell(`已到账 ${label}`, `${label} have arrived`);
    // data-again makes the script enable the buttons after a success too, so a member can buy
    // several packs in a row. data-sum is the bare pack number, not the scaled amount on the
    // label, so whatever receives it must apply the worth itself.
    return `<button data-to="/shop/buy.html" data-again data-sum="${sum}" data-done="${done}">${label}</button>`;
  });
  return page(
    tell,
    title,
    `${STYLE}<div class="card"><img src="/fserver/files/deposit/${isCoins ? 'ownCoin' : 'fast'}.webp" alt="">
      <h1>${title}</h1><p>${tell('会员', 'Member')} ${escapeHtml(visit.member.username)}</p>
      <div class="packs">${packs.join('')}</div><output></output></div>
    <p class="note">${tell('点击即购买，不涉及真实资金。', 'One press buys it. No real money moves here.')}</p>${script(tell)}`,
  );
}

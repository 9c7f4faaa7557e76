import { PACKS } from '../api/payments.ts';
import { currencies } from '../content/currencies.ts';
import { channels } from '../content/money/channels.ts';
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
  .packs { display: grid; grid-template-columns: 1fr 1fr; gap: 0 12px }
  output { display: block; margin-top: 12px; min-height: 24px; color: #13a167; font-weight: 600 } output.bad { color: #d32f3a }
</style>`;

/** Sends what a button says, and shows what came of it. */
const SCRIPT = `<script>
  const output = document.querySelector('output');
  for (const button of document.querySelectorAll('button')) {
    button.onclick = async () => {
      const buttons = document.querySelectorAll('button');
      for (const other of buttons) other.disabled = true;
      const ticket = new URLSearchParams(location.search).get('ticket');
      const answer = await fetch(button.dataset.to, { method: 'POST', body: new URLSearchParams({ ticket, ...button.dataset }) })
        .then((response) => response.json()).catch(() => ({ message: '网络不稳定，请再试一次 / No connection' }));
      output.className = answer.code === '0' ? '' : 'bad';
      output.textContent = answer.code === '0' ? button.dataset.done : answer.message;
      if (answer.code !== '0' || 'again' in button.dataset) for (const other of buttons) other.disabled = false;
    };
  }
</script>`;

const GONE =
  '<h1>页面已过期</h1><p>请返回 App 重新提交。</p><p class="english">Please start again in the app.</p>';

const money = (sum: Cents, { settings }: SiteState) => {
  const [whole = '', cents = ''] = asAmount(sum).split('.');
  return `${currencies[settings.currency].sign}${Number(whole).toLocaleString('en-US')}.${cents}`;
};

const STATES: Record<OrderStatus, string> = {
  pending: `<button data-to="/pay/settle.html" data-paid="true" data-done="支付成功，请返回 App / Paid">确认支付</button>
    <button class="plain" data-to="/pay/settle.html" data-paid="false" data-done="支付已取消 / Not paid">支付失败</button><output></output>`,
  success: '<output>支付成功，请返回 App / Paid</output>',
  failure: '<output class="bad">支付已取消 / Not paid</output>',
};

/** Stands in for the page of a payment company: whoever presses the button has paid, or has not. */
export function payPage(ticket: string | null, state: SiteState): string {
  const order = state.orders.paidAt(ticket);
  const channel = channels.find(({ code }) => code === order?.channel);
  const method = channel?.methods.find(({ id }) => id === order?.method);
  if (!order || !method) return sitePage('支付', GONE);
  return sitePage(
    '收银台',
    `${STYLE}<div class="card"><img src="/fserver/files/deposit/${method.picture}.webp" alt="">
      <h1>${method.name[0]}</h1><strong>${money(order.sum, state)}</strong>
      <dl><div><dt>商户</dt><dd>鲸屿科技</dd></div><div><dt>订单号</dt><dd>${order.no}</dd></div></dl>
      ${STATES[order.status]}</div>
    <p class="english">No real money moves here: choose how the payment ends.</p>${SCRIPT}`,
  );
}

/** Where members buy coins, or top up their wallet, outside the app. */
export function shopPage(ticket: string | null, state: SiteState): string {
  const visit = state.shop.at(ticket);
  if (!visit) return sitePage('充值', GONE);
  const isCoins = visit.sells === 'coins';
  const { worth } = currencies[state.settings.currency];
  const title = isCoins ? '购买平台币' : '极速充值中心';
  const packs = PACKS.map((sum) => {
    const label = isCoins ? `${sum} 枚` : money(sum * 100 * worth, state);
    return `<button data-to="/shop/buy.html" data-again data-sum="${sum}" data-done="已到账 ${label}">${label}</button>`;
  });
  return sitePage(
    title,
    `${STYLE}<div class="card"><img src="/fserver/files/deposit/${isCoins ? 'ownCoin' : 'fast'}.webp" alt="">
      <h1>${title}</h1><p>会员 ${escapeHtml(visit.member.username)}</p>
      <div class="packs">${packs.join('')}</div><output></output></div>
    <p class="english">One press buys it. No real money moves here.</p>${SCRIPT}`,
  );
}

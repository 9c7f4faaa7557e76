/*
 * Draws the console from which the site is set up and members' orders and events are handled. Each
 * section is a function from the site's state to HTML, and sandboxPage joins them. Nothing is
 * changed here: every control is a plain form that posts back to the page's own address, and the
 * field names and values tell the receiver what to do. Drawing the page again from the state is
 * what makes a change visible.
 */
import { demoMembers } from '../content/demoMembers.ts';
import { channels } from '../content/money/channels.ts';
import { asAmount } from '../state/money.ts';
import type { Order } from '../state/Orders.ts';
import type { SiteState } from '../state/SiteState.ts';
import { controls } from './controls.ts';
import { escapeHtml } from './escapeHtml.ts';
import { happenings } from './happenings.ts';
import { sitePage } from './sitePage.ts';

const STYLE = `<style>
  main { justify-content: flex-start; max-width: 560px }
  section { margin-top: 22px; padding: 16px 18px; border-radius: 18px; background: #ffffff1c; text-align: left }
  h2 { font-size: 17px; color: #fff; margin-bottom: 8px }
  label, .row { display: flex; justify-content: space-between; align-items: center; gap: 16px; padding: 7px 0 }
  select, input, button { font: inherit; padding: 7px 12px; border: 0; border-radius: 10px; color: #0a1c52; background: #eaf2ff }
  button { cursor: pointer; color: #7a3b00; background: linear-gradient(#ffeeb0, #ffc24a); font-weight: 600 }
  .buttons { display: flex; flex-wrap: wrap; gap: 8px; margin: 8px 0 }
  code { color: #ffd773; font: 14px ui-monospace, monospace } small { display: block; opacity: .75 }
  nav { display: flex; justify-content: center; flex-wrap: wrap; gap: 10px; margin-top: 12px }
  nav a { padding: 7px 16px; border-radius: 20px; color: #fff; background: #ffffff24; text-decoration: none }
</style>`;

/**
 * There is no submit button: changing any select submits the form, which posts the values of all
 * the controls and not just the changed one.
 */
function settingsForm(state: SiteState): string {
  const rows = controls.map((control) => {
    // Compared strictly with the choice values, so read must return the same type they have. If
    // none matches, the browser shows the first choice as if it were set.
    const chosen = control.read(state);
    const options = control.choices.map(
      ([value, label]) => `<option value="${value}"${value === chosen ? ' selected' : ''}>${label}</option>`,
    );
    return `<label>${control.label}<select name="${control.name}">${options.join('')}</select></label>`;
  });
  return `<section><h2>站点设置</h2><form method="post" onchange="this.submit()">${rows.join('')}</form>
    <small>改动立即生效；App 在重新打开或下拉刷新后读取。</small></section>`;
}

function accounts({ members }: SiteState): string {
  const rows = demoMembers.map(({ username, password, purpose, currency }) => {
    // A demo account that has no member in the state is listed with a balance of 0.
    const balance = members.named(username)?.balance ?? 0;
    // Accounts with a currency get a form of their own, so the press posts the currency and no
    // other setting.
    const change = currency
      ? `<form method="post"><button name="currency" value="${currency}">站点改用 ${currency}</button></form>`
      : '';
    return `<div class="row"><span><code>${username}</code> / <code>${password}</code><small>${escapeHtml(purpose)}</small></span><span>${asAmount(balance)}${change}</span></div>`;
  });
  return `<section><h2>试用账号</h2>${rows.join('')}</section>`;
}

/**
 * Orders past the first 30 in the list are not drawn, so they cannot be decided from this page.
 */
const ORDERS_SHOWN = 30;
/**
 * Indexed by an order's status, so a new status needs a label here.
 */
const STATES = { pending: '待处理', success: '成功', failure: '失败' };

/**
 * The kind decides which fields an order has: withdrawals carry their way, deposits a channel code
 * that is looked up for its Chinese name.
 */
const titleOf = (order: Order) =>
  order.kind === 'withdrawals'
    ? `提款 · ${order.way}`
    : `存款 · ${channels.find(({ code }) => code === order.channel)?.name[0]}`;

/** Deposits and withdrawals, to be decided here as the site's staff would. */
function orders({ orders: { all } }: SiteState): string {
  const rows = all.slice(0, ORDERS_SHOWN).map((order) => {
    const { no, member, status, sum, kind } = order;
    // The kind is tested first because the problem is read only from deposits.
    const problem = kind === 'deposit' && order.problem ? `<small>${escapeHtml(order.problem)}</small>` : '';
    // One form surrounds all the rows. A browser posts only the pressed button, so its name gives
    // the decision and its value the order number. Settled orders show their status instead.
    const buttons =
      status === 'pending'
        ? `<span class="buttons"><button name="approve" value="${no}">通过</button><button name="refuse" value="${no}">拒绝</button></span>`
        : STATES[status];
    return `<div class="row"><span><b>${titleOf(order)}</b> ${asAmount(sum)}<small>${escapeHtml(member.username)} · ${no}</small>${problem}</span>${buttons}</div>`;
  });
  const list = rows.length
    ? rows.join('')
    : '<small>还没有订单。在 App 里存款或提款后，订单会出现在这里。</small>';
  return `<section><h2>存款与提款订单</h2><form method="post">${list}</form></section>`;
}

/** Buttons for what happens to one member. */
function events({ members }: SiteState, chosen: string): string {
  // The latest sign-in comes first. When no username is chosen, no option is marked and the
  // browser preselects that member. A signedInAt of 0 sorts last and gets no dot.
  const names = members
    .all()
    .sort((one, other) => other.signedInAt - one.signedInAt)
    .map(
      ({ username, signedInAt }) =>
        `<option value="${username}"${username === chosen ? ' selected' : ''}>${username}${signedInAt ? ' ●' : ''}</option>`,
    );
  // The reset button at the foot of the page posts the same action field, so a happening with the
  // key reset could not be told from it by that field.
  const buttons = Object.entries(happenings).map(
    ([name, { label }]) => `<button name="action" value="${name}">${label}</button>`,
  );
  // The select and the buttons share a form, so each press sends the member along with the action.
  return `<section><h2>让事情发生</h2><form method="post"><label>会员<select name="username">${names.join('')}</select></label>
    <div class="buttons">${buttons.join('')}</div></form><small>● 曾登录。推送只到达正在打开的 App。</small></section>`;
}

/** Where a person sets up the site and makes things happen on it. */
export const sandboxPage = (state: SiteState, username = ''): string =>
  sitePage(
    '控制台',
    `${STYLE}<h1>沙盒控制台</h1><p class="english">Set up the site and make things happen.</p>
    <nav><a href="/">打开 App</a><a href="/sms">短信收件箱</a><a href="/service/">在线客服</a></nav>
    ${orders(state)}${events(state, username)}${accounts(state)}${settingsForm(state)}
    <section><h2>重新开始</h2><form class="row" method="post"><span>清除所有会员、余额与设置</span><button name="action" value="reset">重置站点</button></form></section>`,
  );

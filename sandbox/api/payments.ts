/*
 * Moves money for pages that live outside the app: transfers into diamonds, the settling of
 * deposit orders and purchases in the shop. Transfers know the member from the call, while
 * settling and buying go by a ticket that leads to an order or a shop visit. The ledger counts in
 * hundredths.
 */
import { currencies } from '../content/currencies.ts';
import { credit, tellBalance } from '../state/credit.ts';
import { asAmount, fromAmount } from '../state/money.ts';
import { DIAMOND_RATE } from './depositChannels.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

/** What the shop sells at a time, in yuan or coins. */
export const PACKS = [100, 300, 500, 1000];

/** What the pages outside the app do with the member's money, and the coin wallet that one of them fills. */
export const payments: ApiTable = {
  /** The live server has answers of its own kind. */
  '/live-api/liveUser/transfer.html': forMembers((call) => {
    const { member, fields, state } = call;
    // An amount that gives no number becomes 0, which the next check refuses.
    const sum = fromAmount(fields.amount) ?? 0;
    const about = `L${state.nextId()}`;
    // The main balance has to give the sum before diamonds are added, and both moves share one
    // `about`, which ties them together.
    if (!sum || !member.ledger.move('transfers', sum, { from: 'main', about })) {
      return { success: false, code: '102', message: tell(call, '余额不足', 'You do not have this much') };
    }
    member.ledger.move('transfers', sum * DIAMOND_RATE, { to: 'diamonds', about });
    // Told after both moves, so neither balance is reported from the middle of the transfer.
    tellBalance(state.pushes, member);
    tellBalance(state.pushes, member, 0, 'diamonds');
    return { success: true, model: {} };
  }),
  '/pay/settle.html': (call) => {
    const { state, fields } = call;
    const order = state.orders.paidAt(fields.ticket);
    if (!order) return refused('1', tell(call, '订单不存在', 'There is no such order'));
    // Anything but the text 'true' refuses the order. A false result is answered as an order that
    // was settled before.
    const isDone = fields.paid === 'true' ? state.orders.approve(order.no) : state.orders.refuse(order.no);
    return isDone ? ok({}) : refused('1', tell(call, '订单已处理', 'This order was settled before'));
  },
  '/shop/buy.html': (call) => {
    const { state, fields } = call;
    const visit = state.shop.at(fields.ticket);
    // Compares as text, so '100' finds a pack while '100.0' or a missing sum finds none.
    const pack = PACKS.find((sum) => String(sum) === fields.sum);
    if (!visit || !pack) return refused('1', tell(call, '页面已过期', 'Please open this page again'));
    const { member, sells } = visit;
    // A pack of 300 adds 300 × 100 = 30000 to the coins; for money, that sum is also multiplied by
    // the worth of the site's currency.
    if (sells === 'coins') member.ledger.move('coins', pack * 100, { to: 'coins' });
    else credit(state, member, pack * 100 * currencies[state.settings.currency].worth, 'deposit');
    return ok({});
  },
  '/mobile-api/v5/mineOrigin/registerAndGetLoginUrl.html': forMembers((call) => {
    // The ticket is how the purchase request later finds the member to credit.
    const ticket = call.state.shop.enter(call.member, 'coins');
    return ok({ url: `${call.siteUrl}shop/?ticket=${ticket}&lang=${tell(call, 'zh', 'en')}` });
  }),
  '/mobile-api/v5/mineOrigin/getPlayerBalance.html': forMembers(({ member }) =>
    ok({ balance: asAmount(member.ledger.of('coins')), address: `vq_${member.username.toLowerCase()}_1088` }),
  ),
};

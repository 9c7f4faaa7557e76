/*
 * Takes a request to pay in from the form's fields to a placed order. quote checks the method and
 * the sum and works out fee and offers, missing checks the rest, and place joins both and creates
 * the order in state.orders. Each step returns a text for the member when it fails and an object
 * when it succeeds, so callers tell them apart by typeof. The handlers differ in what follows: an
 * order number to wait on, a payment link, or approval by a timer.
 */
import type { DepositSales, PaymentLink } from '../../src/api/deposit.ts';
import { currencies } from '../content/currencies.ts';
import { type ChannelSpec, channels, type MethodSpec } from '../content/money/channels.ts';
import { coinOf } from '../content/money/coins.ts';
import { type GivenOffer, ON_EVERY_DEPOSIT, offersFor } from '../content/money/offers.ts';
import { faultIn } from '../content/money/payerFields.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount, type Cents, fromAmount, shareOf, worthOf } from '../state/money.ts';
import type { CoinDeal, Deposit } from '../state/Orders.ts';
import { DIAMOND_RATE, isDiamonds, isInCoins, limitsOf } from './depositChannels.ts';
import { type ApiTable, type Call, forMembers, ok, refused, tell } from './types.ts';

type MemberCall = Call & { member: Member };

/** A deposit that could be made as it was asked for. */
interface Quote {
  channel: ChannelSpec;
  method: MethodSpec;
  sum: Cents;
  /**
   * Signed: a positive fee is added to what arrives, a negative one is taken off.
   */
  fee: Cents;
  offers: GivenOffer[];
  /**
   * Set when the member named a number of coins rather than a sum of money.
   */
  deal?: CoinDeal;
}

/**
 * Built once at load. The keys match the searchId that the channel list sends for each method, so
 * both must be changed together.
 */
const methods = new Map<string, Pick<Quote, 'channel' | 'method'>>(
  channels.flatMap((channel) => channel.methods.map((method) => [`sid${method.id}`, { channel, method }])),
);

/** What a number of coins is worth. The dong has no cents. */
function coinSum(call: Call, code: string): { sum: Cents; deal: CoinDeal } | undefined {
  const { currency } = call.state.settings;
  const coins = call.fields['result.bitAmount'] ?? '';
  const coin = coinOf(code, currency);
  // Counts the digits behind the point: 1.234 has three, 12 has none. More than the coin allows is
  // refused, not rounded.
  const decimals = coins.split('.')[1]?.length ?? 0;
  if (!coin || decimals > coin.decimals) return undefined;
  const sum = worthOf(coins, coin.price, currency === 'VND' ? 100 : 1);
  // Tests for undefined, so a worth of 0 gets through here; quote then stops it, as the sum sent
  // is never 0 by that point.
  return sum === undefined ? undefined : { sum, deal: { code, coins, price: coin.price } };
}

/** What is wrong with the sum, or the deposit that it makes. */
function quote(call: MemberCall): string | Quote {
  const { fields, member, state } = call;
  const found = methods.get(fields.account ?? '');
  if (!found) return tell(call, '请选择存款方式', 'Choose how to pay in');
  const { channel, method } = found;
  const wrong = tell(call, '存款金额不正确', 'This is no sum that can be paid in');
  // The sum in cents. A missing or zero one ends in the `wrong` answer below.
  const sent = fromAmount(fields['result.rechargeAmount']);
  const inCoins = isInCoins(channel, method);
  const bought = inCoins ? coinSum(call, method.bankCode) : undefined;
  if (!sent || (inCoins && !bought)) return wrong;
  // The form sends both the coins and their worth. They must agree to the cent at the current
  // price, so nobody pays at a rate other than the one they were shown.
  if (bought && bought.sum !== sent) {
    return tell(call, '汇率已更新，请重新提交', 'The rate has changed: please start again');
  }
  const [least, most] = limitsOf(channel, method, call);
  // Limits are compared in the unit that the member named: coins as they are, money in whole
  // units, so 5000 cents count as 50. Both ends are allowed.
  const named = bought ? Number(bought.deal.coins) : sent / 100;
  if (named < least || named > most) {
    return tell(call, `单笔存款 ${least} ~ ${most}`, `From ${least} to ${most} at a time`);
  }
  const quick = (method.quick ?? []).map((amount) => amount * currencies[state.settings.currency].worth);
  if (method.onlyQuick && !quick.includes(named)) {
    return tell(call, '请选择快捷金额', 'Choose one of the sums');
  }
  // A deposit still waiting counts as well; failed ones do not, so after a failure the next may
  // still be the first.
  const isFirst = !state.orders
    .of(member)
    .some(({ kind, status }) => kind === 'deposit' && status !== 'failure');
  const hasOffers = channel.discount && !isDiamonds(call);
  // shareOf is given the rate without its sign, and the sign is put back on the result.
  return {
    channel,
    method,
    sum: sent,
    fee: method.fee ? Math.sign(method.fee) * shareOf(sent, Math.abs(method.fee)) : 0,
    offers: hasOffers ? offersFor(sent, state.settings.currency, isFirst) : [],
    deal: bought?.deal,
  };
}

/** The call that takes deposits of this kind. */
function payCallOf({ code, kind }: ChannelSpec, { byLink }: MethodSpec): string {
  // The code is looked at before the method, so a company or counter channel stays with companyPay
  // even if the method goes by link.
  if (code === 'online') return 'onlinePay';
  if (code === 'company' || code === 'counter') return 'companyPay';
  return byLink || kind === 'ownCoin' ? 'scanPay' : 'electronicPay';
}

/** The account that counts is the one of the first way to be paid out. */
function needsCard({ state, member }: MemberCall, { code }: ChannelSpec): boolean {
  // One channel has its own rule and asks for a card just where the first way is the bank; for the
  // others the site's setting decides.
  const [way = ''] = currencies[state.settings.currency].ways;
  const isAsked = code === 'colcashy' ? way === 'bank' : state.settings.cardBeforeDeposit;
  return isAsked && !member.payoutAccounts.has(way);
}

/** What is missing besides the sum. */
function missing(call: MemberCall, { channel, method, sum }: Quote): string | undefined {
  // The first fault found is the one told, so the order of these checks decides which message the
  // member sees.
  const { fields, member } = call;
  if (needsCard(call, channel)) return tell(call, '请先绑定银行卡', 'Please bind a bank card first');
  // The anchors make the whole field count, and a missing field is treated as empty and fails.
  if (method.needsCode && !/^\d{12,20}$/.test(fields['result.payerBankcard'] ?? '')) {
    return tell(call, '授权码为12-20位数字', 'The code has 12 to 20 digits');
  }
  // The bank must be one of this channel's own methods.
  if (
    channel.code === 'online' &&
    !channel.methods.some((bank) => bank.bankCode === fields['result.payerBank'])
  ) {
    return tell(call, '请选择付款银行', 'Choose your bank');
  }
  if (channel.kind === 'ownCoin' && member.ledger.of('coins') < sum) {
    return tell(call, '平台币余额不足', 'You do not have this many coins');
  }
  // Methods by link are listed without form fields, so there is nothing to check for them.
  return method.byLink ? undefined : faultIn(channel.fields ?? [], fields, fields.locale);
}

/** Why no deposit was placed, or the one that was. */
function place(call: MemberCall, payCall: string): string | Deposit {
  const found = quote(call);
  if (typeof found === 'string') return found;
  const { channel, method, sum, fee, offers, deal } = found;
  const fault = missing(call, found);
  if (fault) return fault;
  // Each method belongs to one pay call. Without this check a method could be sent to the wrong
  // handler and get an answer that does not fit it.
  if (payCallOf(channel, method) !== payCall) {
    return tell(call, '该渠道暂不支持此操作', 'This channel works in another way');
  }
  const { fields, member, state } = call;
  // A chosen offer comes first; without one, a deal in coins looks for the standing offer. If that
  // is not among the offers, the deposit goes on without it, whereas a chosen offer that is gone
  // stops the deposit.
  const offer = offers.find(({ id }) => id === (fields.activityId || (deal && ON_EVERY_DEPOSIT)));
  if (fields.activityId && !offer) return tell(call, '该优惠已失效', 'This offer is over');
  const diamonds = isDiamonds(call);
  const payer = Object.entries(fields).filter(([name]) => name.startsWith('result.'));
  // With 10,000 cents and a fee of -100, 9900 arrive in the main purse; for diamonds the sum is
  // multiplied by 10 and gives 100,000. Offer, deal and own coins are left out of the order when
  // they do not apply.
  const order = state.orders.deposit(member, {
    channel: channel.code,
    method: method.id,
    sum,
    fee,
    purse: diamonds ? 'diamonds' : 'main',
    arrives: diamonds ? sum * DIAMOND_RATE : sum + fee,
    ...(offer ? { offer: { id: offer.id, bonus: offer.bonus, audit: offer.audit } } : {}),
    ...(deal ? { deal } : {}),
    ...(channel.kind === 'ownCoin' ? { ownCoins: sum } : {}),
    payer: Object.fromEntries(payer.map(([name, value]) => [name, value ?? ''])),
  });
  // The coins were compared in missing already, but the order itself can still come back empty,
  // which is told as the same shortage.
  return order ?? tell(call, '平台币余额不足', 'You do not have this many coins');
}

/** For money that somebody at the site has to see arrive. */
const byHand = (payCall: string) =>
  forMembers((call) => {
    const order = place(call, payCall);
    return typeof order === 'string' ? refused('1', order) : ok({ transactionNo: order.no });
  });

/** The site's own coins need nobody's eye, only a moment. */
const OWN_COINS_TAKE = 2000;

const byLink = (payCall: string) =>
  forMembers((call) => {
    const order = place(call, payCall);
    // The app looks for the reason in the data.
    if (typeof order === 'string') return { ...refused('1', order), data: { message: order } };
    const { no, ticket, ownCoins } = order;
    if (ownCoins) {
      // The answer goes out before the approval. Because of unref the timer does not keep the
      // process running, so an order still waiting at shutdown is not approved by it.
      setTimeout(() => call.state.orders.approve(no), OWN_COINS_TAKE).unref();
      return ok<PaymentLink>({ transactionNo: no });
    }
    // The page gets the order's ticket, not its number.
    const payLink = `${call.siteUrl}pay/?ticket=${ticket}&lang=${tell(call, 'zh', 'en')}`;
    return ok<PaymentLink>({ transactionNo: no, payLink });
  });

/** Paying in. */
export const deposit: ApiTable = {
  '/mobile-api/v5/depositOrigin/confirmBindingBankcard.html': forMembers((call) =>
    ok({
      binding: {
        forceBindBankcard: call.state.settings.cardBeforeDeposit,
        message: tell(
          call,
          '为保障资金安全，存款前请先绑定银行卡',
          'For the safety of your money, bind a bank card before you pay in',
        ),
      },
    }),
  ),
  '/mobile-api/v5/depositOrigin/seachSale.html': forMembers((call) => {
    // Uses the same quote as placing does, so the fee and offers shown follow the same rules. It
    // creates no order and does not check the payer's fields.
    const found = quote(call);
    if (typeof found === 'string') return refused('1', found);
    const { sum, fee, offers } = found;
    return ok<DepositSales>({
      sales: offers.map(({ id, name }) => ({ id, activityName: say(call.fields.locale, ...name) })),
      fee: asAmount(fee),
      arrivalAmount: asAmount(sum + fee),
    });
  }),
  '/mobile-api/v5/depositOrigin/onlinePay.html': byLink('onlinePay'),
  '/mobile-api/v5/depositOrigin/scanPay.html': byLink('scanPay'),
  '/mobile-api/v5/depositOrigin/companyPay.html': byHand('companyPay'),
  '/mobile-api/v5/depositOrigin/electronicPay.html': byHand('electronicPay'),
  '/mobile-api/v5/depositOrigin/saveProblemCollection.html': forMembers((call) => {
    const { state, member, fields } = call;
    // Searching among the member's own orders means that another member's number is not found. A
    // later report replaces the reason of an earlier one.
    const order = state.orders.of(member).find(({ no }) => no === fields.transactionNo);
    if (order?.kind !== 'deposit') return refused('1', tell(call, '订单不存在', 'There is no such order'));
    order.problem = fields.reason;
    return ok({});
  }),
};

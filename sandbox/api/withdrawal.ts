/*
 * Pays members out, from the first look at the withdrawal page to the placed order. `information`
 * gives the page its limits, the audit and a token; `feeQuote` and `submit` both go through
 * `quote`, so the fees shown and the fees charged follow the same rules. `submit` uses up the
 * token first, then checks the sum, then the security password, and places the order last. Limits
 * are written in yuan and scaled to the site's currency, while sums are in cents. Refusals are
 * returned as values with a `code`, not thrown.
 */
import { randomUUID } from 'node:crypto';
import type { WithdrawalFeeQuote, WithdrawalResult } from '../../src/api/deposit.ts';
import type { AuditAlertData, BoundBankCard, WithdrawalInfo } from '../../src/api/types.ts';
import { currencies, PIX_PATTERNS, wayOf } from '../content/currencies.ts';
import { coinOf } from '../content/money/coins.ts';
import { say } from '../content/say.ts';
import { type Audit, auditOf } from '../state/audit.ts';
import type { Member } from '../state/Members.ts';
import { asAmount, type Cents, coinsFor, fromAmount, shareOf } from '../state/money.ts';
import type { WithdrawalDetails } from '../state/Orders.ts';
import { passesCode } from '../state/Sessions.ts';
import { isRealName } from './rules.ts';
import { type ApiTable, type Call, forFullMembers, forMembers, ok, refused, tell } from './types.ts';

type MemberCall = Call & { member: Member };

/** In yuan. */
const [LEAST, MOST, MOST_A_DAY] = [100, 50_000, 100_000];
/**
 * Counts successful withdrawals of the last 24 hours, not of the calendar day.
 */
const TIMES_A_DAY = 5;
const DAY = 86_400_000;
/** Thousandths; Pix costs nothing. */
const FEES: Record<string, number> = { bank: 2, pix: 0 };
/**
 * Thousandths as well, for the ways that FEES doesn't list, such as USDT: 10 makes 1 percent, so
 * 1.00 on a sum of 100.00.
 */
const COIN_FEE = 10;
/** The bank that can't be paid to right now. */
const CLOSED_BANK = 'coral_bank';
/**
 * With 5 tries, the code is asked for once 3 or fewer are left, that is after the second wrong
 * password.
 */
const CODE_AFTER_MISSES = 2;
/**
 * Must match the number of tries that `member.tries.securityPassword` starts with, or the code is
 * asked for too early or too late.
 */
const MOST_TRIES = 5;

/**
 * Turns yuan into the site's currency: at a worth of 3000 the least withdrawal of 100 yuan becomes
 * 300,000 dong.
 */
const worth = ({ state }: Call) => currencies[state.settings.currency].worth;

export const frozen = (call: Call) =>
  refused('1101', tell(call, '您的资金已冻结，请联系客服', 'Your funds are frozen: ask our service'));

/** Why nothing can be paid out to this member now, by the codes that the withdrawal page knows. */
function held(call: MemberCall): { code: string; message: string } | undefined {
  const { member, state } = call;
  // A hold ranks before a running order: a frozen member whose withdrawal is still open gets 1101,
  // not 1100.
  if (member.hold === '1101') return frozen(call);
  if (member.hold === '1024') {
    return refused('1024', tell(call, '您的账号暂停提款', 'Withdrawals are paused for your account'));
  }
  if (state.orders.running(member)) {
    return refused('1100', tell(call, '您有一笔提款正在处理', 'A withdrawal is still on its way'));
  }
  return undefined;
}

/** A point that is met stays out: the app leaves out what has no amount. */
const openPoints = ({ administrativeFee, deductFavorable, sums }: Audit): AuditAlertData => ({
  ...(administrativeFee ? { depositEffNeed: sums.depositEffNeed, depositSum: sums.depositSum } : {}),
  ...(deductFavorable ? { favorableEffNeed: sums.favorableEffNeed, favorableSum: sums.favorableSum } : {}),
});

/** Several pages ask, and each may hold its own token for a while. */
const KEPT_TOKENS = 20;

function newToken({ withdrawalTokens }: Member): string {
  const token = randomUUID();
  withdrawalTokens.add(token);
  // A Set keeps the order of insertion, so its first value is the oldest token. The 21st token
  // pushes out the first, and a page that still holds that one can't submit with it.
  const [oldest = ''] = withdrawalTokens;
  if (withdrawalTokens.size > KEPT_TOKENS) withdrawalTokens.delete(oldest);
  return token;
}

function information(call: MemberCall) {
  const { member, state, fields } = call;
  const [least, most] = [LEAST * worth(call), MOST * worth(call)];
  const rank = { withdrawMinNum: least, withdrawMaxNum: most };
  const stop = held(call);
  // A paused member gets the limits but neither a token nor the balance, so this must return
  // before `newToken` runs.
  if (stop?.code === '1024') return { ...stop, data: { rank } };
  const audit = auditOf(member, state.orders);
  const data: WithdrawalInfo = {
    totalBalance: asAmount(member.balance),
    rank,
    token: newToken(member),
    withdrawExplain: say(
      fields.locale,
      `<p>单笔提款 ${least} 至 ${most}，每日可提款 ${TIMES_A_DAY} 次，平均 5 分钟到账。</p>`,
      `<p>${least} to ${most} at a time, ${TIMES_A_DAY} times a day; it takes about 5 minutes.</p>`,
    ),
    withdrawAuditCompletion: audit.isPassed,
    ...openPoints(audit),
  };
  // The other stops keep their code, 1101 or 1100, but carry the full data, so the page still has
  // a balance and limits to show. This comes before the audit, so a stop hides 1102.
  if (stop) return { ...stop, data };
  // Lets the member in all the same: the page tells what is missing.
  if (!audit.isPassed) return { ...ok(data), code: '1102' };
  return ok(data);
}

/** The account that is paid to. A Pix key needn't be bound yet: this withdrawal binds it. */
function accountFor(call: MemberCall, way: string): string | BoundBankCard {
  // A string is the reason for a refusal and an object is the account; `quote` tells them apart by
  // typeof.
  const { member, fields, state } = call;
  // Comes before `wayOf` for a reason: that function takes an unknown code for an address and
  // would throw on it.
  if (!currencies[state.settings.currency].ways.includes(way)) {
    return tell(call, '暂不支持该提款方式', 'We do not pay out this way');
  }
  const bound = member.payoutAccounts.get(way);
  // An account that is already bound wins, and the Pix fields of the form are then ignored.
  if (bound) return bound;
  const name = wayOf(way, state.settings.currency, fields.locale).name;
  if (way !== 'pix') return tell(call, `请先绑定${name}`, `Please bind ${name} first`);
  const { withdrawName = '', pixType = '', pixAccount = '' } = fields;
  const realName = withdrawName.trim();
  // Without hasOwn a kind such as "toString" would find an inherited function instead of no rule.
  const rule = Object.hasOwn(PIX_PATTERNS, pixType) ? PIX_PATTERNS[pixType] : undefined;
  // A phone number stands behind its area code.
  const key = pixType === 'PHONE' ? pixAccount.replace(/^\+\d{1,4}-/, '') : pixAccount;
  // A member with a real name on record must repeat it exactly. One without needs a name that
  // passes `isRealName`, and `submit` stores it.
  if (member.realName ? realName !== member.realName : !isRealName(realName)) {
    return tell(call, '开户姓名须与真实姓名一致', 'The account must be in your own name');
  }
  // The pattern is tried on the key without its area code: +55-11987654321 is tested as
  // 11987654321, whose 11 digits fit PHONE.
  if (!rule || !new RegExp(rule.pattern).test(key)) {
    return tell(call, ...(rule?.wrong ?? (['请选择账户类型', 'Choose the kind of key'] as const)));
  }
  // Compares the whole account, area code included, because that is the form in which it is bound.
  const isTaken = state.members.find(
    (other) => other.payoutAccounts.get('pix')?.bankcardNumber === pixAccount,
  );
  return isTaken
    ? tell(call, '该账户已被其他会员绑定', 'Another member uses this account')
    : { bankName: pixType, bankcardNumber: pixAccount, realName };
}

interface Quote {
  details: WithdrawalDetails;
  /**
   * Kept beside the details, which carry just the account's number, because `submit` may have to
   * bind the whole account.
   */
  account: BoundBankCard;
  audit: Audit;
}

/** Why this can't be paid out, or what is paid out in the end. */
function quote(call: MemberCall): { code: string; message: string } | Quote {
  // Places no order and binds nothing, so the fee page may ask repeatedly. The first rule that
  // fails decides the answer.
  const { member, fields, state } = call;
  const stop = held(call);
  if (stop) return stop;
  const way = fields.bankName ?? '';
  const account = accountFor(call, way);
  if (typeof account === 'string') return refused('1', account);
  // An amount that can't be read counts as 0 and is refused by the lower limit below.
  const sum = fromAmount(fields.withdrawAmount) ?? 0;
  const [least, most] = [LEAST * worth(call), MOST * worth(call)];
  // The sum is in cents and the limits in whole units. 100.50 is 10,050 cents, leaves 50 and is
  // refused; 100 is 10,000 cents and passes in yuan.
  if (sum % 100 || sum < least * 100 || sum > most * 100) {
    return refused(
      '1',
      tell(call, `单笔提款为 ${least} ~ ${most} 的整数`, `Whole sums from ${least} to ${most}`),
    );
  }
  if (sum > member.balance) return refused('1', tell(call, '余额不足', 'You do not have this much'));
  // Withdrawals that were refused or are still open don't use up the day's allowance.
  const today = state.orders
    .of(member)
    .filter(
      ({ kind, status, at }) => kind === 'withdrawals' && status === 'success' && at > Date.now() - DAY,
    );
  if (today.length >= TIMES_A_DAY) {
    return refused(
      '1107',
      tell(
        call,
        `每日最多提款 ${TIMES_A_DAY} 次，请明天再来`,
        `No more than ${TIMES_A_DAY} withdrawals a day`,
      ),
    );
  }
  const dayMost = MOST_A_DAY * worth(call);
  // The total starts from the sum now asked for. In yuan, 60,000 paid out and 50,000 asked for
  // make 110,000 and are refused, while 40,000 more would just reach the limit and pass.
  if (today.reduce((total, order) => total + order.sum, sum) > dayMost * 100) {
    return refused('1108', tell(call, `每日提款总额不超过 ${dayMost}`, `No more than ${dayMost} a day`));
  }
  if (account.bankName === CLOSED_BANK) {
    return refused(
      '1109',
      tell(call, '该银行系统维护中，请稍后提款', 'This bank is closed right now: please try again later'),
    );
  }
  const audit = auditOf(member, state.orders);
  // It has to be `??`: Pix has a fee of 0, which `||` would replace with the coin fee.
  const counterFee = shareOf(sum, FEES[way] ?? COIN_FEE);
  const { administrativeFee, deductFavorable } = audit;
  // 1,000.00 to a bank card costs 2.00 and pays 998.00 if the audit takes nothing. The result can
  // be zero or less when the deductions outweigh the sum; `feeQuote` still shows it, but `submit`
  // refuses.
  const pays: Cents = sum - counterFee - administrativeFee - deductFavorable;
  const coin = coinOf(way, state.settings.currency);
  // Stays undefined for a way without a coin. The coins are counted from at least 0, so heavy
  // deductions don't give a negative number.
  const deal = coin && {
    code: way,
    price: coin.price,
    coins: coinsFor(Math.max(0, pays), coin.price, coin.decimals),
  };
  const fees = { counterFee, administrativeFee, deductFavorable, pays };
  return {
    details: { way, account: account.bankcardNumber ?? '', sum, ...fees, ...(deal ? { deal } : {}) },
    account,
    audit,
  };
}

function feeQuote(call: MemberCall) {
  const found = quote(call);
  // `code` marks a refusal. A Quote must not get a field of that name, or it would be taken for
  // one.
  if ('code' in found) return found;
  const { details, audit } = found;
  return ok<WithdrawalFeeQuote>({
    counterFee: asAmount(details.counterFee),
    administrativeFee: asAmount(details.administrativeFee),
    deductFavorable: asAmount(details.deductFavorable),
    actualWithdraw: asAmount(details.pays),
    digiccyExchangeRate: details.deal ? asAmount(details.deal.price) : '',
    digiccyNum: details.deal?.coins ?? '',
    withdrawAuditCompletion: audit.isPassed,
    ...openPoints(audit),
  });
}

const asksForCode = ({ member }: MemberCall) =>
  member.tries.securityPassword.left <= MOST_TRIES - CODE_AFTER_MISSES;

/** Why the member is not let through to the money. */
function stranger(call: MemberCall): string | undefined {
  const { member, fields, session } = call;
  const tries = member.tries.securityPassword;
  // The checks run from the cheapest obstacle to the password itself, and undefined means that the
  // member is let through.
  if (!member.securityPassword) return tell(call, '请先设置安全密码', 'Set a security password first');
  if (tries.left <= 0) {
    return tell(
      call,
      '密码错误次数过多，请 30 分钟后再试',
      'Too many wrong passwords: try again in 30 minutes',
    );
  }
  // Comes before the password, so a wrong code doesn't cost a try.
  if (asksForCode(call) && !passesCode(session, 'privilege', fields.code)) {
    return tell(call, '验证码错误', 'Wrong code');
  }
  if (!member.securityPassword.fits(fields.originPwd ?? '')) {
    tries.miss();
    return tell(call, '安全密码错误', 'Wrong security password');
  }
  // A right password gives back the tries, and with them the code is no longer asked for.
  tries.reset();
  return undefined;
}

/** Each token pays out once at most. A refusal brings the next one. */
function submit(call: MemberCall) {
  const { member, fields, state } = call;
  // The sent token is used up by now, so a refusal needs a new one for the page to try again.
  // `captcha` is worked out after the miss is counted, so the answer to the second wrong password
  // already asks for the code.
  const refuse = ({ code, message }: { code: string; message: string }) => ({
    ...refused(code, message),
    data: { token: newToken(member), captcha: asksForCode(call) } satisfies WithdrawalResult,
  });
  // `delete` tells whether the token was there and removes it in the same step, so sending the
  // same form twice gets through once.
  if (!member.withdrawalTokens.delete(fields['lm.token'] ?? '')) {
    return refuse(
      refused('1', tell(call, '请勿重复提交', 'This was sent before: please look at your records')),
    );
  }
  const found = quote(call);
  if ('code' in found) return refuse(found);
  const { details, account } = found;
  if (details.pays <= 0) {
    return refuse(refused('1', tell(call, '实际提款金额须大于 0', 'Nothing would be left to pay out')));
  }
  // The password is checked after the sum and the account, so a mistake in those doesn't cost a
  // try.
  const fault = stranger(call);
  if (fault) return refuse(refused('1', fault));
  const order = state.orders.withdraw(member, details);
  if (!order) return refuse(refused('1', tell(call, '余额不足', 'You do not have this much')));
  // Binding waits for the order, so a refused withdrawal leaves no account behind. `||=` fills in
  // the real name only where none is on record.
  if (!member.payoutAccounts.has(details.way)) {
    member.payoutAccounts.set(details.way, account);
    member.realName ||= account.realName ?? '';
  }
  return ok<WithdrawalResult>({ transactionNo: order.no });
}

/** Paying out. */
export const withdrawal: ApiTable = {
  '/mobile-api/v5/withdrawOrigin/getWithDraw.html': forMembers(information),
  '/mobile-api/v5/withdrawOrigin/withdrawFee.html': forFullMembers(feeQuote),
  '/mobile-api/v5/withdrawOrigin/submitWithdraw.html': forFullMembers(submit),
  '/mobile-api/v5/withdrawOrigin/getAuditLog.html': forMembers(({ member, state }) => {
    const { entries, sums } = auditOf(member, state.orders);
    return ok({ withdrawAudit: entries, transactionMap: sums });
  }),
};

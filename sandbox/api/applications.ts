/*
 * Decides who may apply for which promotion and books the applications. A promotion's code picks
 * its entry in standings, which works out from the member's deposits and bets how far they have
 * come and what they would get. Bonuses on single deposits go their own way, because there each
 * deposit is applied for by itself. Nothing here pays: an entry is booked with its bonus and waits
 * for approval.
 */
import type { ApplyDetail, ApplyResult } from '../../src/api/activity.ts';
import { asMessage, type Promotion, promotions } from '../content/promotions.ts';
import type { Application } from '../state/Applications.ts';
import type { Member } from '../state/Members.ts';
import { asAmount, type Cents, shareOf } from '../state/money.ts';
import type { Deposit } from '../state/Orders.ts';
import { siteDay } from '../state/siteDay.ts';
import { type ApiTable, type Call, forFullMembers, forMembers, ok, refused, tell } from './types.ts';

type MemberCall = Call & { member: Member };

/** What a promotion makes of a member: how far they have come, and what they would get now. */
interface Standing {
  details: ApplyDetail[];
  /** 0 when they don't qualify. */
  bonus: Cents;
}

/** Oldest first. */
const depositsOf = ({ state, member }: MemberCall): Deposit[] =>
  state.orders
    .of(member)
    .filter(
      (order): order is Deposit =>
        order.kind === 'deposit' && order.status === 'success' && order.purse === 'main',
    )
    .reverse();

/**
 * Takes the call first and gives back a test for anything with a time, so deposits, bets and
 * applications share it. Both days are reckoned by the site, not by the machine.
 */
const isToday =
  ({ state }: MemberCall) =>
  ({ at }: { at: number }) =>
    siteDay(state, at) === siteDay(state);

/** The nth deposit of all earns a share of itself, up to a limit. */
const nthDeposit =
  (count: number, perMille: number, most: Cents) =>
  (call: MemberCall): Standing => {
    // With fewer deposits than count this is undefined, and the bonus stays 0.
    const deposit = depositsOf(call)[count - 1];
    // The limit cuts the share: for the first deposit, a share of 200_000 cents would become
    // 188_800.
    const bonus = deposit ? Math.min(most, shareOf(deposit.sum, perMille)) : 0;
    const condition = tell(call, `完成第 ${count} 笔存款`, `Deposit number ${count} has come`);
    return {
      details: [
        { condition, satisfy: Boolean(deposit), money: deposit ? asAmount(deposit.sum) : '' },
        {
          condition: tell(call, '未领取过本优惠', 'Not had before'),
          satisfy: true,
          money: '',
        },
      ],
      bonus,
    };
  };

/** The day's bets or result against steps; the highest one reached counts. */
function steps(reached: Cents, table: [standard: Cents, bonus: Cents][], isProfit = false): Standing {
  // A standard below zero stands for a loss and is reached from above: a result of -12_000 reaches
  // -10_000 but not -100_000.
  const isReached = (standard: Cents) => (standard < 0 ? reached <= standard : reached >= standard);
  return {
    details: table.map(([standard]) => ({
      reached: asAmount(reached),
      standard: asAmount(standard),
      satisfy: isReached(standard),
      ...(isProfit ? { preferentialCode: 'profit_ge' } : {}),
    })),
    bonus: Math.max(0, ...table.map(([standard, bonus]) => (isReached(standard) ? bonus : 0))),
  };
}

const standings: Record<string, (call: MemberCall) => Standing> = {
  regist_send: (call) => ({
    details: [{ condition: tell(call, '已注册成为会员', 'You have signed up'), satisfy: true, money: '' }],
    bonus: 1800,
  }),
  first_deposit: nthDeposit(1, 500, 188_800),
  second_deposit: nthDeposit(2, 300, 88_800),
  third_deposit: nthDeposit(3, 200, 58_800),
  everyday_first_deposit: (call) => {
    const satisfy = depositsOf(call).some(isToday(call));
    const condition = tell(call, '今日已存款', "Today's first deposit has come");
    return { details: [{ condition, satisfy, money: '' }], bonus: satisfy ? 3800 : 0 };
  },
  effective_transaction: (call) => {
    // Only today's bets count, and those still open or cancelled add nothing.
    const bets = call.member.bets.filter(isToday(call));
    const sum = bets.reduce(
      (total, { stake, isOpen, isCancelled }) => total + (isOpen || isCancelled ? 0 : stake),
      0,
    );
    return steps(sum, [
      [50_000, 800],
      [500_000, 8800],
      [5_000_000, 68_800],
    ]);
  },
  profit_loss: (call) => {
    const bets = call.member.bets.filter(isToday(call));
    // What came back less what was staked: 10_000 staked and 30_000 won make 20_000, which reaches
    // the first step and earns 1800. Open bets are left out, or their stakes would look like
    // losses.
    const sum = bets.reduce((total, { stake, won, isOpen }) => total + (isOpen ? 0 : won - stake), 0);
    return steps(
      sum,
      [
        [10_000, 1800],
        [100_000, 8800],
        [-10_000, 1800],
        [-100_000, 8800],
      ],
      true,
    );
  },
};

/** Rewards that may be had anew each day. */
const DAILY = ['everyday_first_deposit', 'effective_transaction', 'profit_loss'];
const DEPOSIT_SHARE = 20;

/** What the member has already applied for; for a daily reward only today's counts. */
function appliedFor({ searchId, code }: Promotion, call: MemberCall): Application | undefined {
  const all = call.state.applications.of(call.member, searchId);
  // Yesterday's entry doesn't stand in the way of a daily reward; for the others one entry of any
  // age does. The entry's status plays no part, so a rejected one counts too.
  return DAILY.includes(code) ? all.find(isToday(call)) : all[0];
}

const STATES = { pending: '1', success: '2', failure: '3' };

function depositRows({ searchId }: Promotion, call: MemberCall): ApplyDetail[] {
  const applied = call.state.applications.of(call.member, searchId);
  // Turned round again to have the newest first, of which at most ten are listed.
  return depositsOf(call)
    .reverse()
    .slice(0, 10)
    .map(({ no, at, sum, channel }) => {
      const application = applied.find(({ deposit }) => deposit === no);
      return {
        transactionNo: no,
        checkTime: at,
        reached: asAmount(sum),
        rechargeTypeTranslate:
          channel === 'digiccy' ? tell(call, '数字货币', 'Digital coin') : tell(call, '存款', 'Deposit'),
        checkState: application ? STATES[application.status] : '0',
      };
    });
}

const isOffered = ({ code, status }: Promotion) =>
  !status && (code === 'money' || code === 'deposit_send' || code in standings);

const canApply = (call: MemberCall): Promotion[] =>
  promotions.filter(
    (promotion) =>
      isOffered(promotion) && (promotion.code === 'deposit_send' || !appliedFor(promotion, call)),
  );

function applyForDeposit(promotion: Promotion, call: MemberCall): ApplyResult {
  const { state, member, fields } = call;
  const title = tell(call, promotion.name, promotion.english);
  const no = fields['search.code'];
  if (!no)
    return {
      actibityTitle: title,
      status: 0,
      hasApply: true,
      applyDetails: depositRows(promotion, call),
      applyResult: tell(call, '暂无符合条件的存款', 'There is no deposit to claim for'),
    };
  const deposit = depositsOf(call).find((order) => order.no === no);
  // One entry for each deposit: a number already claimed is not booked again, whatever became of
  // the first claim.
  const isFresh = !state.applications.of(member, promotion.searchId).some((entry) => entry.deposit === no);
  if (deposit && isFresh) {
    const bonus = shareOf(deposit.sum, DEPOSIT_SHARE);
    state.applications.apply({ member, promotion: promotion.searchId, deposit: no, bonus });
  }
  const condition = tell(call, '该笔存款已申请过', 'This deposit has had its bonus');
  // The status is 1 even when nothing was booked; satisfy is what tells the two cases apart.
  return {
    actibityTitle: title,
    status: 1,
    applyDetails: [{ condition, satisfy: Boolean(deposit && isFresh) }],
  };
}

function apply(promotion: Promotion, call: MemberCall): ApplyResult {
  const { state, member, fields } = call;
  // The cast holds because the handler lets only offered promotions through, and neither 'money'
  // nor 'deposit_send', which have no entry in standings.
  const { details, bonus } = (standings[promotion.code] as (call: MemberCall) => Standing)(call);
  const before = appliedFor(promotion, call);
  const result = {
    actibityTitle: tell(call, promotion.name, promotion.english),
    applyDetails: details,
    tips: tell(call, '审核通过后自动派发', 'Paid as soon as it is approved'),
  };
  const needsSignUp = ['effective_transaction', 'profit_loss'].includes(promotion.code);
  // For these two the first call only shows the standing. Nothing is booked until the call comes
  // with search.states, and hasApply tells whether applying is still open.
  if (needsSignUp && !fields['search.states']) return { ...result, status: 0, hasApply: !before };
  // An earlier entry or a bonus of 0 both stop here, so no empty application is booked.
  if (before || !bonus) {
    const applyResult = before
      ? tell(call, '您已申请过该优惠', 'You have applied for this before')
      : tell(call, '尚未达到活动要求', 'You have not reached what it takes yet');
    return { ...result, status: 0, hasApply: !before, applyResult };
  }
  // The bonus is fixed now, so bets or deposits that come before the approval don't change this
  // entry.
  state.applications.apply({ member, promotion: promotion.searchId, bonus });
  const applyResult = tell(
    call,
    `彩金 ${asAmount(bonus)} 元，审核后派发`,
    `A bonus of ¥${asAmount(bonus)}, paid once approved`,
  );
  return { ...result, status: 1, hasApply: false, applyResult };
}

/** Applying for promotions. */
export const applications: ApiTable = {
  '/activity-api/v5/chessActivity/getActivityCanApply.html': forMembers((call) =>
    ok(call.member.guest ? [] : canApply(call).map((promotion) => asMessage(promotion, call.fields.locale))),
  ),
  '/activity-api/v5/chessActivity/toApplyActivity.html': forFullMembers((call) => {
    const promotion = promotions.find(({ searchId }) => searchId === call.fields.searchId);
    // The 'money' promotion counts as offered and is listed, but it can't be applied for through
    // this call.
    if (!promotion || !isOffered(promotion) || promotion.code === 'money') {
      return refused('1', tell(call, '该活动目前不可申请', 'Nobody can apply for this now'));
    }
    return ok(promotion.code === 'deposit_send' ? applyForDeposit(promotion, call) : apply(promotion, call));
  }),
};

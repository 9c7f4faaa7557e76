/*
 * Hands a member back a share of their bets. One call shows the totals, paying out what is due
 * first if asked to; another reports what is due, and a third lists past payments. The figures
 * come from the shared rake-back state, kept as bets, paid and due, and asAmount turns them into
 * what is sent as the last step. Because payment comes before the totals are read, a confirmed
 * claim answers with the new state.
 */
import type { RakebackProcessData, RakebackRecordData } from '../../src/api/backwater.ts';
import { providerWith } from '../content/games/catalogue.ts';
import { lobby } from '../content/games/lobby.ts';
import { say } from '../content/say.ts';
import { tellBalance } from '../state/credit.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { payRakeBack, RATES, rakeBackOf, rakeBackPaid } from '../state/rakeBack.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteTime } from '../state/siteDay.ts';
import { minDate, within } from './records.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

/** The kinds of games, in the lobby's order. */
const kindsOf = (locale?: string): [apiType: number, name: string][] =>
  lobby(locale)
    .map(({ apiType, apiTypeName = '' }): [number, string] => [Number(apiType), apiTypeName])
    .filter(([apiType]) => RATES[apiType]);

/**
 * Groups the same accounts by kind of game, leaving out accounts without bets; a kind with none
 * still appears, with an empty list. The last payment's time is read from the end of the paid list
 * and stays undefined before the first one.
 */
function overview(member: Member, state: SiteState, locale?: string): RakebackProcessData {
  const accounts = rakeBackOf(member, state);
  // Adds up one column over all the accounts and formats it once, after adding. No accounts give
  // 0.
  const total = (key: 'bets' | 'paid' | 'due') =>
    asAmount(accounts.reduce((sum, account) => sum + account[key], 0));
  return {
    rakebackTopData: {
      lastTime: rakeBackPaid(member).at(-1)?.at,
      dayReceiveRakeback: total('paid'),
      dayUnreceiveRakeback: total('due'),
      allEffectiveTransaction: total('bets'),
    },
    gameTypes: kindsOf(locale).map(([apiType, apiTypeName]) => ({
      apiType,
      apiTypeName,
      apiTypeBetDetailList: accounts
        .filter(({ apiTypeId, bets }) => apiTypeId === apiType && bets > 0)
        .map(({ apiId, bets, paid, due }) => {
          // The provider may not be found, in which case apiName stays undefined.
          const provider = providerWith(apiId);
          // RATES counts in tenths of a percent: a rate of 8 is shown as 0.8%.
          return {
            apiName: provider && say(locale, provider.name, provider.english),
            gameTypeName: apiTypeName,
            ratio: `${(RATES[apiType] ?? 0) / 10}%`,
            effectiveTransaction: asAmount(bets),
            receiveRakeback: asAmount(paid),
            unreceiveRakeback: asAmount(due),
          };
        }),
    })),
  };
}

const NOTHING_DUE = ['暂无可领取的返水', 'There is no rebate to claim yet'] as const;

/** A share of today's bets, whatever came of them. It can be had at any time of the day. */
export const backwater: ApiTable = {
  '/mobile-api/v5/allPersonRecommend/rakebackProcess.html': forMembers((call) => {
    const { member, state, fields } = call;
    // Any other processingType merely reads the totals.
    if (fields.processingType === 'confirm') {
      const sum = payRakeBack(member, state);
      // Nothing paid means nothing to announce, so this returns before the balance is pushed.
      if (!sum) return refused('1', tell(call, ...NOTHING_DUE));
      tellBalance(state.pushes, member, sum);
    }
    return ok(overview(member, state, fields.locale));
  }),
  '/mobile-api/v5/allPersonRecommend/checkRealTimeRakeback.html': forMembers((call) => {
    // Reads without paying, so asking repeatedly changes nothing.
    const due = rakeBackOf(call.member, call.state).reduce((sum, account) => sum + account.due, 0);
    if (!due) return refused('1', tell(call, ...NOTHING_DUE));
    return ok({ deadline: Date.now(), rebateAmount: asAmount(due) });
  }),
  '/mobile-api/v5/allPersonRecommend/getRealTimeRakebackRecords.html': forMembers((call) => {
    const { member, fields, state } = call;
    const names = new Map(kindsOf(fields.locale));
    // The filter makes a new array, so reversing it puts the newest first without turning round
    // the member's own record.
    return ok<RakebackRecordData>({
      rakebacks: rakeBackPaid(member)
        .filter(within(call, fields.startTime, fields.endTime))
        .reverse()
        .map(({ at, apiId, bets, sum }) => ({
          rakeBackTime: siteTime(state, at),
          gameTypeName: names.get(providerWith(apiId)?.apiTypeId ?? 0),
          effectiveTransaction: asAmount(bets),
          rakebackAmount: asAmount(sum),
        })),
      minDate: minDate(),
      maxDate: siteTime(state),
    });
  }),
};

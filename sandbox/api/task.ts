/*
 * Shows tasks with the member's progress and pays out a step's reward when it is claimed. Progress
 * isn't stored: it is worked out at each call from what the member paid in or bet during the
 * task's current period. What is stored is the claim, booked under a name that holds the task, the
 * step and the start of the period, so a new period opens the same step again.
 */
import type { TaskDetailData, TaskStep } from '../../src/api/task.ts';
import type { Texts } from '../content/currencies.ts';
import { picture } from '../content/files.ts';
import { say } from '../content/say.ts';
import { sumOf, type Task, tasks } from '../content/tasks.ts';
import { effectiveBets, paidIn } from '../state/activity.ts';
import type { Member } from '../state/Members.ts';
import { isRewarded, reward } from '../state/reward.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteSpan, startOfDay } from '../state/siteDay.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

const LABELS: Record<string, Texts> = {
  deposits: ['累计存款满 ', 'Deposit '],
  bets: ['有效投注满 ', 'Bet '],
  apply_reward: ['领取', 'Claim'],
  received: ['已领取', 'Claimed'],
  underway: ['进行中', 'In progress'],
  award_amount: ['奖励', 'Reward'],
};

/**
 * `until` is the first moment after the period. The detail answer therefore sends `until - 1`, the
 * last millisecond that still belongs to it.
 */
const periodOf = ({ span }: Task, state: SiteState) => {
  const [first, next] = siteSpan(state, span);
  return { from: startOfDay(state, first), until: startOfDay(state, next) };
};

/**
 * The result is in hundredths, like what `sumOf` makes of a step's aim. It is divided by 100 only
 * when sent.
 */
function effectOf(task: Task, member: Member, state: SiteState) {
  const period = periodOf(task, state);
  return task.counts === 'bets' ? effectiveBets(member, period) : paidIn(member, state, period);
}

/** What a step's reward is booked as: each period has its own. */
const nameOf = (task: Task, step: number, state: SiteState) =>
  `task:${task.id}:${step}:${periodOf(task, state).from}`;

/**
 * The booking is looked up first, because after a claim the progress still meets the aim and the
 * step would show as open to claim again. Meeting the aim exactly is enough.
 */
function stepStatus(task: Task, place: number, member: Member, state: SiteState): TaskStep['receiveStatus'] {
  if (isRewarded(member, nameOf(task, place, state))) return 'received';
  const [aim = 0] = task.steps[place] ?? [];
  return effectOf(task, member, state) >= sumOf(aim) ? 'apply_reward' : 'underway';
}

/** Tasks that are done by paying in and playing, with a reward for each step. */
export const task: ApiTable = {
  '/activity-api/v5/taskOrigin/taskDetail.html': forMembers(({ member, state, fields: { locale } }) => {
    // The configs refer to these texts by key: `configDescription` is the same `_about` key that
    // is made here, so both must change together.
    const texts = {
      ...LABELS,
      ...Object.fromEntries(
        tasks.flatMap(({ code, name, about }) => [
          [code, name],
          [`${code}_about`, about],
        ]),
      ),
    };
    return ok<TaskDetailData>({
      dict: Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, say(locale, ...text)])),
      taskConfigCaches: tasks.map((entry) => {
        const { from, until } = periodOf(entry, state);
        return {
          config: {
            id: entry.id,
            taskCode: entry.code,
            taskType: entry.counts,
            configDescription: `${entry.code}_about`,
            taskIcon: picture(`task/${entry.picture}`),
            currencyIcon: picture('task/coin'),
            effect: effectOf(entry, member, state) / 100,
            startTime: from,
            endTime: until - 1,
            memo: say(locale, ...entry.memo),
          },
          details: entry.steps.map(([aimsMoney, rewardMoney], place) => ({
            id: entry.id * 100 + place,
            aimsMoney,
            rewardMoney,
            receiveStatus: stepStatus(entry, place, member, state),
          })),
        };
      }),
    });
  }),
  '/activity-api/v5/taskOrigin/taskApply.html': forMembers((call) => {
    const { member, state, fields } = call;
    const found = tasks.find(({ id }) => id === Number(fields['result.taskConfigId']));
    // Undoes the step ids of the detail answer, `entry.id * 100 + place`: for task 2, id 201 gives
    // place 1. An unknown task makes this NaN, which finds no step and is refused below. A task
    // must stay below 100 steps, or its ids run into the next task's.
    const place = Number(fields['result.id']) - Number(found?.id) * 100;
    const [, sum] = found?.steps[place] ?? [];
    if (!found || !sum) return refused('1', tell(call, '任务不存在', 'There is no such task'));
    const status = stepStatus(found, place, member, state);
    if (status === 'underway') return refused('1', tell(call, '任务尚未完成', 'This is not done yet'));
    // A step already received passes the check above and is stopped here, when `reward` turns down
    // a name that is booked.
    if (!reward(state, member, nameOf(found, place, state), sumOf(sum))) {
      return refused('1', tell(call, '奖励已领取', 'You have had this reward already'));
    }
    return {
      code: '1828',
      message: tell(call, `领取成功，奖励 ${sum} 元已到账`, `Claimed: ${sum} has arrived`),
    };
  }),
};

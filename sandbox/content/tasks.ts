/*
 * Describes the reward tasks: what each one counts, over which span, and which amounts bring which
 * reward. Steps are written in yuan while the sums of money are in cents, so sumOf has to stand
 * between the two.
 */
import type { Cents } from '../state/money.ts';
import type { Texts } from './currencies.ts';

export interface Task {
  /**
   * Not a place in the list: the ids run 1, 2, 3, 5.
   */
  id: number;
  code: string;
  name: Texts;
  about: Texts;
  /** What is counted, and how often it begins anew. */
  counts: 'deposits' | 'bets';
  span: 'day' | 'week' | 'month';
  picture: string;
  memo: Texts;
  /** In yuan: how much it takes, and what it brings. */
  steps: [aim: number, reward: number][];
}

/**
 * Turns 500 into 50000. Nothing is rounded, so pass whole yuan: 0.29 would give
 * 28.999999999999996.
 */
export const sumOf = (yuan: number): Cents => yuan * 100;

/**
 * Shared by all the tasks, so a change here shows in each of them. The rules are parted by line
 * breaks, not by markup.
 */
const RULES: Texts = [
  '1. 达到任一阶段后，点击“领取”即可获得奖励，奖励实时到账。\n2. 每个阶段在活动周期内可领取一次，逾期未领不予补发。\n3. 奖励一倍流水即可提款。',
  '1. Once you have reached a step, press "Claim": its reward is yours at once.\n2. Each step can be claimed once in its period. What was not claimed in time is gone.\n3. Rewards must be bet once before they can be withdrawn.',
];

/**
 * Steps rise within a task. Someone who deposits 3000 in a month reaches the first two of task 1,
 * worth 5 + 18 = 23 yuan.
 */
export const tasks: Task[] = [
  {
    id: 1,
    code: 'task_one',
    name: ['充值礼包', 'Top-Up Gift Pack'],
    about: ['本月累计存款，层层有礼', 'Gifts for what you deposit this month'],
    counts: 'deposits',
    span: 'month',
    picture: 'deposits',
    memo: RULES,
    steps: [
      [500, 5],
      [3000, 18],
      [10_000, 58],
      [50_000, 288],
    ],
  },
  {
    id: 2,
    code: 'task_two',
    name: ['每周存款礼金', 'Weekly Deposit Gifts'],
    about: ['本周累计存款，周周可领', 'Gifts for what you deposit this week'],
    counts: 'deposits',
    span: 'week',
    picture: 'week',
    memo: RULES,
    steps: [
      [200, 3],
      [1000, 8],
      [5000, 38],
    ],
  },
  {
    id: 3,
    code: 'task_three',
    name: ['投注有礼', 'Play & Win Gifts'],
    about: ['本周有效投注，输赢都有礼', 'Gifts for what you bet this week, won or lost'],
    counts: 'bets',
    span: 'week',
    picture: 'bets',
    memo: RULES,
    steps: [
      [100, 2],
      [1000, 8],
      [5000, 28],
      [20_000, 88],
    ],
  },
  {
    id: 5,
    code: 'task_five',
    name: ['欢乐送', 'Happy Giveaway'],
    about: ['每日有效投注，天天领彩金', 'Gifts for what you bet today'],
    counts: 'bets',
    span: 'day',
    picture: 'giveaway',
    memo: RULES,
    steps: [
      [50, 1],
      [500, 5],
      [2000, 18],
    ],
  },
];

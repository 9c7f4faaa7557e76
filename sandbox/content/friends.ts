import type { Cents } from '../state/money.ts';

interface DemoFriend {
  username: string;
  joinedDaysAgo: number;
  paidIn: Cents;
  /** What they bet in a week. */
  weeklyBets: Cents;
  /** Whom they have brought themselves, and how many of those count. */
  team: [all: number, counting: number];
  status?: number;
}

/** Friends whom the first demo account has brought before. */
export const demoFriends: DemoFriend[] = [
  { username: 'xiaoyu66', joinedDaysAgo: 43, paidIn: 380_000, weeklyBets: 420_000, team: [6, 4] },
  { username: 'mumu_88', joinedDaysAgo: 36, paidIn: 125_000, weeklyBets: 185_000, team: [2, 1] },
  { username: 'beibei520', joinedDaysAgo: 29, paidIn: 66_000, weeklyBets: 94_000, team: [3, 0] },
  { username: 'haoran77', joinedDaysAgo: 21, paidIn: 210_000, weeklyBets: 260_000, team: [0, 0] },
  { username: 'qingfeng', joinedDaysAgo: 12, paidIn: 48_000, weeklyBets: 71_500, team: [1, 1] },
  { username: 'lulu2099', joinedDaysAgo: 6, paidIn: 30_000, weeklyBets: 88_000, team: [0, 0] },
  { username: 'oldwang', joinedDaysAgo: 33, paidIn: 5000, weeklyBets: 600, team: [0, 0], status: 2 },
  { username: 'susu_01', joinedDaysAgo: 1, paidIn: 0, weeklyBets: 0, team: [0, 0] },
];

/** What a friend has to pay in and to bet before they count, and what each then brings. */
export const FRIEND = { paidIn: 10_000, bets: 50_000, reward: 1800 } as const;

/** What so many friends who count bring on top of that. */
export const GRADES: [friends: number, reward: Cents][] = [
  [3, 880],
  [5, 1880],
  [10, 5880],
  [20, 12_800],
  [50, 38_800],
  [100, 88_800],
];

/** The share of a team's bets that comes back each week, in thousandths, by how many of the team count. */
export const TIERS: { friends: number; bets: Cents; perMille: number; most?: Cents }[] = [
  { friends: 1, bets: 100_000, perMille: 1, most: 88_800 },
  { friends: 5, bets: 1_000_000, perMille: 2, most: 388_800 },
  { friends: 20, bets: 10_000_000, perMille: 3 },
];

import { pagedList } from '@/core/pagedList';

export interface SampleRecord {
  id: number;
  game: string;
  day: string;
  stake: number;
  won: number;
}

const GAMES = ['袋鼠拳王', '雄狮领地', 'Dragon Fortune Deluxe', '百家乐'];

const recordOf = (id: number): SampleRecord => ({
  id,
  game: GAMES[id % GAMES.length] ?? '',
  day: `2026-12-${String(28 - (id % 28)).padStart(2, '0')}`,
  stake: id * 12.5 + 5,
  won: id % 3 ? 0 : id * 31 + 8,
});

interface Options {
  pageSize?: number;
  /** This page and those after it never come. */
  stuckAt?: number;
  /** This page and those after it fail. */
  failsAt?: number;
}

/** So many records from a server that has its troubles. */
export const sampleRecords = (
  total: number,
  { pageSize = 20, stuckAt = Infinity, failsAt = Infinity }: Options = {},
) =>
  pagedList({
    pageSize,
    ask: async (page, _query: object) => {
      if (page >= failsAt) return undefined;
      if (page >= stuckAt) return new Promise<never>(() => {});
      const before = (page - 1) * pageSize;
      const count = Math.max(0, Math.min(pageSize, total - before));
      const rows = Array.from({ length: count }, (_, row) => recordOf(before + row + 1));
      return { code: '0', data: { rows, total } };
    },
    read: (data) => ({ rows: data?.rows, total: data?.total }),
    key: ({ id }) => id,
  });

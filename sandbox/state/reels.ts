import { randomInt } from 'node:crypto';
import type { Cents } from './money.ts';

/** How often each symbol comes, and how many times the stake three of it in a line pay: 96 % comes back in all. */
const SYMBOLS = {
  whale: { often: 1, pays: 50 },
  seven: { often: 2, pays: 10 },
  crown: { often: 3, pays: 6 },
  gem: { often: 4, pays: 5 },
  star: { often: 5, pays: 4 },
  anchor: { often: 6, pays: 3 },
  clover: { often: 7, pays: 2 },
};

export type Symbol = keyof typeof SYMBOLS;
export const symbols = Object.keys(SYMBOLS) as Symbol[];
export const paysOf = (symbol: Symbol): number => SYMBOLS[symbol].pays;

const DRUM = symbols.flatMap((symbol) => Array<Symbol>(SYMBOLS[symbol].often).fill(symbol));

/** Three in a row, by their place on the reels from left to right: the rows, then the diagonals. */
const LINES = [
  [0, 0, 0],
  [1, 1, 1],
  [2, 2, 2],
  [0, 1, 2],
  [2, 1, 0],
];

export interface Spin {
  /** From left to right, each from top to bottom. */
  reels: Symbol[][];
  wins: { line: number[]; symbol: Symbol; sum: Cents }[];
}

/** What a line holds; a whale stands for whatever is missing. */
function threeOf(line: (Symbol | undefined)[]): Symbol | undefined {
  const symbol = line.find((entry) => entry !== 'whale') ?? 'whale';
  return line.every((entry) => entry === symbol || entry === 'whale') ? symbol : undefined;
}

export function judge(reels: Symbol[][], stake: Cents): Spin {
  const wins = LINES.flatMap((line) => {
    const symbol = threeOf(line.map((row, reel) => reels[reel]?.[row]));
    return symbol ? [{ line, symbol, sum: stake * SYMBOLS[symbol].pays }] : [];
  });
  return { reels, wins };
}

export const spin = (stake: Cents): Spin =>
  judge(
    Array.from({ length: 3 }, () =>
      Array.from({ length: 3 }, () => DRUM[randomInt(DRUM.length)] ?? 'clover'),
    ),
    stake,
  );

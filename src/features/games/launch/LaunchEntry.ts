import type { GameEntry } from '@/api/gameTypes';

/** What a member can press to play: a game, a match, or a provider's tile. */
export interface LaunchEntry extends Partial<GameEntry> {
  /** The provider has a list of its games. */
  loadGame?: boolean | number;
  /** The tile's category shows its providers as tabs; only the lottery's matters here. */
  level?: boolean;
}

/** The values of `apiType` that change how a tile opens. */
export const Category = { freeTry: -3, casino: 2, lottery: 4, blockchain: 8 } as const;

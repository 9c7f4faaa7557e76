/*
 * Cuts the shared controller's flat list of games into rows of four, which LongList asks for by
 * index. LongList counts rows, not games: nine games make three rows, the last holding one.
 */
import { useCallback, useMemo } from 'react';
import type { GameEntry } from '@/api/gameTypes';
import { LongList } from '@/common/components/longPage/LongList';
import { chunk } from '@/common/tools/chunk';
import { GameCell, ROW_HEIGHT } from '../grid/GameCell';
import { GameRow } from '../grid/GameRow';
import { useSubPageController } from './SubPageContext';

const COLUMNS = 4;

/** Games in rows of four. */
export function GameGrid({ hasBadges }: { hasBadges: boolean }) {
  const { games, onItemClick } = useSubPageController();
  const rows = useMemo(() => chunk(games.rows, COLUMNS), [games.rows]);
  // Keeps its identity until the press handler or hasBadges changes, so GameRow doesn't get a new
  // function on each render.
  const renderGame = useCallback(
    (game: GameEntry) => (
      <GameCell game={game} onPress={onItemClick} marks={hasBadges ? 'activity' : 'none'} />
    ),
    [onItemClick, hasBadges],
  );
  return (
    <LongList
      count={rows.length}
      rowHeight={ROW_HEIGHT}
      renderRow={(row) => <GameRow games={rows[row] ?? []} columns={COLUMNS} renderGame={renderGame} />}
      onNearEnd={games.onNearEnd}
    />
  );
}

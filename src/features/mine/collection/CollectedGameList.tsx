import type { ReactElement } from 'react';
import type { CollectedGame } from '@/api/gameTypes';
import { EmptyView } from '@/common/components/empty/EmptyView';
import { RecordList } from '@/common/components/records/RecordList';
import type { ShownList } from '@/common/components/records/usePagedList';
import { FreshGames } from '@/features/games/grid/FreshGames';
import { ROW_HEIGHT } from './CollectedGameRow';
import { collectionStyles } from './collectionStyles';

interface Props<Query> {
  list: ShownList<Query, CollectedGame[], CollectedGame>;
  /** Keep it the same while the rows should stay as they are. */
  renderRow: (game: CollectedGame) => ReactElement;
  /** What shows where there are no games. */
  empty: Pick<Parameters<typeof EmptyView>[0], 'img' | 'text'>;
}

/** Games that all come at once, so that nothing has to be said of the list's end. */
export function CollectedGameList<Query>({ list, renderRow, empty }: Props<Query>) {
  return (
    <FreshGames first={list.rows[0]} style={collectionStyles.list}>
      <RecordList
        list={list}
        rowHeight={ROW_HEIGHT}
        renderRow={renderRow}
        footer={{ end: '' }}
        empty={<EmptyView {...empty} style={collectionStyles.empty} />}
      />
    </FreshGames>
  );
}

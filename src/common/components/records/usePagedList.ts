import { useEffect, useMemo, useState, useSyncExternalStore } from 'react';
import { AppToast } from '@/core/overlay/AppToast';
import type { PageSource } from '@/core/pagedList';
import { PagedListModel, type PagedListState, type Question } from '@/core/pagedListModel';

interface Options<Query> {
  /** What is asked as soon as the screen opens. Without it nothing is, until `search` is called. */
  opensWith?: Question<Query>;
  /** Shows the server's words when it refuses. */
  tell?: (message: string) => void;
}

/** A list on a screen: what it shows, and what can be done with it. The functions never change. */
export type ShownList<Query, Data, Row> = PagedListState<Data, Row> &
  Pick<PagedListModel<Query, Data, Row>, 'search' | 'refresh' | 'next' | 'retry' | 'edit' | 'clear'> & {
    /** For a `LongList`: asks for the next page. Missing while there is nothing to ask for. */
    onNearEnd?: () => void;
  };

const showError = (message: string) => AppToast.error(message);

/**
 * A list that comes in pages, for as long as a screen shows it:
 *
 *   const bets = usePagedList({ first: store.getBettingRecords, next: store.pagingFn }, { opensWith: today });
 *   …
 *   <RecordList list={bets} rowHeight={60} renderRow={drawBet} />
 *
 * A screen whose container has no such calls makes them with `pagedList`, once. On a page that holds more than the
 * list, take a `LongPage` with a `LongList` and a `ListFooter` in place of `RecordList`.
 */
export function usePagedList<Query, Data, Row>(
  source: PageSource<Query, Data, Row>,
  { opensWith, tell = showError }: Options<Query> = {},
): ShownList<Query, Data, Row> {
  const [list] = useState(() => new PagedListModel(source, tell));
  const [opening] = useState(() => opensWith);
  useEffect(() => {
    if (opening !== undefined) void list.search(opening);
    // An answer that comes later is for nobody.
    return list.clear;
  }, [list, opening]);
  const state = useSyncExternalStore(list.subscribe, list.getState);
  return useMemo(() => {
    const { search, refresh, next, retry, edit, clear } = list;
    const hasMore = state.phase === 'shown' && !state.isEnd && !state.isRefreshing && !state.nextFailed;
    const onNearEnd = hasMore ? next : undefined;
    return { ...state, search, refresh, next, retry, edit, clear, onNearEnd };
  }, [list, state]);
}

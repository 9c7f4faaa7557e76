import type { ApiEnvelope } from './http/types';
import { withoutNulls } from './http/withoutNulls';
import { type PageSource, pagedList } from './pagedList';

/** A list that the server sends all at once, for the views that otherwise show one in pages. */
export const wholeList = <Query, Data, Row>(
  ask: (query: Query) => Promise<ApiEnvelope<Data> | undefined>,
  rowsOf: (data: Data | undefined) => Row[] | undefined,
): PageSource<Query, Data, Row> =>
  pagedList({
    pageSize: Number.POSITIVE_INFINITY,
    ask: (_pageNumber, query) => withoutNulls(ask(query)),
    read: (data) => ({ rows: rowsOf(data) }),
  });

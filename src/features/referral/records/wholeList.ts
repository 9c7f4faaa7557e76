/*
 * Turns a request without paging into a page source whose page size is infinite, so no number of
 * rows can fill a page.
 */
import type { ApiEnvelope } from '@/core/http/types';
import { withoutNulls } from '@/core/http/withoutNulls';
import { type PageSource, pagedList } from '@/core/pagedList';

/** A list that the server sends in one piece. */
export const wholeList = <Query, Data, Row>(
  ask: (query: Query) => Promise<ApiEnvelope<Data> | undefined>,
  read: (data: Data) => Row[] | undefined,
): PageSource<Query, Data, Row> =>
  pagedList({
    pageSize: Number.POSITIVE_INFINITY,
    ask: (_page, query: Query) => withoutNulls(ask(query)),
    // Missing data or rows count as an empty list.
    read: (data) => ({ rows: (data && read(data)) ?? [] }),
  });

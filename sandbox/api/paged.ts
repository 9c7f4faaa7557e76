import type { InfoPage } from '../../src/sportsInfo/request/records.ts';
import type { Fields } from './types.ts';

/** One page of a list, with what a reader needs to ask for the next. */
export function paged<Row>(rows: readonly Row[], fields: Fields): Required<InfoPage<Row>> {
  const size = Number(fields.pageSize) || 20;
  const page = Math.max(1, Number(fields.pageNumber) || 1);
  const paging = {
    totalCount: rows.length,
    firstPage: page === 1,
    lastPage: page * size >= rows.length,
    nextPage: page + 1,
  };
  return { list: rows.slice((page - 1) * size, page * size), paging, total: rows.length };
}

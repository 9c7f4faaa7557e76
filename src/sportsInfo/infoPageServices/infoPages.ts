import { type PageSource, pagedList } from '@/core/pagedList';
import { Toast } from '../infoWidgetKit/Toast';
import { flagIn } from '../request/read';
import type { InfoAnswer, InfoPage } from '../request/records';

const PAGE_SIZE = 20;

export type InfoPageCall<Row> = (params: object) => Promise<InfoAnswer<InfoPage<Row>> | undefined>;

/** A list of the package's server, page by page. `key` tells rows apart where new ones may push others onto the next page. */
export const infoPages = <Query extends object, Row>(
  call: InfoPageCall<Row>,
  { pageSize = PAGE_SIZE, key }: { pageSize?: number; key?: (row: Row) => number | string | undefined } = {},
): PageSource<Query, InfoPage<Row>, Row> =>
  pagedList({
    pageSize,
    ask: async (pageNumber, query: Query) => await call({ ...query, pageNumber, pageSize }),
    read: (data) => {
      const { lastPage, totalCount } = data?.paging ?? {};
      // After the last page nothing more is to come, however many rows there are.
      return { rows: data?.list, total: flagIn(lastPage) ? 0 : (totalCount ?? data?.total) };
    },
    key,
  });

/** For lists: how the package tells of a refusal. */
export const tell = (message: string): void => Toast.close(() => Toast.error(message));

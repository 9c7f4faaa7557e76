import type { ApiEnvelope } from './http/types';
import { latestWins } from './latestWins';

interface ListSource<Query, Data, Row> {
  pageSize: number;
  ask: (pageNumber: number, query: Query) => Promise<ApiEnvelope<Data> | undefined>;
  /** The page's rows, and how many there are in all if the server tells. */
  read: (data: Data | undefined) => { rows?: Row[]; total?: number };
}

/** What a list shows: the rows of all pages so far. */
interface Shown<Row> {
  pageNumber: number;
  rows: Row[];
  isEnd: boolean;
}

/** An answer of the server, with what the list shows after it. */
type PagedAnswer<Data, Row> = ApiEnvelope<Data> & Shown<Row> & { pageSize: number };

/**
 * A list that the server sends page by page. A page counts once it has come, so that one that failed is asked
 * for again. Both functions resolve to nothing without an answer, and to a refusal as it stands.
 */
export function pagedList<Query, Data, Row>({ pageSize, ask, read }: ListSource<Query, Data, Row>) {
  const question = latestWins();
  let isBusy = false;
  let shown: Shown<Row> = { pageNumber: 0, rows: [], isEnd: true };
  let shownFor: Query;

  async function load(query: Query, before: Pick<Shown<Row>, 'pageNumber' | 'rows'>) {
    const isLatest = question();
    isBusy = true;
    try {
      const pageNumber = before.pageNumber + 1;
      const answer = await ask(pageNumber, query);
      if (!answer || !isLatest()) return undefined;
      if (answer.code === '0') {
        const { rows: page = [], total } = read(answer.data);
        const rows = [...before.rows, ...page];
        const isLast = total === undefined ? page.length < pageSize : rows.length >= total;
        shown = { pageNumber, rows, isEnd: isLast || page.length === 0 };
        shownFor = query;
      }
      return { ...answer, ...shown, pageSize };
    } finally {
      if (isLatest()) isBusy = false;
    }
  }

  return {
    /** Begins the list anew. The answer to an earlier question no longer counts. */
    first: (query: Query): Promise<PagedAnswer<Data, Row> | undefined> =>
      load(query, { pageNumber: 0, rows: [] }),
    /** Adds a page to what is shown; does nothing at the end, or while a page is on its way. */
    next: async (): Promise<PagedAnswer<Data, Row> | undefined> =>
      isBusy || shown.isEnd ? undefined : load(shownFor, shown),
  };
}

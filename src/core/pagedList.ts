import { recordsIn } from './http/read';
import type { ApiEnvelope } from './http/types';
import { latestWins } from './latestWins';

type Key = string | number | null | undefined;

interface ListSource<Query, Data, Row> {
  pageSize: number;
  ask: (pageNumber: number, query: Query) => Promise<ApiEnvelope<Data> | undefined>;
  /** The page's rows, and how many there are in all if the server tells. */
  read: (data: Data | undefined) => { rows?: Row[] | null; total?: number };
  /**
   * Which row is which. A record that is new at the server pushes a row onto the next page, where it comes a second
   * time: rows whose key the list holds already are left out.
   */
  key?: (row: Row) => Key;
}

/** What a list shows: the rows of all pages so far. */
interface Shown<Row> {
  pageNumber: number;
  rows: Row[];
  isEnd: boolean;
}

/** An answer of the server, with what the list shows after it. */
export type PagedAnswer<Data, Row> = ApiEnvelope<Data> & Shown<Row> & { pageSize: number };

/** Where a list gets its pages from. */
export interface PageSource<Query, Data, Row> {
  /** Begins the list anew. The answer to an earlier question no longer counts. */
  first: (query: Query) => Promise<PagedAnswer<Data, Row> | undefined>;
  /** Adds a page to what is shown; does nothing at the end, or while a page is on its way. */
  next: () => Promise<PagedAnswer<Data, Row> | undefined>;
}

function withoutKnown<Row>(rows: readonly Row[], page: readonly Row[], key: (row: Row) => Key): Row[] {
  const known = new Set(rows.map(key));
  return page.filter((row) => {
    const own = key(row);
    if (own === undefined || own === null || own === '') return true;
    if (known.has(own)) return false;
    known.add(own);
    return true;
  });
}

/**
 * A list that the server sends page by page. A page counts once it has come, so that one that failed is asked
 * for again. Both functions resolve to nothing without an answer, and to a refusal as it stands.
 */
export function pagedList<Query, Data, Row>({
  pageSize,
  ask,
  read,
  key = () => undefined,
}: ListSource<Query, Data, Row>): PageSource<Query, Data, Row> {
  /** `received` also counts the rows that were left out, as the server's total does. */
  type Held = Shown<Row> & { received: number };
  const NOTHING: Held = { pageNumber: 0, rows: [], isEnd: true, received: 0 };
  const question = latestWins();
  let isBusy = false;
  let held = NOTHING;
  let heldFor: Query;

  function withPage(before: Held, data: Data | undefined): Held {
    const { rows, total } = read(data);
    const page = recordsIn(rows);
    const fresh = withoutKnown(before.rows, page, key);
    const received = before.received + page.length;
    // Some servers tell it as a text.
    const all = Number.parseInt(String(total), 10);
    // Without a total, a server may send its last page again and again.
    const isLast = Number.isNaN(all) ? page.length < pageSize || fresh.length === 0 : received >= all;
    return {
      pageNumber: before.pageNumber + 1,
      rows: [...before.rows, ...fresh],
      isEnd: isLast || page.length === 0,
      received,
    };
  }

  async function load(query: Query, before: Held): Promise<PagedAnswer<Data, Row> | undefined> {
    const isLatest = question();
    isBusy = true;
    try {
      const answer = await ask(before.pageNumber + 1, query);
      if (!answer || !isLatest()) return undefined;
      if (answer.code === '0') {
        held = withPage(before, answer.data);
        heldFor = query;
        // A page of known rows only: the member would see nothing come.
        if (!held.isEnd && held.rows.length === before.rows.length) return await load(query, held);
      }
      const { received: _received, ...shown } = held;
      return { ...answer, ...shown, pageSize };
    } finally {
      if (isLatest()) isBusy = false;
    }
  }

  return {
    first: (query) => load(query, NOTHING),
    next: async () => (isBusy || held.isEnd ? undefined : load(heldFor, held)),
  };
}

/*
 * Checks the paging rules of `pagedList` against servers made up in memory: when a list ends, what
 * a failed or late answer leaves behind, and how repeated rows are dropped. Most cases build their
 * list with `listOf`, page through it with `first` and `next`, and compare the noted requests with
 * the rows shown. Those notes matter as much as the rows, since a needless or missing request can
 * leave the rows right.
 */
import { pagedList } from './pagedList';

type Data = { rows: string[]; total?: number };

const asItIs = (answer: object): unknown => answer;

/** A server with some rows. It notes what it is asked, and may fail or be held up. */
function listOf(count: number, tellsTotal = true) {
  const asked: string[] = [];
  const server = { outcome: asItIs };
  const list = pagedList<string, Data, string>({
    pageSize: 2,
    async ask(pageNumber, query) {
      asked.push(`${query}${pageNumber}`);
      const rows = Array.from({ length: count }, (_, index) => `${query}-${index}`);
      const data = {
        rows: rows.slice(pageNumber * 2 - 2, pageNumber * 2),
        total: tellsTotal ? count : undefined,
      };
      // `outcome` is looked up at each request, so a test that swaps it changes later answers but
      // not one already on its way.
      return (await server.outcome({ code: '0', data })) as { code: string; data: Data };
    },
    read: (data) => ({ rows: data?.rows, total: data?.total }),
  });
  return { asked, server, ...list };
}

it.each([
  ['no rows', 0, true, ['a1']],
  ['a full last page', 4, true, ['a1', 'a2']],
  ['a page that is not full', 5, true, ['a1', 'a2', 'a3']],
  ['a page that is not full, when the server tells no total', 3, false, ['a1', 'a2']],
  ['an empty page, when the server tells no total', 4, false, ['a1', 'a2', 'a3']],
])('ends with %s', async (_, count, tellsTotal, expected) => {
  const { asked, first, next } = listOf(count, tellsTotal);
  let shown = await first('a');
  // At the end `next` resolves to undefined and `??` keeps the last real answer. The spare turns
  // would show up in `asked` if the list went on after its end.
  for (let tries = 0; tries < 4; tries += 1) shown = (await next()) ?? shown;
  expect(asked).toEqual(expected);
  expect(shown).toMatchObject({ isEnd: true, pageNumber: expected.length });
  expect(shown?.rows).toHaveLength(count);
});

it.each([null, {}])('takes %p for no rows', async (data) => {
  const list = pagedList<string, unknown, string>({
    pageSize: 2,
    ask: async () => ({ code: '0', data }),
    read: (rows) => ({ rows: rows as string[] }),
  });
  expect(await list.first('a')).toMatchObject({ code: '0', rows: [], isEnd: true });
});

it.each([
  ['failed', undefined],
  ['was refused', { code: '9', message: 'busy' }],
])('asks again for a page that %s', async (_, outcome) => {
  const { asked, first, next, server } = listOf(6);
  await first('a');
  server.outcome = () => outcome;
  // A refusal carries the rows held so far and leaves the page number alone, so the following
  // `next` asks for page 2 again.
  expect((await next())?.message).toBe(outcome?.message);
  server.outcome = asItIs;
  expect((await next())?.rows).toEqual(['a-0', 'a-1', 'a-2', 'a-3']);
  expect(asked).toEqual(['a1', 'a2', 'a2']);
});

it('asks for one page at a time, and shows the list asked for last whichever answer comes last', async () => {
  const { asked, first, next, server } = listOf(6);
  await first('a');
  let release = () => {};
  server.outcome = (answer) =>
    new Promise((resolve) => {
      release = () => resolve(answer);
    });
  // `next` reaches `outcome` before its first await, so `release` is already the real one when it
  // is called below.
  const late = next();
  expect(await next()).toBeUndefined();
  server.outcome = asItIs;
  await first('b');
  release();
  expect(await late).toBeUndefined();
  expect((await next())?.rows).toEqual(['b-0', 'b-1', 'b-2', 'b-3']);
  expect(asked).toEqual(['a1', 'a2', 'b1', 'b2']);
});

it('leaves out rows that new ones have pushed onto the next page, and goes on where nothing else came', async () => {
  // The total of 8 counts repeats too: 2 + 2 + 1 + 3. Page 3 brings just the known "b", so the
  // second `next` goes on to page 4 by itself.
  const pages = [['d', 'c'], ['c', 'b'], ['b'], ['', '', 'a']];
  const asked: number[] = [];
  const { first, next } = pagedList({
    pageSize: 2,
    ask: async (page, _query: string) => {
      asked.push(page);
      return { code: '0', data: pages[page - 1] };
    },
    read: (rows) => ({ rows, total: 8 }),
    key: (row) => row,
  });
  await first('');
  expect((await next())?.rows).toEqual(['d', 'c', 'b']);
  // Rows without a key can't be told apart.
  expect(await next()).toMatchObject({ rows: ['d', 'c', 'b', '', '', 'a'], isEnd: true, pageNumber: 4 });
  expect(asked).toEqual([1, 2, 3, 4]);
});

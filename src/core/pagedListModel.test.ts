/*
 * Drives `PagedListModel` on top of a real `pagedList`, with a server whose answers are held until
 * the test gives them. That lets a test look at the state between question and answer, answer out
 * of order, or drop a question that is still waiting. Calls to the model are not awaited, because
 * they can't finish before `page` or `answer` is called.
 */
import { pagedList } from './pagedList';
import { PagedListModel } from './pagedListModel';

type Data = { rows: { id: string }[]; total: number };
/** Rows that show could not be loaded afresh. */
const OLD_ROWS = 'view.local.common.operatedFail';

type Answer = { code: string; message?: string; data?: Data } | undefined;

/** A server with four rows for every question, two to a page, which answers when the test says so. */
function open() {
  const asked: string[] = [];
  const waiting: ((answer: Answer | Error) => void)[] = [];
  const told: string[] = [];
  const source = pagedList<string, Data, { id: string }>({
    pageSize: 2,
    ask: (page, query) =>
      new Promise((resolve, reject) => {
        asked.push(`${query}${page}`);
        waiting.push((answer) => (answer instanceof Error ? reject(answer) : resolve(answer)));
      }),
    read: (data) => ({ rows: data?.rows, total: data?.total }),
    key: ({ id }) => id,
  });
  const list = new PagedListModel(source, (message) => told.push(message));
  // Lets the chain of promises behind an answer run out, so that the state is final when the test
  // looks at it.
  const settle = () => new Promise((done) => setImmediate(done));
  // Without `at` the newest request is answered; 0 picks the very first, even after later ones.
  const answer = async (given: Answer | Error, at = waiting.length - 1) => {
    waiting[at]?.(given);
    await settle();
  };
  return {
    list,
    asked,
    told,
    answer,
    page: (ids: string, total = 4) =>
      answer({ code: '0', data: { rows: Array.from(ids, (id) => ({ id })), total } }),
    shown: () =>
      list
        .getState()
        .rows.map(({ id }) => id)
        .join(''),
  };
}

it('keeps what shows while the same question is asked again, and drops it for another', async () => {
  const { list, asked, page, shown } = open();
  void list.search('a');
  expect(list.getState()).toMatchObject({ phase: 'loading', rows: [] });
  await page('12');
  void list.refresh();
  // Ignored because the refresh is under way, which is why "a2" is missing from `asked`.
  void list.next();
  expect(list.getState()).toMatchObject({ phase: 'shown', isRefreshing: true });
  expect(shown()).toBe('12');
  await page('34');
  expect(list.getState().isRefreshing).toBe(false);
  expect(shown()).toBe('34');
  void list.search('b');
  expect(list.getState()).toMatchObject({ phase: 'loading', rows: [] });
  expect(asked).toEqual(['a1', 'a1', 'b1']);
});

it('adds one page at a time, to the rows as they were changed meanwhile', async () => {
  const { list, asked, page, shown } = open();
  void list.search('a');
  await page('12');
  const [first] = list.getState().rows;
  void list.next();
  void list.next();
  // The source still holds two rows while one shows. The model cuts the new page off at the
  // source's count, so "1234" adds "34" and the removed "2" stays away.
  list.edit((rows) => rows.filter(({ id }) => id !== '2'));
  await page('34');
  void list.next();
  expect(shown()).toBe('134');
  expect(list.getState().rows[0]).toBe(first);
  expect(asked).toEqual(['a1', 'a2']);
});

it('shows nothing of an answer to a question that was dropped', async () => {
  const { list, answer, page, shown } = open();
  void list.search('a');
  void list.search('b');
  await page('34');
  await answer({ code: '9', message: 'late' }, 0);
  expect(shown()).toBe('34');
  void list.next();
  list.clear();
  // The source itself still accepts this page; it is the model that drops it, since `clear` began
  // a new question.
  await page('56');
  expect(list.getState()).toMatchObject({ phase: 'idle', rows: [] });
});

// The last column is all that is told over three failures: first load, refresh, next page. Without
// words from the server, the refresh alone speaks up, as the other two show in `phase` or
// `nextFailed`.
it.each([
  ['no answer', undefined, [OLD_ROWS]],
  ['a refusal', { code: '9', message: 'busy' }, ['busy', 'busy', 'busy']],
  ['a refusal without words', { code: '9' }, [OLD_ROWS]],
  ['an answer that cannot be read', new Error('unreadable'), [OLD_ROWS]],
])('ends every wait after %s, and asks again', async (_what, failure, words) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { list, asked, told, answer, page, shown } = open();
  void list.search('a');
  await answer(failure);
  expect(list.getState().phase).toBe('failed');
  void list.retry();
  await page('12');

  void list.refresh();
  await answer(failure);
  expect(list.getState()).toMatchObject({ phase: 'shown', isRefreshing: false });

  // The failed refresh left the source's first page in place, so this asks for page 2.
  void list.next();
  await answer(failure);
  expect(list.getState()).toMatchObject({ phase: 'shown', nextFailed: true });
  // With rows showing, `retry` asks for the next page; after the failed first load above it
  // repeated the whole question.
  void list.retry();
  expect(list.getState().nextFailed).toBe(false);
  await page('34');
  expect(shown()).toBe('1234');
  expect(asked).toEqual(['a1', 'a1', 'a1', 'a2', 'a2']);
  expect(told).toEqual(words);
  warn.mockRestore();
});

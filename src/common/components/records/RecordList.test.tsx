/*
 * Runs a `RecordList` on a real paged list whose server is a queue of prepared answers. `open`
 * fills the queue and renders; from then on each request takes the next answer, so the order of
 * the answers is the script of the test. What the screen shows, and which rows were drawn, is then
 * compared with it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AppToast } from '@/core/overlay/AppToast';
import { pagedList } from '@/core/pagedList';
import { RecordList } from './RecordList';
import { type ShownList, usePagedList } from './usePagedList';

type Answer = { code: string; message?: string; data?: string[] } | undefined;

/**
 * A mock, so that its calls tell which rows were drawn and how often.
 */
const drawRow = jest.fn((row: string) => <Text>{row}</Text>);
let answers: Answer[];
/**
 * Set anew at each render of `Records`, so that a test can call the list's functions from outside.
 */
let list: ShownList<string, string[], string>;

const newPages = () =>
  pagedList({
    pageSize: 2,
    // The page and the query are ignored. An empty queue gives `undefined`, the same as an answer
    // that never came.
    ask: async (_page, _query: string): Promise<Answer> => answers.shift(),
    // Four rows in pages of two: the second page completes the list.
    read: (data) => ({ rows: data, total: 4 }),
  });

function Records({ pages }: { pages: ReturnType<typeof newPages> }) {
  list = usePagedList(pages, { opensWith: 'today' });
  return <RecordList list={list} rowHeight={20} renderRow={drawRow} />;
}

async function open(...given: Answer[]) {
  // The queue has to be full before the render, because `opensWith` makes the list ask as soon as
  // it is mounted.
  answers = given;
  await render(<Records pages={newPages()} />);
}

it('offers to try again until the rows come, and says when there are no more', async () => {
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  const page = (...data: string[]) => ({ code: '0', data });
  await open({ code: '9', message: 'too many questions' }, page('a', 'b'), undefined, page('c', 'd'));
  expect(error).toHaveBeenCalledWith('too many questions');
  await fireEvent.press(await screen.findByText('view.local.home.retry'));
  await screen.findByText('a');

  // Takes the `undefined` from the queue, so the next page fails and the footer offers to retry;
  // the press then takes 'c' and 'd'.
  await act(() => list.next());
  await fireEvent.press(screen.getByText('view.local.home.pleaseClickRetry'));
  await screen.findByText('d');
  expect(screen.getByText('view.local.transactionRecord.isLastPage')).toBeTruthy();
  // The rows of the first page stayed as they were.
  expect(drawRow.mock.calls.map(([row]) => row)).toEqual(['a', 'b', 'c', 'd']);
});

it('says so when nothing matches', async () => {
  await open({ code: '0', data: [] });
  expect(await screen.findByText('view.local.bettingRecord.noRelevantDataAreAvailable')).toBeTruthy();
});

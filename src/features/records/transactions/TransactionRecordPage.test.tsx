/*
 * Runs the transaction page in a test lobby against faked record services, with the clock and the
 * member's time zone fixed. It covers when a search is sent and for which days, the fresh start on
 * `goback`, opening a record after a refusal, and the event sent on closing. `open` does the
 * shared setup and returns the queries that the page has sent, in their order.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import { update_user } from '@/store/actions/userActions';
import TransactionRecordPage from './TransactionRecordPage';

jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
/**
 * 20:00 UTC on 10 March is 01:30 on the 11th at GMT+05:30, so a mix-up of zones shows in the day
 * as well as the hour.
 */
const record = { id: 'D1', createTime: Date.UTC(2024, 2, 10, 20), transactionType: 'deposit' };
/**
 * `rest` is spread last, so it can replace the rows or the count.
 */
const page = (name: string, rest = {}) => ({
  code: '0',
  data: { fundListApps: [{ ...record, transactionTypeName: name }], totalCount: 1, ...rest },
});

async function open(answers: Record<string, unknown>, params?: object) {
  const queries: Record<string, unknown>[] = [];
  const list = answers.getTransactionRecords as unknown[];
  fakeCatalogue({
    records: {
      getTransactionTypes: { code: '0', data: { deposit: '存款' } },
      ...answers,
      // Stands after `...answers` so that it replaces the raw array of the same name. Each query
      // is noted, then takes the next answer from that array.
      getTransactionRecords: (query: Record<string, unknown>) => {
        queries.push(query);
        return list.shift();
      },
    },
  });
  // Clock and zone must be set before the page opens, because the container works out its first
  // range from both.
  jest.setSystemTime(Date.UTC(2024, 2, 10, 20));
  lobby.store.dispatch(update_user({ timezone: 'GMT+05:30' }));
  // The route is supplied by hand, so the page can read its params without a navigator around it.
  const route = { key: '1', name: 'transactionRecordPage', params };
  const drawn = await lobby.open(
    <NavigationRouteContext.Provider value={route}>
      <TransactionRecordPage />
    </NavigationRouteContext.Provider>,
  );
  return { queries, drawn };
}

it('searches the days that its fields show, once the member says so', async () => {
  const { queries } = await open({ getTransactionRecords: [page('第一'), page('第二')] });
  await fireEvent.press(screen.getByLabelText('快选'));
  await fireEvent.press(screen.getByText('昨天'));
  await fireEvent.press(screen.getByText('确定'));
  // Confirming the picker changes only the fields; the one query so far is the opening one.
  expect(queries).toHaveLength(1);
  await fireEvent.press(screen.getByText('搜索'));
  await lobby.wait();
  const days = queries.map((query) => [query['search.beginCreateTime'], query['search.endCreateTime']]);
  // In India the eleventh has begun.
  expect(days).toEqual([
    ['2024-03-11', '2024-03-12'],
    ['2024-03-10', '2024-03-11'],
  ]);
  expect([sees('第一'), sees('第二')]).toEqual([false, true]);
});

it('begins anew when the money page below is left, and drops what was asked before', async () => {
  // The first query stays open until `give` is called, so its answer can be made to arrive after
  // that of the second.
  const { answer, give } = heldAnswer();
  const { queries } = await open({ getTransactionRecords: [answer, page('新的')] });
  // `goback` remounts the page's content, which sends the second query.
  await act(async () => appEvents.emit('goback'));
  await lobby.wait();
  // The late answer belongs to the list that was dropped and must not replace the new rows.
  await act(async () => give(page('旧的')));
  expect([queries.length, sees('新的'), sees('旧的')]).toEqual([2, true, false]);
});

it('opens a record with its time on the member’s clock, and says why when it can’t', async () => {
  const detail = {
    transactionTitle: '存款详情',
    transactionNo: 'D1',
    createTime: record.createTime,
    poundage: '-1',
  };
  // Taken one per press: the first press shows the server's message and no details, the second
  // opens them.
  const answers = [
    { code: '9', message: '系统繁忙' },
    { code: '0', data: detail },
  ];
  await open({
    getTransactionRecords: [page('存入')],
    getTransactionRecordsDetail: () => answers.shift(),
  });
  const press = async () => {
    await fireEvent.press(screen.getByText('存入'));
    await lobby.wait();
  };
  await press();
  expect([sees('系统繁忙'), sees('存款详情')]).toEqual([true, false]);
  await lobby.wait(5000);
  await press();
  expect([sees('存款详情'), sees('2024-03-11 01:30:00'), sees('手续费')]).toEqual([true, true, true]);
});

it.each([
  ['withdraw', 1],
  [undefined, 0],
])(
  'opened with pagename %s, tells the withdrawal page %i times that it has closed',
  async (pagename, times) => {
    // Listens before the page opens, so that an event sent too early would be counted as well.
    const told = jest.fn();
    const silence = appEvents.on('bindbanksucc', told);
    const { drawn } = await open({ getTransactionRecords: [page('存入')] }, { pagename });
    // While the page is open nothing may be sent; the event belongs to the unmount, and only when
    // `pagename` is `withdraw`.
    expect(told).not.toHaveBeenCalled();
    await drawn.unmount();
    expect(told).toHaveBeenCalledTimes(times);
    // Ends the subscription, so this listener doesn't outlive its case.
    silence();
  },
);

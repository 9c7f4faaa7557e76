/*
 * Drives the audit page through a test lobby with faked answers to `getAuditLog` and checks the
 * text that ends up on screen. `open` sets the answers and the member's timezone before it mounts
 * the page, as the page asks for its log while opening. Each later load takes the next answer in
 * the queue, so the order of the arguments is the order of the requests.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { update_user } from '@/store/actions/userActions';
import AuditPage from './AuditPage';

// Replaced by a bare string, so that the pull test can find the element by that type and call its
// `onRefresh` itself.
jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
/**
 * 02:00 UTC on 10 March, as months count from 0: at GMT-05:00 that is still 21:00 on the 9th, at
 * GMT+05:30 it is 07:30 on the 10th.
 */
const entry = { createTime: Date.UTC(2024, 2, 10, 2), rechargeAmount: 800, rechargeFee: 12.5 };
const log = (withdrawAudit?: object[], transactionMap = {}) => ({
  code: '0',
  data: { withdrawAudit, transactionMap },
});

async function open(timezone: string, ...answers: unknown[]) {
  fakeCatalogue({ deposit: { getAuditLog: () => answers.shift() } });
  lobby.store.dispatch(update_user({ timezone }));
  await lobby.open(<AuditPage />);
}
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

it.each([
  ['GMT-05:00', /2024-03-09\s21:00:00/],
  ['GMT+05:30', /2024-03-10\s07:30:00/],
])('tells the time of a deposit in the zone %s', async (zone, time) => {
  await open(zone, log([entry]));
  expect(sees(time)).toBe(true);
});

it.each([
  [{ rechargeFee: 0 }, '通过'],
  [{ rechargeFee: '0.00' }, '通过'],
  [{ rechargeFee: 12.5 }, '12.50'],
  [{ rechargeAmount: 0 }, '--'],
  [{ favorableRemindAudit: 3000, favorableAudit: '5000' }, '3,000.00/\u200b5,000.00'],
])('writes %j as %s', async (fields, text) => {
  await open('GMT+08:00', log([{ ...entry, ...fields }]));
  expect(sees(text)).toBe(true);
});

it('shows a log for which the site has no totals', async () => {
  await open('GMT+08:00', { code: '0', data: { withdrawAudit: [entry], transactionMap: null } });
  expect(sees('800.00')).toBe(true);
});

it('loads anew when it is pulled, keeps what it has when that fails, and says why', async () => {
  await open(
    'GMT+08:00',
    undefined,
    log([entry], { depositSum: 77 }),
    { code: '9', message: 'closed' },
    log(),
  );
  // The first load got no answer, so there are no rows, and these dashes come from the totals.
  expect(sees('---')).toBe(true);
  const pull = async () => {
    const [page] = screen.container.queryAll(({ type }) => type === 'RefreshControl');
    await act(async () => page?.props.onRefresh());
    await lobby.wait();
  };
  await pull();
  expect([sees('800.00'), sees('77.00')]).toEqual([true, true]);
  await pull();
  expect([sees('800.00'), sees('closed')]).toEqual([true, true]);
  // An answer with code '0' but without `withdrawAudit` counts as an empty list, not as a failure,
  // so the old row has to go.
  await pull();
  expect([sees('800.00'), sees('暂无数据记录')]).toEqual([false, true]);
});

it('explains the two columns that need it', async () => {
  await open('GMT+08:00', log([entry]));
  await fireEvent.press(screen.getByText('行政费用'));
  expect(sees(/举例/)).toBe(false);
  await fireEvent.press(screen.getByText('优惠稽核点'));
  expect(sees(/举例: 优惠稽核点: 3000/)).toBe(true);
});

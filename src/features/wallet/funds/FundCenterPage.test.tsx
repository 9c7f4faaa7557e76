/*
 * Runs the whole fund page against faked site calls and checks what the member is told and which
 * buttons can be pressed. The cases cover refreshing by button and by pull, collecting from all
 * providers or one, a held account, and the amounts shown. Answers that change between calls come
 * from functions or queues, and waits let messages appear and go before the next check.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigation';
import { getGameApis } from '@/store/actions/fundActions';
import FundCenterPage from './FundCenterPage';

// A plain string becomes an element of that type, which lets puller() find it in the tree and call
// onRefresh without a real gesture.
jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));
jest.spyOn(navigationRef, 'isFocused').mockReturnValue(true);

const lobby = testLobby();
const ok = { code: '0' };
/**
 * The tests expect this message on the screen wherever code 1101 comes back, and the money buttons
 * disabled with it.
 */
const held = { code: '1101', message: 'held' };
const other = { code: '9', message: 'closed' };
const apis = [
  { apiId: 7, apiName: 'Whale', balance: '1234.5' },
  { apiId: 8, apiName: 'Crab', balance: 'n/a', status: 'stopped' },
];
/**
 * The total is the sum of its parts: 1234.5 at Whale and 100 in the wallet make 1334.5, while
 * Crab's 'n/a' adds nothing.
 */
const assets = { ...ok, data: { apis, assets: '1334.5', balance: '100' } };

interface Site {
  getUserAssert?: unknown;
  getWithDraw?: unknown;
  setRecovery?: unknown;
  getSearchHandlingFunds?: unknown;
}

/**
 * An explicit undefined for getUserAssert survives the spread and replaces the default assets. For
 * getWithDraw it would bring back the default ok, so a case that wants no answer there passes a
 * function returning undefined.
 */
async function open({ getWithDraw = ok, getSearchHandlingFunds = ok, ...userInfo }: Site, index = 1) {
  const asked = fakeCatalogue({
    userInfo: { getUserAssert: assets, getSearchHandlingFunds, ...userInfo },
    deposit: { getWithDraw },
  });
  // The provider cells are drawn from the store, so it is filled before the page opens.
  lobby.store.dispatch(getGameApis(apis));
  await lobby.open(<FundCenterPage index={index} />);
  return asked;
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;
const puller = () => screen.container.queryAll(({ type }) => type === 'RefreshControl')[0]?.props;

describe('a refresh', () => {
  it.each<[string, unknown, unknown, string, string]>([
    ['that worked', assets, ok, '一键刷新成功', '刷新成功'],
    ['without any answer', undefined, undefined, '一键刷新失败', '刷新失败'],
    ['whose balances were refused', other, ok, '一键刷新失败', '刷新失败'],
    ['of a held account', held, held, 'held', 'held'],
    ['that only the withdrawal page would find held', assets, held, 'held', 'held'],
  ])('%s is told as it was', async (_, getUserAssert, getWithDraw, told, toldOfPull) => {
    // The opening has its own look at the account, which must find it free. Only then is the
    // answer changed to the one under test, or a held account would have its buttons disabled
    // before the press.
    let answer: unknown = ok;
    await open({ getUserAssert, getWithDraw: () => answer });
    answer = getWithDraw;
    await press('一键刷新');
    await lobby.wait();
    expect(sees(told)).toBe(true);
    // The first message has to be gone before the pull, as a held account gives the same text both
    // times.
    await lobby.wait(4000);
    await act(async () => puller()?.onRefresh());
    await lobby.wait();
    expect([sees(toldOfPull), puller()?.refreshing]).toEqual([true, false]);
  });
});

describe('collecting', () => {
  // The held answer keeps the first request running while the second press comes. give() without a
  // value then ends it with no answer, and the queue's ok is left for the third press: two
  // requests in all.
  it('all money is asked for once, and may be asked for again when no answer came', async () => {
    const { answer, give } = heldAnswer();
    const answers = [answer, ok];
    const asked = await open({ setRecovery: () => answers.shift() });
    await press('一键回收');
    await press('一键回收');
    await lobby.wait();
    give();
    await lobby.wait();
    expect(sees('回收失败')).toBe(false);
    await lobby.wait(5000);
    // It is still with the provider, or the answer would have been lost on a success.
    expect(sees('正在等待系统处理，请注意查看钱包余额')).toBe(true);
    await press('一键回收');
    await lobby.wait(6000);
    expect(sees('一键回收成功')).toBe(true);
    expect(asked.filter((name) => name === 'setRecovery')).toHaveLength(2);
  });

  // Whale's request is still open when Crab is pressed, so only apiId 7 is ever sent.
  it('takes one provider at a time, and says why it failed', async () => {
    const { answer, give } = heldAnswer();
    const setRecovery = jest.fn(() => answer);
    await open({ setRecovery });
    await press('一键刷新 Whale');
    await press('一键刷新 Crab');
    await lobby.wait();
    give(other as never);
    await lobby.wait();
    expect(setRecovery.mock.calls).toEqual([[{ 'search.apiId': 7 }]]);
    expect(sees('closed')).toBe(true);
  });
});

// The queue answers held on opening and ok on the next look, which the 'saving' event with this
// page's index sets off.
it('stops all that moves money while the site holds it, until a later look finds it free', async () => {
  const answers = [held, ok];
  await open({ getWithDraw: () => answers.shift() });
  // A function, so that each check finds the buttons as they are then.
  const buttons = () =>
    ['一键回收', '一键刷新', '一键刷新 Whale'].map((name) => screen.getByRole('button', { name }));
  expect(sees('held')).toBe(true);
  for (const button of buttons()) expect(button).toBeDisabled();
  await lobby.wait(3000);
  expect(sees('held')).toBe(false);
  await act(async () => appEvents.emit('saving', 1));
  await lobby.wait();
  for (const button of buttons()) expect(button).toBeEnabled();
});

// The page is opened with index 0 instead of its usual 1 and must make no call at all.
it('asks nothing while another money page shows', async () => {
  expect(await open({}, 0)).toEqual([]);
});

// Each sum has its own line, and '0.00' hides it: with 0.00 out and 12.50 between wallets only the
// second line shows.
it.each([
  ['0.00', '12.50', [false, true]],
  ['0.00', '0.00', [false, false]],
  ['30', '12.50', [true, true]],
])('shows money that is on its way: %s out, %s between wallets', async (withdrawSum, transferSum, lines) => {
  await open({ getSearchHandlingFunds: { ...ok, withdrawSum, transferSum } });
  expect([sees(/^资金取款中/), sees(/^转账处理中/)]).toEqual(lines);
});

it('shows what each provider holds, and no balance that is none', async () => {
  await open({});
  expect([sees(/1,234\.50/), sees('stopped'), sees(/n\/a/)]).toEqual([true, true, false]);
});

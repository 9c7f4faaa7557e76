/*
 * Runs the deposit page against a faked site and checks which requests it makes, what it shows and
 * what it leaves in the store. `open` mounts the page and announces it as the frame would; from
 * then on a test plays the member with `press` and the app with events such as 'saving' or 'back'.
 * Answers are looked up at the time of each request, so a test can change `site` midway, and
 * `heldAnswer` lets one arrive late. The helpers wait for the lobby after acting, because most
 * effects follow a request.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DepositChannel, DepositMethod } from '@/api/deposit';
import { appEvents } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigation';
import DepositCenterPage from './DepositCenterPage';

const lobby = testLobby();
const ok = (data: unknown) => ({ code: '0', data });
const isFocused = jest.spyOn(navigationRef, 'isFocused');
// Set again before each test, since one of them makes the page unfocused.
beforeEach(() => isFocused.mockReturnValue(true));

const company = { code: 'company', name: 'Company' };
const wallet = { code: 'ewallet', name: 'Wallet' };
const coins = { code: 'digiccy', name: 'Coins', channelAccountType: '3', independentDigiccyChannel: '' };
/**
 * `more` is spread last, so it can override the usual limits of 10 to 500 as well as add fields.
 */
const method = (payName: string, more?: DepositMethod) => ({
  payName,
  singleDepositMin: 10,
  singleDepositMax: 500,
  ...more,
});
/**
 * Keyed by channel code. The coin channel has one method for each coin: 'By hand' for BTC and
 * 'Chain' for USDT, which carries an address. Both have limits of their own beside the usual ones,
 * so a mix-up of the two pairs shows.
 */
const methods: Record<string, unknown> = {
  company: { arrayList: [method('Whale bank'), method('Tide bank')] },
  ewallet: { arrayList: [method('Purse')] },
  digiccy: {
    digiccyTypes: [{ bankcode: 'BTC' }, { bankcode: 'USDT' }],
    arrayList: [
      method('By hand', {
        bankCode: 'BTC',
        type: '1',
        digiccySingleDepositMin: 3,
        digiccySingleDepositMax: 90,
      }),
      method('Chain', {
        bankCode: 'USDT',
        digiccySingleDepositMin: 2,
        digiccySingleDepositMax: 80,
        address: 'TX9',
        addressQrcodeUrl: '/qr.png',
      }),
    ],
  },
};

interface Site {
  channels?: DepositChannel[];
  binding?: object;
  getMethods?: (code: string) => unknown;
}

/**
 * Replaced by `open` and changed by tests afterwards. The fakes read it only when called, so a
 * change counts from the next request on.
 */
let site: Required<Site>;
/**
 * The names of the requests made to the fakes, filled in as the page works.
 */
let asked: string[];
/**
 * The channel list is asked for once in each full load, so this counts the loads.
 */
const lists = () => asked.filter((name) => name === 'getDepositOriginInit').length;
const deposit = () => lobby.store.getState().depositReducer;

async function open(
  { channels = [company, wallet, coins], binding = {}, getMethods = (code) => ok(methods[code]) }: Site = {},
  index = 0,
) {
  site = { channels, binding, getMethods };
  asked = fakeCatalogue({
    deposit: {
      getDepositOriginInit: () => ok(site.channels),
      getDepositOriginChannel: (code: string) => site.getMethods(code),
      getConfirmBindingBankcard: () => ok({ binding: site.binding }),
    },
  });
  // The promise is kept and not awaited here: the announcement below has to fall into the opening.
  // Awaiting first would turn it into a later return to the page.
  const page = lobby.open(<DepositCenterPage index={index} />);
  // The frame announces its page as that page is drawn.
  appEvents.emit('saving', index);
  return page;
}

const radio = (name: string) => screen.getByRole('radio', { name });
/**
 * Asks with a query rather than a get, so an absent radio reads as not chosen instead of throwing.
 */
const isChosen = (name: string) => screen.queryByRole('radio', { name, checked: true }) !== null;
const press = async (name: string) => {
  await fireEvent.press(radio(name));
  await lobby.wait();
};
const announce = async (name: 'saving' | 'savingBindbankSucc') => {
  // Only 'saving' carries the index of the page that shows, here 0 for this one; the other event
  // has no value.
  await act(() => (name === 'saving' ? appEvents.emit(name, 0) : appEvents.emit(name)));
  await lobby.wait();
};

it('loads once for an opening and once for each return', async () => {
  await open();
  // Mounting and the announcement both happen during the opening, yet they must make one load
  // between them.
  expect(lists()).toBe(1);
  expect(isChosen('Company')).toBe(true);
  expect(isChosen('Whale bank')).toBe(true);
  await press('Wallet');
  await announce('saving');
  expect(lists()).toBe(2);
  // A return starts over with the first channel, although the wallet had been chosen before.
  expect(isChosen('Company')).toBe(true);
});

it('goes on with the channel for which a bank card was bound, wherever it stands then', async () => {
  await open();
  await press('Wallet');
  // The wallet moves from the second place to the third, so a choice remembered by position would
  // now land on Company.
  site.channels = [coins, company, wallet];
  await announce('savingBindbankSucc');
  expect(deposit().depositChannelItem.code).toBe('ewallet');
  expect(radio('Purse')).toBeTruthy();
});

it.each([
  ['another money page shows', 2, true],
  ['something lies above it', 0, false],
])('does nothing about a bound card while %s', async (_, index, focused) => {
  isFocused.mockReturnValue(focused);
  await open({ binding: { forceBindBankcard: true, message: 'Bind one' } }, index);
  await announce('savingBindbankSucc');
  // Nothing at all was asked, so the announcement within `open` was passed over as well as the one
  // about the card.
  expect(asked).toEqual([]);
});

it('keeps the methods of the last channel in their place, out of reach, until the next ones come', async () => {
  await open();
  // Holds the wallet's methods back until `give`, which leaves the page between two channels for
  // the checks below.
  const late = heldAnswer();
  site.getMethods = () => late.answer;
  await press('Wallet');
  expect(isChosen('Wallet')).toBe(true);
  await fireEvent.press(radio('Tide bank'));
  // The old methods are still drawn, but the press on one of them was ignored: the choice was
  // emptied when the channel changed.
  expect(deposit().depositMethodItem).toEqual({});
  late.give(ok(methods.ewallet));
  await lobby.wait();
  expect(screen.queryByRole('radio', { name: 'Whale bank' })).toBeNull();
  expect(isChosen('Purse')).toBe(true);
});

const isAddressOpen = () => screen.queryByText('TX9') !== null;
/**
 * True as soon as either the amount field or the submit button is there, so a false result rules
 * out both.
 */
const asksAmount = () =>
  [screen.queryByLabelText('存入数量'), screen.queryByRole('button', { name: '提交' })].some(Boolean);

it('takes as many coins as the method does', async () => {
  await open();
  await press('Coins');
  expect([isAddressOpen(), asksAmount()]).toEqual([false, true]);
  // The coin limits of 3 and 90 have to win over the method's usual 10 and 500.
  expect(deposit()).toMatchObject({ minAmount: 3, maxAmount: 90 });
});

// In the first case BTC leads, so the address appears only after USDT is pressed. In the second
// USDT is the only coin offered, though a BTC method still comes first in the list.
it.each([
  ['another coin’s method', [{ bankcode: 'BTC' }, { bankcode: 'USDT' }]],
  ['the channel’s first method', [{ bankcode: 'USDT' }]],
])('asks for no amount where coins go to an address, and shows that again: %s', async (_, digiccyTypes) => {
  // A copy with other coins, so the shared `methods` stay as they are for the remaining tests.
  const digiccy = { ...(methods.digiccy as object), digiccyTypes };
  await open({ getMethods: (code) => ok({ ...methods, digiccy }[code]) });
  await press('Coins');
  if (!isAddressOpen()) await press('USDT');
  // Repeated because 'Chain' is already the chosen method from the second round on: pressing it
  // again changes no choice, yet the address must open each time.
  for (const _time of [1, 2, 3]) {
    expect([isAddressOpen(), asksAmount()]).toEqual([true, false]);
    // There can be more than one button of that name, and the last one drawn is pressed.
    await fireEvent.press(screen.getAllByRole('button', { name: '关闭' }).at(-1) as never);
    await lobby.wait();
    expect([isAddressOpen(), asksAmount()]).toEqual([false, false]);
    await press('Chain');
  }
  // The BTC method must not be offered while USDT is the chosen coin.
  expect(screen.queryByRole('radio', { name: 'By hand' })).toBeNull();
});

it('asks for the bank card that the site demands, again at each opening', async () => {
  await open({ binding: { forceBindBankcard: true, message: 'Bind one' } });
  await fireEvent.press(screen.getByText('取消'));
  await lobby.wait();
  expect(screen.queryByText('Bind one')).toBeNull();
  await announce('saving');
  // Exactly one: the demand comes back after it was turned down, but doesn't pile up.
  expect(screen.getAllByText('Bind one')).toHaveLength(1);
});

it('offers another try where methods did not come', async () => {
  await open({ getMethods: () => undefined });
  // Replaced only after the first request failed, so the methods below can only come from the
  // second try.
  site.getMethods = (code) => ok(methods[code]);
  await fireEvent.press(screen.getByText('重试'));
  await lobby.wait();
  expect(radio('Whale bank')).toBeTruthy();
});

it('says when the methods that show are still those of before', async () => {
  await open();
  // From here on no request has an answer. The reload fails, the old methods stay, and a message
  // has to say so.
  fakeCatalogue({});
  await announce('saving');
  expect(radio('Whale bank')).toBeTruthy();
  expect(screen.getByText('操作失败')).toBeTruthy();
});

it('reads the accounts again before the next deposit, once the app has been away', async () => {
  // Records navigation without carrying it out, so the page stays mounted and can be checked after
  // the deposit goes through.
  const go = jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  const account = (id: string) => ({
    arrayList: [method('Whale bank', { account: id, supportInputAmount: true })],
  });
  await open({ getMethods: () => ok(account('old')) });
  // Typed with a decimal comma. The next page is to receive '100.50', while the field keeps the
  // text as it was typed.
  await fireEvent.changeText(screen.getByLabelText('存款金额'), '100,50');
  site.getMethods = () => undefined;
  await act(() => appEvents.emit('back'));
  await lobby.wait();
  expect(deposit().depositMethodItem.account).toBe('old');

  // An old account is no way on.
  await fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await lobby.wait();
  expect(go).not.toHaveBeenCalled();
  site.getMethods = () => ok(account('new'));
  await fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await lobby.wait();
  // Arrays have to agree in length here, so this also proves that two presses led to a single
  // navigation.
  expect(go.mock.calls).toMatchObject([
    [{ payload: { name: 'depositDetail', params: { amount: '100.50' } } }],
  ]);
  expect(deposit().depositMethodItem.account).toBe('new');
  expect(screen.getByDisplayValue('100,50')).toBeTruthy();
  // Only the methods were read again; the list of channels still dates from the opening.
  expect(lists()).toBe(1);
});

it('doesn’t take for new what was asked for before the phone was put away', async () => {
  jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  const account = (id: string) =>
    ok({ arrayList: [method('Whale bank', { account: id, supportInputAmount: true })] });
  const late = heldAnswer();
  // Handed out in order of request: the first at the opening, the held one next, the new one last.
  // The app goes away again while the held one is pending, so its 'old' account is out of date on
  // arrival and a further request has to follow.
  const answers = [account('first'), late.answer, account('new')];
  await open({ getMethods: () => answers.shift() });
  await fireEvent.changeText(screen.getByLabelText('存款金额'), '100');
  await act(() => appEvents.emit('back'));
  await fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await act(() => appEvents.emit('back'));
  late.give(account('old'));
  await lobby.wait();
  expect(deposit().depositMethodItem.account).toBe('new');
});

it('reports nothing of a list that came too late for who fills in the form, and reads the accounts anew', async () => {
  jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  // Held so that the member can start on the form while the reload is still under way.
  const list = heldAnswer();
  const account = (id: string) =>
    ok({ arrayList: [method('Whale bank', { account: id, supportInputAmount: true })] });
  await open({ getMethods: () => account('old') });
  fakeCatalogue({
    deposit: { getDepositOriginInit: () => list.answer, getDepositOriginChannel: () => account('new') },
  });
  await announce('saving');
  const field = screen.getByLabelText('存款金额');
  // A touch on the field is sent separately, because `changeText` alone sets off no touch events.
  await fireEvent(field, 'startShouldSetResponderCapture');
  await fireEvent.changeText(field, '100');
  list.give(ok([wallet]));
  await lobby.wait();
  expect(screen.queryByText('操作失败')).toBeNull();
  // The late list held only the wallet, so Company still being chosen shows that the list was
  // dropped.
  expect(isChosen('Company')).toBe(true);
  await fireEvent.press(screen.getByRole('button', { name: '提交' }));
  await lobby.wait();
  // The dropped reload brought no fresh account, so the submit had to ask for one itself.
  expect(deposit().depositMethodItem.account).toBe('new');
});

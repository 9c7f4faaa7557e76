/*
 * Drives the whole withdrawal page against a fake site and checks what the member sees and what
 * the site is asked. Each test starts with open(), which queues the site's answers, resets asked
 * and sent, and mounts the page; the small helpers then type, press and look. Time moves through
 * lobby.wait, so waits such as the 15 seconds for returning money are stepped through explicitly.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { BankCardEntry } from '@/api/types';
import { appEvents } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { logoutCallback } from '@/store/actions/sessionActions';
import { balance as money } from '@/store/balance';
import WithdrawalPage from './WithdrawalPage';
import { withdrawalPass } from './withdrawalPass';

jest.mock('@/common/components/html/HtmlView', () => ({ HtmlView: () => null }));
jest.mock('@/common/components/form/fetchCodePicture', () => ({ fetchCodePicture: async () => 'data:,' }));

const lobby = testLobby();
const ok = (data: unknown) => ({ code: '0', data });
const bank: BankCardEntry = {
  code: 'bank',
  name: '银行卡',
  bankCardInfo: { bankcardNumName: '海港银行', bankcardNumber: '6217****6066' },
};
const coin: BankCardEntry = { code: 'USDT', name: 'USDT', type: 'digiccy' };
/**
 * The 1000 that the tests type lies within these limits and below the default balance of 1234.56,
 * so a refusal comes from what a test changes.
 */
const rank = { withdrawMinNum: 100, withdrawMaxNum: 5000 };
const information = { rank, token: 'first', withdrawAuditCompletion: true };
/**
 * Without withdrawAuditCompletion, getWithdrawalFeeFn would tell of missing bets instead of
 * returning a quote. The sums fit the typed amount: 1000 less 2.00 is 998.00.
 */
const quote = ok({ counterFee: '2.00', actualWithdraw: '998.00', withdrawAuditCompletion: true });

/**
 * Names of the site's calls, in the order in which they were made.
 */
let asked: string[];
let sent: { 'lm.token': string; code: string }[];
const said = jest.spyOn(AppToast, 'error');
// Without focus, getWithdrawalInfo stops before it tells the member what is missing.
jest.spyOn(navigationRef, 'isFocused').mockReturnValue(true);
beforeEach(() => said.mockClear());

interface Site {
  loads?: unknown[];
  quotes?: unknown[];
  results?: unknown[];
  bankCards?: BankCardEntry[];
  balance?: string;
  hasPermissionPwd?: boolean;
  /** More of the member's record. */
  record?: object;
  /** What comes of the collection that is under way as the page opens: the answer, and the balance after that. */
  collection?: { answer: unknown; balance: string };
}

/** Answers are given in turn; the last one of a list stays. */
async function open({
  loads = [ok(information)],
  quotes = [quote],
  results = [],
  bankCards = [bank],
  balance = '1234.56',
  hasPermissionPwd = true,
  record,
  collection,
}: Site = {}) {
  // Takes from the front until one answer is left: [a, b] gives a, b, b. An undefined entry stands
  // for a site that does not answer.
  const next = (answers: unknown[]) => (answers.length > 1 ? answers.shift() : answers[0]);
  sent = [];
  asked = fakeCatalogue({
    userInfo: {
      getUserInfo: ok({ user: { username: 'ming', hasPermissionPwd }, bankCards, ...record }),
      // A function, so that each call reads the balance of that moment, which setRecovery may have
      // changed since.
      getUserAssert: () => ok({ balance, assets: balance, apis: [] }),
      setRecovery: async () => {
        const answer = await collection?.answer;
        // The money arrives two seconds after the answer, so an answered collection does not yet
        // mean a new balance.
        setTimeout(() => {
          balance = collection?.balance ?? balance;
        }, 2000);
        return answer;
      },
    },
    deposit: {
      getWithDraw: () => next(loads),
      getWithdrawFee: () => next(quotes),
      setSubmitWithdraw: (fields: (typeof sent)[number]) => {
        sent.push(fields);
        // Not repeated like loads and quotes: once the list is used up, a further order gets no
        // answer.
        return results.shift();
      },
    },
  });
  // Started before the page mounts, so that show() finds the collection under way. It isn't
  // awaited, because in one test the answer never comes.
  if (collection) void money.recycle();
  // 2 is the page number that WithdrawalPage gives to useShownPage; with another index it would
  // not count as shown.
  await lobby.open(<WithdrawalPage index={2} />);
}

/**
 * Takes the last match, because the page and the password dialog on top of it both have a button
 * 提交.
 */
const button = (name: string) => screen.getAllByRole('button', { name }).at(-1) as never;
const press = async (name: string) => {
  await fireEvent.press(button(name));
  await lobby.wait();
};
const type = (name: string, text: string) =>
  fireEvent.changeText(screen.getAllByLabelText(name)[0] as never, text);
/**
 * A string has to match a whole text, a pattern only part of one.
 */
const sees = (text: string | RegExp) => screen.queryAllByText(text).length > 0;

/**
 * Stops with the password typed but not sent: the next press of 提交 sends the order.
 */
async function confirm() {
  await type('取款金额', '1000');
  await press('提交');
  await press('确认提交');
  await type('安全密码', '888888');
}

const points = { depositEffNeed: '3200', depositSum: '500' };

// The columns are code, data, changes to the site, a text to be seen, and whether 提交 can be
// pressed. Rows with /./ accept any text and so test just the button. The last two codes are not
// among PASSING: hold() sets isFreeing, which disables it.
it.each([
  ['0', information, {}, /./, true],
  ['0', information, { balance: '99.99' }, '取款金额至少为100元', true],
  ['0', information, { bankCards: [coin, bank] }, '请先绑定USDT', true],
  ['0', information, { bankCards: [] }, /./, true],
  ['1100', information, {}, /当前已有订单在提取中/, true],
  ['1102', { ...information, ...points, withdrawAuditCompletion: false }, {}, /3,200\.00/, true],
  ['1101', information, {}, 'told', false],
  ['1024', { rank }, {}, 'told', false],
])('opens with the code %s: %#', async (code, data, site, text, isFree) => {
  await open({ ...site, loads: [{ code, data, message: 'told' }] });
  expect(sees(text)).toBe(true);
  if (isFree) expect(button('提交')).toBeEnabled();
  else expect(button('提交')).toBeDisabled();
});

describe('while money is on its way back from a game', () => {
  const poor = '取款金额至少为100元';
  // Whether a balance of zero shows, and whether the member is told that it is too small. The
  // pattern allows one sign before the zero, but does not match 500.00.
  const look = () => [sees(/^\D?0\.00$/), sees(poor)];

  // 6000 leaves room for the two seconds that the balance takes after an answer; 15,000 is the
  // helper's PATIENCE.
  it.each([
    ['it has come', { code: '0' }, '500', 6000],
    ['it has come, though no answer has', undefined, '500', 6000],
    ['it has come, and is too little', { code: '0' }, '99', 6000],
    ['nobody answers', new Promise(() => {}), '500', 15_000],
  ])('says nothing of the balance until %s', async (_when, answer, balance, time) => {
    await open({ balance: '0', collection: { answer, balance } });
    // The load does not wait for the money: getWithDraw has been asked while the balance is still
    // kept quiet.
    expect([...look(), asked.includes('getWithDraw')]).toEqual([false, false, true]);
    expect(button('提交')).toBeDisabled();
    await lobby.wait(time);
    expect(button('提交')).toBeEnabled();
    // Where nobody answers, the balance stays 0, so both are told after the wait. Otherwise 500 is
    // enough, and 99 falls short of 100.
    expect(look()).toEqual(time > 6000 ? [true, true] : [false, balance === '99']);
  });

  it('tells at once that there is none where the site refuses to collect it', async () => {
    await open({ balance: '0', collection: { answer: { code: '9' }, balance: '0' } });
    expect(look()).toEqual([true, true]);
  });

  it('asks for no balance once the member has gone: the site would have whoever is here sign in', async () => {
    await open({ balance: '0', collection: { answer: { code: '0' }, balance: '500' } });
    await act(async () => void lobby.store.dispatch(logoutCallback()));
    // Drops the calls made while opening, so that only a read after the logout could fail the
    // test.
    asked.length = 0;
    await lobby.wait(6000);
    expect(asked).not.toContain('getUserAssert');
  });

  it('invites nobody to pay in any more once it is there after all', async () => {
    const { answer, give } = heldAnswer();
    await open({ balance: '0', collection: { answer, balance: '500' } });
    // Patience has run out, but the read that waitForMoney attached to the arrival lives on and
    // still fetches the balance when the answer comes.
    await lobby.wait(15_000);
    expect(look()).toEqual([true, true]);
    give({ code: '0' });
    await lobby.wait(6000);
    expect(look()).toEqual([false, false]);
  });
});

it('carries the token from one refusal to the next try, and the captcha with it', async () => {
  const refusal = { code: '1', message: 'wrong' };
  await open({
    results: [{ ...refusal, data: { token: 'second', captcha: true } }, refusal, ok({ transactionNo: 'W7' })],
  });
  await confirm();
  await press('提交');
  await press('提交');
  expect(said.mock.calls.map(([text]) => text)).toEqual(['wrong', '验证码不能为空']);
  await type('验证码', '1234');
  await press('提交');
  await press('提交');
  // Four presses send three orders: the second press stops at the empty captcha.
  expect(sent.map((fields) => [fields['lm.token'], fields.code])).toEqual([
    ['first', ''],
    ['second', '1234'],
    ['first', '1234'],
  ]);
  expect(sees(/W7/)).toBe(true);
  expect([sees('确认提交'), screen.getAllByLabelText('取款金额')[0]?.props.value]).toEqual([false, '']);
});

it('warns of a running order whoever wants to send another, not whoever has just placed it', async () => {
  const running = { code: '1100', data: information };
  // The second load finds the order just placed and stays silent. It also clears hasJustPlaced, so
  // the third one warns.
  await open({ loads: [ok(information), running, running], results: [ok({ transactionNo: 'W7' })] });
  const isWarned = () => sees(/当前已有订单在提取中/);
  await confirm();
  await press('提交');
  await press('取消');
  expect([asked.filter((name) => name === 'getWithDraw').length, isWarned()]).toEqual([2, false]);
  await type('取款金额', '1000');
  // The warning comes from withdrawalCheckFn this time, before any fee is asked for.
  await press('提交');
  expect(isWarned()).toBe(true);
  await press('取消');
  expect(isWarned()).toBe(false);
  await act(async () => appEvents.emit('saving', 2));
  await lobby.wait();
  expect(isWarned()).toBe(true);
});

it('sends an order without an answer once, and nothing more before the site has told how things stand', async () => {
  const { answer, give } = heldAnswer();
  const loads = [ok(information), undefined, { code: '1100', data: information }];
  await open({ loads, results: [answer] });
  await confirm();
  await press('提交');
  // The first order is still unanswered here, and this press must not send another.
  await press('提交');
  give();
  await lobby.wait();
  expect([sent.length, sees('确认提交'), sees('查看记录')]).toEqual([1, false, true]);
  await press('关闭');
  await press('提交');
  // The one fee request is from before the order. The last load answers 1100, so the check ends at
  // the running order.
  expect(asked.filter((name) => name === 'getWithdrawFee')).toHaveLength(1);
  expect(sees(/当前已有订单在提取中/)).toBe(true);
});

// Three routes to a reason: 1107 is accepted and shown in an alert, missing bets come with code 0
// and go to tellAudit, and 9 is refused by the quoting step.
it.each([
  ['1107', { code: '1107', message: 'five a day' }, 'five a day'],
  ['missing bets', ok({ ...points, withdrawAuditCompletion: false }), /3,200\.00/],
  ['any other', { code: '9', message: 'not now' }, 'not now'],
])('says why there is no quote: %s', async (_why, answer, text) => {
  await open({ quotes: [answer] });
  await type('取款金额', '1000');
  await press('提交');
  expect([sees(text), sees('确认提交')]).toEqual([true, false]);
});

// Missing limits in an answer still count as known, so one load is enough. No answer leaves them
// undefined, and pressing 提交 loads again.
it.each([
  ['names no limits', [ok({ ...information, rank: undefined })], 1],
  ['has nothing to say', [ok(null)], 1],
  ['has not answered at first', [undefined, ok(information)], 2],
])('pays out also where the site %s', async (_what, loads, times) => {
  await open({ loads });
  await type('取款金额', '1000');
  await press('提交');
  expect(sees('确认提交')).toBe(true);
  expect(asked.filter((name) => name === 'getWithDraw')).toHaveLength(times);
});

it('asks for a security password before anything is sent', async () => {
  await open({ hasPermissionPwd: false });
  await type('取款金额', '1000');
  await press('提交');
  expect([sees('请先设置安全密码'), asked.includes('getWithdrawFee')]).toEqual([true, false]);
});

it('loads for a page that is asked for again, not for the pages beside it', async () => {
  await open();
  const loads = () => asked.filter((name) => name === 'getWithDraw').length;
  // 0 means another page, 2 this one.
  await act(async () => appEvents.emit('saving', 0));
  await lobby.wait();
  expect(loads()).toBe(1);
  await act(async () => appEvents.emit('saving', 2));
  await lobby.wait();
  expect(loads()).toBe(2);
});

it('forgets all that belongs to a member when their session ends', async () => {
  await open();
  await confirm();
  await act(async () => void lobby.store.dispatch(logoutCallback()));
  await lobby.wait();
  // The pass lives outside the component, so remounting the page would not clear it; hence the
  // separate check.
  expect([sees('安全密码'), withdrawalPass().limits]).toEqual([false, undefined]);
});

it('lets the member choose the one account that the site pays to', async () => {
  const choice = {
    IsWithdrawIntegration: true,
    IntegratedBankList: [
      { text: 'USDT', type: 'USDT', value: 'USDT' },
      { text: 'Harbour', type: 'bank', value: 'harbour' },
    ],
  };
  await open({ bankCards: [coin, bank], record: choice });
  // The unbound coin comes first, yet IsWithdrawIntegration keeps the load from asking to bind it.
  // Choosing a way does ask.
  expect([sees('银行卡'), sees(/请先绑定/)]).toEqual([false, false]);
  await press('请选择账户');
  expect(sees('Harbour')).toBe(false);
  await press('银行卡');
  expect(sees('请先绑定银行卡')).toBe(true);
});

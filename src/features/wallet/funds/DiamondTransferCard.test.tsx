/*
 * Drives the transfer card as a member would: it opens the card on a fund page with faked site
 * calls, enters an amount and presses the button. The cases then compare what was sent, what is
 * shown and which calls followed. They cover input that never leaves the card, a success, an
 * outcome nobody knows and a refusal by the site.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import type { LiveAnswer } from '@/api/liveStream';
import { appEvents } from '@/core/events';
import { FundContainer } from '../walletContainers';
import { DiamondTransferCard } from './DiamondTransferCard';
import { FundContext, type FundProps } from './FundContext';
import { useFundPage } from './useFundPage';

const lobby = testLobby();

/**
 * The card reads the fund controller, so the page has to provide one through useFundPage, just as
 * the real pages do.
 */
const Page = FundContainer(({ store }: FundProps) => (
  <FundContext value={useFundPage(store)}>
    <DiamondTransferCard user={store.user} />
  </FundContext>
));

let sent: unknown[];
let asked: string[];
/**
 * Both records are replaced on each opening, so no case sees the calls of an earlier one. Left
 * out, the answer is undefined, which stands for a request that got none.
 */
async function open(answer?: LiveAnswer) {
  sent = [];
  asked = fakeCatalogue({
    liveStream: {
      liveUserTransfer: (body: unknown) => {
        sent.push(body);
        return answer;
      },
    },
  });
  await lobby.open(<Page index={0} />);
}

const input = () => screen.getByPlaceholderText('请输入欲转成的钻石数量');
const sees = (text: string) => screen.queryAllByText(text).length > 0;
async function transfer(text: string) {
  await fireEvent.changeText(input(), text);
  await fireEvent.press(screen.getByRole('button', { name: '转帐' }));
  await lobby.wait();
}

it.each([
  ['', '请输入金额'],
  ['0.00', '请输入金额'],
  ['.5', '请输入正确的金额'],
  ['1.', '请输入正确的金额'],
  ['-1', '请输入正确的金额'],
  ['1,000', '请输入正确的金额'],
  ['1.234', '仅支持输入至小数点后2位'],
])('sends nothing for "%s"', async (text, fault) => {
  await open();
  await transfer(text);
  expect([sees(fault), sent]).toEqual([true, []]);
});

// A comma may stand for the decimal point: '0,5' is sent as 0.5, whereas '1,000' is refused in the
// table above.
it.each([
  ['05', 5],
  ['10.00', 10],
  ['0,5', 0.5],
])('sends "%s" as a number, then begins anew with the new balances', async (text, amount) => {
  await open({ success: true });
  await transfer(text);
  expect(sent).toEqual([{ method: 'withdraw', amount }]);
  expect([sees('转帐成功'), input().props.value, asked.includes('getUserAssert')]).toEqual([true, '', true]);
});

// An answer with neither success nor code counts the same as no answer at all.
it.each([
  ['without an answer', undefined],
  ['that something on the way has answered', { message: 'upstream error' }],
])(
  'calls a transfer %s no failure, asks how things stand, and keeps nothing to send again',
  async (_, answer) => {
    await open(answer);
    await transfer('500');
    expect([sees('正在等待系统处理，请注意查看钱包余额'), input().props.value]).toEqual([true, '']);
    expect(asked).toEqual(expect.arrayContaining(['getUserAssert', 'getUserInfo']));
    expect(sent).toHaveLength(1);
  },
);

// Code 102 adds the line about a poor balance to the site's message and 7 shows the message alone.
// With 105 the message stays unseen and the risk warning is emitted instead.
it.each([
  ['102', 'too little', true, []],
  ['7', 'closed', false, []],
  ['105', 'unseen', false, ['showRiskWarning']],
])('keeps what was typed when refused with %s', async (code, message, isPoor, warnings) => {
  const heard: string[] = [];
  const stop = appEvents.on('homePageType', ({ type }) => heard.push(type));
  await open({ success: false, code, message });
  await fireEvent.press(screen.getByRole('button', { name: '500.00' }));
  await transfer('5000');
  expect(screen.getByRole('button', { name: '500.00' })).toBeSelected();
  expect([sees(message), sees('当前余额不足'), input().props.value]).toEqual([
    message !== 'unseen',
    isPoor,
    '5000',
  ]);
  expect(heard).toEqual(warnings);
  stop();
});

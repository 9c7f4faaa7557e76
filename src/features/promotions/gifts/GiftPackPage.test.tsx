/*
 * Drives the gift page against a fake catalogue of server calls and checks what the member sees
 * when a claim is granted, refused, lost or pressed twice. Each test mounts the page through open,
 * acts on it as a member would, lets the lobby settle and then reads the screen. The names of the
 * calls, in the order they were asked, show whether the list of gifts was loaded again.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import GiftPackPage from './GiftPackPage';

const lobby = testLobby();

/**
 * For a list, code 0 is a good answer. The claims below use other codes: 1852 grants a gift and 0
 * refuses it.
 */
const getGift = {
  code: '0',
  data: { VActivityGiftConfig: [{ id: 7, name: 'Box', money: 8, surplusNum: 1200 }] },
};
const field = () => screen.getByPlaceholderText('请输入激活码');

async function open(activity: object) {
  // The test's own answers are spread last, so a test can also replace getGift.
  const asked = fakeCatalogue({ activity: { getGift, ...activity } });
  await lobby.open(<GiftPackPage />);
  return asked;
}

it('exchanges a code for its gift, then looks what is left', async () => {
  const setExchangeActivityGift = jest.fn(() => ({ code: '1852', message: 'yours', data: { money: '88' } }));
  const asked = await open({ setExchangeActivityGift });
  await fireEvent.changeText(field(), ' WHALE');
  await fireEvent.press(screen.getByText('送出'));
  await lobby.wait();
  // The code goes out as typed, with its leading space.
  expect(setExchangeActivityGift).toHaveBeenCalledWith({ 'result.code': ' WHALE' });
  expect(['yours', /88\.00/].map((text) => screen.queryByText(text) !== null)).toEqual([true, true]);
  expect(field().props.value).toBe('');
  // Once on opening, and once more after the grant.
  expect(asked.filter((name) => name === 'getGift')).toHaveLength(2);
});

it('says why a code brings nothing, and leaves it to be mended', async () => {
  const asked = await open({ setExchangeActivityGift: { code: '0', message: 'no such code' } });
  await fireEvent.changeText(field(), 'WHALF');
  await fireEvent.press(screen.getByText('送出'));
  await lobby.wait();
  screen.getByText('no such code');
  expect(field().props.value).toBe('WHALF');
  // A refusal took nothing, so only the load on opening is counted.
  expect(asked.filter((name) => name === 'getGift')).toHaveLength(1);
});

it('looks what is left when the answer got lost, and claims nothing again', async () => {
  // The catalogue has no answer for setApplyActivityGift, which stands for an answer that got
  // lost.
  const asked = await open({});
  await fireEvent.press(screen.getByRole('button', { name: '领取 Box' }));
  await lobby.wait();
  screen.getByText('正在等待系统处理，请注意查看钱包余额');
  const calls = asked.filter((name) => ['getGift', 'setApplyActivityGift'].includes(name));
  expect(calls).toEqual(['getGift', 'setApplyActivityGift', 'getGift']);
});

it('takes a pack once for two taps', async () => {
  // Holding the answer back keeps the first claim under way while the second tap comes.
  const held = heldAnswer<{ code: string }>();
  const setApplyActivityGift = jest.fn(() => held.answer);
  await open({ setApplyActivityGift });
  screen.getByText('剩余数量1,200名');
  const button = screen.getByRole('button', { name: '领取 Box' });
  await fireEvent.press(button);
  await fireEvent.press(button);
  held.give({ code: '1852' });
  await lobby.wait();
  expect(setApplyActivityGift.mock.calls).toEqual([[{ 'result.activityGiftConfigId': '7' }]]);
});

it('offers to ask again for gifts that did not come', async () => {
  // The function reads this variable at each call, so the retry finds what the first load did not.
  let answer: typeof getGift | undefined;
  await open({ getGift: () => answer });
  answer = getGift;
  await fireEvent.press(screen.getByText('重试'));
  await lobby.wait();
  screen.getByText('Box');
});

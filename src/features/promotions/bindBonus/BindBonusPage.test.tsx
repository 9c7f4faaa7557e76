/*
 * Plays through the bonus page and the bank card dialog with a faked server, from the press of a
 * button to the text on screen. Each test fakes just the calls it needs, opens the view in a
 * shared lobby and waits after each step that triggers a request. The cases cover a phone bound
 * with and without a bonus, an account bound elsewhere, a refused claim and a card bound with its
 * bonus.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { changeConfig } from '@/store/actions/homeActions';
import { update_user } from '@/store/actions/userActions';
import { BindBankCardDialog } from './BindBankCardDialog';
import BindBonusPage from './BindBonusPage';

const lobby = testLobby();

const offersWith = (bind: boolean) => ({
  code: '0',
  data: { activityBindBonusConfs: [{ type: 'phone', name: 'Phone', reward: 8, bind }] },
});
/**
 * Gives a boolean instead of throwing, so that present and absent texts can be compared in one
 * array.
 */
const sees = (text: string) => screen.queryByText(text) !== null;

// The sign is part of the expected amounts, such as ¥8.00.
beforeEach(() =>
  lobby.store.dispatch(
    changeConfig({ currencySign: '¥', areaCodes: [{ phoneAreaCode: '+86', country: 'CN' }] } as never),
  ),
);

// The three flags stand for the congratulation, the amount and the plain notice that the phone is
// bound, in the order in which they are looked up below.
it.each([
  ['congratulates whom the site has paid', true, [true, true, false]],
  ['promises nothing to others', false, [false, false, true]],
])('after binding a phone %s', async (_name, isPaid, seen) => {
  // Reassigned when the phone is bound. The fake reads it through a function, so a later request
  // for the offers sees the new `bind`.
  let answer = offersWith(false);
  const setUpdateUserPhone = jest.fn(() => {
    answer = offersWith(isPaid);
    return { code: '0' };
  });
  fakeCatalogue({ activity: { getBindSendTaskDetail: () => answer }, security: { setUpdateUserPhone } });
  await lobby.open(<BindBonusPage />);
  await fireEvent.press(screen.getByText('去绑定'));
  await lobby.wait();
  await fireEvent.changeText(screen.getByLabelText('手机号码'), '13800138000');
  await fireEvent.press(screen.getByText('立即绑定'));
  await lobby.wait();
  expect(['恭喜您获得', '¥8.00', '绑定成功'].map(sees)).toEqual(seen);
  expect(setUpdateUserPhone).toHaveBeenCalledWith(
    expect.objectContaining({ 'search.contactValue': '13800138000' }),
    { opts: { headers: { source: 'phone' } } },
  );
});

// The claim answers with '0' and still counts as refused here, so its message is shown; the card
// test below uses '1828' for a granted one.
it('looks again when an account was bound elsewhere, and shows why a claim is refused', async () => {
  const data = { activityBindBonusConfs: [{ type: 'bank', name: 'Card', reward: 18 }] };
  const asked = fakeCatalogue({
    activity: {
      getBindSendTaskDetail: { code: '0', data },
      setBindJackpotApply: { code: '0', message: 'not today' },
    },
  });
  await lobby.open(<BindBonusPage />);
  // Changes only the store, as binding an account on another page would.
  await act(async () => void lobby.store.dispatch(update_user({ digiccy: { hasWithDraw: true } })));
  await lobby.wait();
  // One request on opening and one for the changed account. A third would mean that the page
  // reloads without need.
  expect(asked.filter((name) => name === 'getBindSendTaskDetail')).toHaveLength(2);
  await fireEvent.press(screen.getByText('领取彩金'));
  await lobby.wait();
  expect([sees('not today'), sees('恭喜您获得')]).toEqual([true, false]);
});

it('binds a card and claims the bonus for it', async () => {
  // Passed as a prop and not part of the fake catalogue, so its calls are counted on the mock
  // itself.
  const setBindJackpotApply = jest.fn(async () => ({ code: '1828' }));
  const asked = fakeCatalogue({ security: { setSubmitBankCard: { code: '0' } } });
  lobby.store.dispatch(update_user({ bankList: [{ text: 'Reef', value: 'reef', label: 'Reef' }] } as never));
  const offers = [{ type: 'bank', name: '', reward: 18 }] as const;
  await lobby.open(
    <BindBankCardDialog offers={offers} setBindJackpotApply={setBindJackpotApply} onClose={jest.fn()} />,
  );
  await fireEvent.press(screen.getByText('添加'));
  await lobby.wait(3000);
  // The form was still empty, so nothing may have been sent, neither the card nor the claim.
  expect(asked).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText('真实姓名'), '林小鲸');
  await fireEvent.changeText(screen.getByLabelText('卡号'), '6222001234567866');
  await fireEvent.press(screen.getByRole('button', { name: /^银行/ }));
  await lobby.wait();
  await fireEvent.press(screen.getByText('Reef'));
  await lobby.wait();
  await fireEvent.press(screen.getByText('添加'));
  await lobby.wait();
  // One claim for one card, and 18 from the offer shown with the currency sign.
  expect([setBindJackpotApply.mock.calls.length, sees('¥18.00')]).toEqual([1, true]);
});

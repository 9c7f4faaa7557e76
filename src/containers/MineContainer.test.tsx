/*
 * Calls changeLangDoFn on the mounted container with canned server answers and checks the boolean
 * it gives. For a member the personal loads go first, and the home data is asked for only once
 * they came, so either one missing turns the result false.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { update_user } from '@/store/actions/userActions';
import { MineContainer } from './MineContainer';

const ok = { code: '0', data: {} };
const home = { getMainIndex: { code: '0', data: { languages: [] } }, getCarouse: ok, getAnnouncement: ok };
const member = { getUserInfo: ok, getUserAssert: { code: '0', data: { apis: [] } } };

it.each([
  ['for a visitor', false, { origin: home }, true],
  ['for a member', true, { origin: home, userInfo: member }, true],
  ['when the home data did not come', true, { userInfo: member }, false],
  ['when the member’s money did not come', true, { origin: home, userInfo: { getUserInfo: ok } }, false],
])('changes the language %s', async (_, isLogin, answers, isChanged) => {
  fakeCatalogue(answers);
  const { screen, state } = await mountContainer(MineContainer, {});
  // Signs in after mounting; act lets the container render again, because changeLangDoFn reads
  // isLogin from the latest props.
  await act(() => void state.dispatch(update_user({ isLogin })));
  await act(async () => expect(await screen().store.changeLangDoFn()).toBe(isChanged));
});

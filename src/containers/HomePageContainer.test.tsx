/*
 * Checks how `onRefresh` of the home container ends and with which requests it begins. Each row
 * names the case, the login state, the answers on offer, whether the refresh gets done and the
 * requests expected first. The rows without an answer show where the sequence stops.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { mountContainer } from '@testing/mountContainer';
import { act } from '@testing-library/react-native';
import { update_user } from '@/store/actions/userActions';
import { HomePageContainer } from './HomePageContainer';

const ok = { code: '0', data: {} };
const member = { userInfo: { getUserInfo: ok, getUserAssert: { code: '0', data: { apis: [] } } } };
const switches = {
  code: '0',
  data: { data: { siteApiRelationSwitch: { open: 0 }, appStartSoundSwitch: {} } },
};
const home = {
  origin: { getMainIndex: { code: '0', data: { languages: [] } }, getCarouse: ok, getAnnouncement: ok },
};

it.each([
  [
    'a visitor',
    false,
    { ...home, activity: { getActivityMsg: switches } },
    true,
    ['getActivityMsg', 'getMainIndex'],
  ],
  [
    'a member',
    true,
    { ...member, ...home, activity: { getActivityMsg: switches } },
    true,
    ['getUserAssert', 'getUserInfo', 'getActivityMsg', 'getMainIndex'],
  ],
  ['a member without an answer', true, home, false, ['getUserAssert', 'getUserInfo']],
  ['a site without an answer', false, home, false, ['getActivityMsg']],
])('refreshes the home page for %s', async (_, isLogin, answers, isRefreshed, questions) => {
  const asked = fakeCatalogue(answers);
  const { screen, state } = await mountContainer(HomePageContainer, {});
  // Has to come before the refresh, which reads `isLogin` at the moment it is called.
  await act(() => void state.dispatch(update_user({ isLogin })));
  const refreshed = { kind: 'done', data: { isComplete: true, useOlderApi: true } };
  await act(async () =>
    expect(await screen().store.onRefresh()).toEqual(isRefreshed ? refreshed : { kind: 'noAnswer' }),
  );
  // Only the beginning of the list is compared, so the order of whatever follows `getMainIndex` is
  // left open.
  expect(asked.slice(0, questions.length)).toEqual(questions);
});

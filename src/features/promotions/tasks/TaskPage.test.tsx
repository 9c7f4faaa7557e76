/*
 * Opens the whole task page against a fake catalogue and reads it as a member would, by texts and
 * button names. The tests cover claiming, empty answers, the rupee unit and the hiding of the
 * invitation task. What a page reads on mounting, such as the cache, has to be set before open is
 * called.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import { changeConfig } from '@/store/actions/homeActions';
import TaskPage from './TaskPage';

const lobby = testLobby();

const dict = {
  ...{ task_one: 'Pay in', task_four: 'Invite', six: 'Sixth', money: 'For ', recommend: 'Friends ' },
  ...{ apply_reward: 'take it', received: 'had it', underway: 'on the way' },
};
/**
 * Steps get ids and aims from their place: task 1 has steps 10 and 11 with aims of 100 and 200.
 * With an effect of 150 the first is full and the second stands at 75 percent.
 */
const entry = (id: number, taskCode: string, taskType: string, ...states: string[]) => ({
  config: { id, taskCode, taskType, effect: 150 },
  details: states.map((receiveStatus, place) => ({
    id: id * 10 + place,
    aimsMoney: (place + 1) * 100,
    rewardMoney: '5',
    receiveStatus,
  })),
});
const answerWith = (state: string) => ({
  code: '0',
  data: {
    dict,
    taskConfigCaches: [
      entry(1, 'task_one', 'money', state, 'underway'),
      entry(4, 'task_four', 'recommend', 'underway'),
      entry(6, 'six', 'money', 'underway'),
    ],
  },
});

async function open(task: object) {
  // The given task comes last in the spread, so a test can replace the usual answer.
  const asked = fakeCatalogue({ task: { getTaskDetail: answerWith('apply_reward'), ...task } });
  await lobby.open(<TaskPage />);
  return asked;
}
const sees = (text: string | RegExp) => screen.queryByText(text) !== null;
/**
 * The rules button's name begins with the task's name as well, so the pattern also asks for the
 * word on the toggle.
 */
const toggle = (name: string) =>
  fireEvent.press(screen.getByRole('button', { name: new RegExp(`^${name} .*详细`) }));

it('keeps open what was open when a claim loads the tasks again', async () => {
  let state = 'apply_reward';
  await open({
    getTaskDetail: () => answerWith(state),
    setTaskApply: { code: '1828', message: 'yours now' },
  });
  // Invite is pressed twice and so ends up closed, while the other two stay open.
  for (const name of ['Pay in', 'Invite', 'Invite', 'Sixth']) await toggle(name);
  state = 'received';
  await fireEvent.press(screen.getByText('take it'));
  await lobby.wait();
  expect(['yours now', 'had it', 'Friends 100'].map(sees)).toEqual([true, true, false]);
  // One from Pay in and one from Sixth: both are open and of the type 'money'.
  expect(screen.getAllByText('For 100')).toHaveLength(2);
  // Longer than the 1500 milliseconds for which tellBriefly shows its box.
  await lobby.wait(2400);
  expect(sees('yours now')).toBe(false);
});

// No data at all, null members, and a record without a config all lead to the notice of an empty
// list, not to the offer to try again.
it.each([null, { dict: null, taskConfigCaches: null }, { taskConfigCaches: [{ config: null }] }])(
  'says that there are no tasks for %j',
  async (data) => {
    await open({ getTaskDetail: { code: '0', data } });
    expect([sees('暂无数据记录'), sees('重试')]).toEqual([true, false]);
  },
);

// A claim that works is answered with a code such as '1828' above; here the message is shown and
// the button stays.
it('takes "0" for a refusal', async () => {
  await open({ setTaskApply: { code: '0', message: 'not yet' } });
  await toggle('Pay in');
  await fireEvent.press(screen.getByText('take it'));
  await lobby.wait();
  expect([sees('not yet'), sees('take it')]).toEqual([true, true]);
});

it('counts rupees, but not friends, in India', async () => {
  lobby.store.dispatch(changeConfig({ currencyCode: 'INR' }));
  await open({});
  for (const name of ['Pay in', 'Invite']) await toggle(name);
  expect([sees('For 100Rs'), sees('Friends 100')]).toEqual([true, true]);
});

it.each([
  ['sport', {}, false],
  ['sport', { commonSport: true }, true],
  ['chess', {}, true],
])('in a %s app with %j, friends can be invited: %s', async (buildType, mainIndex, canInvite) => {
  // The page reads both cache entries only once, on mounting, so they are written first.
  await CacheTool.set('sitesConfig', { buildType } as never);
  await CacheTool.set('mainIndex', mainIndex);
  await open({});
  expect([sees('Invite'), sees('Sixth')]).toEqual([canInvite, true]);
});

import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { runtime } from '@/core/runtime';
import { beginSession, logoutCallback } from './actions/sessionActions';
import { update_user } from './actions/userActions';
import { balance } from './balance';
import { createReduxStore } from './createReduxStore';
import { askGameLink } from './gameMoney';

const store = createReduxStore();
const enter = (username?: string) => {
  store.dispatch(beginSession('T1'));
  if (username) store.dispatch(update_user({ username }));
};

beforeEach(async () => {
  jest.useFakeTimers();
  runtime.CurrentStore = store;
  await CacheTool.clearAll(null);
});
afterEach(() => {
  store.dispatch(logoutCallback());
  jest.useRealTimers();
});

it('knows whose money a game takes along, also when their record is still to come', async () => {
  fakeCatalogue({
    userInfo: { getUserInfo: { code: '0', data: { user: { username: 'ming' } } } },
    origin: { getGameUrl: { code: '0', data: {} } },
  });
  enter();
  await askGameLink('/game');
  expect(await CacheTool.getData('inGame')).toEqual(['ming']);
});

it('lets a game wait for money whose collection got no answer', async () => {
  const asked = fakeCatalogue({ userInfo: { getUserInfo: { code: '0', data: {} } } });
  enter('ming');
  void balance.recycle();
  void askGameLink('/game');
  await jest.advanceTimersByTimeAsync(4999);
  expect(asked).toEqual(['setRecovery']);
  await jest.advanceTimersByTimeAsync(1);
  expect(asked).toContain('getGameUrl');
});

it('forgets nobody whose money is still in a game when others use the phone', async () => {
  const { answer, give } = heldAnswer();
  fakeCatalogue({ userInfo: { setRecovery: () => answer }, origin: { getGameUrl: { code: '0', data: {} } } });
  enter('ming');
  await askGameLink('/game');
  void balance.recycle();
  await jest.advanceTimersByTimeAsync(0);
  store.dispatch(logoutCallback());
  enter('hong');
  await askGameLink('/game');
  give({ code: '0' });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await CacheTool.getData('inGame')).toEqual(['ming', 'hong']);
});

/*
 * Checks how a session is opened, shared and dropped, with a transport that logs each path and
 * looks its answer up in `answers`. The session outlives a test in its module, so the login change
 * before each test is what makes the next call open a new one.
 */
import { setIsLogin } from '../boundary';
import { setGlobal } from '../request/Global';
import { liveSession } from './liveSession';

const answers: Record<string, object> = {
  '/live-api/liveUser/login': {
    success: true,
    model: { model: { url: 'http://{0}/{0}', domain: 'live.test', token: 'guest' } },
  },
  'http://live.test/api/user/app/passport/loginToken': { success: true },
  'http://live.test/api/user/context/contextInfo': { success: true, imgRoot: 'http://img.test' },
  'http://live.test/api/setting/home/nav': { success: true, model: [{ id: 7, menuName: '直播' }] },
};
let asked: string[];
const _ajaxPost = async (path: string) => {
  asked.push(path);
  return answers[path];
};

beforeEach(() => {
  asked = [];
  setGlobal({ baseUrl: '', httpServer: { _ajaxPost } as never });
  setIsLogin(false);
});

test('is opened once for all who wait for it, and anew for another member', async () => {
  const [one, other] = await Promise.all([liveSession(), liveSession()]);
  expect(one).toBe(other);
  expect(one).toMatchObject({ sitePath: 'http://live.test', imgRoot: 'http://img.test', navListId: 7 });
  // One opening for both callers: the domain, the token login, then the context and the menu.
  expect(asked).toHaveLength(4);
  setIsLogin(true, 'somebody');
  expect(await liveSession()).not.toBe(one);
});

test('stops at a refusal, and is tried again', async () => {
  const login = answers['/live-api/liveUser/login'] as { success: boolean };
  login.success = false;
  expect(await liveSession()).toBeUndefined();
  expect(asked).toEqual(['/live-api/liveUser/login']);
  // The tests share this answer object, so it must be put back for the next one too.
  login.success = true;
  expect(await liveSession()).toBeDefined();
});

test('one that lacks an answer serves once, and the next call asks anew', async () => {
  const cut = async (path: string) => (path.endsWith('/nav') ? undefined : answers[path]);
  setGlobal({ httpServer: { _ajaxPost: cut } as never });
  // A missing menu leaves the session incomplete: it is handed to this caller but not kept.
  expect(await liveSession()).toMatchObject({ imgRoot: 'http://img.test', navListId: undefined });
  setGlobal({ httpServer: { _ajaxPost } as never });
  expect(await liveSession()).toMatchObject({ navListId: 7 });
});

/*
 * Runs `AnchorService` against a fake transport that plays the site. `isKnown` is the site's
 * memory of its guest: the token login sets it, a test clears it, and while it is false the site's
 * other calls are refused. `asked` logs the paths, so the tests can count what was repeated.
 */
import { setIsLogin } from '../boundary';
import { setGlobal } from '../request/Global';
import { AnchorService } from './AnchorService';

const HOST = 'http://live.test';
let asked: string[];
let isKnown: boolean;
let hasMenu: boolean;

/** Knows its guests until it forgets them. */
async function _ajaxPost(path: string, { navigate1 }: { navigate1?: number } = {}) {
  asked.push(path.replace(HOST, ''));
  if (path.startsWith('/live-api')) {
    return { success: true, model: { model: { url: 'http://{0}', domain: 'live.test', token: 'guest' } } };
  }
  if (path.endsWith('/loginToken')) isKnown = true;
  if (!isKnown) return { success: false, message: 'Who are you?' };
  // Fails the first menu request only; the flag lets the next one succeed.
  if (path.endsWith('/nav') && !hasMenu) {
    hasMenu = true;
    return { success: false };
  }
  if (path.endsWith('/nav')) return { success: true, model: [{ id: 7, menuName: '直播' }] };
  // Without the menu's id 7 the rooms come back as a successful but empty list, not as a refusal.
  return { success: true, model: navigate1 === 7 ? [{ anchorId: 1 }] : [] };
}
const times = (path: string) => asked.filter((one) => one.endsWith(path)).length;
const rooms = async () => (await AnchorService.getHomeRoomListFn({ pageNumber: 1 }))?.data.list.length;

beforeEach(() => {
  [asked, isKnown, hasMenu] = [[], false, true];
  setGlobal({ baseUrl: '', httpServer: { _ajaxPost } as never });
  // Also drops the session kept from the test before, since a login change clears it.
  setIsLogin(true, 'somebody');
});

test('questions that an old session is refused are asked once more in one new session; likes and follows are not', async () => {
  expect(await rooms()).toBe(1);
  isKnown = false;
  asked = [];
  const posts = AnchorService.getAnchorDynamicListFn({ pageNumber: 1 });
  expect([await rooms(), (await posts)?.success]).toEqual([1, true]);
  // Both questions were refused in the old session and asked again, hence 2 and 2, but they shared
  // one new login.
  expect([times('/liveUser/login'), times('/home/room'), times('/dynamic/list')]).toEqual([1, 2, 2]);

  isKnown = false;
  expect(await AnchorService.likeOrNotLike(true, 5)).toMatchObject({ code: '1', message: 'Who are you?' });
  expect(times('/dynamic/like')).toBe(1);
  // The next press is let in.
  expect(await AnchorService.focusAnchorFn(5)).toMatchObject({ code: '0' });
  expect(times('/room/focus')).toBe(1);
});

test('without the menu that names the rooms there would be no anchors: it is asked for again', async () => {
  hasMenu = false;
  expect(await rooms()).toBe(1);
});

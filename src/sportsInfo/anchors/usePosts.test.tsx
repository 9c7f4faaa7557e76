/*
 * Runs the posts hook against a fake server whose ids tell which anchor and page were asked for.
 * One test keeps two lists open together to show that neither moves the other's place; the other
 * signs in while a list is shown and expects it to be asked for again.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setIsLogin } from '../boundary';
import { setGlobal } from '../request/Global';
import { usePosts } from './usePosts';

const PAGE = 20;
const answers: Record<string, object> = {
  '/live-api/liveUser/login': {
    success: true,
    model: { model: { url: 'http://{0}', domain: 'live.test', token: 'guest' } },
  },
};

/** Forty posts of all anchors, and as many of each. */
async function _ajaxPost(path: string, { anchorId = 0, pageNumber = 1 }: Record<string, number>) {
  // Paths without an entry in answers get a bare success, which is enough for calls whose result
  // isn't checked.
  if (!path.endsWith('/dynamic/list')) return answers[path] ?? { success: true };
  // Anchor 7 on page 2 starts at 7 * 1000 + 20 = 7020; without an anchor, page 2 starts at 20.
  const first = anchorId * 1000 + (pageNumber - 1) * PAGE;
  const model = Array.from({ length: PAGE }, (_, index) => ({ id: first + index }));
  return { success: true, model, paging: { totalCount: 2 * PAGE, lastPage: pageNumber === 2 } };
}

beforeEach(() => setGlobal({ baseUrl: '', httpServer: { _ajaxPost } as never }));

test('the posts of all anchors go on where they were after a look at those of one', async () => {
  const { result: all } = await renderHook(() => usePosts({ beginTime: '2024-03-01' }));
  await waitFor(() => expect(all.current.list.rows).toHaveLength(PAGE));
  const { result: one, unmount } = await renderHook(() => usePosts({ anchorId: 7 }));
  await waitFor(() => expect(one.current.list.rows).toHaveLength(PAGE));
  await unmount();
  await act(() => all.current.list.next());
  // Ids 0 to 39 without a gap prove that page 2 of all anchors came next, and nothing from 7000 on
  // slipped in.
  expect(all.current.list.rows.map(({ id }) => id)).toEqual(Array.from({ length: 2 * PAGE }, (_, id) => id));
});

test('whoever signs in over the page sees what they like themselves', async () => {
  const { result } = await renderHook(() => usePosts({ anchorId: 7 }));
  await waitFor(() => expect(result.current.list.rows).toHaveLength(PAGE));
  const liked = { success: true, model: [{ id: 1, likeStatus: '1' }], paging: { lastPage: true } };
  const asMember = (path: string) => (path.endsWith('/dynamic/list') ? liked : _ajaxPost(path, {}));
  setGlobal({ httpServer: { _ajaxPost: async (path: string) => asMember(path) } as never });
  await act(() => setIsLogin(true, 'somebody'));
  await waitFor(() =>
    expect(result.current.list.rows).toEqual([expect.objectContaining({ likeStatus: '1' })]),
  );
});

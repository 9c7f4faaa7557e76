/*
 * Plays a server that first refuses and then answers, and checks that one further load clears the
 * failure and fills the page.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setGlobal } from '../request/Global';
import { useAnchorHome } from './useAnchorHome';

const serve = (answer: object) => {
  const call = async () => answer;
  // Whichever way the service asks, it gets this answer, so live and room requests fail or succeed
  // together.
  setGlobal({ baseUrl: '', httpServer: { ajaxGet: call, ajaxPost: call, _ajaxPost: call } as never });
};

test('a server that refuses leaves a failure to try again, not an empty page', async () => {
  serve({ success: false, code: '500' });
  const { result } = await renderHook(useAnchorHome);
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(result.current.home).toBeUndefined();
  serve({ success: true, code: '0', data: { list: [{ eventId: 7 }] } });
  await act(() => result.current.load());
  expect(result.current).toMatchObject({ hasFailed: false, home: { lives: [{ eventId: 7 }] } });
});

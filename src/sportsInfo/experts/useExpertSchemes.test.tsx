/*
 * Follows one expert's tips through a change of tab, a sign-in and a sign-out, recording each
 * question that reaches the server.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { setIsLogin } from '../infoSettings';
import { setGlobal } from '../request/Global';
import { useExpertSchemes } from './useExpertSchemes';

test('who has signed out no longer asks for tips; who signs in gets those of the chosen tab', async () => {
  const asked: unknown[] = [];
  const ajaxGet = async (_path: string, { isHistory }: { isHistory: number }) => {
    asked.push(isHistory);
    // The row's id repeats the isHistory asked for, so the rows show which tab was answered.
    return { code: '0', data: { list: [{ id: isHistory }], paging: { lastPage: true } } };
  };
  setGlobal({ httpServer: { ajaxGet } as never });
  const { result } = await renderHook(() => useExpertSchemes(3));
  const rows = () => result.current.list.rows.map(({ id }) => id);
  await act(async () => result.current.setHistory(true));
  // Choosing a tab as a visitor is remembered but asks nothing.
  expect(asked).toEqual([]);

  await act(async () => setIsLogin(true));
  await waitFor(() => expect(rows()).toEqual([2]));
  await act(async () => setIsLogin(false));
  await act(() => result.current.list.refresh());
  expect(rows()).toEqual([]);
  // The refresh after signing out added no question.
  expect(asked).toEqual([2]);
});

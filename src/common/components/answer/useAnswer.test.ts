/*
 * Checks that `useAnswer` drops what one question has brought once another is asked, even when the
 * second brings no data, no answer or an exception.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { useAnswer } from './useAnswer';

it.each([
  ['has nothing', async () => ({ code: '0' }), 'shown'],
  ['fails', async () => undefined, 'failed'],
  ['cannot be read', () => JSON.parse('{'), 'failed'],
])('shows nothing of an earlier question when the next one %s', async (_, ask, phase) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  // Made once, outside the hook's callback: a new function at each render would be a new question
  // each time.
  const asks = [async () => ({ code: '0', data: 'first' }), ask];
  const { result, rerender } = await renderHook((at: number) => useAnswer<string>(asks[at]), {
    initialProps: 0,
  });
  await waitFor(() => expect(result.current.data).toBe('first'));
  await rerender(1);
  await waitFor(() => expect(result.current).toMatchObject({ phase, data: undefined }));
});

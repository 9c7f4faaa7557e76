import { AppToast } from '@/core/overlay/AppToast';

/** For tests: the name of the message that a check shows, nothing when it lets a form pass. */
export function complaint(check: () => unknown): string | undefined {
  const error = jest.spyOn(AppToast, 'error').mockReturnValue();
  error.mockClear();
  const request = check();
  expect(error).toHaveBeenCalledTimes(request ? 0 : 1);
  return error.mock.calls[0]?.[0].split('.').pop();
}

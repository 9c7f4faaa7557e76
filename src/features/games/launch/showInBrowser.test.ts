/*
 * Runs showInBrowser against a scripted openAddress, whose outcomes each row lists in order,
 * followed by the number of error toasts expected. The alert is mocked too, and its options are
 * kept so that the test can press the right button itself.
 */
import { type AlertOptions, alert } from '@/common/components/modal/alert';
import { AppToast } from '@/core/overlay/AppToast';
import { openAddress } from '@/platform/openAddress';
import type { Opening } from '@/platform/openAddress/types';
import { showInBrowser } from './showInBrowser';

jest.mock('@/common/components/modal/alert', () => ({ alert: jest.fn() }));
jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn() }));
const error = jest.spyOn(AppToast, 'error').mockImplementation();

it.each<[Opening[], number]>([
  [['opened'], 0],
  [['failed'], 1],
  [['blocked', 'opened'], 0],
  [['blocked', 'blocked'], 1],
])('opens a game outside, by another press where one is needed: %j', async (openings, failures) => {
  jest.clearAllMocks();
  for (const opening of openings) jest.mocked(openAddress).mockResolvedValueOnce(opening);
  let question: AlertOptions | undefined;
  jest.mocked(alert).mockImplementation((asked) => {
    question = asked;
    return () => undefined;
  });
  const isOpened = showInBrowser('https://game/', 'Dragon');
  // Lets the first attempt settle, since the alert comes only after a blocked one. In the other
  // rows there is no question and the press does nothing.
  await new Promise(setImmediate);
  question?.onRightClick?.();
  expect(await isOpened).toBe(failures === 0);
  expect(openAddress).toHaveBeenCalledTimes(openings.length);
  expect(error).toHaveBeenCalledTimes(failures);
});

/*
 * Runs pressTab on the customer service tab with four answers from the site, and checks what it
 * returns, how many addresses it opens and how many errors it shows.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { AppToast } from '@/core/overlay/AppToast';
import { openAddress } from '@/platform/openAddress';
import { pressTab } from './pressTab';

// Keeps the test from leaving the app: the address counts as opened, and the calls can be counted.
jest.mock('@/platform/openAddress', () => ({ openAddress: jest.fn(async () => 'opened') }));

// After the name and the answer come the expected result, the calls of openAddress and the error
// toasts.
it.each([
  ['is a page of the app', { code: '0', data: { isInlay: true } }, true, 0, 0],
  ['has an address outside', { code: '0', data: { customerUrl: 'https://help/' } }, false, 1, 0],
  ['has no address', { code: '0', data: null }, false, 0, 1],
  ['can’t be asked for', undefined, false, 0, 1],
])('leads to customer service, or says why not, where it %s', async (_, getCustomerService, ...end) => {
  // pressTab prefers a cached answer to asking, so one left behind would hide the row's own.
  await CacheTool.remove('customUrl');
  jest.mocked(openAddress).mockClear();
  jest.spyOn(AppToast, 'close').mockImplementation((then) => then?.());
  const error = jest.spyOn(AppToast, 'error').mockReset().mockReturnValue();
  fakeCatalogue({ other: { getCustomerService } });
  const opens = await pressTab('customerService', () => true);
  expect([opens, jest.mocked(openAddress).mock.calls.length, error.mock.calls.length]).toEqual(end);
});

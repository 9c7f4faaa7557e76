/*
 * Checks which address the phone is finally asked to open, for "intent:" addresses and plain ones,
 * with and without the app.
 */
import { Linking } from 'react-native';
import { openAddress } from '.';

const PAGE = 'S.browser_fallback_url=https%3A%2F%2Fpay.example%2Fget%3Fa%3D1';

// In the fourth row "%" cannot be decoded, so no page is left to fall back on and opening fails.
it.each([
  ['intent://pay/1?a=b#Intent;scheme=payer;package=com.payer;end', true, 'payer://pay/1?a=b'],
  [`intent://pay/1#Intent;scheme=payer;${PAGE};end`, false, 'https://pay.example/get?a=1'],
  [`intent:#Intent;package=com.payer;${PAGE};end`, false, 'https://pay.example/get?a=1'],
  ['intent://pay/1#Intent;scheme=payer;S.browser_fallback_url=%;end', false, undefined],
  ['payer://pay/2', true, 'payer://pay/2'],
])('opens %s, where the app is there: %p', async (address, hasApp, opened) => {
  // Plays a phone that opens web pages always, but "payer:" only with the app.
  const open = jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => {
    if (!/^https?:/.test(url) && !(hasApp && url.startsWith('payer:'))) throw new Error('no such app');
  });
  expect(await openAddress(address)).toBe(opened ? 'opened' : 'failed');
  // The last call counts, as a failed try at the app may come before the page.
  if (opened) expect(open).toHaveBeenLastCalledWith(opened);
});

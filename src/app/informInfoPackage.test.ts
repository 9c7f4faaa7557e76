/*
 * Sends sign-in and sign-out events over the app's event bus and checks what `infoSettings` holds
 * afterwards.
 */
import { appEvents } from '@/core/events';
import { infoSettings } from '@/sportsInfo/infoSettings';
import { informInfoPackage } from './informInfoPackage';

test('the sports-information package learns who comes and goes, in that order', async () => {
  informInfoPackage();
  appEvents.emit('loginSuccess', { username: 'ming' });
  await new Promise(setImmediate);
  expect(infoSettings).toMatchObject({ isLogin: true, username: 'ming' });
  // Nothing is awaited between these two events, so the sign-out has to win over a sign-in just
  // before it.
  appEvents.emit('loginSuccess', { username: 'ming' });
  appEvents.emit('rn_login_out');
  await new Promise(setImmediate);
  expect(infoSettings).toMatchObject({ isLogin: false, username: '' });
});

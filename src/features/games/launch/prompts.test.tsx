/*
 * Checks that both prompts settle when the logout event empties the overlay host, so that nobody
 * awaiting an answer is left hanging.
 */
import { appEvents } from '@/core/events';
import { overlayHost } from '@/core/overlay/overlayHost';
import { askAmount, confirmRatio } from './prompts';

it('gives up questions that the end of the session has taken away', async () => {
  const answers = Promise.all([confirmRatio(), askAmount()]);
  expect(overlayHost.entries()).toHaveLength(2);
  appEvents.emit('rn_login_out');
  expect(await answers).toEqual([false, undefined]);
  expect(overlayHost.entries()).toEqual([]);
});

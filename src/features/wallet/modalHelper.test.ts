/*
 * Checks that money prompts don't pile up.
 */
import { appEvents } from '@/core/events';
import { startTranslations } from '@/core/i18n/i18n';
import { modalHelper } from './modalHelper';

beforeAll(() => startTranslations('zh-CN'));

it('asks for one thing at a time, and still asks the next member after one who left a question open', () => {
  const ask = () => modalHelper('bankcard', () => {});
  expect([ask(), ask()]).toEqual([true, false]);
  // Signing out must free `isOpen`, or the next member would get no prompt.
  appEvents.emit('rn_login_out');
  expect(ask()).toBe(true);
});

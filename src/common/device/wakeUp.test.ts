/*
 * Checks which bank codes open a payment app and what the member reads when it can't be opened.
 * The translations are loaded first because the test expects the finished sentence.
 */
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { openApp } from '@/platform/openApp';
import { wakeUp } from './wakeUp';

jest.mock('@/platform/openApp', () => ({ openApp: jest.fn() }));

it('opens the app of a bank code, names the one that is missing, and leaves other codes alone', async () => {
  const error = jest.spyOn(AppToast, 'error').mockImplementation();
  await startTranslations(FALLBACK);
  await loadLanguage(FALLBACK);
  jest.mocked(openApp).mockResolvedValue(true);
  await wakeUp('wechatpay');
  await wakeUp('onecodepay');
  // A name that every plain object inherits: a lookup in an object literal would find something
  // here, the Map doesn't.
  await wakeUp('constructor');
  expect(jest.mocked(openApp).mock.calls).toEqual([['wechat']]);
  expect(error).not.toHaveBeenCalled();
  jest.mocked(openApp).mockResolvedValue(false);
  await wakeUp('alipay');
  expect(error).toHaveBeenCalledWith('请先安装支付宝');
});

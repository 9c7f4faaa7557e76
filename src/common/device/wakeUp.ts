import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { openApp, type PaymentApp } from '@/platform/openApp';

/** The app that a deposit method's bank code stands for. */
const apps = new Map<string, PaymentApp>([
  ['qq', 'qq'],
  ['qqwallet', 'qq'],
  ['bdwallet', 'bdwallet'],
  ['alipay', 'alipay'],
  ['wechat', 'wechat'],
  ['wechatpay', 'wechat'],
  ['jdwallet', 'jdwallet'],
  ['wangwang', 'wangwang'],
]);

/** Opens the payment app of a deposit method, or tells the member to install it. */
export async function wakeUp(kind: string): Promise<void> {
  const app = apps.get(kind);
  if (!app || (await openApp(app))) return;
  AppToast.error(t('view.local.common.wakeUp.needInstallApp')(t(`view.local.common.wakeUp.${app}`)));
}

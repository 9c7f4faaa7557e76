/*
 * Raises toasts and tips through `AppToast`, one scenario for each name. Where one toast follows
 * another, the next is raised in the callback given to `close`.
 */
import { AppToast } from '@/core/overlay/AppToast';
import { Openers } from './Openers';

const LONG = '您的账号有可能在另外一个地点登录或账号长时间未进行任何操作，请重新登录后再试';

const toasts: Record<string, () => void> = {
  info: () => AppToast.info('请选择存款金额'),
  success: () => AppToast.success('保存成功'),
  error: () => AppToast.error('网络异常，请更换网络或刷新页面重试'),
  long: () => AppToast.error(LONG, 4),
  loading: () => {
    AppToast.loading();
    setTimeout(() => AppToast.close(() => AppToast.success('加载完成')), 3000);
  },
  notice: () => AppToast.sysAnnInfo('您有一则来自系统的短信'),
  money: () => AppToast.showMoneyTips('+￥1,288.00', 3),
  // One error replaced by another while a tip comes in: nothing may cover or lose anything.
  crowd: () => {
    AppToast.sysAnnInfo('您有一则来自系统的短信');
    // The notice and these three tips are raised in one go, with no wait between them, and the
    // amounts grow in width.
    for (const amount of ['+￥88.00', '+￥1,288.00', '+￥1,234,567.89']) AppToast.showMoneyTips(amount, 3);
    AppToast.close(() => {
      AppToast.error('请求参数错误');
      setTimeout(() => AppToast.close(() => AppToast.error('服务异常', 2)), 300);
    });
  },
};

/** Toasts and tips. */
export default function ToastSection() {
  return <Openers views={toasts} />;
}

/*
 * Opens the update dialogs with sample data: a forced and an optional app version, then a package
 * being loaded and one that is finished.
 */
import { updateDialog } from '@/common/components/update/updateDialog';
import { showOneBtnDialog, showTwoBtnDialog } from '@/common/components/update/updateDialogs';
import { Openers } from './Openers';

const update = {
  versionCode: 300,
  forceVersion: 200,
  appName: '3.6.5',
  versionName: '3.6.5',
  memo: '1. 首页游戏加载更快\n2. 新增多种存款方式\n3. 修复投注记录偶尔无法显示的问题\n4. 优化横屏游戏体验',
};

/** What the member sees of a new version. */
export default function UpdateSection() {
  return (
    <Openers
      views={{
        forced: () => showOneBtnDialog(update),
        // Four lines of memo five times over make twenty, to show how the dialog takes a long
        // text.
        optional: () => showTwoBtnDialog({ ...update, memo: `${update.memo}\n`.repeat(5) }),
        package: () => updateDialog({ type: 'codepush', totalBytes: 5 * 1024 ** 2 }),
        installed: () => updateDialog({ type: 'codepush', status: 'finished', versionName: '3.6.5' }),
      }}
    />
  );
}

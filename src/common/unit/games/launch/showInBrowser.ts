import { alert } from '@/common/components/modal/alert';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { openAddress } from '@/platform/openAddress';

const fail = () => AppToast.error(t('view.local.home.loginPage.openFail'));

/** Opens a game outside the app. Where that needs a press of its own, the member gets a button for it. */
export async function showInBrowser(gameLink: string, name = ''): Promise<void> {
  const opening = await openAddress(gameLink);
  if (opening === 'failed') fail();
  if (opening !== 'blocked') return;
  alert({
    content: name,
    rightText: t('view.local.game.startGame'),
    onRightClick: () => void openAddress(gameLink).then((again) => again === 'opened' || fail()),
  });
}

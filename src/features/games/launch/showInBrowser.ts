import { openOutside } from '@/common/tools/openOutside';
import { t } from '@/core/i18n/i18n';

/** Opens a game outside the app. */
export function showInBrowser(gameLink: string, name = ''): Promise<void> {
  return openOutside(gameLink, {
    content: name,
    rightText: t('view.local.game.startGame'),
    failure: t('view.local.home.loginPage.openFail'),
  });
}

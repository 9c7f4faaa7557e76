import { openOutside } from '@/common/tools/openOutside';
import { t } from '@/core/i18n/i18n';

/** Opens a game outside the app, and tells whether it did. */
export function showInBrowser(gameLink: string, name = ''): Promise<boolean> {
  return openOutside(gameLink, {
    content: name,
    rightText: t('view.local.game.startGame'),
    failure: t('view.local.home.loginPage.openFail'),
  });
}

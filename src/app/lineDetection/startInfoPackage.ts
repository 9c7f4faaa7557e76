import { i18n } from '@/core/i18n/i18n';
import { getHost, LMSiteInfo } from '@/core/line/currentLine';
import { openLogin } from '@/core/navigation/entrance';
import { playMusic } from '@/core/sound/playSound';
import { currentStore } from '@/store/currentStore';
import { AppTheme } from '@/theme/AppTheme';
import { endSession } from '../sessionEnd';
import { service } from './enterLine';

/** Hands the sports-information package its configuration, on sites that show it. */
export async function startInfoPackage(debug: boolean): Promise<void> {
  if (!currentStore().getState().config.showSquare || AppTheme.TEMPLATE !== 'v5') return;
  const { setConfigInfo } = await import('@/sportsInfo/boundary');
  setConfigInfo({
    debug,
    host: getHost() || {},
    siteInfo: LMSiteInfo(),
    httpServer: service,
    themes: AppTheme.INFO_TYPE || (debug ? 'blue' : 'blueWhite'),
    lang: 'zh-CN',
    i18n,
    goLogin: () => {
      void playMusic();
      openLogin({ isReturn: true });
    },
    loginOut: (code: string | number, done?: () => void) => {
      const known = ['1001', '600'].includes(String(code));
      void endSession(known ? 'known' : 'report', { toLogin: !known }).then(done);
    },
  });
}

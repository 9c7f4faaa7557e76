import { HttpApiMap } from '@/api/HttpApiMap';
import { i18n } from '@/core/i18n/i18n';
import { getHost, LMSiteInfo } from '@/core/line/currentLine';
import { openLogin } from '@/core/navigation/entrance';
import { playMusic } from '@/core/sound/playSound';
import { setConfigInfo } from '@/sportsInfo/boundary';
import { AppTheme } from '@/theme/AppTheme';
import { service } from './lineDetection/enterLine';
import { endSession } from './sessionEnd';

/**
 * Hands the sports-information package its configuration, whether or not the site shows it now: the switch for that is
 * read again at every login.
 */
export function startInfoPackage(debug = LMSiteInfo().isLocalhost === 'true'): void {
  setConfigInfo({
    debug,
    host: getHost() || {},
    siteInfo: LMSiteInfo(),
    httpServer: service,
    themes: AppTheme.INFO_TYPE || (debug ? 'blue' : 'blueWhite'),
    lang: 'zh-CN',
    i18n,
    getBanner: () => HttpApiMap.origin.getCarouse({}),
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

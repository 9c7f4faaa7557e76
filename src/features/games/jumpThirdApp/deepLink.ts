import type { ThirdAppInfo } from '@/api/gameTypes';
import { LMSiteInfo } from '@/core/line/currentLine';
import { thirdApps } from '@/platform/thirdApp';

interface Player {
  username: string;
  /** The provider's app goes on with this session. The link must not get into any log. */
  userToken: string | null;
}

/** Each system's app reads the fields in an order of its own. */
const ORDER = {
  ios: 'token username merchant agent appId appName extend sid httpType host port ip',
  android: 'appId username token extend merchant agent sid httpType host port ip',
};

/** The link that starts a provider's app and signs the member in there. */
export function deepLink(app: ThirdAppInfo, { username, userToken }: Player): string {
  const { system, ownName } = thirdApps;
  const site = LMSiteInfo();
  const fields: Record<string, unknown> = {
    token: app.token,
    username,
    merchant: app.merchant,
    agent: app.agent,
    appId: system === 'ios' ? site.s : `com.quenta.lumaset.sid${site.sid}`,
    appName: ownName,
    extend: app.extend,
    sid: userToken,
    httpType: site.currentHttpType,
    host: site.currentHost,
    port: site.currentPort,
    ip: site.currentIP,
  };
  const query = ORDER[system].split(' ').map((name) => `${name}=${fields[name] ?? ''}`);
  const start = system === 'ios' ? `${app.iosAppId}://` : `open://${app.androidAppId}/source?`;
  return encodeURI(start + query.join('&'));
}

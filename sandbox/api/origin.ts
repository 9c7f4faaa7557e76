import { announcements } from '../content/announcements.ts';
import { advertisement, banners } from '../content/banners.ts';
import { lobby } from '../content/games/lobby.ts';
import { mainIndex } from '../content/mainIndex.ts';
import { type ApiTable, forMembers, ok } from './types.ts';

/** The site's own data, for everybody. */
export const origin: ApiTable = {
  '/mobile-api/v5/origin/mainIndex.html': ({ fields, siteUrl, state }) => {
    const data = mainIndex(siteUrl, state.settings.currency, fields.locale);
    // An older way to tell the lobby's games, for sites that have not switched over.
    const isOlder = state.switches.siteApiRelationSwitch?.open === 0;
    return ok(isOlder ? { ...data, siteApiRelation: lobby(fields.locale) } : data);
  },
  '/mobile-api/v5/origin/getCarouse.html': ({ fields }) => ok({ banner: banners(fields.locale) }),
  '/mobile-api/v5/origin/getAnnouncement.html': ({ fields }) =>
    ok({ announcement: announcements(fields.type, fields.locale) }),
  '/mobile-api/v5/origin/getIntoAppAd.html': () => ok(advertisement),
  '/mobile-api/v5/origin/getCommunity.html': () => ok([]),
  '/mobile-api/v5/app/update.html': () =>
    ok({ versionCode: 1, forceVersion: 1, versionName: '1.0.0', appName: '1.0.0', memo: '', appUrl: '' }),
  '/mobile-api/v5/mineOrigin/alwaysRequest.html': forMembers(() => ok({})),
};

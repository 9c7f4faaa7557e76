import { announcements, isGreeting } from '../content/announcements.ts';
import { advertisement, banners } from '../content/banners.ts';
import { lobby } from '../content/games/lobby.ts';
import { mainIndex } from '../content/mainIndex.ts';
import { type ApiTable, forMembers, ok } from './types.ts';

/** The site's own data, for everybody. */
export const origin: ApiTable = {
  '/mobile-api/v5/origin/mainIndex.html': ({ fields, siteUrl, state }) => {
    const index = mainIndex(siteUrl, state.settings.currency, fields.locale);
    const data = state.settings.greetings ? index : { ...index, phoneDialog: [] };
    // An older way to tell the lobby's games, for sites that have not switched over.
    const isOlder = state.switches.siteApiRelationSwitch?.open === 0;
    return ok(isOlder ? { ...data, siteApiRelation: lobby(fields.locale) } : data);
  },
  '/mobile-api/v5/origin/getCarouse.html': ({ fields }) => ok({ banner: banners(fields.locale) }),
  '/mobile-api/v5/origin/getAnnouncement.html': ({ fields, state }) =>
    ok({
      announcement:
        isGreeting(fields.type) && !state.settings.greetings ? [] : announcements(fields.type, fields.locale),
    }),
  '/mobile-api/v5/origin/getIntoAppAd.html': ({ state }) => ok(state.settings.greetings ? advertisement : {}),
  '/mobile-api/v5/origin/getCommunity.html': () => ok([]),
  '/mobile-api/v5/app/update.html': () =>
    ok({ versionCode: 1, forceVersion: 1, versionName: '1.0.0', appName: '1.0.0', memo: '', appUrl: '' }),
  '/mobile-api/v5/mineOrigin/alwaysRequest.html': forMembers(() => ok({})),
};

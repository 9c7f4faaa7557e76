/*
 * Answers the requests that concern the site as a whole: its main index, banners, announcements,
 * advertisement and app update. Answers are put together on each call from the content modules and
 * the current settings, so a changed setting shows with the next request. With greetings switched
 * off, the parts that greet the visitor come back empty instead of missing.
 */
import { announcements, isGreeting } from '../content/announcements.ts';
import { advertisement, banners } from '../content/banners.ts';
import { lobby } from '../content/games/lobby.ts';
import { mainIndex } from '../content/mainIndex.ts';
import { type ApiTable, forMembers, ok, tell } from './types.ts';

/** The site's own data, for everybody. */
export const origin: ApiTable = {
  '/mobile-api/v5/origin/mainIndex.html': ({ fields, siteUrl, state }) => {
    const index = mainIndex(siteUrl, state.settings.currency, fields.locale);
    // Spreads into a copy, so the index that mainIndex returned keeps its own phoneDialog.
    const data = state.settings.greetings ? index : { ...index, phoneDialog: [] };
    // An older way to tell the lobby's games, for sites that have not switched over.
    const isOlder = state.switches.siteApiRelationSwitch?.open === 0;
    // Only an `open` of exactly 0 adds the games here; an absent switch gives undefined, which is
    // not 0.
    return ok(isOlder ? { ...data, siteApiRelation: lobby(fields.locale) } : data);
  },
  '/mobile-api/v5/origin/getCarouse.html': ({ fields }) => {
    const banner = banners(fields.locale);
    // Places 0 to 2, 3 to 5 and 6 to 8 fill the three groups. With fewer than nine banners the
    // later groups get shorter or empty; those past the ninth appear only in `banner`.
    const [first, second, third] = [0, 3, 6].map((from) => banner.slice(from, from + 3));
    return ok({ banner, plazaDisclose: first, plazaInfo: second, plazaAnchorman: third });
  },
  '/mobile-api/v5/origin/getAnnouncement.html': ({ fields, state }) =>
    ok({
      announcement:
        isGreeting(fields.type) && !state.settings.greetings ? [] : announcements(fields.type, fields.locale),
    }),
  '/mobile-api/v5/origin/getIntoAppAd.html': ({ state }) => ok(state.settings.greetings ? advertisement : {}),
  '/mobile-api/v5/origin/getCommunity.html': () => ok([]),
  '/mobile-api/v5/app/update.html': (call) => {
    const { newVersion } = call.state.settings;
    const name = newVersion === 'none' ? '1.0.0' : '1.1.0';
    return ok({
      // Of builds that were never uploaded, the number is 1.
      versionCode: newVersion === 'none' ? 1 : 2,
      forceVersion: newVersion === 'must' ? 2 : 1,
      versionName: name,
      appName: name,
      memo: newVersion === 'none' ? '' : tell(call, '全新的“我的”页面', 'A new page for members'),
      appUrl: `${call.siteUrl}app/`,
    });
  },
  '/mobile-api/v5/mineOrigin/alwaysRequest.html': forMembers(() => ok({})),
};

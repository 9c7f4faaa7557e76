import { announcements } from '../content/announcements.ts';
import { advertisement, banners } from '../content/banners.ts';
import { mainIndex } from '../content/mainIndex.ts';
import { type ApiTable, forMembers, ok } from './types.ts';

/** The site's own data, for everybody. */
export const origin: ApiTable = {
  '/mobile-api/v5/origin/getHttpCookie.html': ({ session, answerHeaders }) => {
    answerHeaders['Set-Cookie'] = `SID=${session.sid}; Path=/; SameSite=Lax`;
    return ok({ sid: session.sid });
  },
  '/mobile-api/v5/origin/mainIndex.html': ({ fields }) => ok(mainIndex(fields.locale)),
  '/mobile-api/v5/origin/getCarouse.html': () => ok({ banner: banners }),
  '/mobile-api/v5/origin/getAnnouncement.html': ({ fields }) =>
    ok({ announcement: announcements(fields.type, fields.locale) }),
  '/mobile-api/v5/origin/getIntoAppAd.html': () => ok(advertisement),
  '/mobile-api/v5/mineOrigin/alwaysRequest.html': forMembers(() => ok({})),
};

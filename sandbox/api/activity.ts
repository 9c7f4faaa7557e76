import { type ApiTable, ok } from './types.ts';

const SITE_CATEGORY = 'casino';

export const activity: ApiTable = {
  '/mobile-api/v5/chess/getActivityMsg.html': ({ state }) =>
    ok({ data: state.switches, apiSiteRoot: '', siteCategory: SITE_CATEGORY }),
  '/mobile-api/v5/chess/guestActivityMsg.html': ({ state }) => ok({ data: state.switches, apiSiteRoot: '' }),
};

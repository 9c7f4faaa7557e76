import { promotionTypes } from '../content/promotions.ts';
import { type ApiTable, forMembers, ok } from './types.ts';

/** The site's switches and its promotions. */
export const activity: ApiTable = {
  '/mobile-api/v5/chess/getActivityMsg.html': ({ state }) =>
    ok({ data: state.switches, apiSiteRoot: '', siteCategory: state.settings.category }),
  '/mobile-api/v5/chess/guestActivityMsg.html': ({ state }) => ok({ data: state.switches, apiSiteRoot: '' }),
  '/activity-api/v5/chessActivity/getActivityTypes.html': ({ fields }) => ok(promotionTypes(fields.locale)),
  '/activity-api/v5/chessActivity/getActivityCanApply.html': forMembers(() => ok([])),
};

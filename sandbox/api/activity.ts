/*
 * Tells the app which features and promotions the site has, worded for the locale of the request.
 * The menu of offers is built anew for each call from the sandbox's switches, so a switch changed
 * in the state shows in the next answer. The calls for applying are merged into the same table.
 */
import type { ActivityDetail } from '../../src/api/activity.ts';
import { promotionPage } from '../content/promotionPages.ts';
import { promotions, promotionTypes } from '../content/promotions.ts';
import { offerMenu } from '../content/switches.ts';
import { applications } from './applications.ts';
import { RED_PACKET_ID } from './redPacket.ts';
import { type ApiTable, type Call, ok, refused, tell } from './types.ts';

/** The site's switches, with what its offers are called in the language of whoever asks. */
const switches = ({ state, fields }: Call) => ({
  ...state.switches,
  activityMenu: offerMenu(state.switches, fields.locale),
});

/** The site's switches and its promotions. */
export const activity: ApiTable = {
  '/mobile-api/v5/chess/getActivityMsg.html': (call) =>
    ok({ data: switches(call), apiSiteRoot: '', siteCategory: call.state.settings.category }),
  '/mobile-api/v5/chess/guestActivityMsg.html': (call) => ok({ data: switches(call), apiSiteRoot: '' }),
  '/activity-api/v5/chessActivity/getActivityTypes.html': ({ fields }) => ok(promotionTypes(fields.locale)),
  '/activity-api/v5/chessActivity/getActivityList.html': (call) => ok(switches(call).activityMenu),
  '/activity-api/v5/chessActivity/getActivityById.html': (call) => {
    const promotion = promotions.find(({ searchId }) => searchId === call.fields.searchId);
    // An unknown id, or none at all, is answered with a refusal rather than an empty page.
    if (!promotion) return refused('1', tell(call, '活动不存在', 'There is no such promotion'));
    // The code sent here is the promotion's page, not its code in the list. Only the 'money'
    // promotion passes on the red packet's id, in the name field.
    return ok<ActivityDetail>({
      code: promotionPage(promotion, call.fields.locale),
      name: promotion.code === 'money' ? RED_PACKET_ID : '',
    });
  },
  ...applications,
};

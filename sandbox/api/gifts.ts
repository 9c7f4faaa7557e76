/*
 * Lists gift packs and pays out packs and code gifts. No stock is stored: each gift is paid under
 * a name made of gift or code and its id, and searching the members for that name tells who has
 * had it and how many are left. Changing how a name is formed would make gifts already paid look
 * untouched. The handlers only find the gift; the checks and the payment are shared.
 */
import type { GiftPackConfig } from '../../src/api/activity.ts';
import { giftCodes, giftPacks } from '../content/gifts.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { asAmount } from '../state/money.ts';
import { isRewarded, reward } from '../state/reward.ts';
import type { SiteState } from '../state/SiteState.ts';
import { type ApiTable, type Call, forFullMembers, forMembers, ok, refused, tell } from './types.ts';

/** How many have had the gift, the ledgers know. */
const leftOf = (name: string, count: number, { members }: SiteState) =>
  Math.max(0, count - members.all().filter((member) => isRewarded(member, name)).length);

function give(
  call: Call & { member: Member },
  name: string,
  { money, count }: { money: number; count: number },
) {
  const { state, member } = call;
  // Checked before the stock, so a member who took the last gift hears that they had it, not that
  // it is gone.
  if (isRewarded(member, name)) {
    return refused('1', tell(call, '您已领取过该礼包', 'You have had this gift already'));
  }
  // Counting and paying follow each other without a wait. With one in between, two calls could
  // both take the last gift.
  if (!leftOf(name, count, state)) {
    return refused('1', tell(call, '礼包已被领完', 'All of these gifts are gone'));
  }
  // Gifts are written in whole units and paid in cents: 28 becomes 2800 and is shown as 28.00.
  reward(state, member, name, money * 100);
  return {
    code: '1852',
    data: { money: asAmount(money * 100) },
    message: tell(call, '恭喜您获得彩金', 'Congratulations, this is yours'),
  };
}

/** Gift packs, and gifts for whoever has the code. */
export const gifts: ApiTable = {
  '/activity-api/v5/taskOrigin/getActivityGiftDetail.html': forMembers(({ state, fields }) =>
    ok<{ VActivityGiftConfig: GiftPackConfig[] }>({
      VActivityGiftConfig: giftPacks.map(({ id, name, money, count, isSurprise = false }) => ({
        id,
        name: say(fields.locale, ...name),
        money,
        surplusNum: leftOf(`gift:${id}`, count, state),
        isHide: isSurprise,
      })),
    }),
  ),
  '/activity-api/v5/taskOrigin/applyActivityGift.html': forFullMembers((call) => {
    // Fields arrive as text, so the id is compared as text; a missing field matches no pack.
    const pack = giftPacks.find(({ id }) => String(id) === call.fields['result.activityGiftConfigId']);
    return pack
      ? give(call, `gift:${pack.id}`, pack)
      : refused('1', tell(call, '礼包不存在', 'There is no such gift'));
  }),
  '/activity-api/v5/taskOrigin/exchangeActivityGift.html': forFullMembers((call) => {
    // Spaces around the code and its case don't matter: whale88 is looked up as WHALE88, so the
    // keys must be in capitals.
    const code = call.fields['result.code']?.trim().toUpperCase() ?? '';
    if (!code) return refused('1', tell(call, '请输入激活码', 'Please type in your code'));
    return Object.hasOwn(giftCodes, code)
      ? give(call, `code:${code}`, giftCodes[code] as (typeof giftCodes)[string])
      : refused('1', tell(call, '激活码无效或已过期', 'This code is not valid'));
  }),
};

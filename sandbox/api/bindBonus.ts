/*
 * Lists the bonuses for binding a phone or a payout account, and pays them on request. Listing and
 * paying meet in the name that nameOf builds: reward is called with it and isRewarded looks it up.
 * A claim is checked for a guest first, then for the binding, and then handed to reward, whose
 * refusal is told as a bonus already had.
 */
import type { BindBonusConf } from '../../src/api/activity.ts';
import { picture } from '../content/files.ts';
import { bindBonuses } from '../content/gifts.ts';
import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import { isRewarded, reward } from '../state/reward.ts';
import { type ApiTable, forMembers, ok, refused, tell } from './types.ts';

type Kind = BindBonusConf['type'];

const nameOf = (kind: Kind) => `bind:${kind}`;

/**
 * For the bank bonus any payout account will do, whatever way it belongs to.
 */
const isBound = ({ phone, payoutAccounts }: Member, kind: Kind) =>
  kind === 'phone' ? Boolean(phone) : payoutAccounts.size > 0;

const pay = (kind: Kind) =>
  forMembers((call) => {
    const { member, state } = call;
    if (member.guest) return refused('1', tell(call, '请先升级为正式账号', 'Please sign up first'));
    if (!isBound(member, kind)) return refused('1', tell(call, '请先完成绑定', 'Nothing is bound yet'));
    // The table holds whole units and reward takes cents, so 18 becomes 1800; the list sends the
    // table's number as it is.
    return reward(state, member, nameOf(kind), bindBonuses[kind].money * 100)
      ? { code: '1828', message: '' }
      : refused('1', tell(call, '彩金已领取', 'You have had this bonus already'));
  });

/** A bonus for binding a phone, and one for binding an account that money is paid out to. */
export const bindBonus: ApiTable = {
  '/activity-api/v5/taskOrigin/bindSendTaskDetail.html': forMembers((call) =>
    ok<{ activityBindBonusConfs: BindBonusConf[] }>({
      activityBindBonusConfs: (['phone', 'bank'] as const).map((type) => ({
        type,
        name: say(call.fields.locale, ...bindBonuses[type].name),
        url: picture(`bind/${type}`),
        reward: bindBonuses[type].money,
        bind: isRewarded(call.member, nameOf(type)),
        isOnlyConstraint: call.member.guest,
        onlyContraintsMsg: call.member.guest ? tell(call, '试玩账号不能参加', 'Guests cannot take part') : '',
      })),
    }),
  ),
  '/activity-api/v5/taskOrigin/bindJackpotApply.html': pay('bank'),
  '/activity-api/v5/taskOrigin/bindJackpotPhoneApply.html': pay('phone'),
};

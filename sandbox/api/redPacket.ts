/*
 * Runs a red packet that members can open a fixed number of times per site day. One route sends
 * its pictures, one tells how many draws are left, and one spends a draw and pays what it won. The
 * two member routes share the member's packets record, and a draw needs the token from the answer
 * before it. Sums are kept in cents and leave divided by 100.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { DrawChances, RedPacketOpenResult, RedPacketStyle } from '../../src/api/activity.ts';
import { picture } from '../content/files.ts';
import { say } from '../content/say.ts';
import { credit } from '../state/credit.ts';
import type { Member } from '../state/Members.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteDay } from '../state/siteDay.ts';
import { type ApiTable, type Call, forFullMembers, ok, refused, tell } from './types.ts';

export const RED_PACKET_ID = 'rp2088';
const DRAWS_A_DAY = 3;

function style({ settings }: SiteState, locale?: string): RedPacketStyle {
  if (settings.redPacket === 'none') return {};
  const language = say(locale, '', '.en');
  return {
    activity: {
      activityId: RED_PACKET_ID,
      normalEffect: picture('redPacket/icon'),
      displayInPages: '1,2',
      redBagTheme: settings.redPacket,
      floatPicI18N: {
        sealed: picture('redPacket/sealed'),
        win: picture('redPacket/win'),
        lose: picture('redPacket/lose'),
        confirm: picture(`redPacket/confirm${language}`),
        again: picture(`redPacket/again${language}`),
      },
    },
  };
}

/** The member's draws of today. */
export function drawsOf({ packets }: Member, state: SiteState): Member['packets'] {
  // Nothing runs at midnight: the first look on a new site day refills the count. The record is
  // changed in place, so a token handed out the day before stays in it and still fits.
  const day = siteDay(state);
  if (packets.day !== day) Object.assign(packets, { day, left: DRAWS_A_DAY });
  return packets;
}

const noneLeft = (call: Call) => tell(call, '今日次数已用完', 'No draws are left today');

/** Each answer has a token for the next draw, and only the newest one counts. */
function newToken(packets: Member['packets']): string {
  packets.token = randomUUID();
  return packets.token;
}

export const redPacket: ApiTable = {
  '/mobile-api/v5/origin/getFloat.html': ({ state, fields }) => ok(style(state, fields.locale)),
  '/activity-api/v5/activityOrigin/countDrawTimes.html': forFullMembers((call) => {
    const { member, state, fields } = call;
    if (fields.activityMessageId !== RED_PACKET_ID || state.settings.redPacket === 'none') {
      return ok<DrawChances>({
        drawTimes: -1,
        remark: tell(call, '活动未开始或已结束', 'There is no such red packet'),
      });
    }
    const packets = drawsOf(member, state);
    return ok<DrawChances>({
      drawTimes: packets.left,
      token: newToken(packets),
      nextLotteryTime: tell(call, '明日 00:00', 'Tomorrow, 00:00'),
      isEnd: 'false',
      remark: packets.left ? '' : noneLeft(call),
    });
  }),
  '/activity-api/v5/activityOrigin/getPacket.html': forFullMembers((call) => {
    const { member, state, fields } = call;
    const packets = drawsOf(member, state);
    // The first half matters for a member who has not been given a token yet, because a missing
    // field would otherwise equal a missing token.
    if (!packets.token || fields['lm.token'] !== packets.token) {
      return refused('1', tell(call, '请求已过期，请重新打开红包', 'Please open the red packet again'));
    }
    if (packets.left <= 0) {
      return ok<RedPacketOpenResult>({
        gameNum: -1,
        award: 0,
        remark: noneLeft(call),
        token: newToken(packets),
      });
    }
    // The count falls and the token changes without an await in between, so two requests with one
    // token cannot both draw.
    packets.left -= 1;
    // randomInt leaves out its upper bound. A 0 out of 0, 1 and 2 wins nothing, and otherwise the
    // award is 88 to 1888 cents, shown as 0.88 to 18.88.
    const award = randomInt(3) ? randomInt(88, 1889) : 0;
    if (award) credit(state, member, award);
    return ok<RedPacketOpenResult>({ gameNum: packets.left, award: award / 100, token: newToken(packets) });
  }),
};

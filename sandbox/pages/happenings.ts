/*
 * Keeps a table of changes that can be made to one member while the app runs. Each entry pairs a
 * button label with a function that alters the member or the site's state, and where the app
 * should hear of it, the function then sends a push or works on the open connections. The console
 * page draws a button per entry and uses the key as the form value, so renaming a key also changes
 * what is posted.
 */
import { drawsOf, RED_PACKET_ID } from '../api/redPacket.ts';
import { newReply } from '../content/messages.ts';
import { newNotice } from '../content/notices.ts';
import { credit } from '../state/credit.ts';
import type { Hold, Member } from '../state/Members.ts';
import type { SiteState } from '../state/SiteState.ts';
import { siteDay } from '../state/siteDay.ts';

interface Happening {
  label: string;
  run(state: SiteState, member: Member): void;
}

const MINUTE = 60_000;

/**
 * Without a code the hold becomes undefined, which is how release lifts it.
 */
function hold(member: Member, code?: Hold): void {
  member.hold = code;
}

/** What can happen to a member while the app is open, by the name of its button on the page /sandbox. */
export const happenings: Record<string, Happening> = {
  bonus: { label: '派发彩金 88 元', run: (state, member) => credit(state, member, 8800) },
  notice: {
    label: '发送站内信',
    run: (state, member) => {
      member.mail.notices.unshift(newNotice(state.nextId()));
      state.pushes.send(member, ['SYS_ANN']);
    },
  },
  reply: {
    label: '客服回复留言',
    run: ({ pushes }, member) => {
      // Takes the first enquiry in the list; a member without enquiries gets neither a reply nor a
      // push.
      const [last] = member.mail.enquiries;
      if (!last) return;
      member.mail.reply(last, newReply());
      pushes.send(member, ['PLAYER_ADVISORY_REPLY']);
    },
  },
  redPacket: {
    label: '红包雨（多 3 次机会）',
    run: (state, member) => {
      drawsOf(member, state).left += 3;
      // The window opened a minute ago and closes in ten, so it is already running when the push
      // arrives.
      const [startTime, endTime] = [Date.now() - MINUTE, Date.now() + 10 * MINUTE];
      state.pushes.send(member, ['RED_PACKET_REMINDER', { activityId: RED_PACKET_ID, startTime, endTime }]);
    },
  },
  promotion: {
    label: '优惠活动更新',
    run: ({ pushes }, member) => void pushes.send(member, ['activity_update']),
  },
  canApply: {
    label: '存款后可申请优惠',
    run: ({ pushes }, member) => void pushes.send(member, ['activity_apply_after_deposit']),
  },
  streak: {
    label: '连续签到改为 9 天（今日未签）',
    run: (state, member) => {
      // With the last day set to yesterday, today's sign-in is still open and follows on from the
      // 9 days.
      member.sign = { streak: 9, lastDay: siteDay(state) - 1, gifts: 0 };
    },
  },
  freeze: { label: '冻结资金（1101）', run: (_, member) => hold(member, '1101') },
  pause: { label: '暂停提款（1024）', run: (_, member) => hold(member, '1024') },
  release: { label: '解除冻结', run: (_, member) => hold(member) },
  otherDevice: {
    label: '在另一台设备登录',
    run: ({ pushes, sessions }, member) => {
      // Sessions change before the pushes are told: partWithTheGone is given no member, so it can
      // go only by the state it finds.
      sessions.takeOver(member);
      pushes.partWithTheGone();
    },
  },
  expired: {
    label: '登录过期',
    run: ({ pushes, sessions }, member) => {
      sessions.signOutAll(member);
      pushes.partWithTheGone();
    },
  },
  badLine: { label: '断开推送（自动重连）', run: ({ pushes }) => pushes.drop() },
};

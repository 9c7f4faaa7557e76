import type { Id } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import type { Fields } from '@/core/http/types';
import { session } from '@/core/session';
import { currentStore } from '@/store/currentStore';
import { canTell } from './canTell';
import { getDrawChances } from './getDrawChances';

/** Opens the red packets of an activity whose hours have come, once for the same hours. */
export async function remindOfRedPacket(body: Fields): Promise<void> {
  const activityId = body.activityId as Id;
  const [startTime, endTime] = [Number(body.startTime), Number(body.endTime)];
  const isInHours = (time = Number.NaN) => time >= startTime && time <= endTime;
  const now = Date.now();
  if (!canTell() || !isInHours(now)) return;

  const sameMember = session.mark();
  const { username } = currentStore().getState().user;
  const reminders = (await CacheTool.getData('_redPacketObj')) ?? {};
  const own = reminders[username] ?? {};
  if (isInHours(own[activityId]) && own.startTime === startTime && own.endTime === endTime) return;
  const handled = { ...own, [activityId]: now, startTime, endTime };
  void CacheTool.set('_redPacketObj', { ...reminders, [username]: handled });

  // All members are reminded at once, and must not all ask at once.
  const delay = 3 * Math.floor(Math.random() * 1000);
  setTimeout(() => {
    if (sameMember()) getDrawChances(activityId);
  }, delay);
}

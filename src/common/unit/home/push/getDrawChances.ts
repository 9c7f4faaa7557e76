import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { session } from '@/core/session';

/** Take away the panels that were opened, by activity. */
const closers = new Map<Id, () => void>();

/** Opens the red packets of an activity if the member has draws left there. */
export async function getDrawChances(activityId: Id): Promise<void> {
  const sameMember = session.mark();
  const answer = await HttpApiMap.activity.getCountDrawTimes({ activityMessageId: activityId });
  const chances = answer?.data;
  if (!chances || !(Number(chances.drawTimes) > 0)) return;
  const { redPacket } = await import('@/common/components/modal/redPacket');
  if (!sameMember()) return;
  // A panel that is still up doesn't know of the new draws.
  closers.get(activityId)?.();
  const close = redPacket(activityId, chances);
  closers.set(activityId, close);
  session.keep(close);
}

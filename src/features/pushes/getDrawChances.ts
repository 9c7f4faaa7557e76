import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { session } from '@/core/session';
import { popupHost } from '@/features/popups/popupHost';

/** End the offers that wait or are open, by activity. */
const ends = new Map<Id, () => void>();

/** Opens the red packets of an activity, once it is their turn, if the member has draws left there. */
export function getDrawChances(activityId: Id): void {
  // A panel that is still up doesn't know of the new draws.
  ends.get(activityId)?.();
  let isOver = false;
  let close: (() => void) | undefined;
  const end = () => {
    isOver = true;
    release();
    close?.();
  };
  const open = async () => {
    // Asked only now: while the offer waited, the member may have drawn from the lobby's own packet.
    const answer = await HttpApiMap.activity.getCountDrawTimes(
      { activityMessageId: activityId },
      { isBackground: true },
    );
    const chances = answer?.data;
    const { redPacket } = await import('@/common/components/modal/redPacket');
    if (isOver) return;
    if (chances && Number(chances.drawTimes) > 0) close = redPacket(activityId, chances, end);
    else end();
  };
  const release = popupHost.want('redPacketOffer', (hasTurn) => {
    if (hasTurn) open().catch(end);
    else end();
  });
  ends.set(activityId, end);
  session.keep(end);
}

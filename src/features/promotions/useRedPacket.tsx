import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '@/api/types';
import { appEvents } from '@/core/events';
import { RedPacket } from '@/features/popups/redPacket/RedPacket';

/**
 * The red packet for a promotion that opens one: what to draw on the page, and what opens it. The packet asks the site
 * how it looks as soon as it is there, so it comes with the first press.
 */
export function useRedPacket(detailsById?: Id) {
  const [presses, setPresses] = useState(0);
  const call = useEffectEvent(() => appEvents.emit('openRedPacket', detailsById));
  useEffect(() => {
    if (presses) call();
  }, [presses]);
  const packet = presses ? <RedPacket showRedPack={false} detailsById={detailsById} /> : null;
  return { packet, openPacket: () => setPresses((before) => before + 1) };
}

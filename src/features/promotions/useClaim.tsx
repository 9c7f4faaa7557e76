import { useEffect, useEffectEvent, useState } from 'react';
import type { ActivityMessage, Id } from '@/api/types';
import { appEvents } from '@/core/events';
import { RedPacket } from '@/features/popups/redPacket/RedPacket';
import { openApplication } from './apply/openApplication';
import type { Apply } from './apply/PromotionApplyWorker';
import { kindOf } from './kinds';

/**
 * What a press on a promotion's button does, wherever the button stands: a kind with a claim of its own gets it here.
 * `panel` is to be drawn on the page. The red packet asks the site how it looks as soon as it is there, so it comes with
 * the first press.
 */
export function useClaim(apply: Apply, detailsById?: Id) {
  const [presses, setPresses] = useState(0);
  const call = useEffectEvent(() => appEvents.emit('openRedPacket', detailsById));
  useEffect(() => {
    if (presses) call();
  }, [presses]);
  const panel = presses ? <RedPacket showRedPack={false} detailsById={detailsById} /> : null;
  const claim = (promotion: ActivityMessage) => {
    if (kindOf(promotion.code).isRedPacket) setPresses((before) => before + 1);
    else void openApplication(apply, promotion);
  };
  return { panel, claim };
}

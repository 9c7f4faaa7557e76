import type { CorvoWebSocketContext, PushMessage } from '@/core/push';
import { pushEffects } from './pushEffects';

/** Lets a frame's entries take effect in their order. What can't be read is passed over. */
export async function takeFrame(context: CorvoWebSocketContext, isWanted: () => boolean): Promise<void> {
  const entries = context.asAppMessages();
  if (!Array.isArray(entries)) return;
  for (const entry of entries as (Partial<PushMessage> | null)[]) {
    const effect = pushEffects.get(entry?.subscribeType ?? '');
    if (!entry || !effect || !isWanted()) continue;
    try {
      await effect(entry, context);
    } catch (fault) {
      if (__DEV__) console.warn(fault);
    }
  }
}

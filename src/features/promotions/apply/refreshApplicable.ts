import { recordsIn } from '@/core/http/read';
import type { CallOptions } from '@/core/http/types';
import { latestWins } from '@/core/latestWins';
import { session } from '@/core/session';
import type { PromotionDetailsStore } from './PromotionApplyWorker';

const question = latestWins();

/** Loads what the member can apply for, and keeps the dot on their tab in step. Resolves to the server's answer. */
export async function refreshApplicable(
  { getApplyActivityTypes, setApplyActivityFn, setGlobalIsPoint, user }: PromotionDetailsStore,
  options?: CallOptions,
) {
  const isLatest = question();
  const sameMember = session.mark();
  const answer = await getApplyActivityTypes(options);
  if (answer?.code === '0' && isLatest() && sameMember()) {
    const offers = recordsIn(answer.data);
    setApplyActivityFn(offers);
    setGlobalIsPoint(offers.length > 0 || Number(user.unreadCount) > 0);
  }
  return answer;
}

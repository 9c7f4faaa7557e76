import type { PromotionRecords } from '@/api/activity';
import { FullModal } from '@/common/components/modal/FullModal';
import { openDialog } from '@/common/components/modal/openDialog';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { myContext } from '@/common/tools/myContext';
import { createStep } from '@/core/createStep';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { session } from '@/core/session';
import { Record, type ShownPromotions } from './Record';

type Ask = () => Promise<ApiEnvelope<PromotionRecords> | undefined>;

const step = createStep();

/** The member's promotions, all of them at once, with their times in the zone given. */
async function fetchPromotionRecords(ask: Ask, timezone: string): Promise<ShownPromotions | undefined> {
  const answer = await step(ask);
  if (!answer) return undefined;
  const { list, totalCount } = answer.data ?? {};
  return {
    list: recordsIn(list).map(({ applyTime, ...promotion }) => ({
      ...promotion,
      applyTime: applyTime ? stringFromTimestampWithHms(applyTime, timezone) : undefined,
    })),
    totalCount,
  };
}

/** Shows them on a page of their own. Each press asks again; if nothing comes, the member reads why. */
export async function openPromotionRecords(ask: Ask, timezone: string): Promise<void> {
  const sameMember = session.mark();
  const records = await fetchPromotionRecords(ask, timezone);
  if (!records || !sameMember()) return;
  openDialog((remove) => (
    <FullModal title={t('view.local.promotion.promotionRecord.preferentialRecord')} onClose={remove}>
      <myContext.Provider value={records}>
        <Record />
      </myContext.Provider>
    </FullModal>
  ));
}

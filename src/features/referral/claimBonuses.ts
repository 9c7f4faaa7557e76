import type { MyRecommendData } from '@/api/share';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { claim } from '../promotions/claim';

type Ids = NonNullable<MyRecommendData['myBonus']>['ids'];
type Call = (fields: { ids: string }) => Promise<ApiEnvelope | undefined>;

/** Takes the bonuses that wait for the member; the page shows how it stands before it says that they have come. */
export async function claimBonuses(
  ids: Ids,
  getUnReceiveReward: Call,
  reload: () => Promise<unknown>,
): Promise<void> {
  const call = () => getUnReceiveReward({ ids: (ids ?? []).join(',') });
  if (!(await claim('referralBonus', call, { onFailed: () => void reload() }))) return;
  await reload();
  AppToast.success(t('view.container.allPersonRecommend.getSuccess'), 1);
}

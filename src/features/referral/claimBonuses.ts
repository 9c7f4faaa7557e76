import { useEffect } from 'react';
import type { MyRecommendData } from '@/api/share';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { claim } from '../promotions/claim';

type Ids = NonNullable<MyRecommendData['myBonus']>['ids'];
type Call = (fields: { ids: string }) => Promise<ApiEnvelope | undefined>;
type Reload = () => Promise<unknown>;

const pages = new Set<Reload>();
const reloadPages = () => Promise.all([...pages].map((reload) => reload()));

/** For pages that offer bonuses: they load again once some were claimed, be it on another page above them. */
export function useBonusPage(reload: Reload): void {
  useEffect(() => {
    pages.add(reload);
    return () => {
      pages.delete(reload);
    };
  }, [reload]);
}

/** Takes the bonuses that wait for the member; the pages show how it stands before it is said that they have come. */
export async function claimBonuses(ids: Ids, getUnReceiveReward: Call): Promise<void> {
  const call = () => getUnReceiveReward({ ids: (ids ?? []).join(',') });
  if (!(await claim('referralBonus', call, { onFailed: () => void reloadPages() }))) return;
  await reloadPages();
  AppToast.success(t('view.container.allPersonRecommend.getSuccess'), 1);
}

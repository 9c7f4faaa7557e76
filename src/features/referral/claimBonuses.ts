import { useEffect } from 'react';
import type { MyRecommendData } from '@/api/share';
import { claim } from '@/common/tools/claim';
import { recordsIn } from '@/core/http/read';
import type { ApiEnvelope } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { session } from '@/core/session';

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

let isClaiming = false;

/**
 * Takes the bonuses that wait for the member; the pages show how it stands before it is said that they have come.
 * Until then they still offer what was claimed: a press does nothing.
 */
export async function claimBonuses(ids: Ids, getUnReceiveReward: Call): Promise<void> {
  if (isClaiming) return;
  isClaiming = true;
  const sameMember = session.mark();
  try {
    const granted = await claim('referralBonus', () => getUnReceiveReward({ ids: recordsIn(ids).join(',') }));
    // Without a session the site would only ask for another sign-in.
    if (!sameMember()) return;
    await reloadPages();
    if (granted) AppToast.success(t('view.container.allPersonRecommend.getSuccess'), 1);
  } finally {
    isClaiming = false;
  }
}

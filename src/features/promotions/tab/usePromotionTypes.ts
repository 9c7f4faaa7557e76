import { useCallback, useEffect, useMemo, useState } from 'react';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { failures } from '@/core/http/failures';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { LMSiteInfo } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import type { MarkedActivityType } from '@/store/slices/promotion';
import type { PromotionContainer } from '../promotionContainers';

export type PromotionStore = ScreenProps<typeof PromotionContainer>['store'];

/** This site has the tab with all promotions at the end. */
const ALL_LAST = '1725';

const isAll = ({ activityKey }: MarkedActivityType) => !activityKey;

/** The lobby keeps the same list in an order and with a name of its own. */
export function inTabOrder(types: readonly MarkedActivityType[], site: string | undefined) {
  const all = types
    .filter(isAll)
    .map((type) => ({ ...type, activityTypeName: t('view.container.promotion.all') }));
  const rest = types.filter((type) => !isAll(type));
  return site === ALL_LAST ? [...rest, ...all] : [...all, ...rest];
}

/**
 * The site's promotions by type. They live in the store, where their marks of something new change, and are loaded
 * for whoever is here: anew after each sign-in and sign-out.
 */
export function usePromotionTypes(store: PromotionStore) {
  const { isLogin, username, activityList, getActivityTypes, getBubbleData } = store;
  const [question] = useState(latestWins);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  /** `isAsked`: the member sees a list already, and is to learn why it stays the same. */
  const load = useCallback(
    async (isAsked = false) => {
      const isLatest = question();
      setState((before) => (before === 'failed' ? 'loading' : before));
      const ask = async () => getActivityTypes();
      const answer = await (isAsked ? createStep()(ask, { veil: false }) : ask());
      if (!isLatest()) return;
      if (answer?.code !== '0') {
        if (answer?.message && !failures.isTold(answer)) AppToast.error(answer.message);
        setState('failed');
        return;
      }
      const { activityTypeApps, activityMessages } = answer.data ?? {};
      const types = recordsIn(activityTypeApps);
      const all = { activityKey: '', activityTypeName: '', activityList: recordsIn(activityMessages) };
      const site = LMSiteInfo().sid;
      const shown = types.length ? inTabOrder([all, ...types], site) : [];
      await getBubbleData(isLogin, shown, all.activityList, site ?? '', username);
      if (isLatest()) setState('shown');
    },
    [question, getActivityTypes, getBubbleData, isLogin, username],
  );

  useEffect(() => void load(), [load]);

  const types = useMemo(() => inTabOrder(activityList, LMSiteInfo().sid), [activityList]);
  return { types, phase: types.length ? 'shown' : state, load };
}

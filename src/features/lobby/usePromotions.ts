/*
 * Fetches the promotion lists and the offers open to application, and passes both to the store
 * through the actions it is given. Both loads run on mount, again when the sign-in changes them,
 * and on the app's 'back' event as renewals, which hold back while the list concerned is on
 * screen. The returned function runs both without a cache, for a refresh that the member asks for.
 */
import { useCallback, useEffect } from 'react';
import { appEvents } from '@/core/events';
import { recordsIn } from '@/core/http/read';
import type { CallCache } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { navigationRef } from '@/core/navigation/navigation';
import { session } from '@/core/session';
import { hasOthers } from '@/store/actions/promotionActions';
import { currentStore } from '@/store/currentStore';
import { FRESH, type HomePageStore } from './homeData';

/** A list that the member is looking at doesn't change by itself: a press would land on another promotion. */
function isLookingAt(...lists: string[]): boolean {
  // The current route can only be asked for once the navigation is ready; until then no list
  // counts as looked at.
  const screen: string | undefined = navigationRef.isReady()
    ? navigationRef.getCurrentRoute()?.name
    : undefined;
  return screen !== undefined && lists.includes(screen);
}

/** Keeps the store up to date on the site's promotions, and on those that the member can apply for. */
export function usePromotions({
  isLogin,
  username,
  unreadCount,
  getActivityTypes,
  getBubbleData,
  getApplyActivityTypes,
  setApplyActivityFn,
  setGlobalIsPoint,
  setWebsocketUpdate,
}: HomePageStore) {
  const loadTypes = useCallback(
    async (cache?: CallCache, isRenewal = false) => {
      // Taken before the request goes out, so that an answer arriving after the session has moved
      // on is dropped instead of being stored for somebody else.
      const sameMember = session.mark();
      const answer = await getActivityTypes(isLogin ? 'post' : 'get', { isBackground: true }, cache);
      if (answer?.code !== '0' || !sameMember()) return;
      const types = recordsIn(answer.data?.activityTypeApps);
      const activityMessages = recordsIn(answer.data?.activityMessages);
      // The list on screen stays as it is. Only a flag is raised, and only if the new messages
      // differ by the measure of hasOthers.
      if (isRenewal && isLookingAt('promotion', 'promotionActivity')) {
        if (hasOthers(currentStore().getState().promotion, activityMessages)) setWebsocketUpdate(true);
        return;
      }
      const activityTypeName = t('view.local.promotion.promotionRecord.all');
      const all = { activityKey: '', activityTypeName, activityList: activityMessages };
      // Without types there is no entry for all of them either: none gives an empty list, two give
      // three entries.
      const shown = types.length ? [all, ...types] : [];
      await getBubbleData(isLogin, shown, activityMessages, LMSiteInfo().sid ?? '', username);
    },
    [isLogin, username, getActivityTypes, getBubbleData, setWebsocketUpdate],
  );

  const loadApplicable = useCallback(
    async (cache?: CallCache, isRenewal = false) => {
      if (!isLogin) return;
      const sameMember = session.mark();
      const answer = await getApplyActivityTypes({ isBackground: true }, cache);
      if (answer?.code !== '0' || !sameMember()) return;
      if (isRenewal && isLookingAt('applyDiscount')) return;
      const offered = recordsIn(answer.data);
      setApplyActivityFn(offered);
      // This only raises the mark. An empty list leaves it alone, because unread messages may have
      // set it below.
      if (offered.length) setGlobalIsPoint(true);
    },
    [isLogin, getApplyActivityTypes, setApplyActivityFn, setGlobalIsPoint],
  );

  useEffect(() => void loadTypes(FRESH), [loadTypes]);
  useEffect(() => void loadApplicable(FRESH), [loadApplicable]);
  useEffect(() => appEvents.on('activityApplyAfterDeposit', loadApplicable), [loadApplicable]);
  useEffect(
    () =>
      appEvents.on('back', () => {
        void loadTypes(undefined, true);
        void loadApplicable(undefined, true);
      }),
    [loadTypes, loadApplicable],
  );
  const hasUnread = Number(unreadCount) > 0;
  // Depends on whether there are unread messages, not on how many: going from 2 to 3 doesn't run
  // it again.
  useEffect(() => {
    if (hasUnread) setGlobalIsPoint(true);
  }, [hasUnread, setGlobalIsPoint]);

  return useCallback(() => Promise.all([loadTypes(), loadApplicable()]), [loadTypes, loadApplicable]);
}

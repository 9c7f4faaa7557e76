import { useCallback, useEffect } from 'react';
import { appEvents } from '@/core/events';
import { recordsIn } from '@/core/http/read';
import type { CallCache } from '@/core/http/types';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { session } from '@/core/session';
import { FRESH, type HomePageStore } from './homeData';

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
}: HomePageStore) {
  const loadTypes = useCallback(
    async (cache?: CallCache) => {
      const sameMember = session.mark();
      const answer = await getActivityTypes(isLogin ? 'post' : 'get', { isBackground: true }, cache);
      if (answer?.code !== '0' || !sameMember()) return;
      const types = recordsIn(answer.data?.activityTypeApps);
      const activityMessages = recordsIn(answer.data?.activityMessages);
      const activityTypeName = t('view.local.promotion.promotionRecord.all');
      const all = { activityKey: '', activityTypeName, activityList: activityMessages };
      const shown = types.length ? [all, ...types] : [];
      await getBubbleData(isLogin, shown, activityMessages, LMSiteInfo().sid ?? '', username);
    },
    [isLogin, username, getActivityTypes, getBubbleData],
  );

  const loadApplicable = useCallback(
    async (cache?: CallCache) => {
      if (!isLogin) return;
      const sameMember = session.mark();
      const answer = await getApplyActivityTypes({ isBackground: true }, cache);
      if (answer?.code !== '0' || !sameMember()) return;
      const offered = recordsIn(answer.data);
      setApplyActivityFn(offered);
      if (offered.length) setGlobalIsPoint(true);
    },
    [isLogin, getApplyActivityTypes, setApplyActivityFn, setGlobalIsPoint],
  );

  useEffect(() => void loadTypes(FRESH), [loadTypes]);
  useEffect(() => void loadApplicable(FRESH), [loadApplicable]);
  useEffect(() => appEvents.on('activityApplyAfterDeposit', loadApplicable), [loadApplicable]);
  const hasUnread = Number(unreadCount) > 0;
  useEffect(() => {
    if (hasUnread) setGlobalIsPoint(true);
  }, [hasUnread, setGlobalIsPoint]);

  return useCallback(() => Promise.all([loadTypes(), loadApplicable()]), [loadTypes, loadApplicable]);
}

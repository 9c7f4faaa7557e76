/*
 * Lists the promotions a member can claim and keeps the list up to date. The offers come from the
 * store; refreshApplicable renews them on mount, on retry, on a pull and on the refreshApplyData
 * event. The local phase only decides what stands in for an empty list. Claims go through
 * useClaim, whose panel is drawn beside the scroll view and so does not scroll with the rows.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { ActivityMessage } from '@/api/types';
import { LowerInset } from '@/common/components/LowerInset';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';
import { LMSiteInfo } from '@/core/line/currentLine';
import { AppToast } from '@/core/overlay/AppToast';
import { RefreshControl } from '@/platform/refreshControl';
import { openPromotion } from '../openPromotion';
import { PromotionDetailsContainer } from '../promotionContainers';
import { useClaim } from '../useClaim';
import { ApplyDiscountRow } from './ApplyDiscountRow';
import { refreshApplicable } from './refreshApplicable';

/** What the member can claim now. */
function ApplyDiscountView({ store }: ScreenProps<typeof PromotionDetailsContainer>) {
  const { applyActivityList: offers, activityList } = store.promotion;
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [isRefreshing, setRefreshing] = useState(false);
  const { panel, claim } = useClaim(store.setToApplyActivity);
  // Renewed on each render, so that load and the event listener, both created once, still reach
  // the store of now without subscribing again.
  const latest = useRef(store);
  latest.current = store;

  // A message is toasted only if the request failed and failures has not told the member already.
  // A failure does not undo 'shown': if a pull succeeds while the first load is still running, the
  // late failure leaves the page as it is.
  const load = useCallback(async () => {
    const answer = await refreshApplicable(latest.current);
    if (answer?.message && answer.code !== '0' && !failures.isTold(answer)) AppToast.error(answer.message);
    setPhase((before) => (answer?.code === '0' || before === 'shown' ? 'shown' : 'failed'));
  }, []);
  // load never changes, so this runs once on mount. The void keeps its promise from being returned
  // to React as a cleanup.
  useEffect(() => void load(), [load]);
  // No veil and no words of its own: the member may be reading what came of the application.
  useEffect(
    () =>
      appEvents.on('refreshApplyData', () => void refreshApplicable(latest.current, { isBackground: true })),
    [],
  );

  // Going back to 'loading' replaces the failure notice at once and lets another failure show it
  // again.
  const retry = () => {
    setPhase('loading');
    void load();
  };
  // A failed pull leaves the phase alone, so only the spinner ends. Success also lifts an earlier
  // 'failed'.
  const refresh = async () => {
    setRefreshing(true);
    if (await createStep()(() => refreshApplicable(latest.current), { veil: false })) setPhase('shown');
    setRefreshing(false);
  };
  // Marking the offer as read is not awaited, so the promotion opens without waiting for it.
  const open = (offer: ActivityMessage) => {
    const { setReadActivity, user } = store;
    const site = LMSiteInfo().sid ?? '';
    void setReadActivity(offer.searchId, offer.updateTime, activityList, site, user.username);
    void openPromotion(offer);
  };
  // Offers win over the phase: even after a failed load they stay on screen. Only an empty list
  // shows loading, failure or "nothing to claim".
  const drawList = () => {
    // What the lobby has loaded shows at once.
    if (offers.length) {
      return offers.map((offer) => (
        <ApplyDiscountRow key={offer.searchId} promotion={offer} onPress={open} onClaim={claim} />
      ));
    }
    if (phase === 'loading') return <ListLoading />;
    if (phase === 'failed') return <ListFailed onRetry={retry} />;
    return <ListEmpty text={t('view.local.promotion.promotions.noApplyPromotion')} />;
  };
  return (
    <TitledPage title={t('view.local.minePage.applyForPreferential')}>
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.list}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      >
        {drawList()}
        <LowerInset />
      </ScrollView>
      {panel}
    </TitledPage>
  );
}

export default PromotionDetailsContainer(ApplyDiscountView);

const styles = StyleSheet.create({ page: { flex: 1 }, list: { flexGrow: 1, paddingBottom: 16 } });

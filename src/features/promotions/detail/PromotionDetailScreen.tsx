/*
 * Shows one promotion: its banner, name and text, a button for the member's records and, where the
 * promotion has buttons, a bar to act on it. usePromotionDetails supplies the cached promotion
 * first and the text later, and its phase decides what the card draws. Applying goes through
 * useClaim, whose panel is drawn over the page's other content. When the page is left, it either
 * announces a return from an advertisement or refreshes what the member can apply for.
 */
import { useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { HtmlView } from '@/common/components/html/HtmlView';
import { LowerInset } from '@/common/components/LowerInset';
import { ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { openLoginDialog } from '@/core/navigation/entrance';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { openPromotionRecords } from '@/features/records/promotions/openPromotionRecords';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK, onWhite } from '@/theme/ink';
import { refreshApplicable } from '../apply/refreshApplicable';
import { hasButtons, kindOf } from '../kinds';
import { PromotionPicture } from '../PromotionPicture';
import { PromotionDetailsContainer } from '../promotionContainers';
import { useClaim } from '../useClaim';
import { PromotionActionBar } from './PromotionActionBar';
import { promotionHtml } from './promotionHtml';
import { usePromotionDetails } from './usePromotionDetails';

/** Of the banner, until it has come; the text is at least so high as to fill the rest of the screen. */
const LIKELY = 280 / 750;
/**
 * The height left for the text is the screen's less this sum. With a width of 375, a status bar of
 * 20 and a height of 667, the banner counts 140, the sum is 364 and the text gets 303. The
 * Math.max below keeps it at 200 or more on short screens.
 */
const AROUND_TEXT = 44 + statusBarHeight + UIMacro.SCREEN_WIDTH * LIKELY + 160;

/** One promotion: what it gives, and the way to apply for it. */
function PromotionDetailView({ store }: ScreenProps<typeof PromotionDetailsContainer>) {
  // Without a searchId the hook shows the promotion stored in the cache.
  const { searchId, fromAD } = paramsOf(store.history, 'promotionDetails');
  const { isLogin, timezone = '' } = store.user;
  const details = usePromotionDetails(store.getActivityById, searchId);
  // Each load, a retry included, starts by dropping the promotion, so banner, name and bar vanish
  // until the cache has been read again. A promotion still missing after that means the cached one
  // has another id or there is none.
  const { promotion, phase, detailsHtml = '', detailsById, load } = details;
  // detailsById is undefined until the text has come, so a claim for a red packet made earlier
  // would not know which packet to open.
  const { panel, claim } = useClaim(store.setToApplyActivity, detailsById);

  // The cleanup below is set up once, on mount, and would otherwise keep the first render's
  // values. Writing the function to the ref on each render lets it see the latest login state and
  // store.
  const onLeave = useRef(() => {});
  onLeave.current = () => {
    // One or the other, not both: a page opened from an advertisement with an id emits the event,
    // and any other refreshes in the background, but only for a member who is logged in.
    if (searchId && fromAD) appEvents.emit('homePageClick');
    else if (isLogin) void refreshApplicable(store, { isBackground: true });
  };
  // However they go: by the arrow, the phone's own button or a swipe.
  useEffect(() => () => onLeave.current(), []);

  const showRecords = () => {
    // Records belong to a member, so a visitor is sent to log in instead.
    if (isLogin) void openPromotionRecords(store.getRecordList, timezone);
    else openLoginDialog();
  };
  // Which packet it is comes with the text.
  const isReady = phase === 'shown' || !kindOf(promotion?.code).isRedPacket;
  // The order is that of the phases: only 'shown' reaches HtmlView, so the empty default of
  // detailsHtml is never drawn.
  const drawText = () => {
    if (phase === 'loading') return <ListLoading />;
    if (phase === 'failed') return <ListFailed onRetry={() => void load()} />;
    return (
      <HtmlView
        staticHtml={promotionHtml(detailsHtml)}
        width="100%"
        height={Math.max(200, UIMacro.SCREEN_HEIGHT - AROUND_TEXT)}
        isScroll={false}
      />
    );
  };
  // A red packet has no bar while loading or after a failure; other kinds can be applied for even
  // then. The bar brings its own LowerInset, so the scroll view adds one only when there is no
  // bar, or the space would be doubled.
  const isActive = promotion && isReady && hasButtons(promotion);
  return (
    <View style={styles.page}>
      <NavHeader
        closeButton={
          <AppPressable
            style={styles.records}
            onPress={showRecords}
            aria-label={t('view.local.promotion.promotionRecord.preferentialRecord')}
          >
            <Image
              source={require('@/images/promotion/header_icon_records.webp')}
              style={styles.icon}
              tintColor={HEADER_INK}
            />
          </AppPressable>
        }
      >
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.promotion.promotionDetail.preferentialDetail')}
        </Text>
      </NavHeader>
      {/* The text is a page of its own: without a stop here no keyboard could move it. */}
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content} tabIndex={0}>
        {promotion ? (
          <PromotionPicture
            key={promotion.searchId}
            promotion={promotion}
            likely={LIKELY}
            style={styles.banner}
          />
        ) : null}
        <View style={[styles.card, phase === 'failed' && styles.clear]}>
          {promotion?.name && phase !== 'failed' ? <Text style={styles.name}>{promotion.name}</Text> : null}
          {drawText()}
        </View>
        {isActive ? null : <LowerInset />}
      </ScrollView>
      {isActive ? <PromotionActionBar isLogin={isLogin} onApply={() => claim(promotion)} /> : null}
      {panel}
    </View>
  );
}

export default PromotionDetailsContainer(PromotionDetailView);

/**
 * The content and the card both grow, so a short text still fills the page. After a failure the
 * card turns transparent and the notice stands on the page's own background.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  records: {
    width: 50 * UIMacro.WIDTH_PERCENT,
    height: '100%',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  icon: { width: 22, height: 22 },
  scroll: { flex: 1 },
  content: { flexGrow: 1, gap: 10, padding: 10, paddingBottom: 20 },
  banner: { borderRadius: 8 },
  // White in every look: the site's editors write for it.
  card: { flexGrow: 1, padding: 10, borderRadius: 8, overflow: 'hidden', backgroundColor: '#fff' },
  clear: { backgroundColor: 'transparent' },
  name: {
    marginBottom: 10,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#c9ced8',
    fontSize: 16,
    lineHeight: 23,
    fontWeight: '600',
    textAlign: 'center',
    color: onWhite('#222222'),
  },
});

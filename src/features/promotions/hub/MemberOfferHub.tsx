/*
 * Shows a menu of offers, with rows that push the offer's page onto the navigation stack. For a
 * member the rows come from the server through load and offersOf; for a visitor there is at most
 * one fixed row, shown when the store's activityList holds something. The effect starts a load on
 * mounting, when the login state changes and when the page is entered anew with new parameters.
 * Answers that a later load has overtaken are dropped.
 */
import { NavigationRouteContext, StackActions } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LowerInset } from '@/common/components/LowerInset';
import { ListEmpty, ListFailed, ListLoading } from '@/common/components/records/ListNotice';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { latestWins } from '@/core/latestWins';
import { navigationRef } from '@/core/navigation/navigation';
import type { MainRoutes } from '@/core/navigation/routes';
import { isIphoneX, UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK, onPage } from '@/theme/ink';
import { PromotionContainer } from '../promotionContainers';
import { type Offer, offersOf, visitorsOffer } from './offers';

/** Opens above whatever is open: another offer's page may lie below. */
const open = ({ route }: Offer) => navigationRef.dispatch(StackActions.push(route, { hasHeader: true }));

/** The site's offers for members, each a row that leads to a page of its own. */
function MemberOfferHubView({ store }: ScreenProps<typeof PromotionContainer>) {
  // Read from the context, which is simply undefined outside a screen, where useRoute would throw.
  const params = useContext(NavigationRouteContext)?.params as MainRoutes['PromotionPage'];
  // Opened without parameters, the page has a back button and the translated title.
  const { hasHeader = true, headerTitle } = params ?? {};
  const { history, isLogin, activityList, globalIsNew, getActivityList } = store;
  // Passed as the initialiser, so latestWins runs once and all loads of this page share the same
  // guard. Calling it on each render would leave older answers with nothing to be compared with.
  const [question] = useState(latestWins);
  // One value holds either the rows or the reason there are none. Starting at loading keeps a
  // member from seeing the empty notice before the first answer.
  const [found, setFound] = useState<Offer[] | 'loading' | 'failed'>('loading');
  const load = useCallback(async () => {
    // Taken before the login check, so that the load run after a logout also outdates a request
    // still on its way.
    const isLatest = question();
    // A visitor's row needs no request.
    if (!isLogin) return;
    setFound('loading');
    const answer = await getActivityList();
    // No answer, or any code but 0, counts as failed and offers a retry. Code 0 without data is an
    // empty list, which shows the notice that there are no offers.
    if (isLatest()) setFound(answer?.code === '0' ? offersOf(answer.data ?? []) : 'failed');
  }, [question, isLogin, getActivityList]);
  // A page that is open already loads again when its opener asks for it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: new parameters ask anew
  useEffect(() => void load(), [load, params?.isEnter && params]);

  // A visitor's view never looks at found, so rows loaded for a member don't stay on screen after
  // logging out.
  const offers = isLogin ? found : activityList.length ? [visitorsOffer()] : [];
  // The two words must be ruled out before the length is tested, because a string has a length
  // too. This is called as a function and not mounted as a component: it is created anew on each
  // render, and as a component it would remount all rows each time.
  const drawOffers = () => {
    if (offers === 'loading') return <ListLoading />;
    if (offers === 'failed') return <ListFailed onRetry={() => void load()} />;
    if (!offers.length) return <ListEmpty text={t('view.local.promotion.promotions.noPreferential')} />;
    return (
      <View style={styles.card}>
        {offers.map((offer, index) => (
          <AppPressable
            key={offer.route}
            style={[styles.row, index < offers.length - 1 && styles.line]}
            onPress={() => {
              // A second press, before the page has come, would open it twice.
              if (history.isFocused()) open(offer);
            }}
          >
            <View>
              <Image source={offer.icon} style={styles.icon} />
              {offer.isForVisitors && globalIsNew ? <View style={styles.dot} /> : null}
            </View>
            <Text style={styles.text} numberOfLines={1}>
              {offer.title}
            </Text>
            <Image source={require('@/images/list_icon_right.webp')} style={styles.arrow} />
          </AppPressable>
        ))}
      </View>
    );
  };
  return (
    <View style={styles.page}>
      <NavHeader backButton={hasHeader}>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {headerTitle || t('view.local.minePage.memberOffer')}
        </Text>
      </NavHeader>
      <ScrollView contentContainerStyle={styles.content}>
        {drawOffers()}
        <LowerInset />
      </ScrollView>
    </View>
  );
}

export default PromotionContainer(MemberOfferHubView);

const { WIDTH_PERCENT } = UIMacro;

/**
 * Worked out once, when the module loads. The page leaves room for a tab bar only if the theme
 * asks for it, with 10 more where isIphoneX holds.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    ...gradientFill(AppTheme.MAIN_BG_COLORS, 180),
    paddingBottom: AppTheme.HAS_PROMOTION_PADDING_BOTTOM
      ? AppTheme.TABBAR_HEIGHT * WIDTH_PERCENT + (isIphoneX ? 10 : 0)
      : 0,
  },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  content: { flexGrow: 1, padding: 12 },
  card: {
    paddingHorizontal: 14,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.12)',
  },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  icon: { width: 28 * WIDTH_PERCENT, height: 28 * WIDTH_PERCENT },
  dot: {
    position: 'absolute',
    top: -1,
    right: -1,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#f5564f',
  },
  text: { flex: 1, fontSize: 15, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { width: 12 * WIDTH_PERCENT, height: 12 * WIDTH_PERCENT },
});

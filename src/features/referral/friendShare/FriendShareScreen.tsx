/*
 * Loads the member's sharing summary and shows it in cards and tabs below a header with a rules
 * button. Once there is a summary, it goes into FriendShareContext together with the request for
 * records, and the children read both from there. Until then AnswerPhase stands in for them. The
 * rules dialog has its own state and sits outside that choice, so it can be opened in either case.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { LongPage } from '@/common/components/longPage/LongPage';
import { AppModal } from '@/common/components/modal/AppModal';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK, onWhite } from '@/theme/ink';
import { useLiveRoomReturn } from '../../wallet/saving/useLiveRoomReturn';
import { FriendShareContainer } from '../referralContainers';
import { FriendShareContext } from './FriendShareContext';
import { ShareLinkCard } from './ShareLinkCard';
import { ShareSummaryCard } from './ShareSummaryCard';
import { ShareTabs } from './ShareTabs';

/**
 * Left out, the theme's HIDE_SHARING_BACK decides about the back button. An explicit false also
 * adds room at the bottom, as high as the tab bar, so that the bar doesn't cover the end of the
 * page.
 */
interface Own {
  /** false where the page is a tab at the bottom of the screen. */
  showBackButton?: boolean;
}

/** Inviting friends on sites that have no programme for it. */
function FriendShareView({ store }: ScreenProps<typeof FriendShareContainer, Own>) {
  // The prop reaches the view through the store, next to the two requests.
  const { showBackButton, getUserPlayerRecommend, getPlayerRecommendRecord } = store;
  const answer = useAnswer(getUserPlayerRecommend);
  const returnToRoom = useLiveRoomReturn();
  // The dialog is mounted while this is true. Opened before the summary has come, it shows no text
  // yet and fills in when the answer arrives.
  const [isTold, setTold] = useState(false);
  const { data: summary } = answer;
  // The provider is rendered with a summary at hand, which is what useFriendShareController relies
  // on: moving a card out of it would make that card throw. The rules icon is 22 high, and its
  // hitSlop of 11 above and below brings the touch area to 44.
  return (
    <View style={[styles.screen, showBackButton === false && styles.tab]}>
      <NavHeader
        backButton={showBackButton ?? !AppTheme.HIDE_SHARING_BACK}
        onGoBackFn={returnToRoom}
        closeButton={
          <AppPressable
            style={styles.rules}
            hitSlop={11}
            onPress={() => setTold(true)}
            aria-label={t('view.local.mySharePage.activityIntroduced')}
          >
            <Image
              source={require('@/images/share/share_icon_rule.webp')}
              style={styles.icon}
              tintColor={HEADER_INK as string}
            />
          </AppPressable>
        }
      >
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.mySharePage.friendsShare')}
        </Text>
      </NavHeader>
      {summary ? (
        <FriendShareContext value={{ summary, getPlayerRecommendRecord }}>
          <LongPage contentContainerStyle={styles.content}>
            <ShareSummaryCard />
            <ShareLinkCard />
            <ShareTabs />
          </LongPage>
        </FriendShareContext>
      ) : (
        <AnswerPhase answer={answer} />
      )}
      {isTold ? (
        <AppModal
          header={t('view.local.mySharePage.activityIntroduced')}
          closeIcon
          closeOnMask
          onClose={() => setTold(false)}
          innerStyle={styles.dialog}
        >
          <ScrollView tabIndex={0} contentContainerStyle={styles.told}>
            <Text style={styles.text}>{summary?.activityRules}</Text>
          </ScrollView>
        </AppModal>
      ) : null}
    </View>
  );
}

export default FriendShareContainer(FriendShareView);

/**
 * The dialog has a set height, so long rules scroll inside it instead of stretching it. The width
 * of the rules button is scaled by WIDTH_PERCENT, with the icon held to its right edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  tab: { paddingBottom: AppTheme.TABBAR_HEIGHT },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
  rules: { width: 50 * UIMacro.WIDTH_PERCENT, alignItems: 'flex-end' },
  icon: { width: 22, height: 22 },
  content: { paddingVertical: 14 },
  dialog: { height: 438 * UIMacro.HEIGHT_PERCENT },
  told: { padding: 16 },
  text: { fontSize: 14, lineHeight: 22, color: onWhite('#333333') },
});

/*
 * Puts an expert's profile, latest results and tips on one long page under a floating header. Two
 * requests feed it: useAnswer brings the expert's record, useExpertSchemes the tips of the chosen
 * tab. Scrolling drives the rest: it fills the header, shows the name there, and moves the tab bar
 * from the page into the header. Signing in or out switches both requests, so the page serves
 * visitors and members alike.
 */
import { useCallback, useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LongPage } from '@/common/components/longPage/LongPage';
import { joined } from '@/common/tools/joined';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { isIphoneX, screenWidth } from '@/core/screenMetrics';
import { RefreshControl } from '@/platform/refreshControl';
import { expertFollows } from '../follows/expertFollows';
import { tell } from '../infoPageServices/infoPages';
import { numberToK } from '../infoUtils/numberToK';
import { HEADER_HEIGHT, HeaderView } from '../infoWidgetKit/HeaderView';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { ProfessorContainer } from '../request/infoContainers';
import { useIsLogin } from '../signIn';
import { theme } from '../theme/infoTheme';
import { ExpertFollowButton } from './ExpertFollowButton';
import { ProfessorProfile } from './ProfessorProfile';
import { ProfessorProgramRecord, ProfessorPrograms, ProfessorProgramTabBar } from './ProfessorPrograms';
import { useExpertSchemes } from './useExpertSchemes';

/** Once the page has moved so far, the expert's name stands in its header. */
const COVERED = 0.6 * screenWidth - (isIphoneX ? 42 : 18);

/** An expert, with their tips of now and before. */
export default function Professor() {
  useLanguage();
  const isLogin = useIsLogin();
  const { id = '' } = paramsOf(useHistory(), 'professor');
  // Stays the same function for the same id, so a render doesn't pose a new question, while
  // another expert does.
  const ask = useCallback(
    () => ProfessorContainer.store.getProfessorDetails({ professorId: id, pageNumber: 1, pageSize: 20 }),
    [id],
  );
  // Visitors have no question, so the record is never asked for on their behalf.
  const { phase, data, reload } = useAnswer(isLogin ? ask : undefined, tell);
  // The answer is a list, of which the first entry is the expert. Checking isLogin again keeps a
  // member's record off the page after signing out, even while data still holds it.
  const detail = isLogin ? data?.[0] : undefined;
  /** Visitors are told nothing about the expert. Of a member's page without the record nobody knows what belongs there. */
  const isKnown = !isLogin || Boolean(detail);
  const schemes = useExpertSchemes(id);
  const isFollowed = expertFollows.useFollowed(id, detail?.isAttention);
  const [isCovered, setCovered] = useState(false);
  // A ref will do: just the scroll handler reads the height, so a new layout needs no render.
  const aboveTabs = useRef(0);
  const [isPinned, setPinned] = useState(false);
  // Drawn in the page or in the header, never in both. The chosen tab lives in schemes, so the bar
  // loses nothing when it moves.
  const tabs = <ProfessorProgramTabBar detail={detail} {...schemes} />;
  // Asks for both at once, but the spinner follows the tips alone.
  const refresh = () => {
    void reload();
    void schemes.list.refresh();
  };
  return (
    <View style={styles.page}>
      <LongPage
        style={styles.page}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          // On a screen 390 wide, with isIphoneX, COVERED is 0.6 * 390 - 42 = 192, so the name
          // appears from an offset of 192 on.
          setCovered(y >= COVERED);
          // The content starts HEADER_HEIGHT down, so the tabs reach the header once the page has
          // moved by the height of what stands above them. With 260 above and COVERED at 192 they
          // are pinned at 260. Before the first layout that height is 0, and COVERED keeps the bar
          // from being pinned at the top.
          setPinned(y >= Math.max(COVERED, aboveTabs.current));
        }}
        refreshControl={<RefreshControl refreshing={schemes.list.isRefreshing} onRefresh={refresh} />}
      >
        <Image source={theme.GODPAGE_IMG_BG} style={styles.stadium} aria-hidden />
        <View style={styles.belowHeader}>
          <View
            onLayout={({ nativeEvent }) => {
              // Measured again whenever the profile, the loading sign or the failure changes the
              // height, as the pinning point moves with it.
              aboveTabs.current = nativeEvent.layout.height;
            }}
          >
            {isKnown ? <ProfessorProfile detail={detail} /> : null}
            {detail ? <ProfessorProgramRecord results={detail.tenHistory ?? []} /> : null}
            {!isKnown && phase === 'loading' ? <InnerLoading height={200} /> : null}
            {!isKnown && phase !== 'loading' ? <LoadFailed onRetry={() => void reload()} /> : null}
          </View>
          <View style={styles.tabs}>{isPinned ? null : tabs}</View>
          <ProfessorPrograms {...schemes} />
        </View>
      </LongPage>
      <View style={styles.header}>
        <HeaderView
          name={isCovered ? detail?.professorName : ''}
          transparent={!isCovered}
          renderRightContent={() => (
            <>
              {detail && !isCovered ? (
                <Text style={styles.followers} numberOfLines={1}>
                  {joined(
                    numberToK(detail.attention ?? 0) + t('view.info.common.person'),
                    t('view.info.common.followed'),
                  )}
                </Text>
              ) : null}
              {isKnown ? (
                <ExpertFollowButton
                  isFollowed={isFollowed}
                  onPress={() => expertFollows.set(id, !isFollowed, () => void reload())}
                />
              ) : null}
            </>
          )}
        />
        {/* Under the header once the page has moved so far: a long list is left for the other without going back up. */}
        {isPinned ? <View style={styles.pinned}>{tabs}</View> : null}
      </View>
    </View>
  );
}

/**
 * The 49 of tabs stay reserved while the bar is in the header; otherwise the tips would jump up at
 * the moment of pinning.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  tabs: { height: 49 },
  pinned: { backgroundColor: theme.themes_16 },
  belowHeader: { paddingTop: HEADER_HEIGHT },
  stadium: { position: 'absolute', top: 0, left: 0, width: '100%', height: screenWidth * 0.8 },
  followers: { marginRight: 8, fontSize: 12, color: theme.themes_15 },
});

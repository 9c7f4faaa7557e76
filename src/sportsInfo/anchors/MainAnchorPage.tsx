/*
 * Draws an anchor's page from separate requests: the profile, today's matches and the posts, all
 * for the id in the route. Only the profile decides between spinner, retry and content at the top;
 * matches and posts are drawn below it whatever its state. Scrolling drives one flag that turns
 * the transparent header into a solid one with the nickname. The follow state comes from the
 * shared `anchorFollows`, which the button at the bottom also writes to, and that button goes once
 * the anchor is followed.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { LongPage } from '@/common/components/longPage/LongPage';
import { useLanguage } from '@/core/i18n/useLanguage';
import { paramsOf } from '@/core/navigation/convertHistory';
import { useHistory } from '@/core/navigation/useHistory';
import { isIphoneX, screenWidth } from '@/core/screenMetrics';
import { anchorFollows } from '../follows/anchorFollows';
import { AnchorService } from '../infoPageServices/AnchorService';
import { tell } from '../infoPageServices/infoPages';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LineBreak } from '../infoWidgetKit/LineBreak';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import type { AnchorProfileRecord } from '../request/records';
import { useSignedIn } from '../signIn';
import { theme } from '../theme/infoTheme';
import { AnchorMatches } from './AnchorMatches';
import { PostCard } from './PostCard';
import { SectionTitle } from './SectionTitle';
import { usePosts } from './usePosts';

/**
 * Used twice: as the text of the follow button and as the title over the profile's `focusCount`.
 */
const FOLLOW = '关注';
const POPULARITY = '人气';
const POSTS = '動態';
/**
 * A width of 375 gives a cover 225 high. The header then changes at an offset of 183 where
 * `isIphoneX` holds, and at 207 elsewhere.
 */
const COVER = 0.6 * screenWidth;
/** Once the page has moved so far, the anchor's name stands in its header. */
const COVERED = COVER - (isIphoneX ? 42 : 18);

/** One anchor: who they are, what they stream today and what they post. */
export default function MainAnchorPage() {
  useLanguage();
  const { id = '' } = paramsOf(useHistory(), 'mainAnchor');
  // Memoised on the id, so a render caused by scrolling or a like hands `useAnswer` the same
  // function rather than a new one.
  const askProfile = useCallback(() => AnchorService.getAnchorInfoFn(id), [id]);
  // One page of at most 20 matches, today's only; nothing here asks for a second page.
  const askMatches = useCallback(
    () => AnchorService.getAnchorLiveListFn({ anchorId: id, pageNumber: 1, pageSize: 20, todayEvent: true }),
    [id],
  );
  // A profile, once there, is shown whatever the phase. The spinner and the retry view both
  // require that there is none, so a reload that still has its data does not blank the page.
  const { phase, data: profile, reload } = useAnswer(askProfile, tell);
  // Only the profile's reload is handed over here, the answer that carries `userIsFans`; the
  // matches have no such hook on this page.
  useSignedIn(reload);
  // No answer yet, a failed one and one without a list all become an empty array, so
  // `AnchorMatches` has no loading state to deal with.
  const matches = useAnswer(askMatches, tell).data?.list ?? [];
  const { list, like } = usePosts({ anchorId: id });
  // The profile's flag is undefined until the answer comes. The follow bar therefore also waits
  // for the profile, or it would flash up for an anchor already followed.
  const isFollowed = anchorFollows.useFollowed(id, profile?.userIsFans);
  // Set on each scroll event, but React skips the render when the value has not changed, so in
  // effect the page redraws on crossing the threshold.
  const [isCovered, setCovered] = useState(false);
  return (
    <View style={styles.page}>
      <LongPage
        style={styles.page}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => setCovered(nativeEvent.contentOffset.y >= COVERED)}
      >
        <CacheableImage
          uri={profile?.coverImage}
          placeholder={false}
          resizeMode="cover"
          style={styles.cover}
        />
        <View style={styles.content}>
          {profile ? <Profile profile={profile} /> : null}
          {!profile && phase === 'loading' ? <InnerLoading height={200} /> : null}
          {!profile && phase !== 'loading' ? <LoadFailed onRetry={() => void reload()} /> : null}
          <AnchorMatches matches={matches} />
          <SectionTitle title={POSTS} />
          <PagedRows
            list={list}
            rowHeight={110}
            isUneven
            renderRow={(post) => <PostCard post={post} onLike={() => like(post)} />}
          />
        </View>
      </LongPage>
      <View style={styles.header}>
        <HeaderView name={isCovered ? profile?.nickname : ''} transparent={!isCovered} />
      </View>
      {profile && !isFollowed ? (
        <View style={styles.bar}>
          <AppPressable style={styles.follow} onPress={() => anchorFollows.set(id, true)}>
            <Text style={styles.followText}>{FOLLOW}</Text>
          </AppPressable>
          <LowerInset />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The card under the cover. Its signature line is left out when empty, so that the gap between
 * rows does not double.
 */
const Profile = ({ profile }: { profile: AnchorProfileRecord }) => (
  <View style={styles.profile}>
    <CacheableImage uri={profile.avatarUrl} style={styles.avatar} />
    <Text style={styles.name} numberOfLines={1} role="heading" aria-level={2}>
      {profile.nickname}
    </Text>
    {profile.sign ? <Text style={styles.muted}>{profile.sign}</Text> : null}
    <View style={styles.figures}>
      <Figure title={FOLLOW} value={profile.focusCount} />
      <LineBreak />
      <Figure title={POPULARITY} value={profile.popularityCount} />
    </View>
  </View>
);

/**
 * The default of 0 stands in for undefined alone; a null would pass through and draw an empty
 * text.
 */
const Figure = ({ title, value = 0 }: { title: string; value?: number | string }) => (
  <View style={styles.figure}>
    <Text style={styles.value}>{value}</Text>
    <Text style={styles.muted}>{title}</Text>
  </View>
);

/**
 * Several offsets derive from this size: the avatar sits 38 above the card's top edge, and the
 * card's top padding of 46 puts the name 8 below the avatar.
 */
const AVATAR = 76;

/**
 * The header is absolute and floats over the scrolled content, while the follow bar stays in the
 * flow and takes its height from the list instead of covering the last post. The profile's
 * negative margin pulls its rounded top 24 over the cover.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  cover: { width: '100%', height: COVER },
  content: { paddingHorizontal: 12 },
  profile: {
    marginTop: -24,
    paddingTop: AVATAR / 2 + 8,
    paddingBottom: 14,
    alignItems: 'center',
    gap: 6,
    borderRadius: 16,
    backgroundColor: theme.themes_17,
  },
  avatar: {
    position: 'absolute',
    top: -AVATAR / 2,
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    borderWidth: 3,
    borderColor: theme.themes_17,
  },
  name: { fontSize: 18, fontWeight: 'bold', color: theme.themes_15 },
  muted: { fontSize: 13, textAlign: 'center', color: theme.themes_8 },
  figures: { alignSelf: 'stretch', marginTop: 8, flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: 3 },
  value: { fontSize: 17, fontWeight: 'bold', color: theme.themes_15 },
  bar: { padding: 12, backgroundColor: theme.themes_17 },
  follow: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
    backgroundColor: theme.themes_10,
  },
  followText: { fontSize: 16, fontWeight: 'bold', color: theme.themes_6 },
});

/*
 * Puts together the anchors' start page from three sources that load independently: banners, the
 * home data and the posts. Each part appears once its own data is there, so a failed home load
 * leaves banners and posts in place. Pulling down asks all three again, while the retry button
 * loads only the home data. Presses on the most liked post, an anchor or a post all lead to the
 * anchor's page by way of `openAnchor`.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { LongPage } from '@/common/components/longPage/LongPage';
import { useLanguage } from '@/core/i18n/useLanguage';
import { useHistory } from '@/core/navigation/useHistory';
import { screenWidth } from '@/core/screenMetrics';
import { RefreshControl } from '@/platform/refreshControl';
import { getPeriod } from '../infoUtils/getPeriod';
import { AnchorLiveCard } from '../infoWidgetKit/AnchorLiveCard';
import { Carousel } from '../infoWidgetKit/Carousel';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import { theme } from '../theme/infoTheme';
import { useBanners } from '../useBanners';
import { AllAnchorGrid } from './AllAnchorGrid';
import { PostCard } from './PostCard';
import { SectionTitle } from './SectionTitle';
import { useAnchorHome } from './useAnchorHome';
import { usePosts } from './usePosts';

const MATCHES = '主播賽事';
const FEATURED = '精选主播';
const POSTS = '近期動態';
/** More than fit are a page of their own. */
const SHOWN_MATCHES = 4;
/**
 * Compared with `roomCount`, not with the length of `rooms`: at 16 there is no way to more, at 17
 * there is. The grid does the cutting, with its own numbers.
 */
const SHOWN_ANCHORS = 16;

/** The posts of the last seven days. */
function lastDays() {
  // Renames the period's ends to the names that the search for posts takes.
  const { start: beginTime, end: endTime } = getPeriod('latest', 'YYYY-MM-DD', 'object');
  return { beginTime, endTime };
}

/** Anchors: who is on air, what they stream and what they post. */
export default function AnchorPage() {
  useLanguage();
  const history = useHistory();
  const { banners, reload } = useBanners('plazaAnchorman');
  const { home, hasFailed, mostLiked, load } = useAnchorHome();
  // Worked out on the first render only, so usePosts gets the same object each time and not a new
  // one with every render.
  const [opensWith] = useState(lastDays);
  const { list, like } = usePosts(opensWith);
  // A missing id becomes an empty text, so the route always gets one.
  const openAnchor = (id: number | string = '') => history.push('mainAnchor', { id });
  // The days are worked out anew, because the page may have stayed open past midnight. None of the
  // three waits for another, and the refresh sign follows the posts alone.
  const refresh = () => {
    reload();
    void load();
    void list.search(lastDays());
  };
  // Failure, loading and content have conditions of their own. The loading sign needs both no data
  // and no failure; if there is data as well as a failure, the retry button stands above the data.
  return (
    <LongPage
      style={styles.page}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={list.isRefreshing} onRefresh={refresh} />}
    >
      {banners.length ? <Carousel data={banners} width={screenWidth - 24} /> : null}
      {mostLiked ? (
        <AppPressable style={styles.mostLiked} onPress={() => openAnchor(mostLiked.anchorId)}>
          <Image source={theme.COMMON_IMG_NEWS} style={styles.news} aria-hidden />
          <Text style={styles.text} numberOfLines={2}>
            {`${mostLiked.nickname} : ${mostLiked.dynamicContent}`}
          </Text>
        </AppPressable>
      ) : null}
      {hasFailed ? <LoadFailed onRetry={() => void load()} /> : null}
      {!home && !hasFailed ? <InnerLoading height={200} /> : null}
      {home?.lives.length ? (
        <>
          <SectionTitle
            title={MATCHES}
            onMore={home.lives.length > SHOWN_MATCHES ? () => history.push('moreAnchor') : undefined}
          />
          {home.lives.slice(0, SHOWN_MATCHES).map((live, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: an anchor may stream one match after another
            <AnchorLiveCard key={index} data={live} />
          ))}
        </>
      ) : null}
      {home ? (
        <>
          <SectionTitle
            title={FEATURED}
            onMore={
              home.roomCount > SHOWN_ANCHORS
                ? () => history.push('moreAnchor', { isFrom: 'allAnchor' })
                : undefined
            }
          />
          <AllAnchorGrid anchors={home.rooms} onOpen={({ anchorId }) => openAnchor(anchorId)} />
        </>
      ) : null}
      <SectionTitle title={POSTS} />
      <PagedRows
        list={list}
        rowHeight={130}
        isUneven
        renderRow={(post) => (
          <PostCard post={post} onLike={() => like(post)} onPress={() => openAnchor(post.anchorId)} />
        )}
      />
    </LongPage>
  );
}

/**
 * The padding of 12 on both sides is the 24 taken off the screen's width for the carousel and in
 * AllAnchorGrid; they must change together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  content: { padding: 12 },
  mostLiked: {
    minHeight: 44,
    marginTop: 10,
    paddingHorizontal: 12,
    paddingVertical: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 12,
    backgroundColor: theme.themes_17,
  },
  news: { width: 20, height: 20 },
  text: { flex: 1, fontSize: 13, lineHeight: 19, color: theme.themes_15 },
});

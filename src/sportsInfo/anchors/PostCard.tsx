/*
 * Draws a post in one of two layouts, and the presence of `onPress` is the switch. With it, the
 * head shows the popularity, the time stands in a column at the left, the text runs in full and
 * the cover is drawn. Without it, the time moves into the head, the text is cut to two lines and
 * the like button sits beside it. The pictures come last in both.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { AnchorPost } from '../infoPageServices/AnchorService';
import { showTime } from '../infoUtils/showTime';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import { LikeButton } from '../infoWidgetKit/LikeButton';
import { theme } from '../theme/infoTheme';
import { PictureGrid } from './PictureGrid';

/**
 * The card holds no state: a like shows once the owner passes in a changed post.
 */
interface Props {
  post: AnchorPost;
  /**
   * Takes no argument, so the caller binds the post, as the anchor's page does with `() =>
   * like(post)`.
   */
  onLike: () => void;
  /** Opens its anchor's page; left out on that page, where the post says less of who wrote it. */
  onPress?: () => void;
}

/** What an anchor has posted. */
export function PostCard({ post, onLike, onPress }: Props) {
  // `popularityCount` and `dynamicCover` are used only in the layout with `onPress`; a caller that
  // leaves it out never sees them.
  const { nickname, avatarUrl, popularityCount, pushTime, dynamicContent, dynamicCover, pictures } = post;
  // Made once and placed in exactly one of two spots, so both layouts share the same button. The
  // status is a string: '1' is liked, and anything else, a number 1 included, is not.
  const like = <LikeButton isLiked={post.likeStatus === '1'} count={post.likeTotal} onPress={onLike} />;
  return (
    <View style={styles.card}>
      <AppPressable style={styles.head} onPress={onPress} disabled={!onPress}>
        <CacheableImage uri={avatarUrl} style={styles.avatar} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {nickname}
          </Text>
          {onPress ? (
            <View style={styles.popularity}>
              <Image source={theme.COMMON_IMG_DIAMOND} style={styles.diamond} aria-hidden />
              <Text style={styles.muted}>{popularityCount}</Text>
            </View>
          ) : (
            <Text style={styles.muted}>{showTime(pushTime, 'YYYY-MM-DD HH:mm')}</Text>
          )}
        </View>
      </AppPressable>
      <View style={[styles.body, Boolean(onPress) && styles.ruled]}>
        {onPress ? (
          <View style={styles.time}>
            <Text style={styles.day}>{showTime(pushTime, 'MM-DD')}</Text>
            <Text style={styles.muted}>{showTime(pushTime, 'HH:mm')}</Text>
          </View>
        ) : null}
        <View style={styles.content}>
          <View style={styles.row}>
            <Text style={styles.text} numberOfLines={onPress ? undefined : 2} onPress={onPress}>
              {dynamicContent}
            </Text>
            {onPress ? null : like}
          </View>
          {onPress ? (
            <View style={styles.row}>
              {dynamicCover ? (
                <CacheableImage uri={dynamicCover} placeholder={false} style={styles.cover} />
              ) : null}
              <View style={styles.atEnd}>{like}</View>
            </View>
          ) : null}
          <PictureGrid pictures={pictures} />
        </View>
      </View>
    </View>
  );
}

/**
 * `atEnd` takes up the free space on its left, which keeps the like button at the right edge
 * whether or not a cover stands before it. `text` and `content` have `flex: 1` so that long words
 * wrap within the row instead of pushing their neighbours out. The rule above the body belongs to
 * the layout with `onPress` alone.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 10, padding: 12, gap: 10, borderRadius: 14, backgroundColor: theme.themes_17 },
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  names: { flex: 1, gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: theme.themes_15 },
  popularity: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  diamond: { width: 12, height: 12 },
  muted: { fontSize: 12, color: theme.themes_8 },
  body: { flexDirection: 'row', gap: 12 },
  ruled: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderColor: theme.themes_18 },
  time: { alignItems: 'center', gap: 4 },
  day: { fontSize: 13, color: theme.themes_15 },
  content: { flex: 1, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.themes_15 },
  cover: { width: 60, height: 40, borderRadius: 6 },
  atEnd: { marginLeft: 'auto' },
});

/*
 * Draws one anchor as a row with two separate press targets: the wide part opens the anchor's
 * page, the button follows or unfollows. Both the ring round the avatar and the button's look hang
 * on a single follow state, read from the shared `anchorFollows` and written back to it. The card
 * keeps no copy of its own.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { useHistory } from '@/core/navigation/useHistory';
import { anchorFollows } from '../follows/anchorFollows';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import type { AnchorRoomRecord } from '../request/records';
import { theme } from '../theme/infoTheme';

/**
 * These texts are drawn on the button and also begin its spoken label, where the nickname is added
 * to tell one row's button from the next.
 */
const FOLLOW = '关注';
const FOLLOWED = '已关注';

/** An anchor among all. */
export function MoreAnchorCard({ anchor }: { anchor: AnchorRoomRecord }) {
  const history = useHistory();
  // `showStatus` is compared with the string '0'; a number 0 would not match and the live mark
  // would stay away.
  const { anchorId, anchorNickname, avatarUrl, roomName, showStatus, isFocusAnchor } = anchor;
  // The record's flag goes in along with the id, but what is drawn is the hook's result. Reading
  // `isFocusAnchor` directly would miss a follow made through `anchorFollows` since the list was
  // loaded.
  const isFollowed = anchorFollows.useFollowed(anchorId, isFocusAnchor);
  return (
    <View style={styles.card}>
      <AppPressable style={styles.rest} onPress={() => history.push('mainAnchor', { id: anchorId })}>
        <View style={[styles.ring, isFollowed && gradientFill(theme.themes_s01, 45)]}>
          <CacheableImage uri={avatarUrl} style={styles.avatar} />
        </View>
        <View style={styles.words}>
          <View style={styles.row}>
            <Text style={styles.name} numberOfLines={1}>
              {anchorNickname}
            </Text>
            {showStatus === '0' ? (
              <Image source={theme.COMMON_IMG_LIVE} style={styles.live} aria-hidden />
            ) : null}
          </View>
          <Text style={styles.room} numberOfLines={1}>
            {roomName}
          </Text>
        </View>
      </AppPressable>
      <AppPressable
        style={[styles.follow, isFollowed && styles.followed]}
        onPress={() => anchorFollows.set(anchorId, !isFollowed)}
        hitSlop={8}
        aria-pressed={isFollowed}
        aria-label={`${isFollowed ? FOLLOWED : FOLLOW} ${anchorNickname ?? ''}`}
      >
        <Text style={[styles.followText, isFollowed && styles.followedText]}>
          {isFollowed ? FOLLOWED : FOLLOW}
        </Text>
      </AppPressable>
    </View>
  );
}

/**
 * Height and bottom margin add up to 74 + 8 = 82, the `rowHeight` that the list of anchors is
 * given, so change them together. The ring is 48 + 2 × 2 = 52 wide, and its radius of 27 keeps it
 * round. The button is 28 high and gains 8 above and below from `hitSlop`, which makes 44 to
 * touch.
 */
const styles = StyleSheet.create({
  card: {
    height: 74,
    marginBottom: 8,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  rest: { flex: 1, height: 74, flexDirection: 'row', alignItems: 'center', gap: 12 },
  ring: { padding: 2, borderRadius: 27, backgroundColor: theme.themes_18 },
  avatar: { width: 48, height: 48, borderRadius: 24 },
  words: { flex: 1, gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: theme.themes_15 },
  live: { width: 30, height: 14 },
  room: { fontSize: 12, color: theme.themes_8 },
  follow: {
    height: 28,
    minWidth: 64,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: theme.themes_10,
  },
  followed: { backgroundColor: theme.themes_18 },
  followText: { fontSize: 13, fontWeight: 'bold', color: theme.themes_6 },
  followedText: { color: theme.themes_15 },
});

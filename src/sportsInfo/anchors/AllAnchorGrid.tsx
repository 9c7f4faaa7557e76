/*
 * Lays out the first anchors as pages of small cells that can be swiped, with dots below when
 * there is more than one page. The grid cuts the list itself, so callers may pass all anchors they
 * have. It holds only the page index; a press hands the whole record to `onOpen`, and each cell
 * asks for its own follow state.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { Pager } from '@/common/components/pager/Pager';
import { chunk } from '@/common/tools/chunk';
import { screenWidth } from '@/core/screenMetrics';
import { anchorFollows } from '../follows/anchorFollows';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import type { AnchorRoomRecord } from '../request/records';
import { theme } from '../theme/infoTheme';

/**
 * Eight on each of two pages make 16, the number that AnchorPage has as SHOWN_ANCHORS to decide
 * whether to offer more. Change them together.
 */
const ON_A_PAGE = 8;
const PAGES = 2;
/**
 * Leaves out the 12 points of padding that AnchorPage has on either side.
 */
const WIDTH = screenWidth - 24;

interface Props {
  anchors: readonly AnchorRoomRecord[];
  onOpen: (anchor: AnchorRoomRecord) => void;
}

/** The first anchors, eight to a page. */
export function AllAnchorGrid({ anchors, onOpen }: Props) {
  // May outlast its page: if new anchors fill one page while this is 1, the Pager gets min(1, 0) =
  // 0, and no dots are drawn.
  const [index, setIndex] = useState(0);
  // Of 20 anchors, the first 16 are shown and the last four left out.
  const pages = chunk(anchors, ON_A_PAGE).slice(0, PAGES);
  // Without pages the highest index would be -1, so nothing is drawn.
  if (!pages.length) return null;
  return (
    <View style={styles.box}>
      <Pager
        width={WIDTH}
        count={pages.length}
        index={Math.min(index, pages.length - 1)}
        onIndex={setIndex}
        isReady={() => true}
        renderPage={(page) => (
          <View style={styles.page}>
            {pages[page]?.map((anchor) => (
              <AnchorCell key={anchor.anchorId} anchor={anchor} onPress={() => onOpen(anchor)} />
            ))}
          </View>
        )}
      />
      {pages.length > 1 ? (
        <View style={styles.dots}>
          {pages.map((_, page) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot keeps its place
            <View key={page} style={[styles.dot, page === index && styles.active]} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * A component of its own because the follow state comes from a hook, which can't be called in a
 * loop whose length changes.
 */
function AnchorCell({ anchor, onPress }: { anchor: AnchorRoomRecord; onPress: () => void }) {
  // `showStatus` is compared as text: only '0' brings the live sign.
  const { anchorId, anchorNickname, avatarUrl, showStatus, isFocusAnchor } = anchor;
  const isFollowed = anchorFollows.useFollowed(anchorId, isFocusAnchor);
  return (
    <AppPressable style={styles.cell} onPress={onPress}>
      <View>
        <CacheableImage uri={avatarUrl} style={styles.avatar} />
        {isFollowed ? <Image source={theme.SQUARE_IMG_FOCUS_GOD} style={styles.mark} aria-hidden /> : null}
        {showStatus === '0' ? <Image source={theme.COMMON_IMG_LIVE} style={styles.live} aria-hidden /> : null}
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {anchorNickname}
      </Text>
    </AppPressable>
  );
}

/**
 * Cells of a quarter's width wrap after four, so a full page has two rows.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 12, borderRadius: 14, backgroundColor: theme.themes_17 },
  page: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 14 },
  cell: { width: '25%', alignItems: 'center', gap: 8 },
  avatar: { width: 52, height: 52, borderRadius: 26 },
  mark: { position: 'absolute', top: -2, right: -4, width: 16, height: 16 },
  live: { position: 'absolute', bottom: -4, alignSelf: 'center', width: 30, height: 14 },
  name: { maxWidth: '92%', fontSize: 12, color: theme.themes_15 },
  dots: { marginTop: 12, flexDirection: 'row', justifyContent: 'center', gap: 5 },
  dot: { width: 5, height: 5, borderRadius: 3, backgroundColor: theme.themes_15 },
  active: { width: 18, backgroundColor: theme.themes_1 },
});

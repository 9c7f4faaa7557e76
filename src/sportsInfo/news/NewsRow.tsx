/*
 * Draws one item of the news list in one of two layouts, chosen by how many pictures it has. With
 * fewer than two, the text stands on the left and a single picture on the right; with two or more,
 * a strip of three pictures stands above a short line of text. Both share the source's logo and
 * the read count, which the article page uses as well.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { numberToK } from '../infoUtils/numberToK';
import { showTime } from '../infoUtils/showTime';
import { CacheableImage } from '../infoWidgetKit/CacheableImage';
import type { NewsItem } from '../request/records';
import { theme } from '../theme/infoTheme';

/**
 * Fixed places and not the item's own pictures, so the strip has three parts in any case.
 */
const PICTURES = [0, 1, 2];

/**
 * A missing count is shown as 0.
 */
export const ReadCount = ({ count }: { count?: number | string }) => (
  <View style={styles.reads}>
    <Image source={theme.COMMON_IMG_WATCH} style={styles.eye} aria-hidden />
    <Text style={styles.muted}>{numberToK(count ?? 0)}</Text>
  </View>
);

/** One item: with a picture beside it, or with three above it. */
export function NewsRow({ item, onPress }: { item: NewsItem; onPress: () => void }) {
  const { title, source, sourceLogo, publishTime, readCount, instructionImg } = item;
  // A missing list is treated as an empty one, so the length and the indexes below can be read.
  const pictures = instructionImg ?? [];
  const logo = <CacheableImage uri={sourceLogo} style={styles.logo} />;
  // One picture or none comes here. `||` lets the source's logo stand in for an empty address as
  // well as for a missing one.
  if (pictures.length < 2) {
    return (
      <AppPressable style={[styles.item, styles.row]} onPress={onPress}>
        <View style={styles.words}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          <View style={styles.source}>
            {logo}
            <View style={styles.names}>
              <Text style={styles.muted} numberOfLines={1}>
                {source}
              </Text>
              <Text style={styles.muted}>{showTime(publishTime)}</Text>
            </View>
            <ReadCount count={readCount} />
          </View>
        </View>
        <CacheableImage uri={pictures[0] || sourceLogo} style={styles.picture} resizeMode="cover" />
      </AppPressable>
    );
  }
  // Two pictures fill the first two places and the logo takes the third; of five, the first three
  // are shown.
  return (
    <AppPressable style={[styles.item, styles.wide]} onPress={onPress}>
      <View style={styles.pictures}>
        {PICTURES.map((place) => (
          <CacheableImage
            key={place}
            uri={pictures[place] || sourceLogo}
            style={styles.third}
            resizeMode="contain"
          />
        ))}
      </View>
      <View style={styles.source}>
        {logo}
        <View style={styles.names}>
          <Text style={styles.line} numberOfLines={1}>
            {title}
          </Text>
          <Text style={styles.muted} numberOfLines={1}>
            {`${source ?? ''}  ${showTime(publishTime)}`}
          </Text>
        </View>
        <ReadCount count={readCount} />
      </View>
    </AppPressable>
  );
}

/**
 * `item` is at least 100 high with a margin of 8 below, which makes the 108 that the news list is
 * given as `rowHeight`. Change them together. A longer title can make a row higher; the list is
 * told that rows are uneven.
 */
const styles = StyleSheet.create({
  item: { minHeight: 100, marginBottom: 8, padding: 12, borderRadius: 14, backgroundColor: theme.themes_17 },
  row: { flexDirection: 'row', gap: 12 },
  wide: { gap: 10 },
  words: { flex: 1, justifyContent: 'space-between', gap: 8 },
  title: { fontSize: 15, lineHeight: 21, color: theme.themes_15 },
  line: { fontSize: 14, color: theme.themes_15 },
  source: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 26, height: 26, borderRadius: 13 },
  names: { flex: 1, gap: 2 },
  muted: { fontSize: 11, color: theme.themes_8 },
  reads: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  eye: { width: 12, height: 12 },
  picture: { width: 112, height: 76, borderRadius: 8 },
  pictures: { flexDirection: 'row', gap: 6 },
  third: { flex: 1, aspectRatio: 1.6, borderRadius: 8 },
});

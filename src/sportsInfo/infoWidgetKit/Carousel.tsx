/*
 * Shows banners as pages that the app's common carousel turns, with the package's pictures and
 * dots. The common part asks for a page by its index, and `draw` looks up the banner for it. One
 * `width` goes to the pager, the picture and the name alike, since a page and its content must be
 * equally wide.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Carousel as Pages } from '@/common/components/pager/Carousel';
import { screenWidth } from '@/core/screenMetrics';
import type { Banner } from '../request/records';
import { theme } from '../theme/infoTheme';
import { CacheableImage } from './CacheableImage';

interface Props {
  data: readonly Banner[];
  width?: number;
  /** Writes each banner's name under it. */
  showName?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Banners that follow each other. They only tell: a tap does nothing. */
export function Carousel({ data, width = screenWidth, showName, style }: Props) {
  // An index without a banner gives an empty page instead of an error. The name also serves as the
  // picture's label, even where it isn't written out.
  const draw = (index: number): ReactNode => {
    const { cover, name } = data[index] ?? {};
    return (
      <View>
        <View style={[styles.slide, { width }]}>
          <CacheableImage uri={cover} style={StyleSheet.absoluteFill} resizeMode="cover" aria-label={name} />
        </View>
        {showName ? (
          <Text style={[styles.name, { width }]} numberOfLines={2}>
            {name}
          </Text>
        ) : null}
      </View>
    );
  };
  return (
    <View style={style}>
      <Pages
        width={width}
        count={data.length}
        renderItem={draw}
        dot={styles.dot}
        activeDot={styles.activeDot}
        dotsStyle={styles.dots}
        tabIndex={0}
      />
    </View>
  );
}

/**
 * Dots are placed from the top, at 84 of the picture's 100, so they stay on the picture when names
 * make the page higher. A name keeps room for two lines, 2 × 20 = 40, so short and long ones give
 * pages of one height.
 */
const styles = StyleSheet.create({
  slide: { height: 100, borderRadius: 12, overflow: 'hidden' },
  name: { marginTop: 8, minHeight: 40, fontSize: 14, lineHeight: 20, color: theme.themes_15 },
  dots: { top: 84, bottom: undefined },
  dot: { width: 5.5, height: 5.5, backgroundColor: theme.themes_15 },
  activeDot: { width: 10, backgroundColor: theme.themes_1 },
});

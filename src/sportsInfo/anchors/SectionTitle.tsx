/*
 * Draws a section's title as a level 2 heading, with a link at the right only when the caller
 * passes `onMore`.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { theme } from '../theme/infoTheme';

/**
 * The link's visible text; the arrow after it is hidden from screen readers.
 */
const MORE = '看更多';

/** Heads a part of the anchors' page; `onMore` opens all of what the part shows some of. */
export const SectionTitle = ({ title, onMore }: { title: string; onMore?: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.title} role="heading" aria-level={2}>
      {title}
    </Text>
    {onMore ? (
      <AppPressable style={styles.more} onPress={onMore}>
        <Text style={styles.moreText}>{MORE}</Text>
        <Image source={theme.COMMON_BTN_MORE02} style={styles.arrow} aria-hidden />
      </AppPressable>
    ) : null}
  </View>
);

/**
 * The fixed height of 48 exceeds the link's 44, so a heading is equally tall with or without it.
 */
const styles = StyleSheet.create({
  row: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: 16, fontWeight: 'bold', color: theme.themes_15 },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  moreText: { fontSize: 13, color: theme.themes_2 },
  arrow: { width: 10, height: 10 },
});

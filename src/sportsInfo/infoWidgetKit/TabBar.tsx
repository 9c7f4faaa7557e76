/*
 * Lays the package's look over the app's common tab strip, which is told the number of tabs and
 * draws each by its index. The parent holds the chosen index and must change it when `onIndex` is
 * called. `isFull` changes the row, the tabs and the titles together, since tabs of equal width
 * leave less room for words.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { theme } from '../theme/infoTheme';

interface Props {
  titles: readonly string[];
  index: number;
  onIndex: (index: number) => void;
  /** Tabs share the width; without, they are as wide as their titles and the row moves sideways. */
  isFull?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Titles of sections, the chosen one underlined. */
export function TabBar({ titles, index, onIndex, isFull, style }: Props) {
  return (
    <TabStrip
      count={titles.length}
      index={index}
      onIndex={onIndex}
      style={style}
      contentStyle={[styles.row, isFull && styles.full]}
      tabStyle={[styles.tab, isFull && styles.share]}
      renderTab={(tab, isSelected) => (
        <>
          <Text
            style={[styles.title, isFull && styles.narrow, isSelected && styles.active]}
            numberOfLines={2}
          >
            {titles[tab]}
          </Text>
          {isSelected ? <View style={styles.underline} /> : null}
        </>
      )}
    />
  );
}

/**
 * A shared tab is narrow, so its title may wrap: two lines of 17 make 34, which fits the height of
 * 49. The underline is placed absolutely, so the title doesn't move when its tab is chosen.
 */
const styles = StyleSheet.create({
  row: { minWidth: '100%' },
  full: { flex: 1 },
  tab: { height: 49, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center' },
  share: { flex: 1, paddingHorizontal: 4 },
  title: { fontSize: 15, color: theme.themes_s03 },
  narrow: { fontSize: 14, lineHeight: 17, textAlign: 'center' },
  active: { fontWeight: 'bold', color: theme.themes_10 },
  underline: {
    position: 'absolute',
    bottom: 6,
    width: 18,
    height: 3,
    borderRadius: 2,
    backgroundColor: theme.themes_10,
  },
});

/*
 * Draws a row of tabs and reports the position of the pressed one. It does not keep the active
 * tab: the owner passes it in and must answer setPage by changing it. Titles also serve as keys,
 * so they have to differ from one another.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { statusBarHeight } from '@/core/screenMetrics';
import type { Colour } from '@/theme/themeValues';

/**
 * Without the status bar, whose height the bar adds as padding: with a status bar of 24 the whole
 * is 73 high and the tabs keep their 49.
 */
export const BAR_HEIGHT = 49;

interface Props {
  titles: readonly string[];
  activeTab: number;
  setPage: (page: number) => void;
  activeTextColor: Colour;
  inactiveTextColor: Colour;
}

/** The titles of the frame's pages. */
export function InfoFrameTabBar({ titles, activeTab, setPage, activeTextColor, inactiveTextColor }: Props) {
  return (
    <View style={styles.bar} role="tablist">
      {titles.map((title, index) => {
        // An activeTab outside the titles marks none of them.
        const isActive = index === activeTab;
        return (
          <Pressable
            key={title}
            style={styles.tab}
            onPress={() => setPage(index)}
            role="tab"
            aria-selected={isActive}
          >
            <Text
              style={[
                styles.title,
                { color: isActive ? activeTextColor : inactiveTextColor },
                isActive && styles.active,
              ]}
            >
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: BAR_HEIGHT + statusBarHeight,
    paddingTop: statusBarHeight,
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  tab: { height: BAR_HEIGHT, paddingHorizontal: 12, justifyContent: 'center' },
  title: { fontSize: 14 },
  active: { fontSize: 18, fontWeight: 'bold' },
});

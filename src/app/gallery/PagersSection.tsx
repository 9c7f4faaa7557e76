/*
 * Shows a `Carousel` that is left to run by itself, and a `Pager` tied to a `TabStrip`. The strip
 * and the pager get the same `index` and the same setter, so a change reported by either one moves
 * both.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Carousel } from '@/common/components/pager/Carousel';
import { Pager } from '@/common/components/pager/Pager';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';

/**
 * Worked out once when the module loads, so a later change of the window's size doesn't reach it.
 * A screen 390 wide gives 366.
 */
const WIDTH = UIMacro.SCREEN_WIDTH - 24;
/**
 * The strip and the pager both take their count from this list, so they stay equal in length. The
 * carousel has a fixed count of 3 and shows just the first three names.
 */
const names = ['热门', '真人', '电子', '捕鱼', '棋牌', '彩票', '体育', '电竞'];

/**
 * An `index` outside `names` would draw an empty page, not fail.
 */
function Page({ index }: { index: number }) {
  return (
    <View style={styles.page}>
      <Text style={styles.text}>{names[index]}</Text>
    </View>
  );
}

/** Pages that follow one another by themselves, and pages under tabs. */
export default function PagersSection() {
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.section}>
      <Carousel
        width={WIDTH}
        count={3}
        renderItem={(item) => <Page index={item} />}
        dot={styles.dot}
        activeDot={styles.activeDot}
      />
      <View style={styles.tabbed}>
        <TabStrip
          count={names.length}
          index={index}
          onIndex={setIndex}
          tabStyle={styles.tab}
          renderTab={(tab, isSelected) => (
            <Text style={[styles.text, isSelected && styles.selected]}>{names[tab]}</Text>
          )}
        />
        <Pager
          width={WIDTH}
          count={names.length}
          index={index}
          onIndex={setIndex}
          renderPage={(page) => <Page index={page} />}
        />
      </View>
    </View>
  );
}

/**
 * `selected` comes after `text` in the tab's style array, so its colour wins.
 */
const styles = StyleSheet.create({
  section: { gap: 24 },
  tabbed: { width: WIDTH },
  page: { height: 100, alignItems: 'center', justifyContent: 'center', backgroundColor: AppTheme.COLOR_9 },
  text: { fontSize: 14, color: AppTheme.COLOR_5 },
  selected: { color: AppTheme.COLOR_3 },
  tab: { padding: 12 },
  dot: { width: 5, height: 5, backgroundColor: AppTheme.COLOR_L },
  activeDot: { width: 10, backgroundColor: AppTheme.COLOR_3 },
});

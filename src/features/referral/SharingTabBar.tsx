/*
 * Lays the header's tabs over the shared TabStrip, which gets the count, the selected index and
 * the callback. This component adds the label and the underline of the selected tab. It holds no
 * state: the parent's activeTab decides what is marked.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';

interface Props {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (index: number) => void;
}

/**
 * Site-specific looks. They come after the base styles in the arrays below and so override them,
 * while the active colour comes last and wins over the theme's text colour.
 */
const { tabBarStyle } = themeStyles;

/** Tabs on the header's colours; where they don't all fit, they can be moved. */
export function SharingTabBar({ tabs, activeTab, goToPage }: Props) {
  return (
    <TabStrip
      count={tabs.length}
      index={activeTab}
      onIndex={goToPage}
      style={styles.bar}
      contentStyle={styles.row}
      tabStyle={styles.tab}
      renderTab={(tab, isSelected) => (
        <>
          <Text style={[styles.text, tabBarStyle.tabTxt, isSelected && styles.active]}>{tabs[tab]}</Text>
          {isSelected ? <View style={[styles.underline, tabBarStyle.underlineStyle]} /> : null}
        </>
      )}
    />
  );
}

/**
 * Shared by the selected label and its underline. It has to stand above the style sheet, which
 * reads it while the module loads.
 */
const ACTIVE = inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR);

const styles = StyleSheet.create({
  bar: { height: 41 },
  row: { flexGrow: 1, justifyContent: 'space-around', paddingHorizontal: 6 },
  tab: { height: 41, justifyContent: 'center', paddingHorizontal: 9 },
  text: { fontSize: 14, color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  active: { color: ACTIVE },
  underline: {
    position: 'absolute',
    bottom: 2,
    left: 9,
    right: 9,
    height: 3,
    borderRadius: 3,
    backgroundColor: ACTIVE,
  },
});

/*
 * Draws one tab for each promotion type it is given and keeps no state: the selected index comes
 * in as a prop, and a press goes back out through onSelect. TabStrip works with indexes only and
 * calls renderTab for what stands in a tab, which is a name, a line below the selected one and a
 * picture when a promotion of the type is marked as new. The inks are worked out once, as the
 * module loads, from the header's fill.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { themeStyles } from '@/core/themeStyles';
import type { MarkedActivityType } from '@/store/slices/promotion';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';

const { tabBarStyle, newBubbleStyle } = themeStyles;

interface Props {
  types: readonly MarkedActivityType[];
  selected: number;
  onSelect: (index: number) => void;
}

/** The types of promotions; one that holds something new says so. */
export function PromotionTabBar({ types, selected, onSelect }: Props) {
  return (
    <TabStrip
      count={types.length}
      index={selected}
      onIndex={onSelect}
      contentStyle={styles.row}
      tabStyle={[styles.tab, newBubbleStyle.promotionSecondTabBarStyle]}
      renderTab={(index, isSelected) => {
        // The strip knows only the count, so an index without a type has to be borne: the tab then
        // stays without a name and a picture instead of throwing.
        const type = types[index];
        return (
          <>
            <Text style={[styles.text, tabBarStyle.tabTxt, isSelected && styles.active]} numberOfLines={1}>
              {type?.activityTypeName}
            </Text>
            {isSelected ? <View style={[styles.underline, tabBarStyle.underlineStyle]} /> : null}
            {type?.activityList.some(({ isNew }) => isNew) ? (
              <Image
                source={require('@/images/tabBar/icon_new.webp')}
                style={[
                  styles.new,
                  newBubbleStyle.promotionTabBarStyle,
                  newBubbleStyle.promotionSecondTabBarBubbleStyle,
                  !isSelected && styles.faint,
                ]}
              />
            ) : null}
          </>
        );
      }}
    />
  );
}

const ACTIVE = inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR);

/**
 * The underline's left and right of 14 repeat the tab's horizontal padding, so the line is as wide
 * as the text; change them together. The picture is absolute too, so a tab keeps its width when
 * its mark comes or goes.
 */
const styles = StyleSheet.create({
  row: { height: 41, paddingHorizontal: 6 },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 14 },
  text: { fontSize: 14, color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  active: { color: ACTIVE },
  underline: {
    position: 'absolute',
    bottom: 3,
    left: 14,
    right: 14,
    height: 3,
    borderRadius: 3,
    backgroundColor: inkOn(HEADER_FILL, AppTheme.TAB_UNDERLINE_COLOR),
  },
  new: { position: 'absolute', top: 1, right: -4, width: 24, height: 12 },
  faint: { opacity: 0.5 },
});

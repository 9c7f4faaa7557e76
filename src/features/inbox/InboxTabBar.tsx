/*
 * Draws a row of tabs, marks the selected one and shows how much is unread in each. It holds no
 * selection of its own: a press reports the index, and the mark moves when the caller passes a new
 * `selected`. Sizes and colours come from the screen's width, the header's fill and the theme.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL } from '@/theme/ink';

const { tabBarStyle } = themeStyles;
/**
 * The bubble shows 98 as it is, but 99 and above as "99+". A count of zero, or none, draws no
 * bubble.
 */
const MOST = 99;
/** Three long titles share a phone's width, and two lines have to stand above the underline. */
const LONG = 8;
const isNarrow = UIMacro.WIDTH_PERCENT < 1;

export interface Tab {
  /**
   * Also the React key of the tab, so no two tabs of a bar may have the same title.
   */
  title: string;
  /** What is unread there. */
  count?: number;
}

interface Props {
  tabs: readonly Tab[];
  selected: number;
  onSelect: (index: number) => void;
}

/** Equally wide tabs on the header's colours. */
export function InboxTabBar({ tabs, selected, onSelect }: Props) {
  // One title of nine characters is enough to change all the tabs, so that they keep the same text
  // size. Two lines of 16 take 32 of the 40 that the label has above its padding.
  const isLong = isNarrow || tabs.some(({ title }) => title.length > LONG);
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map(({ title, count = 0 }, index) => {
        const isSelected = index === selected;
        return (
          <Pressable
            key={title}
            style={styles.tab}
            onPress={() => onSelect(index)}
            role="tab"
            aria-selected={isSelected}
          >
            <View style={styles.label}>
              <Text
                style={[styles.text, tabBarStyle.tabTxt, isLong && styles.long, isSelected && styles.active]}
                numberOfLines={2}
              >
                {title}
              </Text>
              {count ? <Text style={styles.bubble}>{count >= MOST ? `${MOST}+` : count}</Text> : null}
              {isSelected ? <View style={[styles.underline, tabBarStyle.underlineStyle]} /> : null}
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Text and underline of the selected tab share this colour, unless the theme's underline style
 * sets another.
 */
const ACTIVE = inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR);

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', paddingHorizontal: 7 },
  tab: { flex: 1, alignItems: 'center', paddingHorizontal: 5.5 * UIMacro.WIDTH_PERCENT },
  label: { height: '100%', justifyContent: 'center', paddingBottom: 4 },
  text: { fontSize: 14, textAlign: 'center', color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  long: { fontSize: isNarrow ? 12 : 14, lineHeight: 16 },
  active: { color: ACTIVE },
  underline: {
    position: 'absolute',
    bottom: 2,
    left: 0,
    right: 0,
    height: 3,
    borderRadius: 3,
    backgroundColor: ACTIVE,
  },
  bubble: {
    position: 'absolute',
    top: 1,
    right: -14,
    minWidth: 18,
    paddingHorizontal: 4,
    borderRadius: 7,
    overflow: 'hidden',
    fontSize: 9,
    lineHeight: 13,
    textAlign: 'center',
    color: '#fff',
    backgroundColor: '#d9231c',
  },
});

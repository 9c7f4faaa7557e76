/*
 * Draws the two strips of tabs above the games, one for categories and one for the providers
 * within a category. Both give TabStrip a count, the selected index and a function that draws a
 * tab by its place. Neither keeps the selection: a press plays a sound and reports the place, and
 * the caller passes the new index back in.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { RemoteImage } from '@/common/components/RemoteImage';
import { UIMacro } from '@/core/screenMetrics';
import { playMusic } from '@/core/sound/playSound';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { apiTypeIcon } from './apiTypeIcon';
import { codeOf, type GameGroup } from './tilesOf';

/**
 * Both index and the number given to onIndex are places in groups, not codes of a category or
 * provider.
 */
interface Props {
  groups: readonly GameGroup[];
  index: number;
  onIndex: (index: number) => void;
}

/**
 * Only presses on a tab go through here. The pager between providers calls the page's own
 * function, so a swipe changes the tab without this sound. The sound isn't awaited and can't hold
 * up the change.
 */
const press = (onIndex: Props['onIndex']) => (index: number) => {
  void playMusic('normal');
  onIndex(index);
};

/** The categories of games, by their icons. */
export function CategoryTabBar({ groups, index, onIndex }: Props) {
  // The cover depends on the state, and so does the default image, which apiTypeIcon picks by the
  // group's code. Both must be given the same isSelected, or a failed cover would be replaced by
  // the icon of the other state.
  const draw = (at: number, isSelected: boolean) => {
    const group = groups[at] ?? {};
    return (
      <>
        <RemoteImage
          // The icon of the other state is a picture of its own, which may fail where this one doesn't.
          key={String(isSelected)}
          uri={isSelected ? group.selectCover : group.cover}
          style={styles.categoryIcon}
          resizeMode="contain"
          placeholder={false}
          defaultImage={apiTypeIcon(codeOf(group), isSelected)}
        />
        <Text style={[styles.category, isSelected && styles.selectedCategory]} numberOfLines={1}>
          {group.apiTypeName}
        </Text>
      </>
    );
  };
  return (
    <TabStrip
      count={groups.length}
      index={index}
      onIndex={press(onIndex)}
      renderTab={draw}
      tabStyle={styles.categoryTab}
      style={styles.categories}
      contentStyle={styles.spread}
    />
  );
}

/** The providers within a category, by their names. */
export function ProviderTabBar({ groups, index, onIndex, hasUnderline }: Props & { hasUnderline: boolean }) {
  // A provider has one cover for both states, so its image needs no key to start afresh. Selection
  // shows in the colour of the name and, where the caller wants it, in a line below; the lottery's
  // page asks for none.
  const draw = (at: number, isSelected: boolean) => (
    <>
      <RemoteImage
        uri={groups[at]?.cover}
        style={styles.providerIcon}
        placeholder={false}
        defaultImage={require('@/images/icon_api_tab.webp')}
      />
      <Text style={[styles.provider, isSelected && styles.selectedProvider]} numberOfLines={1}>
        {groups[at]?.name}
      </Text>
      {isSelected && hasUnderline ? <View style={styles.underline} /> : null}
    </>
  );
  return (
    <TabStrip
      count={groups.length}
      index={index}
      onIndex={press(onIndex)}
      renderTab={draw}
      tabStyle={styles.providerTab}
      style={styles.providers}
    />
  );
}

/**
 * Read once as the module loads, so the width in the styles below doesn't follow a later change.
 */
const { WIDTH_PERCENT } = UIMacro;

/**
 * The room that the category tabs leave is shared out between them. At a WIDTH_PERCENT of 1, four
 * tabs of 80 take 320 of the 355, and the remaining 35 goes into the three gaps.
 */
const styles = StyleSheet.create({
  categories: {
    width: 355 * WIDTH_PERCENT,
    alignSelf: 'center',
    height: 73,
    borderRadius: 5,
    backgroundColor: AppTheme.COLOR_9,
  },
  spread: { flexGrow: 1, justifyContent: 'space-between' },
  categoryTab: {
    width: 80,
    height: 73,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
  categoryIcon: { width: 40, height: 40 },
  category: { fontSize: 12, lineHeight: 16, color: onPage(AppTheme.COLOR_5) },
  selectedCategory: { color: onPage(AppTheme.COLOR_3) },
  providers: { height: 38, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: AppTheme.COLOR_8 },
  providerTab: { height: 38, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 15 },
  providerIcon: { width: 15, height: 15, borderRadius: 3 },
  provider: { fontSize: 12, color: onPage(AppTheme.COLOR_6) },
  selectedProvider: { color: onPage(AppTheme.COLOR_3) },
  underline: {
    position: 'absolute',
    bottom: 0,
    left: 15,
    right: 15,
    height: 2,
    borderRadius: 2,
    backgroundColor: AppTheme.COLOR_3,
  },
});

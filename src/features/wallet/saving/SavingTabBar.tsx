import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { TabStrip } from '@/common/components/pager/TabStrip';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { themeStyles } from '@/core/themeStyles';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { goBackFromSaving, oncePerSecond } from './leaveSaving';

export const TAB_BAR_HEIGHT = 41;
const BACK = 44;
const { tabBarStyle, savingTabStyle } = themeStyles;
/** What an operator's look lays over a part of the bar; an entry of the money tabs takes the place of the general one. */
const own = { ...tabBarStyle, ...savingTabStyle };

interface Props {
  tabs: readonly string[];
  activeTab: number;
  /** An arrow beside the tabs. */
  hasTabsReturn?: boolean;
  /** What it does instead of going back. */
  onGoBackFn?: () => void;
}

/** The titles of the money pages. A press asks for a page; whoever shows them turns to it. */
export function SavingTabBar({ tabs, activeTab, hasTabsReturn, onGoBackFn }: Props) {
  return (
    <View style={[styles.bar, hasTabsReturn && styles.besideArrow]}>
      <TabStrip
        count={tabs.length}
        index={activeTab}
        onIndex={(index) => appEvents.emit('savingtab', index)}
        style={styles.strip}
        tabStyle={[styles.tab, own.tab]}
        renderTab={(index, isSelected) => (
          <View style={styles.title}>
            <Text style={[styles.text, own.tabTxt, isSelected && styles.selected]}>{tabs[index]}</Text>
            {isSelected ? <View style={[styles.underline, own.underlineStyle]} /> : null}
          </View>
        )}
      />
      {hasTabsReturn ? (
        <AppPressable
          style={styles.back}
          onPress={onGoBackFn ?? (() => oncePerSecond(goBackFromSaving))}
          aria-label={t('view.local.home.sign.back')}
        >
          <Image
            source={require('@/images/header_icon_return.webp')}
            style={styles.arrow}
            resizeMode="contain"
            tintColor={HEADER_INK}
          />
        </AppPressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: TAB_BAR_HEIGHT, alignItems: 'center' },
  besideArrow: { paddingHorizontal: BACK },
  strip: { maxWidth: '100%' },
  tab: { height: TAB_BAR_HEIGHT, paddingHorizontal: 22 },
  title: { height: '100%', justifyContent: 'center' },
  text: { fontSize: 14, color: inkOn(HEADER_FILL, AppTheme.INACTIVE_COLOR) },
  selected: { color: inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR) },
  underline: {
    position: 'absolute',
    bottom: 2,
    left: 0,
    right: 0,
    height: 3,
    borderRadius: 3,
    backgroundColor: inkOn(HEADER_FILL, AppTheme.ACTIVE_COLOR),
  },
  back: {
    position: 'absolute',
    left: 0,
    width: BACK,
    height: TAB_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: 17, height: 17 },
});

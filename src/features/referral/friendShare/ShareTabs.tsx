/*
 * Switches between the reward rules and the friends' records under a tab bar of its own. The
 * summary decides whether there is a rules tab at all, and the member's choice decides which page
 * shows. The rules unmount when they are left, while records opened from the second tab stay
 * mounted and are only hidden.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { useFriendShareController } from './FriendShareContext';
import { ShareRecordsTab } from './ShareRecordsTab';
import { ShareRewardRules } from './ShareRewardRules';

/**
 * Positions count from 0 along tabs, both in activeTab and in what goToPage receives. The titles
 * are used as keys and so must differ.
 */
interface BarProps {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (index: number) => void;
}

function ShareTabBar({ tabs, activeTab, goToPage }: BarProps) {
  return (
    <View style={styles.bar} role="tablist">
      {tabs.map((title, index) => (
        <Pressable
          key={title}
          style={styles.tab}
          role="tab"
          aria-selected={index === activeTab}
          onPress={() => goToPage(index)}
        >
          <Text style={[styles.text, index === activeTab && styles.active]}>{title}</Text>
          {index === activeTab ? <View style={styles.underline} /> : null}
        </Pressable>
      ))}
    </View>
  );
}

/** The rules, where there are any, and the friends. What was opened stays as it was left. */
export function ShareTabs() {
  const { isReward, isBonus } = useFriendShareController().summary;
  // Undefined until a tab is pressed, so the default can still move from records to rules when the
  // summary's flags change.
  const [chosen, setChosen] = useState<'rules' | 'records'>();
  // Nothing sets this back to false, which keeps the list with its rows and dates alive behind the
  // rules.
  const [hasRecords, setHasRecords] = useState(false);
  const hasRules = Boolean(isReward || isBonus);
  // Without rules the choice is ignored and the records show; with them, the rules come first.
  const shown = hasRules ? (chosen ?? 'rules') : 'records';
  const records = t('view.local.mySharePage.shareRecord');
  return (
    <>
      <ShareTabBar
        tabs={hasRules ? [t('view.local.mySharePage.rewardRule'), records] : [records]}
        activeTab={hasRules && shown === 'records' ? 1 : 0}
        goToPage={(index) => {
          // With both tabs, 0 means rules and 1 means records. A lone tab is also at 0 but means
          // records, hence the second condition.
          setChosen(index || !hasRules ? 'records' : 'rules');
          if (index) setHasRecords(true);
        }}
      />
      {shown === 'rules' ? <ShareRewardRules /> : null}
      {shown === 'records' || hasRecords ? (
        <View style={shown === 'rules' && styles.hidden}>
          <ShareRecordsTab />
        </View>
      ) : null}
    </>
  );
}

const { SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR, SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR } = AppTheme;

/**
 * The underline is positioned absolutely, so the title does not move when its tab becomes active.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', marginTop: 12, borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: onPage(SHARE_FRIEND_TAB_INACTIVE_TXT_COLOR) },
  active: { color: onPage(SHARE_FRIEND_TAB_ACTIVE_TXT_COLOR) },
  underline: {
    position: 'absolute',
    bottom: 0,
    width: 60,
    height: 3,
    borderRadius: 3,
    backgroundColor: AppTheme.SHARE_FRIEND_TAB_UNDERLINE_COLOR,
  },
  hidden: { display: 'none' },
});

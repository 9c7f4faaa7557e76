/*
 * Draws the tabs, the sports and, beneath them, one of three bodies: the sign-in prompt, the
 * matches or the tips. All state lives in useSchemePanel, whose whole result arrives as props. A
 * tap calls a setter, the hook's state changes and, for a signed-in member, its effect searches
 * again. Tabs and sports work before signing in too, and what was chosen then is what gets
 * searched afterwards.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { TabBar } from '../infoWidgetKit/TabBar';
import { theme } from '../theme/infoTheme';
import { SchemeList } from './SchemeList';
import { SchemeLoginPrompt } from './SchemeLoginPrompt';
import { SchemeMatchList } from './SchemeMatchList';
import type { SportTag, useSchemePanel } from './useSchemePanel';

/**
 * Must stand in the order of the titles given to TabBar, since positions are turned into names and
 * back: 0 is matches, 1 is tips.
 */
const TABS = ['matches', 'tips'] as const;

/**
 * Pairs keep the ids as numbers, which `id === sport` needs; the keys of an object would be
 * strings.
 */
const SPORTS = [
  [0, 'view.info.brokeNews.all'],
  [1, 'view.info.brokeNews.football'],
  [2, 'view.info.brokeNews.basketball'],
  [-1, 'view.info.brokeNews.other'],
] as const satisfies [SportTag, string][];

export function SchemePanel({
  isLogin,
  tab,
  sport,
  isHot,
  matches,
  tips,
  setHot,
  setTab,
  setSport,
}: ReturnType<typeof useSchemePanel>) {
  // An index outside TABS falls back to the matches. The hitSlop makes a sport 46 high to the
  // finger (30 + 8 + 8) though it is drawn 30 high.
  return (
    <View style={styles.panel}>
      <TabBar
        titles={[t('view.info.brokeNews.baseOnContest'), t('view.info.brokeNews.baseOnBrokenews')]}
        index={TABS.indexOf(tab)}
        onIndex={(index) => setTab(TABS[index] ?? 'matches')}
      />
      <View style={styles.sports}>
        {SPORTS.map(([id, title]) => (
          <AppPressable
            key={id}
            style={[styles.sport, id === sport && styles.chosen]}
            onPress={() => setSport(id)}
            hitSlop={{ top: 8, bottom: 8 }}
            aria-pressed={id === sport}
          >
            <Text style={[styles.sportText, id === sport && styles.chosenText]} numberOfLines={1}>
              {t(title)}
            </Text>
          </AppPressable>
        ))}
      </View>
      {!isLogin ? <SchemeLoginPrompt /> : null}
      {isLogin && tab === 'matches' ? <SchemeMatchList list={matches} /> : null}
      {isLogin && tab === 'tips' ? <SchemeList list={tips} isHot={isHot} setHot={setHot} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexGrow: 1, paddingHorizontal: 12 },
  sports: { flexDirection: 'row', gap: 8, marginBottom: 12 },
  sport: {
    flex: 1,
    height: 30,
    paddingHorizontal: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: theme.themes_17,
  },
  chosen: { backgroundColor: theme.themes_10 },
  sportText: { fontSize: 12, color: theme.themes_s03 },
  chosenText: { fontWeight: 'bold', color: theme.themes_6 },
});

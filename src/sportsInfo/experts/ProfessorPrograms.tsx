/*
 * Supplies the parts of an expert's page that deal with tips: the tab bar, the list below it and
 * the row of dots for past results. They keep no state of their own. The page calls
 * useExpertSchemes once and hands its result to bar and list, so a tap in the bar changes
 * isHistory there and the list follows.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { changeOpacity } from '@/theme/changeOpacity';
import { InfoCard } from '../infoWidgetKit/infoCard/InfoCard';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import { TabBar } from '../infoWidgetKit/TabBar';
import type { ProfessorDetail } from '../request/records';
import { askToSignIn, useIsLogin } from '../signIn';
import { theme } from '../theme/infoTheme';
import type { useExpertSchemes } from './useExpertSchemes';

/**
 * Taken from what the hook returns, so a change there shows up here as a type error instead of
 * being missed.
 */
interface Props extends ReturnType<typeof useExpertSchemes> {
  detail?: ProfessorDetail;
}

/** Chooses between the expert's tips of now and those that have ended. */
export function ProfessorProgramTabBar({ detail, isHistory, setHistory }: Omit<Props, 'list'>) {
  const isLogin = useIsLogin();
  /** To members a count that hasn't come is none. */
  const titled = (title: string, count?: number) => (isLogin && !detail ? title : `${title}(${count ?? 0})`);
  // Index 0 stands for open tips and 1 for ended ones, both when read and when set, so the titles
  // must keep this order. With a sportsCurrent of 4 a member sees "(4)" after the first title;
  // before the record has come, the title alone; a visitor sees "(0)".
  return (
    <TabBar
      titles={[
        titled(t('view.info.professor.currentProgram'), detail?.sportsCurrent),
        titled(t('view.info.professor.historicalProgram'), detail?.sportsSession),
      ]}
      index={isHistory ? 1 : 0}
      onIndex={(index) => setHistory(index === 1)}
      isFull
      style={styles.tabs}
    />
  );
}

/** The expert's tips, of the kind that is chosen. */
export function ProfessorPrograms({ isHistory, list }: Pick<Props, 'isHistory' | 'list'>) {
  const isLogin = useIsLogin();
  // Visitors get a prompt in place of the list. Rows are drawn without a scroller of their own in
  // mind: the page around them scrolls, and its pull refreshes them.
  return (
    <View style={styles.programs}>
      {isLogin ? (
        <PagedRows
          list={list}
          rowHeight={170}
          isUneven
          renderRow={(scheme) => (
            <View style={styles.card}>
              <InfoCard data={scheme} type="own" isHistory={isHistory} />
            </View>
          )}
        />
      ) : (
        <AppPressable style={styles.prompt} onPress={askToSignIn}>
          <Text style={styles.promptText}>{t('view.info.common.pleaseLogin')}</Text>
          <Image source={theme.COMMON_BTN_MORE01} style={styles.arrow} aria-hidden />
        </AppPressable>
      )}
    </View>
  );
}

/**
 * Colours by result code. A code without an entry gives no colour, so its dot takes up room but
 * can't be seen.
 */
const DOTS: Record<number, string> = {
  1: theme.com_1,
  2: changeOpacity(theme.com_6, 0.25),
  3: theme.themes_15,
};

/** How the last tips have ended, the latest first. */
export function ProfessorProgramRecord({ results }: { results: readonly number[] }) {
  // Dots are drawn in the order given, between the labels for near and far, so the caller must
  // pass the latest result first. An empty list leaves just the labels.
  return (
    <View style={styles.record}>
      <Text style={styles.muted}>{`${t('view.info.professor.programRecord')}：`}</Text>
      <Text style={styles.muted}>{`${t('view.info.professor.near')}-`}</Text>
      {results.map((result, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: results have no id and keep their order
        <View key={index} style={[styles.dot, { backgroundColor: DOTS[result] }]} />
      ))}
      <Text style={styles.muted}>{`-${t('view.info.professor.far')}`}</Text>
    </View>
  );
}

/**
 * The card's padding of 10 is the gap between rows and lies inside each row, so it counts towards
 * its height.
 */
const styles = StyleSheet.create({
  programs: { paddingHorizontal: 12 },
  tabs: { marginHorizontal: 12 },
  record: { paddingHorizontal: 12, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 5 },
  muted: { fontSize: 12, color: theme.themes_8 },
  dot: { width: 9, height: 9, borderRadius: 5 },
  card: { paddingBottom: 10 },
  prompt: {
    height: 48,
    marginTop: 12,
    marginBottom: 24,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 24,
    backgroundColor: theme.themes_17,
  },
  promptText: { flexShrink: 1, fontSize: 14, color: theme.themes_15 },
  arrow: { width: 12, height: 12 },
});

/*
 * Shows a note, a switch for hot tips and the paged cards below them. It holds no state: list and
 * switch value come from useSchemePanel by way of SchemePanel. Turning the switch calls setHot
 * there, which makes the hook search again; no rows are filtered here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { InfoCard } from '../infoWidgetKit/infoCard/InfoCard';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import { Switch } from '../infoWidgetKit/Switch';
import { theme } from '../theme/infoTheme';
import type { useSchemePanel } from './useSchemePanel';

interface Props {
  /**
   * Typed by what the hook returns, so a change to `tips` there reaches this prop without an edit
   * here.
   */
  list: ReturnType<typeof useSchemePanel>['tips'];
  isHot: boolean;
  setHot: (isHot: boolean) => void;
}

/** The tips themselves, all or the hot ones. */
export function SchemeList({ list, isHot, setHot }: Props) {
  // No style here fixes a card's height, hence `isUneven` beside the 200. SchemeMatchList, whose
  // rows are all equally high, passes its exact height instead.
  return (
    <>
      <View style={styles.tip}>
        <View style={styles.line}>
          <View style={styles.mark}>
            <Text style={styles.markText}>!</Text>
          </View>
          <Text style={styles.text}>{t('view.info.common.articleTip')}</Text>
        </View>
        <View style={styles.switch}>
          <Switch text={t('view.info.common.checkPlan')} isOn={isHot} onPress={setHot} />
        </View>
      </View>
      <PagedRows
        list={list}
        rowHeight={200}
        isUneven
        renderRow={(scheme) => (
          <View style={styles.card}>
            <InfoCard data={scheme} />
          </View>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  tip: { marginBottom: 10, gap: 8 },
  line: { flexDirection: 'row', gap: 6 },
  mark: {
    width: 14,
    height: 14,
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 7,
    backgroundColor: theme.themes_18,
  },
  markText: { fontSize: 10, lineHeight: 14, color: theme.themes_s03 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: theme.themes_8 },
  switch: { alignItems: 'flex-end' },
  card: { paddingBottom: 10 },
});

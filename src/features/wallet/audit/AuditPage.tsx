/*
 * Loads the whole audit log of the member and shows it as a wide table of deposits with a bar of
 * totals below. `usePagedList` holds the rows together with the raw answer: the rows go to
 * `RecordList`, the `transactionMap` of the answer goes to `AuditTotals`. A press on a column
 * title that needs explaining stores that title, which opens the dialog until it is closed.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NavHeader } from '@/common/components/header/NavHeader';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { RecordList } from '@/common/components/records/RecordList';
import { usePagedList } from '@/common/components/records/usePagedList';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { playMusic } from '@/core/sound/playSound';
import { wholeList } from '@/core/wholeList';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import { AuditContainer } from '../walletContainers';
import { AuditExplanation } from './AuditExplanation';
import { AuditRow, AuditTitles, ROW_HEIGHT, TABLE_WIDTH } from './AuditRow';
import { AuditTotals } from './AuditTotals';

/** How far the member's bets have come, deposit by deposit, toward a withdrawal without deductions. */
function AuditView({ store: { getAuditLog, timezone } }: ScreenProps<typeof AuditContainer>) {
  // Built once by the state initializer, so the list keeps one and the same source through all
  // renders. It also keeps the `getAuditLog` of the first render.
  const [source] = useState(() =>
    wholeList(
      (_query: 'all') => getAuditLog(),
      (data) => data?.withdrawAudit,
    ),
  );
  const log = usePagedList(source, { opensWith: 'all' });
  // A copy of the log in which only `refresh` differs: it plays a sound, then hands back the
  // promise of the real refresh. The memo gives the list a new object only when the log itself
  // changes.
  const list = useMemo(() => {
    const refresh = () => {
      void playMusic('loadmore');
      return log.refresh();
    };
    return { ...log, refresh };
  }, [log]);
  // Holds the translated title of the explained column and at the same time says whether the
  // dialog is open: undefined means closed.
  const [explained, setExplained] = useState<string>();
  // Columns are passed only when there are rows. With an empty log the titles go too, and the
  // notice isn't tied to a table several screens wide.
  return (
    <View style={styles.page}>
      <NavHeader angle={90}>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {t('view.local.deposit.audit.checkAuditDetails')}
        </Text>
      </NavHeader>
      <RecordList
        list={list}
        rowHeight={ROW_HEIGHT}
        renderRow={(entry) => <AuditRow entry={entry} timezone={timezone} />}
        columns={
          log.rows.length
            ? { width: TABLE_WIDTH, titles: <AuditTitles onExplain={setExplained} />, hasBar: true }
            : undefined
        }
        empty={<ListEmpty text={t('view.local.deposit.audit.temporarilyNoData')} />}
        footer={{ end: '' }}
      />
      <AuditTotals totals={log.data?.transactionMap} />
      {explained ? <AuditExplanation title={explained} onClose={() => setExplained(undefined)} /> : null}
    </View>
  );
}

export default AuditContainer(AuditView);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppTheme.MAIN_BG_COLOR },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});

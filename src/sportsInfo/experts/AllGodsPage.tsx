/*
 * Shows the experts as one paged list of cards. The source turns the store's request into pages,
 * usePagedList holds the rows for this page, and InfoList draws them through drawRow. A tap on a
 * card goes through asMember before the expert's page is pushed, and a sign-in refreshes the list.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/common/components/records/usePagedList';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { useHistory } from '@/core/navigation/useHistory';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InfoList } from '../infoWidgetKit/InfoList';
import { BrokeNewsContainer } from '../request/infoContainers';
import type { ProfessorSummary } from '../request/records';
import { asMember, useSignedIn } from '../signIn';
import { theme } from '../theme/infoTheme';
import { GodCard } from './GodCard';

/**
 * Made once for the module, so renders don't create a new source; the expert's id tells rows
 * apart.
 */
const source = infoPages(BrokeNewsContainer.store.getProfessorList, { key: ({ id }) => id });

/** Every expert. */
export default function AllGodsPage() {
  useLanguage();
  const history = useHistory();
  const experts = usePagedList(source, { opensWith: {}, tell });
  // A visitor's list knows nobody whom the member follows.
  useSignedIn(experts.refresh);
  // Keeps its identity until history changes, so a render of the page alone doesn't hand the list
  // a new row renderer.
  const drawRow = useCallback(
    (expert: ProfessorSummary) => (
      <GodCard expert={expert} onPress={() => asMember(() => history.push('professor', { id: expert.id }))} />
    ),
    [history],
  );
  return (
    <View style={styles.page}>
      <HeaderView name={t('view.info.brokeNews.allGods')} />
      <InfoList
        list={experts}
        rowHeight={116}
        isUneven
        renderRow={drawRow}
        footer={{ end: t('view.info.professor.noMoreProfessor') }}
        style={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  list: { paddingHorizontal: 12, paddingTop: 12 },
});

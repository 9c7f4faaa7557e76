/*
 * Fetches the member's team once as a whole and shows it as one table of players, split by group
 * titles, with two totals at the foot. The answer is flattened by teamRows into a single list of
 * lines, and drawRow tells titles from players by their shape. Title bar and totals stay outside
 * the scrolling page, so they are there in every phase of the answer.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TeamMember } from '@/api/share';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { CombinedTotalBar } from '@/common/components/dateRange/CombinedTotalBar';
import { AboveLowerInset } from '@/common/components/LowerInset';
import { LongList } from '@/common/components/longPage/LongList';
import { LongPage } from '@/common/components/longPage/LongPage';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { ColumnTitles, SidewaysRows, useSideways } from '@/common/components/records/sideways';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { type RecordColumn, RecordRow, tableTitles } from '../../records/table/RecordTable';
import { TeamRecordContainer } from '../referralContainers';
import { teamRows } from './teamRows';

/**
 * The height of a group title with one line of text: 20 of line height and 9 of padding above and
 * below make 38. The list also takes it as its row height, so it should change together with the
 * style.
 */
const GROUP_HEIGHT = 38;
/** What the titles need; a narrow phone moves the table sideways. */
const COLUMN = Math.max(120, UIMacro.SCREEN_WIDTH / 4);

/**
 * Builds the same four columns in a given colour, or without one. On a screen 360 wide a quarter
 * would be 90, so each column gets 120 and the table is 480 wide.
 */
function teamColumns(colour?: RecordColour): RecordColumn<TeamMember>[] {
  const column = (title: string, field: keyof TeamMember): RecordColumn<TeamMember> => ({
    title,
    width: COLUMN,
    // Only an absent field becomes empty text; a count of 0 is still written out.
    read: (player) => [{ text: String(player[field] ?? ''), colour }],
  });
  return [
    column(t('view.local.nationalPromotion.playersAccount'), 'playName'),
    column(t('view.local.nationalPromotion.totalRecommendNum'), 'recommendNum'),
    column(t('view.local.nationalPromotion.validRecommendNum'), 'effectiveRecommendNum'),
    column(t('view.local.nationalPromotion.newRecommendationsToday'), 'todayRecommendNum'),
  ];
}
type RecordColour = ReturnType<typeof onPage>;

/** Everybody whom the member has brought, and what they have brought in turn. */
function TeamRecordView({ store }: ScreenProps<typeof TeamRecordContainer>) {
  const team = useAnswer(store.getTeamList);
  const rows = useMemo(() => teamRows(team.data ?? {}), [team.data]);
  // Made once, so that drawRow keeps its identity until the rows change.
  const [columns, highlighted] = useMemo(
    () => [teamColumns(), teamColumns(onPage(AppTheme.OUTSTAND_FONT_COLOR))] as const,
    [],
  );
  const table = tableTitles(columns, !rows.length);
  const place = useSideways(0);
  const drawRow = useCallback(
    (index: number) => {
      const row = rows[index];
      if (!row) return null;
      if ('title' in row) return <Text style={styles.group}>{row.title}</Text>;
      // The member's own line comes first in teamRows, so index 0 is the one highlighted. Without
      // that line index 0 is a group title, and no player is highlighted.
      return <RecordRow item={row.player} columns={index ? columns : highlighted} timezone="" />;
    },
    [rows, columns, highlighted],
  );
  const drawContent = () => {
    // The rows are also empty before an answer has come, so this check has to precede the one for
    // an empty team.
    if (!team.data) return <AnswerPhase answer={team} />;
    if (!rows.length) return <ListEmpty text={t('view.local.nationalPromotion.dataAreAvailable')} />;
    return (
      <SidewaysRows width={table.width} place={place}>
        <LongList count={rows.length} rowHeight={GROUP_HEIGHT} isUneven renderRow={drawRow} />
      </SidewaysRows>
    );
  };
  return (
    <View style={styles.page}>
      <ColumnTitles {...table} place={place} />
      <AboveLowerInset>
        <LongPage style={styles.page} contentContainerStyle={styles.content}>
          {drawContent()}
        </LongPage>
      </AboveLowerInset>
      <CombinedTotalBar
        data={[
          {
            label: t('view.local.nationalPromotion.directPlayerRechargeAmount'),
            value: team.data?.directDepositAmount,
          },
          { label: t('view.local.nationalPromotion.teamSize'), value: team.data?.teamPlayerNum },
        ]}
      />
    </View>
  );
}

export const TeamRecord = TeamRecordContainer(TeamRecordView);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  group: {
    minHeight: GROUP_HEIGHT,
    paddingHorizontal: 12,
    paddingVertical: 9,
    fontSize: 13,
    lineHeight: 20,
    fontWeight: '600',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
    backgroundColor: AppTheme.MINOR_BG_COLOR,
  },
});

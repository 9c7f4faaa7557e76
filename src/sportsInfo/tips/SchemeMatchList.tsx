/*
 * Lists matches as rows of one height and opens the stream room of the one tapped. The rows come
 * from the paged list that useSchemePanel holds. PagedRows calls back for a row, and MatchRow only
 * draws it and passes the press up.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useHistory } from '@/core/navigation/useHistory';
import { countBadge } from '../infoUtils/countBadge';
import { cut } from '../infoUtils/cut';
import { showTime } from '../infoUtils/showTime';
import { PagedRows } from '../infoWidgetKit/PagedRows';
import type { MatchEvent } from '../request/records';
import { theme } from '../theme/infoTheme';
import type { useSchemePanel } from './useSchemePanel';

/**
 * The row's box without its margin. The list is told ROW + 8, which is 76, so a change to
 * marginBottom in the styles has to be made there as well.
 */
const ROW = 68;
const BALLS: Record<string, number> = { 1: theme.SQUARE_IMG_FOOTBALL, 2: theme.SQUARE_IMG_BASKETBALL };

/** Matches that experts have tips on. */
export function SchemeMatchList({ list }: { list: ReturnType<typeof useSchemePanel>['matches'] }) {
  const history = useHistory();
  // Only the status "completed" opens the room as completed; any other status, or none, gives
  // false.
  const open = ({ apiId, eventId, sportTypeId, status }: MatchEvent) =>
    history.push('streamRoom', {
      apiId,
      eventId,
      sportTypeId,
      isCompleted: status === 'completed',
      isFrom: 'brokeNews',
    });
  return (
    <PagedRows
      list={list}
      rowHeight={ROW + 8}
      renderRow={(match) => <MatchRow match={match} onPress={() => open(match)} />}
    />
  );
}

function MatchRow({ match, onPress }: { match: MatchEvent; onPress: () => void }) {
  // sportTypeId is made a string to match the keys of BALLS; a sport without an entry, or a
  // missing one, gets the general ball. A missing league leaves just the time, and a missing count
  // becomes 0 before it reaches countBadge.
  const { sportTypeId, eventTime, leagueName, homeName, awayName, schemeInfoCount } = match;
  return (
    <AppPressable style={styles.row} onPress={onPress}>
      <Image
        source={BALLS[String(sportTypeId)] ?? theme.SQUARE_IMG_OTHERBALL}
        style={styles.ball}
        aria-hidden
      />
      <View style={styles.match}>
        <Text style={styles.muted} numberOfLines={1}>
          {`${showTime(eventTime)}  ${leagueName ?? ''}`}
        </Text>
        <Text style={styles.teams} numberOfLines={1}>
          {`${cut(homeName, 7)} VS ${cut(awayName, 7)}`}
        </Text>
      </View>
      <View style={styles.badge}>
        <Text style={styles.count}>{countBadge(schemeInfoCount ?? 0)}</Text>
      </View>
      <Image source={theme.COMMON_BTN_MORE01} style={styles.arrow} aria-hidden />
    </AppPressable>
  );
}

/**
 * `flex: 1` gives the texts the width that ball, badge and arrow leave, so a long name is cut
 * short and doesn't push the badge out.
 */
const styles = StyleSheet.create({
  row: {
    height: ROW,
    marginBottom: 8,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderRadius: 14,
    backgroundColor: theme.themes_17,
  },
  ball: { width: 24, height: 24 },
  match: { flex: 1, gap: 5 },
  muted: { fontSize: 12, color: theme.themes_8 },
  teams: { fontSize: 14, color: theme.themes_15 },
  badge: {
    minWidth: 22,
    height: 20,
    paddingHorizontal: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: theme.themes_5,
  },
  count: { fontSize: 12, color: theme.themes_2 },
  arrow: { width: 12, height: 12 },
});

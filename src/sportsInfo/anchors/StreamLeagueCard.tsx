/*
 * Draws a match with its start time, league, live badge and both teams, and opens its stream room
 * on a press. The press does not navigate directly: the navigation is wrapped in a function and
 * handed to `asMember`, which decides when it runs.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useHistory } from '@/core/navigation/useHistory';
import { showTime } from '../infoUtils/showTime';
import { LiveBadge } from '../infoWidgetKit/LiveBadge';
import { TeamSide } from '../infoWidgetKit/TeamSide';
import type { AnchorLiveRecord } from '../request/records';
import { asMember } from '../signIn';
import { theme } from '../theme/infoTheme';

/** A match on its anchor's page. */
export function StreamLeagueCard({ match, isNested }: { match: AnchorLiveRecord; isNested?: boolean }) {
  const history = useHistory();
  // These identify the room and the match to the next page; the rest of the record is only drawn
  // here.
  const { roomId, apiId, eventId, sportTypeId, eventStatus } = match;
  // Only the exact status 'completed' counts, so a missing one passes as not completed.
  const isCompleted = eventStatus === 'completed';
  const open = () =>
    history.push('streamRoom', { roomId, apiId, eventId, sportTypeId, isCompleted, isFrom: 'anchorLive' });
  return (
    <AppPressable style={[styles.card, isNested && styles.nested]} onPress={() => asMember(open)}>
      <View style={styles.line}>
        <Text style={styles.muted} numberOfLines={1}>
          {`${showTime(match.liveStartTime)} ${match.leagueName ?? ''}`}
        </Text>
        <LiveBadge showStatus={match.showStatus} />
      </View>
      <View style={styles.line}>
        <TeamSide name={match.homeName} crest={match.homeTeamLogo} />
        <Text style={styles.versus}>VS</Text>
        <TeamSide name={match.awayName} crest={match.awayTeamLogo} isAway />
      </View>
    </AppPressable>
  );
}

/**
 * `nested` comes after `card` and overrides it: corners and fill go, a hairline on top parts the
 * rows, and the padding stays.
 */
const styles = StyleSheet.create({
  card: { padding: 14, gap: 12, borderRadius: 14, backgroundColor: theme.themes_17 },
  nested: {
    borderRadius: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.themes_18,
    backgroundColor: 'transparent',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  muted: { flex: 1, fontSize: 12, color: theme.themes_8 },
  versus: { width: 40, fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: theme.themes_s03 },
});

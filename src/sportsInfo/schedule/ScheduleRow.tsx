/*
 * Draws one match as a single button: time and league, state, both teams with the score between
 * them, and a line of details. Which details appear depends on the sport that the parent passes:
 * cards, corners and half-time score for one, the scores of the periods for another. Score and
 * details wait until the match is running or completed. Nothing is kept here; all of it follows
 * from the props.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { showTime } from '../infoUtils/showTime';
import { TeamSide } from '../infoWidgetKit/TeamSide';
import type { MatchEvent, SessionScore, SoccerInfo } from '../request/records';
import { theme } from '../theme/infoTheme';

/**
 * The sports that have a line of details; for others the row ends with the teams. They are
 * compared strictly, so sport has to be a number: the string "1" would match neither.
 */
const FOOTBALL = 1;
const BASKETBALL = 2;

/**
 * Looked up by the match's status. Any status not listed here gets the label for completed
 * matches, so a new one needs an entry of its own.
 */
const STATES = {
  notStarted: 'view.info.schedule.notStarted',
  running: 'view.info.schedule.running',
  pending: 'view.info.schedule.pending',
} as const;

interface Props {
  match: MatchEvent;
  /** The sport that the schedule shows. */
  sport: number;
  onPress: () => void;
}

export function ScheduleRow({ match, sport, onPress }: Props) {
  const { status = '', eventTime, leagueName, soccerInfo, sessionScores } = match;
  // This needs the exact word, unlike the label, which has a fallback. Other states show "VS",
  // even if the match came with scores.
  const hasScore = status === 'running' || status === 'completed';
  return (
    <AppPressable style={styles.row} onPress={onPress}>
      <Text style={styles.muted} numberOfLines={1}>
        {`${showTime(eventTime)}  ${leagueName ?? ''}`}
      </Text>
      <Text style={[styles.state, status === 'running' && styles.running]}>
        {t(STATES[status as keyof typeof STATES] ?? 'view.info.schedule.completed')}
      </Text>
      <View style={styles.sides}>
        <TeamSide name={match.homeName} crest={match.homeIconUrl} />
        <Text style={styles.score}>
          {hasScore ? `${match.homeScore ?? ''} - ${match.awayScore ?? ''}` : 'VS'}
        </Text>
        <TeamSide name={match.awayName} crest={match.awayIconUrl} isAway />
      </View>
      {hasScore && sport === FOOTBALL && soccerInfo ? <SoccerLine match={match} info={soccerInfo} /> : null}
      {hasScore && sport === BASKETBALL && sessionScores?.length ? <Sessions scores={sessionScores} /> : null}
    </AppPressable>
  );
}

/**
 * A missing count shows as 0, so the card keeps its place in the line.
 */
const Card = ({ count, isRed }: { count?: number | string; isRed?: boolean }) => (
  <View style={[styles.card, isRed && styles.red]}>
    <Text style={styles.cardText}>{count ?? 0}</Text>
  </View>
);

/**
 * The two ends mirror each other: red cards stand outermost, yellow ones inside. Corners and
 * half-time score stand between them when they are there, and space-evenly closes the gap when
 * they aren't.
 */
function SoccerLine({ match: { htHomeScore, htAwayScore }, info }: { match: MatchEvent; info: SoccerInfo }) {
  const { homeCorner, awayCorner } = info;
  // Null on either side hides the corners. An undefined side passes and is drawn as 0, so 3 at
  // home and nothing for the other team reads "3 - 0".
  const hasCorners = homeCorner !== null && awayCorner !== null;
  // Here the empty string is the mark for no score, and one empty side hides the pair. Undefined
  // or null passes and is drawn as 0.
  const hasHalf = htHomeScore !== '' && htAwayScore !== '';
  return (
    <View style={styles.details}>
      <View style={styles.pair}>
        <Card count={info.homeRedCard} isRed />
        <Card count={info.homeYellowCard} />
      </View>
      {hasCorners ? (
        <View style={styles.pair}>
          <Image source={theme.COMMON_IMG_CORNERKICK} style={styles.icon} aria-hidden />
          <Text style={styles.muted}>{`${homeCorner || 0} - ${awayCorner || 0}`}</Text>
        </View>
      ) : null}
      {hasHalf ? (
        <View style={styles.pair}>
          <Image source={theme.COMMON_IMG_HT} style={styles.half} aria-hidden />
          <Text style={styles.muted}>{`${htHomeScore ?? 0} - ${htAwayScore ?? 0}`}</Text>
        </View>
      ) : null}
      <View style={styles.pair}>
        <Card count={info.awayYellowCard} />
        <Card count={info.awayRedCard} isRed />
      </View>
    </View>
  );
}

/**
 * Periods stand in the order of the array and scroll sideways when they don't fit; flexGrow on the
 * content lets a few of them stand centred. A missing score leaves its side blank, so a period
 * with just 21 at home reads "21-".
 */
const Sessions = ({ scores }: { scores: readonly SessionScore[] }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.sessions}>
    {scores.map(({ homeScore, awayScore }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: periods follow each other
      <Text key={index} style={styles.session}>
        {`${homeScore ?? ''}-${awayScore ?? ''}`}
      </Text>
    ))}
  </ScrollView>
);

/**
 * The row has a least height rather than a fixed one, so that a line of details can make it grow.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 104,
    paddingVertical: 12,
    paddingHorizontal: 12,
    alignItems: 'center',
    gap: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.themes_18,
  },
  muted: { fontSize: 12, color: theme.themes_8 },
  state: { fontSize: 12, color: theme.themes_s03 },
  running: { color: theme.themes_1 },
  sides: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  score: { minWidth: 84, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: theme.themes_15 },
  details: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  card: {
    minWidth: 14,
    height: 17,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: theme.themes_1,
  },
  red: { backgroundColor: theme.com_1 },
  cardText: { fontSize: 11, lineHeight: 15, color: theme.com_9 },
  icon: { width: 12, height: 12 },
  half: { width: 18, height: 12 },
  sessions: { flexGrow: 1, justifyContent: 'center', gap: 14 },
  session: { fontSize: 12, color: theme.ASSISTFONTCOLOR },
});

/*
 * Draws one stream as a row: the anchor on the left, the league and both teams in the middle, the
 * state of the stream on the right. One record feeds all three parts, and its `showStatus` decides
 * what the right column holds. A tap hands the opening of the stream room to `asMember` rather
 * than opening it directly.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useHistory } from '@/core/navigation/useHistory';
import { showTime } from '../infoUtils/showTime';
import type { AnchorLiveRecord } from '../request/records';
import { asMember } from '../signIn';
import { theme } from '../theme/infoTheme';
import { CacheableImage } from './CacheableImage';
import { LineBreak } from './LineBreak';
import { LiveBadge } from './LiveBadge';

/**
 * The name takes the width that is left, so the scores of both teams end at the same edge. A
 * missing score leaves its place empty.
 */
function Team({ logo, name, score }: { logo?: string; name?: string; score?: number | string }) {
  return (
    <View style={styles.team}>
      <CacheableImage
        uri={logo}
        defaultImage={theme.COMMON_IMG_TEAM}
        style={styles.logo}
        resizeMode="contain"
      />
      <Text style={styles.teamName} numberOfLines={1}>
        {name}
      </Text>
      <Text style={styles.score} numberOfLines={1}>
        {score}
      </Text>
    </View>
  );
}

function OnAir({ data: { showStatus, liveInfo, liveStartTime } }: { data: AnchorLiveRecord }) {
  // The status is compared as text: a number 0 would not count as live.
  const isLive = showStatus === '0';
  // On air the text is the period and the starting hour: a period of 'Q2' and a start at 20:30
  // give 'Q2 20:30'. Otherwise `showTime` uses its own pattern, which has the date too.
  const time = isLive
    ? `${liveInfo?.period ?? ''} ${showTime(liveStartTime, 'HH:mm')}`
    : showTime(liveStartTime);
  // The time shows for the same two statuses that `LiveBadge` draws. With another status the
  // column stays empty but keeps its width, so the teams don't shift.
  return (
    <View style={styles.state}>
      {isLive ? <Image source={theme.COMMON_BTN_REWARD} style={styles.reward} aria-hidden /> : null}
      <LiveBadge showStatus={showStatus} />
      {isLive || showStatus === '1' ? (
        <Text style={styles.time} numberOfLines={1}>
          {time}
        </Text>
      ) : null}
    </View>
  );
}

/** A match that an anchor streams; it leads into the anchor's room. */
export function AnchorLiveCard({ data }: { data: AnchorLiveRecord }) {
  const history = useHistory();
  const { avatarUrl, anchorNickname, leagueName, liveInfo } = data;
  // Passed to `asMember` uncalled, so nothing is pushed by the tap itself. Only the exact status
  // 'completed' marks the match as over for the room.
  const open = () => {
    const { roomId, apiId, eventId, sportTypeId, eventStatus } = data;
    const isCompleted = eventStatus === 'completed';
    history.push('streamRoom', { roomId, apiId, eventId, sportTypeId, isCompleted, isFrom: 'anchorLive' });
  };
  return (
    <AppPressable style={styles.card} onPress={() => asMember(open)}>
      <View style={styles.anchor}>
        <CacheableImage uri={avatarUrl} style={styles.avatar} />
        <Text style={styles.nickname} numberOfLines={1}>
          {anchorNickname}
        </Text>
      </View>
      <LineBreak style={styles.line} />
      <View style={styles.match}>
        <Text style={styles.league} numberOfLines={1}>
          {leagueName}
        </Text>
        <Team logo={data.homeTeamLogo} name={data.homeName} score={liveInfo?.home_score} />
        <Team logo={data.awayTeamLogo} name={data.awayName} score={liveInfo?.away_score} />
      </View>
      <OnAir data={data} />
    </AppPressable>
  );
}

/**
 * The upright line stretches to the card less its own margins: 96 - 2 × 16 = 64 high. `marginLeft:
 * 'auto'` keeps the state at the right edge when the teams reach their widest, 192, before the
 * card is full.
 */
const styles = StyleSheet.create({
  card: {
    height: 96,
    marginBottom: 8,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 20,
    backgroundColor: theme.themes_17,
  },
  anchor: { width: 44, alignItems: 'center', gap: 4 },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  nickname: { maxWidth: 44, fontSize: 12, color: theme.themes_15 },
  line: { marginHorizontal: 12, marginVertical: 16 },
  match: { flex: 1, maxWidth: 192, gap: 5 },
  league: { fontSize: 12, color: theme.themes_8 },
  team: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  logo: { width: 18, height: 18 },
  teamName: { flex: 1, fontSize: 13, color: theme.themes_15 },
  score: { fontSize: 13, fontWeight: 'bold', color: theme.themes_15 },
  state: { width: 76, marginLeft: 'auto', paddingVertical: 12, alignItems: 'flex-end', gap: 4 },
  reward: { width: 28, height: 28 },
  time: { fontSize: 11, color: theme.themes_8 },
});

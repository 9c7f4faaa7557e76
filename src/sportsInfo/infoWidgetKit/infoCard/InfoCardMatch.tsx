/*
 * Draws one match of a tip as two pressable lines. The upper one, with time, league and teams,
 * leads to the match's stream room, or to a message if the match has ended. The lower one, with
 * the kind of play and its options, leads wherever the parent's `onOpenScheme` goes. The two are
 * switched off separately: the upper by `canOpen`, the lower by the lack of a handler.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { useHistory } from '@/core/navigation/useHistory';
import { cut } from '../../infoUtils/cut';
import { showTime } from '../../infoUtils/showTime';
import type { PlayOption, SchemeMatch } from '../../request/records';
import { theme } from '../../theme/infoTheme';
import { Toast } from '../Toast';

const ENDED = '賽事已結束或暂无投注详情';

interface Props {
  match: SchemeMatch;
  /** Whether taps lead anywhere. */
  canOpen: boolean;
  /**
   * Matters only while `canOpen` is true: a disabled line takes no press, so it shows no message
   * either.
   */
  hasEnded: boolean;
  onOpenScheme?: () => void;
}

/** A match that the tip covers, with what can be bet on it. */
export function InfoCardMatch({ match, canOpen, hasEnded, onOpenScheme }: Props) {
  const history = useHistory();
  // Decides at the press, not at drawing, so an ended match keeps a line that answers. The early
  // return keeps such a match from reaching the stream room.
  const openMatch = () => {
    if (hasEnded) {
      // The message is handed to `close` as a callback, not shown directly after it, which leaves
      // it to `close` when the new toast appears.
      Toast.close(() => Toast.error(ENDED));
      return;
    }
    // The record's `eventIds` goes to the route under the name `eventId`; the other two fields
    // keep theirs.
    const { apiId, eventIds: eventId, sportTypeId } = match;
    history.push('streamRoom', {
      apiId,
      eventId,
      sportTypeId,
      isCompleted: false,
      isShowSuggestionCard: true,
    });
  };
  return (
    <View style={styles.match}>
      <AppPressable style={styles.line} onPress={openMatch} disabled={!canOpen}>
        <Text style={styles.muted}>{showTime(match.sportsTime)}</Text>
        <Text style={[styles.muted, styles.league]} numberOfLines={1}>
          {cut(match.leagueName, 7)}
        </Text>
        <Text style={styles.teams} numberOfLines={1}>
          {`${cut(match.home, 4)} VS ${cut(match.guest, 4)}`}
        </Text>
        <Image source={theme.COMMON_BTN_MORE01} style={styles.arrow} aria-hidden />
      </AppPressable>
      <AppPressable style={styles.line} onPress={onOpenScheme} disabled={!onOpenScheme}>
        <Text style={styles.play} numberOfLines={1}>
          {match.sportsPlay}
        </Text>
        {match.playDetails?.map((option, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: options have no id and keep their places
          <Option key={index} option={option} />
        ))}
      </AppPressable>
    </View>
  );
}

/**
 * Draws one option with its odds. It is no pressable: a touch on it belongs to the line around it.
 */
function Option({ option: { content, odds, selected } }: { option: PlayOption }) {
  // Strictly the number 1 marks the tip's pick. Any other value, or none, gives the plain look
  // without the picture.
  const isPick = selected === 1;
  return (
    <View style={[styles.option, isPick && styles.pick]}>
      {isPick ? <Image source={theme.SQUARE_IMG_PREDICT} style={styles.mark} aria-hidden /> : null}
      <Text style={[styles.content, isPick && styles.picked]} numberOfLines={1}>
        {content}
      </Text>
      <Text style={[styles.odds, isPick && styles.picked]}>{odds}</Text>
    </View>
  );
}

/**
 * `mark` is positioned absolutely and so takes no room in the row; the wider left padding of
 * `pick`, 24 in place of 10, moves the text aside for it.
 */
const styles = StyleSheet.create({
  match: {
    paddingVertical: 6,
    gap: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.themes_18,
  },
  line: { minHeight: 36, flexDirection: 'row', alignItems: 'center', gap: 8 },
  muted: { fontSize: 12, color: theme.themes_8 },
  league: { flexShrink: 1 },
  teams: { flex: 1, fontSize: 12, textAlign: 'right', color: theme.themes_15 },
  arrow: { width: 8, height: 8 },
  play: { maxWidth: '30%', fontSize: 12, color: theme.themes_1 },
  option: {
    flex: 1,
    height: 30,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: theme.themes_s03,
  },
  pick: { paddingLeft: 24, borderColor: theme.themes_1 },
  mark: { position: 'absolute', top: -1.5, left: -1, width: 28, height: 21 },
  content: { flexShrink: 1, fontSize: 12, color: theme.themes_15 },
  odds: { fontSize: 14, fontWeight: 'bold', color: theme.themes_15 },
  picked: { color: theme.themes_1 },
});

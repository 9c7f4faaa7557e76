/*
 * Shows leagues under letter headings in one flat list, beside a column of letters that jumps to a
 * section. The sections are flattened into rows whose tops are added up from fixed heights, and
 * the list's layout, the jump and the lit letter all read those same tops. Ticks belong to the
 * parent: a press reports a league's id, and the new set comes back through ticked. Scrolling
 * decides which letter is lit, except while a jump is under way.
 */
import { type ComponentRef, useMemo, useRef, useState } from 'react';
import { FlatList, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import type { MatchEventLeague } from '../request/records';
import { theme } from '../theme/infoTheme';
import type { LeagueSection } from './leagueChoice';
import { TickBox } from './TickBox';

/**
 * These heights are used twice, in the styles and in the sums of placed(). A row drawn higher or
 * lower than its constant would put the jumps and the lit letter off.
 */
const HEADER = 30;
const LETTER = 26;
const ROW = 36;

interface Row {
  /**
   * Distance from the start of the list's content, title included.
   */
  top: number;
  letter: string;
  /** Without one the row is its section's heading. */
  league?: MatchEventLeague;
}

/** All rows with their places, so that the list can jump to any of them unmeasured. */
function placed(sections: readonly LeagueSection[]): Row[] {
  // Rows begin below the title. With two leagues under A and then B, A's heading is at 30, its
  // leagues at 56 and 92, and B's heading at 128.
  let top = HEADER;
  return sections.flatMap(({ letter, leagues }) =>
    [undefined, ...leagues].map((league) => {
      // The row takes its top before its own height is added. The undefined ahead of the leagues
      // makes the heading.
      const row = { top, letter, league };
      top += league ? ROW : LETTER;
      return row;
    }),
  );
}

interface Props {
  sections: readonly LeagueSection[];
  ticked: ReadonlySet<number | string>;
  onToggle: (leagueId: number | string) => void;
}

export function ScheduleLeagueList({ sections, ticked, onToggle }: Props) {
  // Placed anew only when the parent passes another array, so the parent should keep the same one
  // while the leagues don't change.
  const rows = useMemo(() => placed(sections), [sections]);
  const list = useRef<ComponentRef<typeof FlatList<Row>>>(null);
  // Read on the first render; without sections it is undefined and no letter is lit.
  const [letter, setLetter] = useState(sections[0]?.letter);
  /**
   * The letter that was pressed stays lit until the member moves the list. Browsers don't say who does: the list comes
   * nearer to the letter by itself, and leaves it only for the member.
   */
  const led = useRef<{ top: number; nearest: number }>(undefined);

  const jumpTo = (next: string) => {
    // The first row with the letter is its heading, because placed() puts that ahead of the
    // leagues.
    const top = rows.find((row) => row.letter === next)?.top ?? 0;
    // Set before the scroll starts, so that the letters passed on the way don't light up. Infinity
    // makes the first scroll event count as nearer, however far away the list is.
    led.current = { top, nearest: Number.POSITIVE_INFINITY };
    setLetter(next);
    list.current?.scrollToOffset({ offset: top, animated: true });
  };
  return (
    <View style={styles.list}>
      <FlatList
        ref={list}
        data={rows}
        extraData={ticked}
        keyExtractor={({ letter: section, league }) => `${section}${league?.leagueId ?? ''}`}
        getItemLayout={(_rows, index) => ({
          index,
          offset: rows[index]?.top ?? 0,
          length: rows[index]?.league ? ROW : LETTER,
        })}
        ListHeaderComponent={<Text style={styles.title}>{t('view.info.schedule.filterTitle')}</Text>}
        renderItem={({ item: { letter: section, league } }) =>
          league ? (
            <AppPressable
              style={styles.row}
              onPress={() => onToggle(league.leagueId)}
              role="checkbox"
              aria-checked={ticked.has(league.leagueId)}
            >
              <TickBox isTicked={ticked.has(league.leagueId)} />
              <Text style={styles.name} numberOfLines={1}>
                {league.leagueName}
              </Text>
            </AppPressable>
          ) : (
            <Text style={styles.letter}>{section}</Text>
          )
        }
        scrollEventThrottle={50}
        onScrollBeginDrag={() => {
          // A drag comes from the member, so it ends the jump at once without waiting for the
          // distance to grow.
          led.current = undefined;
        }}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          if (led.current) {
            const { top, nearest } = led.current;
            const distance = Math.abs(top - y);
            // Distances of 400, 250 and 90 keep the jump alive; 95 after 90 ends it, while a rise
            // of up to 1 is let pass. A section near the end may never reach the top, but there
            // the distance stops shrinking without growing, so the pressed letter stays lit.
            led.current = distance > nearest + 1 ? undefined : { top, nearest: Math.min(distance, nearest) };
            if (led.current) return;
          }
          // The last row that starts at or above the scroll position names the section: with B's
          // heading at 128, y = 127 still gives A and y = 128 gives B. Math.max lets the first row
          // count while the title is still in view.
          setLetter((rows.findLast(({ top }) => top <= Math.max(y, HEADER)) ?? rows[0])?.letter);
        }}
      />
      <View style={styles.index}>
        {sections.map((section) => {
          const isLit = section.letter === letter;
          return (
            <AppPressable
              key={section.letter}
              style={[styles.button, isLit && styles.lit]}
              onPress={() => jumpTo(section.letter)}
              hitSlop={{ left: 12, right: 12 }}
            >
              {isLit ? (
                <ImageBackground source={theme.SPORT_IMG_CHOICE} style={styles.bubble} aria-hidden>
                  <Text style={styles.large}>{section.letter}</Text>
                </ImageBackground>
              ) : null}
              <Text style={[styles.buttonText, isLit && styles.litText]}>{section.letter}</Text>
            </AppPressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The row's right padding of 56 keeps long names clear of the letters, which take up 34 from the
 * edge. With box-none the column itself catches no presses, so those that miss the letters reach
 * the rows beneath.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  title: { height: HEADER, paddingHorizontal: 14, lineHeight: HEADER, fontSize: 12, color: theme.themes_8 },
  letter: {
    height: LETTER,
    paddingHorizontal: 14,
    lineHeight: LETTER,
    fontSize: 13,
    fontWeight: 'bold',
    color: theme.themes_2,
    backgroundColor: theme.themes_17,
  },
  row: {
    height: ROW,
    paddingLeft: 14,
    paddingRight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  name: { flex: 1, fontSize: 14, color: theme.themes_15 },
  index: {
    position: 'absolute',
    right: 10,
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  // On low screens 27 letters stand closer.
  button: {
    width: 24,
    height: 24,
    flexShrink: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
  lit: { backgroundColor: theme.themes_10 },
  buttonText: { fontSize: 12, color: theme.themes_s03 },
  litText: { fontWeight: 'bold', color: theme.themes_6 },
  bubble: {
    position: 'absolute',
    right: 32,
    width: 56,
    height: 44,
    paddingRight: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  large: { fontSize: 22, fontWeight: 'bold', color: theme.themes_6 },
});

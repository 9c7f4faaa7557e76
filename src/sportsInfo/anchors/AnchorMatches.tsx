/*
 * Gives the first match a card of its own and puts the rest into a box that can be folded. The
 * order of `matches` alone decides which one stands out; nothing is sorted or filtered here. The
 * cards get the records unchanged, and the only state is whether the box is folded.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { AnchorLiveRecord } from '../request/records';
import { theme } from '../theme/infoTheme';
import { SectionTitle } from './SectionTitle';
import { StreamLeagueCard } from './StreamLeagueCard';

const TITLE = '精彩直播';
const OTHERS = '其他精采赛事直播';

/** What an anchor streams today: the first match, and the others below it. */
export function AnchorMatches({ matches }: { matches: readonly AnchorLiveRecord[] }) {
  // The box starts open. Folding removes its cards instead of hiding them, so any state inside
  // them is lost.
  const [isCollapsed, setCollapsed] = useState(false);
  // An empty list leaves `first` undefined and draws nothing, not even the title. With a single
  // match `others` is empty, and the box with its toggle is left out.
  const [first, ...others] = matches;
  if (!first) return null;
  return (
    <>
      <SectionTitle title={TITLE} />
      <StreamLeagueCard match={first} />
      {others.length ? (
        <View style={styles.box}>
          <AppPressable
            style={styles.toggle}
            onPress={() => setCollapsed(!isCollapsed)}
            aria-expanded={!isCollapsed}
          >
            <Text style={styles.text}>{OTHERS}</Text>
            <Image
              source={isCollapsed ? theme.COMMON_BTN_ARROWDOWN01 : theme.COMMON_BTN_ARROWUP01}
              style={styles.arrow}
              aria-hidden
            />
          </AppPressable>
          {isCollapsed
            ? null
            : others.map((match, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: an anchor may stream one match after another
                <StreamLeagueCard key={index} match={match} isNested />
              ))}
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: 10, borderRadius: 14, backgroundColor: theme.themes_17 },
  toggle: {
    height: 46,
    paddingHorizontal: 14,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  text: { fontSize: 13, color: theme.themes_s03 },
  arrow: { width: 12, height: 12 },
});

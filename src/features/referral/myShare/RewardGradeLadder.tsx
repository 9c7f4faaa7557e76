import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RewardGrade } from '@/api/share';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { isReached, startIndex } from './gradeLadder';

interface Props {
  grades: readonly RewardGrade[];
  /** How many friends count so far. */
  received: number;
}

const WIDTH = 47;
const REACHED = '#1766BB';

/** What more friends bring, step by step. It opens at the next step. */
export function RewardGradeLadder({ grades, received }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  const whole = grades.length * WIDTH;
  /** So far can the row go: room at its end lets it stop at a whole grade there, too. */
  const hidden = width ? Math.max(0, Math.ceil((whole - width) / WIDTH)) : 0;
  const room = hidden && hidden * WIDTH - (whole - width);
  const start = Math.min(startIndex(grades, received), hidden) * WIDTH;
  useEffect(() => row.current?.scrollTo({ x: start, animated: false }), [start]);
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      // A keyboard moves what it can reach.
      tabIndex={0}
      contentContainerStyle={[styles.row, { paddingRight: room }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {grades.map((grade, index) => {
        const isLast = index === grades.length - 1;
        const isDone = isReached(grade, received);
        const colour = { backgroundColor: isDone ? REACHED : AppTheme.BUTTON_DISABLED_BG_COLOR };
        return (
          <View key={grade.id} style={styles.grade}>
            <Text style={styles.reward} numberOfLines={1} adjustsFontSizeToFit>
              {grade.rewardMoney}
            </Text>
            <View style={styles.step}>
              <View style={[styles.bar, isLast && styles.lastBar, colour]} />
              <Image source={isDone ? finished : isLast ? gift : coin} style={styles.icon} />
            </View>
            <View style={styles.players}>
              <Image source={require('@/images/share/Promotion_icon_people.webp')} style={styles.people} />
              <Text style={styles.count}>{grade.effectivePlayer}</Text>
            </View>
          </View>
        );
      })}
    </ScrollView>
  );
}

const coin = require('@/images/share/Promotion_icon_coin.webp');
const finished = require('@/images/share/Promotion_icon_Finish.webp');
const gift = require('@/images/share/Promotion_icon_gift.webp');

const styles = StyleSheet.create({
  row: { flexGrow: 1, justifyContent: 'center', paddingVertical: 4 },
  grade: { width: WIDTH, alignItems: 'center', gap: 4 },
  reward: { fontSize: 12, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  step: { width: WIDTH, alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, width: WIDTH, height: 4 },
  lastBar: { width: WIDTH / 2 },
  icon: { width: 32, height: 32 },
  players: { flexDirection: 'row', alignItems: 'center', gap: 1 },
  people: { width: 12, height: 12 },
  count: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

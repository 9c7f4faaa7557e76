import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RewardGrade } from '@/api/share';
import { SumText } from '@/common/components/SumText';
import { textIn } from '@/core/http/read';
import { hasMouse } from '@/platform/pointer';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { isReached, startIndex } from './gradeLadder';

interface Props {
  grades: readonly RewardGrade[];
  /** How many friends count so far. */
  received: number;
}

/** Six grades fit on a phone side by side, as long as their rewards are short. */
const LEAST = 47;
/** Of a digit, and the air between two rewards: without it they read as one. */
const [DIGIT, GAP] = [7, 10];
const REACHED = '#1766BB';

/** What more friends bring, step by step. It opens at the next step. */
export function RewardGradeLadder({ grades, received }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const [width, setWidth] = useState(0);
  const step = Math.max(LEAST, ...grades.map(({ rewardMoney }) => textIn(rewardMoney).length * DIGIT + GAP));
  const whole = grades.length * step;
  /** So far can the row go: room at its end lets it stop at a whole grade there, too. */
  const hidden = width ? Math.max(0, Math.ceil((whole - width) / step)) : 0;
  const room = hidden && hidden * step - (whole - width);
  const start = Math.min(startIndex(grades, received), hidden) * step;
  useEffect(() => row.current?.scrollTo({ x: start, animated: false }), [start]);
  return (
    <ScrollView
      ref={row}
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={hasMouse}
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
          <View key={grade.id} style={[styles.grade, { width: step }]}>
            <SumText style={styles.reward}>{textIn(grade.rewardMoney)}</SumText>
            <View style={styles.step}>
              <View style={[styles.bar, { width: isLast ? step / 2 : step }, colour]} />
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
  grade: { alignItems: 'center', gap: 4 },
  reward: { fontSize: 12, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  step: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  bar: { position: 'absolute', left: 0, height: 4 },
  icon: { width: 32, height: 32 },
  players: { flexDirection: 'row', alignItems: 'center', gap: 1 },
  people: { width: 12, height: 12 },
  count: { fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

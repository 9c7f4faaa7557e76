/*
 * Polls for the latest winners and moves through them with one line lit at a time. A timer moves
 * the lit index on, and each change glides the list to the line before the lit one, whose place
 * that line has reported from its own layout. With fewer than two winners no timer runs and no
 * line is lit.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import type { WinnerRecord } from '@/api/activity';
import type { ScreenProps } from '@/containers/createContainer';
import { recordsIn } from '@/core/http/read';
import { UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';
import type { PromotionContainer } from '../promotionContainers';
import { INK } from './wheelInk';
import { lineOf, nextLit } from './winners';

const POLL = 60_000;
const STEP = 1400;
/**
 * Shorter than `STEP`, so that a glide has ended before the next line lights up.
 */
const GLIDE = 400;

type Ask = ScreenProps<typeof PromotionContainer>['store']['getBonusRecords'];

/** The latest winners, asked for once a minute. */
function useWinners(getBonusRecords: Ask): readonly WinnerRecord[] {
  const [winners, setWinners] = useState<readonly WinnerRecord[]>([]);
  useEffect(() => {
    // Clearing the timer doesn't call back a request that is already out; this flag drops its late
    // answer.
    let isHere = true;
    const ask = async () => {
      const answer = await getBonusRecords({}, { isBackground: true });
      // A failed or missing answer leaves the earlier list in place. The code may be a number or a
      // text.
      if (isHere && Number(answer?.code) === 0) setWinners(recordsIn(answer?.data?.realTimeRecording));
    };
    void ask();
    const poll = setInterval(() => void ask(), POLL);
    return () => {
      isHere = false;
      clearInterval(poll);
    };
  }, [getBonusRecords]);
  return winners;
}

/** Says who has won what, one line lit at a time. */
export function WinnersTicker({ getBonusRecords }: { getBonusRecords: Ask }) {
  const winners = useWinners(getBonusRecords);
  const count = winners.length;
  const [last, setLit] = useState(0);
  // A later list may be shorter.
  const lit = last < count ? last : 0;
  const [offset] = useState(() => new Animated.Value(0));
  // A ref, because a newly measured place needs no new drawing; the next glide reads it.
  const tops = useRef<number[]>([]);
  const isRunning = count > 1;

  useEffect(() => {
    if (!isRunning) return;
    // The count is fixed in this closure, so a list of another length starts the timer anew. One
    // of the same length leaves it running.
    const cycle = setInterval(() => setLit((line) => nextLit(line, count)), STEP);
    return () => clearInterval(cycle);
  }, [isRunning, count]);

  useEffect(() => {
    // The lit line is the second that can be seen; the first of all begins at the top, at once.
    const top = tops.current[lit - 1] ?? 0;
    if (lit === 0) offset.setValue(0);
    else Animated.timing(offset, { toValue: -top, duration: GLIDE, useNativeDriver }).start();
  }, [lit, offset]);

  return (
    <View style={styles.window}>
      <Animated.View style={{ transform: [{ translateY: offset }] }}>
        {winners.map((winner, index) => (
          <Line
            // biome-ignore lint/suspicious/noArrayIndexKey: somebody may win the same twice
            key={index}
            text={lineOf(winner)}
            isLit={isRunning && index === lit}
            onTop={(top) => {
              tops.current[index] = top;
            }}
          />
        ))}
      </Animated.View>
    </View>
  );
}

interface LineProps {
  text: string;
  isLit: boolean;
  /**
   * Made anew at each render of the ticker, so the comparison below leaves it out. An older one
   * serves as well: it writes to the same ref under the same index.
   */
  onTop: (top: number) => void;
}

/** Drawn anew only when its own light changes. */
const Line = memo(
  function Line({ text, isLit, onTop }: LineProps) {
    return (
      <Text
        style={[styles.line, isLit && styles.lit]}
        numberOfLines={2}
        onLayout={({ nativeEvent }) => onTop(nativeEvent.layout.y)}
      >
        {text}
      </Text>
    );
  },
  (shown, next) => shown.text === next.text && shown.isLit === next.isLit,
);

const styles = StyleSheet.create({
  window: { height: 70 * UIMacro.HEIGHT_PERCENT, overflow: 'hidden', pointerEvents: 'none' },
  line: { paddingVertical: 4, fontSize: 15, lineHeight: 20, textAlign: 'center', color: INK, opacity: 0.2 },
  lit: { opacity: 1 },
});

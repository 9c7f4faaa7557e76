/*
 * Turns a finger's stroke into a string of point characters and lets `onFinish` judge it. `begin`
 * starts the stroke, `follow` extends it with every move, and `end` hands it over, then clears the
 * pad or shows the warning colour for a while. The running stroke lives in a ref, which the
 * handlers read and write at once; `drawn` is its copy for rendering, and the loose end runs on
 * animated values alone.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { dragStyle } from '@/platform/drag';
import { AppTheme } from '@/theme/AppTheme';
import { changeOpacity } from '@/theme/changeOpacity';
import { readable } from '@/theme/engine/contrast';
import type { Colour } from '@/theme/themeValues';
import { drawOn, type Place, POINTS, placeOf } from './pattern';

interface Props {
  /** Says whether the finished pattern is accepted; one that isn't shows for a moment in the warning colour. */
  onFinish: (pattern: string) => boolean | Promise<boolean>;
  label: string;
}

const WARNING_TIME = 800;
/**
 * The drawn pad, `placeOf` and `drawOn` all measure by this one side; a different size in the
 * style would put the points beside where they are hit.
 */
const SIDE = 285 * UIMacro.WIDTH_PERCENT;

/** Nine points that a finger joins into a pattern. */
export function GesturePad({ onFinish, label }: Props) {
  const [drawn, setDrawn] = useState('');
  const [isWrong, setWrong] = useState(false);
  // `offset` turns page coordinates into places on the pad, and `at` is where the finger was last.
  // Undefined means that no stroke is running.
  const stroke = useRef<{ pattern: string; offset: Place; at: Place }>(undefined);
  // True from the finger's lifting until `onFinish` has settled. New touches are refused
  // meanwhile, so two patterns are never judged at once.
  const judging = useRef(false);
  const warning = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The loose end is moved without drawing the pad anew, so that it keeps up with the finger.
  const [tail] = useState(() => ({ length: new Animated.Value(0), turn: new Animated.Value(0) }));
  useEffect(() => () => clearTimeout(warning.current), []);

  // Also cancels a pending warning: its timer would otherwise wipe a new stroke begun within those
  // 800 ms.
  const clear = () => {
    clearTimeout(warning.current);
    setWrong(false);
    setDrawn('');
  };

  const follow = (to: Place) => {
    const now = stroke.current;
    if (!now) return;
    // `drawOn` gets both ends of the movement, as a quick finger may be far from its last place by
    // the next event.
    const pattern = drawOn(now.pattern, now.at, to, SIDE);
    stroke.current = { ...now, pattern, at: to };
    // Most moves reach no new point, and then nothing is rendered; the tail below is moved either
    // way.
    if (pattern !== now.pattern) setDrawn(pattern);
    const last = pattern.at(-1);
    if (!last) return;
    const [x, y] = placeOf(last, SIDE);
    // With the last point at (50, 50) and the finger at (80, 90) the tail is 50 long and turned by
    // atan2(40, 30), about 0.93 rad, which is clockwise as y grows downwards.
    tail.length.setValue(Math.hypot(to[0] - x, to[1] - y));
    tail.turn.setValue(Math.atan2(to[1] - y, to[0] - x));
  };

  const begin = ({ nativeEvent: { locationX, locationY, pageX, pageY } }: GestureResponderEvent) => {
    clear();
    const at: Place = [locationX, locationY];
    // A touch at (30, 40) on the pad and (70, 240) on the page gives the offset (-40, -200); a
    // move to (90, 260) on the page is then (50, 60) on the pad.
    stroke.current = { pattern: '', offset: [locationX - pageX, locationY - pageY], at };
    follow(at);
  };

  const end = async () => {
    // Read from the ref, since `drawn` may lag behind the last move. A touch that met no point
    // ends here unjudged.
    const pattern = stroke.current?.pattern;
    stroke.current = undefined;
    tail.length.setValue(0);
    if (!pattern) return;
    judging.current = true;
    try {
      if (await onFinish(pattern)) clear();
      else {
        setWrong(true);
        warning.current = setTimeout(clear, WARNING_TIME);
      }
    } finally {
      // Runs even if `onFinish` rejects; the pad would otherwise refuse every later touch.
      judging.current = false;
    }
  };

  const last = drawn.at(-1);
  // Pairs each point with the one before it: '1236' gives 1-2, 2-3 and 3-6. The index counts from
  // the shortened list, so it already points at the predecessor.
  const joined = [...drawn].slice(1).map((point, index) => [drawn[index] ?? '', point] as const);
  return (
    <View
      accessible
      role="group"
      aria-label={label}
      style={[styles.pad, dragStyle]}
      onStartShouldSetResponder={() => !judging.current}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={({ nativeEvent: { pageX, pageY } }) => {
        const [x, y] = stroke.current?.offset ?? [0, 0];
        follow([pageX + x, pageY + y]);
      }}
      onResponderRelease={end}
      onResponderTerminate={() => {
        // A stroke that the system takes away is wiped without being judged.
        stroke.current = undefined;
        clear();
      }}
    >
      {joined.map(([from, to]) => (
        <View key={to} style={[styles.line, isWrong && styles.wrongLine, between(from, to)]} />
      ))}
      {last && !isWrong ? (
        <Animated.View
          style={[
            styles.line,
            styles.tail,
            startingAt(last),
            { width: tail.length, transform: [{ rotate: tail.turn.interpolate(RADIANS) }] },
          ]}
        />
      ) : null}
      {[...POINTS].map((point) => {
        const isDrawn = drawn.includes(point);
        const [x, y] = placeOf(point, SIDE);
        return (
          <View
            key={point}
            style={[
              styles.ring,
              { left: x - RING / 2, top: y - RING / 2 },
              isDrawn && (isWrong ? styles.wrongRing : styles.drawnRing),
            ]}
          >
            <View style={[styles.dot, isDrawn && (isWrong ? styles.wrongDot : styles.drawnDot)]} />
          </View>
        );
      })}
    </View>
  );
}

/**
 * Animated styles need the angle as a string with its unit; the range covers all that `atan2` can
 * return.
 */
const RADIANS = { inputRange: [-Math.PI, Math.PI], outputRange: [`${-Math.PI}rad`, `${Math.PI}rad`] };
const RING = 64 * UIMacro.WIDTH_PERCENT;
const DOT = 14 * UIMacro.WIDTH_PERCENT;
const LINE = 3;

/**
 * Raised by half the line's thickness, so that the line's left centre, about which it turns, sits
 * on the point.
 */
function startingAt(point: string) {
  const [left, y] = placeOf(point, SIDE);
  return { left, top: y - LINE / 2 };
}

function between(from: string, to: string) {
  const [x, y] = placeOf(from, SIDE);
  const [endX, endY] = placeOf(to, SIDE);
  return {
    ...startingAt(from),
    width: Math.hypot(endX - x, endY - y),
    transform: [{ rotate: `${Math.atan2(endY - y, endX - x)}rad` }],
  };
}

/** Some themes' own colours can hardly be told from their pages. */
const onPage = (colour: Colour) => readable(colour, ...AppTheme.MAIN_BG_COLORS);
const idle = onPage(AppTheme.GUESTURE_COLOR);
const line = onPage(AppTheme.GUESTURE_LINE_COLOR);
const wrong = onPage(AppTheme.GUESTURE_WARNING_COLOR ?? '#ff0000');

const styles = StyleSheet.create({
  pad: { width: SIDE, height: SIDE, alignSelf: 'center' },
  line: {
    position: 'absolute',
    height: LINE,
    borderRadius: LINE / 2,
    transformOrigin: 'left center',
    backgroundColor: line,
    pointerEvents: 'none',
  },
  tail: { backgroundColor: onPage(AppTheme.GUESTURE_ACTIVE_LINE_COLOR ?? line) },
  wrongLine: { backgroundColor: wrong },
  ring: {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 1.5,
    borderColor: idle,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  drawnRing: { borderColor: line, backgroundColor: changeOpacity(line, 0.14) },
  wrongRing: { borderColor: wrong, backgroundColor: changeOpacity(wrong, 0.14) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: idle },
  drawnDot: { backgroundColor: line },
  wrongDot: { backgroundColor: wrong },
});

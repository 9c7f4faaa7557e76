/*
 * Turns a drag of the knob into a value between 0 and `max` and reports it on release. The
 * animated value belongs to the parent, which can draw from it or reset it; a listener here
 * follows it, so the knob's look and the start of the next drag stay right either way. Finger
 * movement is in points and the value in the parent's unit, and the two are converted through
 * `travel`.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Image, PanResponder, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { dragStyle } from '@/platform/drag';
import { AppTheme } from '@/theme/AppTheme';

interface Props {
  /** Runs from 0 to `max`; drawn without rendering anything anew, so that it keeps up with the finger. */
  value: Animated.Value;
  /**
   * In the unit of `value`, not in points.
   */
  max: number;
  /** The length of the track. */
  width: number;
  isWrong: boolean;
  /**
   * Gets the value reached, between 0 and `max`.
   */
  onRelease: (value: number) => void;
}

/** The slider under the picture: only its knob can be taken hold of. */
export function SlideBar({ value, max, width, isWrong, onRelease }: Props) {
  // The knob's tile stays within the track: at a width of 295 it can move 295 - 47 = 248 points.
  const travel = width - TILE;
  // A ref, because it changes with every movement and must not cause a render.
  const reached = useRef(0);
  const [moved, setMoved] = useState(false);
  /** Where the knob was let go. */
  const [rest, setRest] = useState(0);
  useEffect(() => {
    // Setting `moved` to what it already is renders nothing, so a drag renders only when it leaves
    // 0 or comes back to it.
    const note = (now: number) => {
      reached.current = now;
      setMoved(now > 0);
    };
    // Nothing moves yet: this only tells where an earlier try was left.
    value.stopAnimation(note);
    const listener = value.addListener((now) => note(now.value));
    return () => value.removeListener(listener);
  }, [value]);

  // The memo keeps `from` through the render that `setMoved` causes during a drag; a new responder
  // would begin at 0 again.
  const drag = useMemo(() => {
    let from = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // Keeps a scrolling parent from taking the drag over.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        // `dx` counts from the touch, so a knob left in the middle goes on from there.
        from = reached.current;
      },
      // With `max` 590 and 248 points of travel, a drag of 124 from the start gives 124 / 248 *
      // 590 = 295. The value is held within 0 and `max` however far the finger goes.
      onPanResponderMove: (_event, { dx }) =>
        value.setValue(Math.min(max, Math.max(0, from + (dx / travel) * max))),
      onPanResponderRelease: () => {
        setRest(reached.current);
        onRelease(reached.current);
      },
      // A drag that the system breaks off is no answer: the knob goes back and nothing is
      // reported.
      onPanResponderTerminate: () => value.setValue(0),
    });
  }, [value, max, travel, onRelease]);

  // The reverse of the sum in the drag, from value to points.
  const left = value.interpolate({ inputRange: [0, max], outputRange: [0, travel] });
  // A wrong answer shows even though the knob has moved.
  const knob = isWrong ? 'wrong' : moved ? 'slide' : 'arrow';
  return (
    <View style={[styles.track, { width }]}>
      {moved ? null : (
        <Text style={styles.hint} numberOfLines={2}>
          {t('view.local.common.verifyCode.actionTip')}
        </Text>
      )}
      <Animated.View
        style={[styles.filled, isWrong && styles.wrong, { width: Animated.add(left, TILE / 2) }]}
      />
      <Animated.View
        {...drag.panHandlers}
        style={[styles.knob, dragStyle, { transform: [{ translateX: left }] }]}
        role="slider"
        aria-label={t('view.local.common.verifyCode.actionTip')}
        aria-valuemin={0}
        aria-valuemax={Math.round(max)}
        aria-valuenow={Math.round(moved ? rest : 0)}
      >
        <Image source={knobs[knob]} style={styles.picture} />
      </Animated.View>
    </View>
  );
}

/**
 * Chosen once, when the module is loaded.
 */
const knobs = AppTheme.DARKCOLOR
  ? {
      arrow: require('@/images/verifyCode/code_btn_arrow_dark.webp'),
      slide: require('@/images/verifyCode/code_btn_slide_dark.webp'),
      wrong: require('@/images/verifyCode/code_btn_wrong_dark.webp'),
    }
  : {
      arrow: require('@/images/verifyCode/code_btn_arrow.webp'),
      slide: require('@/images/verifyCode/code_btn_slide.webp'),
      wrong: require('@/images/verifyCode/code_btn_wrong.webp'),
    };

const TRACK = 47.5;
const KNOB = 60;
/** The knob's picture has room for a shadow round its tile. */
const TILE = 47;
/**
 * (60 - 47) / 2 = 6.5; the knob is shifted left by this much, so that its tile and not its shadow
 * starts at the track's edge.
 */
const SHADOW = (KNOB - TILE) / 2;

const styles = StyleSheet.create({
  track: {
    height: TRACK,
    marginTop: 20,
    borderRadius: 9,
    backgroundColor: '#eef1f6',
    justifyContent: 'center',
  },
  hint: { position: 'absolute', left: 70, right: 8, fontSize: 13, lineHeight: 17, color: '#5f6777' },
  filled: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    borderTopLeftRadius: 9,
    borderBottomLeftRadius: 9,
    backgroundColor: '#cfe2fc',
  },
  wrong: { backgroundColor: '#f8c9cb' },
  knob: { position: 'absolute', left: -SHADOW, width: KNOB, height: KNOB },
  picture: { width: KNOB, height: KNOB, pointerEvents: 'none' },
});

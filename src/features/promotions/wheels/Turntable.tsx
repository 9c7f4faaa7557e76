/*
 * Draws a wheel with its prizes and turns the plate when the game says so. `isTurning` starts a
 * spin to `target`, `onTurned` reports its end, and a tap on the middle button does no more than
 * call `onDraw`. One animated value holds the slots turned so far and is mapped to degrees through
 * the plate's own ranges. Only the plate with its amounts rotates; frame, arrow and button lie
 * still above it.
 */
import { memo, useEffect, useState } from 'react';
import { Animated, Easing, Image, StyleSheet, Text, View } from 'react-native';
import type { RotaryType } from '@/api/activity';
import { AppPressable } from '@/common/components/AppPressable';
import { useReducedMotion } from '@/common/tools/useReducedMotion';
import { groupedDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';
import type { Slot, Wheel } from './buildWheels';
import type { Plate } from './plates';
import { wheelKinds } from './wheelKinds';

interface Props {
  type: RotaryType;
  wheel: Wheel;
  canDraw: boolean;
  isTurning: boolean;
  /** How far the plate turns, in slots. */
  target: number;
  onDraw: () => void;
  onTurned: () => void;
}

/** The balance's own news of a prize waits as long: see tellOfMoney. */
const SPIN = 6000;

/** A wheel. It turns from its start to the target, and stays there until it is to start anew. */
export function Turntable({ type, wheel, canDraw, isTurning, target, onDraw, onTurned }: Props) {
  const { arrow, frame } = wheelKinds[type];
  const isReduced = useReducedMotion();
  // Held in state so that one value lives through all renders; a new one would put the plate back
  // to its start.
  const [turned] = useState(() => new Animated.Value(0));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a wheel that turns is not disturbed by anything else
  useEffect(() => {
    // A spin begins at 0; at rest the plate is put on the target without a move. After a spin it
    // stands there already, and once another wheel is chosen the target is 0, which brings the
    // first slot under the pointer.
    turned.setValue(isTurning ? 0 : target);
    if (!isTurning) return;
    // With reduced motion the spin takes no time but still runs, because its end is what lets the
    // game go on. A change of that setting during a spin doesn't start it anew, as it is not among
    // the dependencies.
    const spin = Animated.timing(turned, {
      toValue: target,
      duration: isReduced ? 0 : SPIN,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    // A spin that is stopped ends with `finished` false. Without the check, the clean-up below
    // would report a turn that never reached its target.
    spin.start(({ finished }) => finished && onTurned());
    return () => spin.stop();
  }, [turned, isTurning, target]);
  // Past the last input the value goes on at the same rate, which makes the extra turns possible.
  // On the plate of ten slots a target of 49 gives 49 * 36 = 1764 degrees: four full turns and 324
  // degrees, which brings slot 1 to the top.
  const { inputRange, outputRange } = wheel.plate.turn;
  // The ranges are copied because the plates are constants with read-only arrays.
  const rotate = turned.interpolate({
    inputRange: [...inputRange],
    outputRange: outputRange.map((degrees) => `${degrees}deg`),
  });
  return (
    <View style={styles.wheel}>
      <Animated.View style={[styles.plate, { transform: [{ rotate }] }]}>
        <PlateView plate={wheel.plate} slots={wheel.slots} />
      </Animated.View>
      <Image source={frame} style={styles.frame} />
      <Image source={arrow} style={styles.arrow} />
      <AppPressable
        style={styles.button}
        onPress={onDraw}
        disabled={!canDraw}
        aria-label={t('view.local.game.startGame')}
      >
        <Image source={canDraw ? start : disabled} style={styles.buttonPicture} />
      </AppPressable>
    </View>
  );
}

/**
 * Memoised so that a new phase or a closed button doesn't draw all the slots again. This works as
 * long as the same `plate` and `slots` objects are handed in.
 */
const PlateView = memo(function PlateView({ plate, slots }: { plate: Plate; slots: readonly Slot[] }) {
  return (
    <>
      <Image source={slots.length === 10 ? plate10 : plate13} style={styles.platePicture} />
      {slots.map(({ money, rank }, index) => {
        // Slot 0 is at the top and the others follow clockwise, so slot 1 of ten stands at 36
        // degrees. The cosine is subtracted below because `top` grows downwards.
        const angle = (index * 2 * Math.PI) / slots.length;
        // The plate's `radius` is a share of half its width: 0.65 puts the middle of a slot at 65%
        // of the way to the rim.
        const reach = (plate.radius * PLATE) / 2;
        // `left` and `top` place a corner, so half the slot's size is taken off to centre it on
        // its point. The rotation then turns the amount to face outwards.
        const place = {
          left: PLATE / 2 + reach * Math.sin(angle) - SLOT.width / 2,
          top: PLATE / 2 - reach * Math.cos(angle) - SLOT.height / 2,
          transform: [{ rotate: `${angle}rad` }],
        };
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a slot is its place
          <View key={index} style={[styles.slot, place]}>
            <Text style={styles.amount} numberOfLines={1}>
              {groupedDecimal(String(money))}
            </Text>
            <Image source={coins[rank]} style={styles.coins} />
          </View>
        );
      })}
    </>
  );
});

const plate10 = require('@/images/turntable/TurntablePlate10.webp');
const plate13 = require('@/images/turntable/TurntablePlate13.webp');
const start = require('@/images/turntable/TurntableButtonStart.webp');
const disabled = require('@/images/turntable/TurntableButtonDisable.webp');
/** The larger the prize, the larger the pile. */
const coins = [
  require('@/images/turntable/TurntableMoney_1.webp'),
  require('@/images/turntable/TurntableMoney_2.webp'),
  require('@/images/turntable/TurntableMoney_3.webp'),
  require('@/images/turntable/TurntableMoney_4.webp'),
  require('@/images/turntable/TurntableMoney_5.webp'),
  require('@/images/turntable/TurntableMoney_6.webp'),
  require('@/images/turntable/TurntableMoney_7.webp'),
];

const { WIDTH_PERCENT } = UIMacro;
/**
 * Plate and frame share a centre, so the frame reaches (320 - 268) / 2 = 26 units beyond the plate
 * on each side.
 */
const PLATE = 268 * WIDTH_PERCENT;
const FRAME = 320 * WIDTH_PERCENT;
const BUTTON = 90 * WIDTH_PERCENT;
const ARROW = { width: 0.13 * PLATE, height: 0.18 * PLATE };
const SLOT = { width: 0.3 * PLATE, height: 0.25 * PLATE };
const COINS = 0.15 * 248 * WIDTH_PERCENT;

/**
 * The arrow's top comes to 26 - 33.5 = -7.5 units, so it stands out a little above the frame.
 */
const styles = StyleSheet.create({
  wheel: {
    width: FRAME,
    height: FRAME,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  plate: { width: PLATE, height: PLATE },
  platePicture: { position: 'absolute', width: PLATE, height: PLATE },
  frame: { position: 'absolute', width: FRAME, height: FRAME, pointerEvents: 'none' },
  arrow: {
    position: 'absolute',
    top: (FRAME - PLATE) / 2 - 33.5 * WIDTH_PERCENT,
    left: (FRAME - ARROW.width) / 2,
    ...ARROW,
  },
  button: {
    position: 'absolute',
    top: (FRAME - BUTTON) / 2,
    left: (FRAME - BUTTON) / 2,
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
  },
  buttonPicture: { width: BUTTON, height: BUTTON },
  slot: { position: 'absolute', ...SLOT, alignItems: 'center', justifyContent: 'center' },
  amount: { fontSize: 10 * WIDTH_PERCENT, fontWeight: 'bold', color: '#7a2410' },
  coins: { width: COINS, height: COINS },
});

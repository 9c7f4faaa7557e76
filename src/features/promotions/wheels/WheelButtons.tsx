/*
 * Draws a radio group with one button for each wheel that could be built, in the order of
 * `rotaryTypes`. It holds no choice of its own: `shown` marks the current wheel, and a tap only
 * hands the type to `onChoose`. The game may ignore that, as it does while a draw is out.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { RotaryType } from '@/api/activity';
import { AppPressable } from '@/common/components/AppPressable';
import { formatNum } from '@/common/tools/formatNum';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import type { Wheels } from './buildWheels';
import { INK, ON_INK } from './wheelInk';
import { rotaryTypes, wheelKinds } from './wheelKinds';

interface Props {
  wheels: Wheels;
  shown: RotaryType;
  onChoose: (type: RotaryType) => void;
}

/** Choose a wheel. The first has a row of its own; each says what a draw costs. */
export function WheelButtons({ wheels, shown, onChoose }: Props) {
  return (
    <View style={styles.buttons} role="radiogroup" aria-label={t('view.local.promotion.roulette.roulette')}>
      {rotaryTypes.map((type) => {
        const wheel = wheels[type];
        if (!wheel) return null;
        const isShown = type === shown;
        // False adds nothing to a list of styles. On the filled button this colour has to come
        // last, or the text would keep `INK` on a ground of `INK`.
        const ink = isShown && styles.onInk;
        return (
          <AppPressable
            key={type}
            role="radio"
            aria-checked={isShown}
            style={[styles.button, type === 'silver' && styles.wide, isShown && styles.filled]}
            onPress={() => onChoose(type)}
          >
            <Text style={[styles.label, ink]} numberOfLines={1} adjustsFontSizeToFit>
              {wheelKinds[type].label()}
            </Text>
            <Text style={[styles.cost, ink]}>{formatNum(wheel.cost, 0)}</Text>
          </AppPressable>
        );
      })}
    </View>
  );
}

/** Two names fit beside each other on narrow phones, too. */
const FONT = 14 * Math.min(UIMacro.WIDTH_PERCENT, 1);

/**
 * A basis of 40% leaves room for two buttons in a row but not for three, and `flexGrow` stretches
 * them over the rest. The basis of 100% is what gives silver its own row.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  button: {
    flexGrow: 1,
    flexBasis: '40%',
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 24,
    borderColor: INK,
  },
  wide: { flexBasis: '100%' },
  filled: { backgroundColor: INK },
  label: { fontSize: FONT, color: INK },
  cost: { fontSize: FONT, fontWeight: 'bold', color: INK },
  onInk: { color: ON_INK },
});

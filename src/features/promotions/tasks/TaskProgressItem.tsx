/*
 * Draws one row for a step and keeps no state; a press on its button only calls onClaim. The
 * figures decide the bar, while receiveStatus alone decides whether a button or a plain text
 * stands at the end, so a full bar doesn't by itself offer a reward. The words come from the dict
 * of the same answer, looked up by task type and by status.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TaskConfig, TaskStep } from '@/api/task';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { RemoteImage } from '@/common/components/RemoteImage';
import { figureIn } from '@/core/decimals';
import { useAppSelector } from '@/store/hooks';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { DONE, MONEY, TEXT } from './taskInk';

interface Props {
  step: TaskStep;
  config: TaskConfig;
  dict: Record<string, string>;
  onClaim: () => void;
}

/**
 * These states are drawn in the DONE ink. Others keep the usual ink, except 'apply_reward', which
 * gets the button.
 */
const OVER = ['received', 'finished'];

/** A step of a task: how much it takes, how far it is, and its reward. */
export function TaskProgressItem({ step, config, dict, onClaim }: Props) {
  const isInRupees = useAppSelector(({ config: site }) => site.currencyCode === 'INR');
  const { taskType = '', currencyIcon } = config;
  const { aimsMoney, rewardMoney, receiveStatus } = step;
  // A 'recommend' task counts friends and not money, so it has no unit even where the currency is
  // INR.
  const unit = isInRupees && taskType !== 'recommend' ? 'Rs' : '';
  // With the word 'For ' for its type, an aim of 100 reads 'For 100Rs' in rupees and 'For 100'
  // otherwise.
  const label = `${dict[taskType] ?? ''}${aimsMoney}${unit}`;
  // The effect belongs to the whole task and is measured against each step's own aim. What yields
  // no figure counts as 0.
  const [effect, aim] = [figureIn(config.effect) ?? 0, figureIn(aimsMoney) ?? 0];
  // An effect of 150 gives 75 for an aim of 200, and 100 for an aim of 100, so the bar can't
  // outgrow its track. An aim of 0 is met by an effect of 0 and never becomes a divisor. The value
  // for screen readers is rounded down: 99.5 is told as 99, and 100 only when the aim is reached.
  const percent = effect >= aim ? 100 : (effect / aim) * 100;
  // The status is itself a key of the dict; one without an entry leaves the text blank.
  const status = dict[receiveStatus];
  return (
    <View style={styles.step}>
      <View style={styles.progress}>
        <Text style={styles.label}>{label}</Text>
        <View
          style={styles.track}
          role="progressbar"
          aria-label={label}
          aria-valuemin={0}
          aria-valuemax={100}
          aria-valuenow={Math.floor(percent)}
        >
          {effect > 0 ? <View style={[styles.filled, { width: `${percent}%` }]} /> : null}
        </View>
        <View style={styles.reward}>
          <Text style={styles.small}>{dict.award_amount}</Text>
          <RemoteImage uri={currencyIcon} style={styles.coin} placeholder={false} />
          <Text style={styles.money}>{rewardMoney}</Text>
        </View>
      </View>
      {receiveStatus === 'apply_reward' ? (
        <AppPressable
          style={styles.button}
          hitSlop={{ top: 8, bottom: 8 }}
          onPress={onClaim}
          aria-label={`${status} ${label}`}
        >
          <Text style={styles.buttonText} numberOfLines={1} adjustsFontSizeToFit>
            {status}
          </Text>
        </AppPressable>
      ) : (
        <Text style={[styles.state, OVER.includes(receiveStatus) && styles.over]}>{status}</Text>
      )}
    </View>
  );
}

/**
 * The bar's colour may be a single one or a gradient. A single one is doubled below, so that
 * gradientFill gets a list of colours in either case.
 */
const { button_background_color, progress_bar_color, row_background_color } = AppTheme.TASK;

/**
 * The button and the state text are both 72 wide, which keeps the bars of all rows equally long
 * whatever the state.
 */
const styles = StyleSheet.create({
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 11,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppTheme.LINE_COLOR,
    backgroundColor: row_background_color,
  },
  progress: { flex: 1, gap: 7 },
  label: { fontSize: 13, color: TEXT },
  track: { height: 7, borderRadius: 4, overflow: 'hidden', backgroundColor: '#fff' },
  filled: {
    height: '100%',
    borderRadius: 4,
    ...gradientFill(
      typeof progress_bar_color === 'string' ? [progress_bar_color, progress_bar_color] : progress_bar_color,
      249,
    ),
  },
  reward: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  small: { fontSize: 12, color: TEXT },
  coin: { width: 14, height: 14 },
  money: { fontSize: 13, fontWeight: 'bold', color: MONEY },
  button: {
    width: 72,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 14,
    backgroundColor: button_background_color,
  },
  buttonText: { fontSize: 13, color: inkOn(button_background_color, '#ffffff') },
  state: { width: 72, fontSize: 13, textAlign: 'center', color: TEXT },
  over: { color: DONE },
});

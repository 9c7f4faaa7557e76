import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { UIMacro } from '@/core/screenMetrics';

interface Props {
  /** The share of the bar that is behind the member. */
  fill: number;
  /** The way leads from the right to the left. */
  isBackwards?: boolean;
  /** Where marks stand, in shares of the length. */
  marks: readonly number[];
  /** The mark at which the member is. */
  reached: number;
}

/** A bar with marks. */
export function SignTrack({ fill, isBackwards = false, marks, reached }: Props) {
  return (
    <View style={styles.bar}>
      <View
        style={[styles.fill, { width: `${fill * 100}%` }, isBackwards ? styles.backwards : styles.onwards]}
      />
      {marks.map((mark, index) => (
        <View
          key={mark}
          style={[styles.mark, { left: `${mark * 100}%` }, index === reached && styles.reached]}
        />
      ))}
    </View>
  );
}

const { WIDTH_PERCENT } = UIMacro;
const THICK = 6 * WIDTH_PERCENT;
const MARK = 10 * WIDTH_PERCENT;

const styles = StyleSheet.create({
  bar: {
    height: THICK,
    marginVertical: 6 * WIDTH_PERCENT,
    borderRadius: THICK / 2,
    backgroundColor: '#E9EBF0',
  },
  fill: { position: 'absolute', height: THICK, borderRadius: THICK / 2 },
  onwards: { left: 0, ...gradientFill(['#FF4D4D', '#FC9E08']) },
  backwards: { right: 0, ...gradientFill(['#FF4D4D', '#FC9E08'], 270) },
  mark: {
    position: 'absolute',
    top: (THICK - MARK) / 2,
    width: MARK,
    height: MARK,
    marginLeft: -MARK / 2,
    borderRadius: MARK / 2,
    borderWidth: 2,
    borderColor: '#D3D7DF',
    backgroundColor: '#fff',
  },
  reached: { borderColor: '#FF4D4D', backgroundColor: '#FFEB00' },
});

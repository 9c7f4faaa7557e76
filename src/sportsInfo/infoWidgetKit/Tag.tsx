/*
 * Draws a short label in a pill, coloured by its kind. The colours are worked out once, when the
 * module loads.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { changeOpacity } from '@/theme/changeOpacity';
import { covered, readable } from '@/theme/engine/contrast';
import { theme } from '../theme/infoTheme';

const HOT = changeOpacity(theme.themes_12, 0.2);

/**
 * Each pair is the background, then the text. The hot tint is see-through, so its text colour is
 * worked out against the tint laid over `themes_17`, the colour of the cards.
 */
const KINDS = {
  /** What an expert is known for. */
  0: [theme.themes_5, theme.themes_2],
  /** A winning streak. */
  1: [changeOpacity(theme.com_3, 0.1), theme.com_3],
  /** Hot. */
  2: [HOT, readable(theme.themes_12, covered(theme.themes_17, HOT))],
} as const;

interface Props {
  label: string;
  type?: keyof typeof KINDS;
  tagStyle?: StyleProp<ViewStyle>;
}

/**
 * `tagStyle` comes last, so a caller can override the pill's own limits, such as the width of 74.
 */
export function Tag({ label, type = 0, tagStyle }: Props) {
  const [backgroundColor, color] = KINDS[type];
  return (
    <View style={[styles.tag, { backgroundColor }, tagStyle]}>
      <Text style={[styles.text, { color }]} numberOfLines={1}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    height: 19,
    maxWidth: 74,
    paddingHorizontal: 7,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    overflow: 'hidden',
  },
  text: { fontSize: 12, lineHeight: 17 },
});

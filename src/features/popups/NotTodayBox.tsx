/*
 * Draws a tick box and its text as one pressable row. It holds no state: the caller owns `isOn`
 * and must change it in `onToggle`, or a press shows nothing.
 */
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

interface Props {
  text: string;
  isOn: boolean;
  onToggle: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The box by which the member is left alone with something for the rest of the day. */
export function NotTodayBox({ text, isOn, onToggle, style, textStyle }: Props) {
  return (
    <Pressable style={[styles.row, style]} onPress={onToggle} role="checkbox" aria-checked={isOn}>
      <Image source={isOn ? ticked : unticked} style={styles.box} />
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </Pressable>
  );
}

const ticked = require('@/images/register_icon_select.webp');
const unticked = require('@/images/register_icon_unselect.webp');

/**
 * The text may shrink, so a long one wraps beside the box instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 6, paddingVertical: 8 },
  box: { width: 15, height: 15 },
  text: { flexShrink: 1, fontSize: 13, color: '#333' },
});

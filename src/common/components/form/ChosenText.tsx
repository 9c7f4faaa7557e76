import { Image, StyleSheet, Text } from 'react-native';
import { formText, PLACEHOLDER } from './formText';

interface Props {
  text?: string;
  placeholder: string;
  /** There is nothing left to choose. */
  isFixed: boolean;
}

/** What was chosen, or what there is to choose, with the arrow that says so. */
export function ChosenText({ text, placeholder, isFixed }: Props) {
  return (
    <>
      <Text style={[styles.text, !text && styles.empty]} numberOfLines={1}>
        {text || placeholder}
      </Text>
      {isFixed ? null : <Image source={require('@/images/help_icon_down.webp')} style={styles.arrow} />}
    </>
  );
}

export const styles = StyleSheet.create({
  opener: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, ...formText },
  empty: { color: PLACEHOLDER },
  arrow: { width: 10, height: 10 },
});

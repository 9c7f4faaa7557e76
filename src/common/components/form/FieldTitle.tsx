import { Image, StyleSheet, Text, View } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { formText } from './formText';

interface Props {
  text: string;
  /** Draws a star before the text; false leaves its room, so that the titles of a form line up. */
  isRequired?: boolean;
  isAbove?: boolean;
}

/** What a form's field is called. */
export function FieldTitle({ text, isRequired, isAbove = false }: Props) {
  return (
    <View style={[styles.title, !isAbove && styles.before]}>
      {isRequired === undefined ? null : (
        <View style={styles.room}>
          {isRequired ? <Image source={require('@/images/list_icon_star.webp')} style={styles.star} /> : null}
        </View>
      )}
      <Text style={styles.text} numberOfLines={2}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center' },
  before: { width: 98 * UIMacro.WIDTH_PERCENT, paddingRight: 6 },
  room: { width: 9 },
  star: { width: 7, height: 7 },
  text: { flexShrink: 1, ...formText },
});

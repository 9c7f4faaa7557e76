/*
 * Draws one line of a condition list, with the text as its title and a picture for met or unmet
 * beside it.
 */
import { Image, StyleSheet, Text } from 'react-native';
import { ListRow } from '@/common/components/ListRow';
import { applyStyles } from './applyStyles';

interface Props {
  text: string;
  isMet: boolean;
  isLast?: boolean;
}

/** One condition, with a mark that says whether the member meets it. */
export function ConditionRow({ text, isMet, isLast }: Props) {
  // Both `require` calls need literal paths, because the bundler collects images without running
  // the code. `alt` repeats the picture's yes or no in text.
  return (
    <ListRow title={<Text style={applyStyles.text}>{text}</Text>} hideLine={isLast}>
      <Image
        source={
          isMet
            ? require('@/images/promotion/list_success.webp')
            : require('@/images/promotion/list_error.webp')
        }
        style={styles.mark}
        alt={isMet ? '✓' : '✗'}
      />
    </ListRow>
  );
}

const styles = StyleSheet.create({ mark: { width: 20, height: 20 } });

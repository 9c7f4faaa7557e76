/*
 * Shows moving dots over a line of text, centred in the room it is given. The text is also what a
 * screen reader hears for the whole block.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadingDots } from '@/common/components/overlay/LoadingDots';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

interface Props {
  content?: string;
  /** Without one it fills its parent. */
  height?: number;
}

/** Stands in a page where a list is on its way. */
export function InnerLoading({ content = t('view.info.common.loading'), height }: Props) {
  // A height of 0 counts as none: the block then fills its parent and is at least 160 high.
  return (
    <View style={[styles.place, height ? { height } : styles.full]} role="progressbar" aria-label={content}>
      <View style={styles.dots}>
        <LoadingDots colour={theme.themes_1} />
      </View>
      <Text style={styles.text}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  full: { flex: 1, minHeight: 160 },
  dots: { width: 60, height: 60, paddingHorizontal: 13.5, justifyContent: 'center' },
  text: { fontSize: 14, fontWeight: 'bold', color: theme.themes_s03 },
});

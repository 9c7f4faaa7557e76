/*
 * Shows a picture and a line of text where a list has nothing in it. The picture is hidden from
 * screen readers, since the label says it all.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

interface Props {
  label?: string;
  /** Without one it fills the space that it is given. */
  height?: number;
}

export function NoData({ label = t('view.info.common.noData'), height }: Props) {
  // A height of 0 counts as none, and the block then fills its parent, at least 200 high.
  return (
    <View style={[styles.place, height ? { height } : styles.full]}>
      <Image source={theme.DEFAULT_NO_DATA} style={styles.picture} aria-hidden />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  full: { flex: 1, minHeight: 200 },
  picture: { width: 190, height: 130 },
  label: { marginTop: 12, paddingHorizontal: 20, fontSize: 14, textAlign: 'center', color: theme.themes_8 },
});

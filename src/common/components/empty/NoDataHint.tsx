/*
 * Draws a picture with a translated line under it. Both are fixed, so it takes no props.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

/** Says inside a list or panel that there is nothing in it. */
export function NoDataHint() {
  return (
    <View style={styles.box}>
      <Image source={require('@/images/default_no_data.webp')} style={styles.picture} />
      <Text style={styles.text}>{t('view.local.helpCenter.nodata')}</Text>
    </View>
  );
}

/**
 * The box takes the height that is left, but centres only sideways: its content starts 70 below
 * the top, however high the box is.
 */
const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center' },
  picture: { width: 140, height: 100, marginTop: 70 },
  text: { marginTop: 15, fontSize: 15, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

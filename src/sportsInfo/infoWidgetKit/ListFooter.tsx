/*
 * Draws the last row of a paged list from the state of that list. It is a button only after a
 * failed page; otherwise it is plain text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import type { FooterProps } from '@/common/components/records/ListFooter';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

/** Closes a list that comes in pages: more are coming, didn't come, or there are none. */
export function ListFooter({
  list: { isEnd, nextFailed, retry },
  end = t('view.info.common.noMore'),
  loading = t('view.info.common.loading'),
}: FooterProps) {
  // Failure is asked first, for `isEnd` alone can't tell it from loading: the list would seem to
  // load on with no way to retry.
  if (nextFailed) {
    return (
      <AppPressable style={styles.footer} onPress={() => void retry()}>
        <Text style={[styles.text, styles.retry]}>{t('view.local.home.pleaseClickRetry')}</Text>
      </AppPressable>
    );
  }
  return (
    <View style={styles.footer}>
      <Text style={styles.text}>{isEnd ? end : loading}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 30, marginTop: 12, marginBottom: 48, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, textAlign: 'center', color: theme.themes_8 },
  retry: { color: theme.themes_1, textDecorationLine: 'underline' },
});

/*
 * Draws the line under a paged list from two flags of the list's state. A failed next page comes
 * before everything else and makes the whole line a button that calls `retry`. Otherwise the line
 * holds either the closing words or a spinner beside the loading words.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import type { PagedListState } from '@/core/pagedListModel';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { AppPressable } from '../AppPressable';

export interface FooterTexts {
  /** There are no more rows. */
  end?: string;
  /** The next page is on its way. */
  loading?: string;
}

export interface FooterProps extends FooterTexts {
  /**
   * With `unknown` for data and rows, a list of whatever rows fits here, as only the flags and
   * `retry` are read.
   */
  list: Pick<PagedListState<unknown, unknown>, 'isEnd' | 'nextFailed'> & { retry: () => Promise<void> };
}

/** Closes a list that comes in pages: more are coming, didn't come, or there are none. */
export function ListFooter({
  list: { isEnd, nextFailed, retry },
  end = t('view.local.transactionRecord.isLastPage'),
  loading = t('view.local.game.loadingMore'),
}: FooterProps) {
  // While this holds, `isEnd` isn't looked at, so neither the spinner nor the closing words can
  // show beside the offer to retry.
  if (nextFailed) {
    return (
      <AppPressable style={styles.footer} onPress={() => void retry()}>
        <Text style={[styles.text, styles.retry]}>{t('view.local.home.pleaseClickRetry')}</Text>
      </AppPressable>
    );
  }
  // The spinner is hidden from screen readers, since the text next to it already says the same.
  return (
    <View style={styles.footer}>
      {isEnd ? null : (
        <ActivityIndicator size="small" color={onPage(AppTheme.ASSIST_FONT_COLOR)} aria-hidden />
      )}
      <Text style={styles.text}>{isEnd ? end : loading}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
  },
  text: { flexShrink: 1, textAlign: 'center', fontSize: 12, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  retry: { color: AppTheme.MAIN_TXT_COLOR, textDecorationLine: 'underline' },
});

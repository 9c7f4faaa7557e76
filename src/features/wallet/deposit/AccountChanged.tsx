/*
 * Draws a notice line with the role of an alert, so that screen readers can tell it from ordinary
 * text.
 */
import { StyleSheet, Text } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

/** Above an account that takes no more money. */
export function AccountChanged() {
  return (
    <Text style={styles.line} role="alert">
      {t('view.local.deposit.deposit.depositDetail.accountChanged')}
    </Text>
  );
}

/**
 * The text colour is worked out against the very background set below it, so the two have to be
 * changed together.
 */
const styles = StyleSheet.create({
  line: {
    paddingHorizontal: 15,
    paddingVertical: 10,
    fontSize: 13,
    lineHeight: 19,
    color: readable(AppTheme.NOTICE_FONT_COLOR, AppTheme.NOTICE_BG_COLOR),
    backgroundColor: AppTheme.NOTICE_BG_COLOR,
  },
});

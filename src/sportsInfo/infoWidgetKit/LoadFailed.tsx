/*
 * Shows an error text and a button that calls `onRetry`. It doesn't load anything or follow the
 * new attempt itself: whoever draws it must swap it for something else once loading starts again.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

/** Stands where something would be if it had come. */
export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.place}>
      <Text style={styles.text}>{t('view.info.error.errorToast')}</Text>
      <AppPressable style={styles.button} onPress={onRetry}>
        <Text style={styles.buttonText}>{t('view.local.home.retry')}</Text>
      </AppPressable>
    </View>
  );
}

/**
 * It grows into free room but never gets lower than 200, so text and button stay apart from their
 * neighbours on a page that scrolls. The button's radius is half its height, 44 / 2 = 22, for
 * round ends.
 */
const styles = StyleSheet.create({
  place: {
    flexGrow: 1,
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    gap: 16,
  },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: theme.themes_8 },
  button: {
    minWidth: 120,
    height: 44,
    paddingHorizontal: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: theme.themes_10,
  },
  buttonText: { fontSize: 14, fontWeight: 'bold', color: theme.themes_6 },
});

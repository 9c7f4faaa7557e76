import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { AppPressable } from '../AppPressable';
import { EmptyView } from '../empty/EmptyView';
import { useEmptyImages } from '../empty/useEmptyImages';

/** Stands where the rows will be. */
export function ListLoading() {
  // No text stands beside this spinner, so its label is all that a screen reader has to read out.
  return (
    <View style={styles.box}>
      <ActivityIndicator
        size="large"
        color={AppTheme.PRIMARY_BTN}
        aria-label={t('view.local.bettingRecord.loading')}
      />
    </View>
  );
}

/** Stands where the rows would be if they had come. */
export function ListFailed({ onRetry }: { onRetry: () => void }) {
  const { isCommonSport, disconnect, lm_disconnect } = useEmptyImages();
  // The picture's style keeps it from growing, so the button stays close beneath it and both are
  // centred together in the box.
  return (
    <View style={styles.box}>
      <EmptyView img={isCommonSport ? lm_disconnect : disconnect} style={styles.picture} />
      <AppPressable style={styles.button} onPress={onRetry}>
        <Text style={styles.buttonText}>{t('view.local.home.retry')}</Text>
      </AppPressable>
    </View>
  );
}

/** Stands where no row matches. */
export function ListEmpty({ text }: { text?: string }) {
  const { isCommonSport, emptyImg, lm_emptyImg } = useEmptyImages();
  // Only a missing `text` brings the default words; an empty string is passed on as it is.
  return (
    <EmptyView
      img={isCommonSport ? lm_emptyImg : emptyImg}
      text={text ?? t('view.local.bettingRecord.noRelevantDataAreAvailable')}
      style={styles.clear}
    />
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', minHeight: 160 },
  clear: { backgroundColor: 'transparent' },
  picture: { flexGrow: 0, flexBasis: 'auto', backgroundColor: 'transparent' },
  button: {
    marginBottom: 16,
    paddingHorizontal: 32,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  buttonText: { fontSize: 14, color: BUTTON_INK },
});

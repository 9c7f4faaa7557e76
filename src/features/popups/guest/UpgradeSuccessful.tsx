/*
 * Shows the congratulation after an upgrade: a picture, a title and three lines of text above a
 * close button. The component keeps no state; the title bar's icon and the button both call
 * `onClose`, so the caller decides when the dialog goes. Only the text scrolls, which keeps the
 * button in view on low screens.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { lowerCorners } from '../popupLook';

/** Tells a former guest what a member has. */
export default function UpgradeSuccessful({ onClose }: { onClose: () => void }) {
  return (
    <AppModal
      header={t('view.local.tourist.successfulTitle')}
      closeIcon
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.panel}>
        <ScrollView
          style={styles.text}
          contentContainerStyle={styles.lines}
          showsVerticalScrollIndicator={false}
        >
          <Image source={require('@/images/tourist/upgraded.webp')} style={styles.head} />
          <Text style={styles.title}>{t('view.local.tourist.successfulSubTitle')}</Text>
          <Text style={styles.line}>{t('view.local.tourist.successfulContent')}</Text>
          <Text style={styles.line}>{t('view.local.tourist.successfulContent0')}</Text>
          <Text style={styles.line}>{t('view.local.tourist.successfulContent1')}</Text>
        </ScrollView>
        <DialogButton text={t('view.local.tourist.close')} onPress={onClose} style={styles.button} />
      </View>
    </AppModal>
  );
}

/**
 * Sizes are computed once, when the module loads. The component above may still use `styles`,
 * because it is rendered only after that.
 */
const { WIDTH_PERCENT } = UIMacro;

/**
 * `panel` may shrink once `box` reaches 92% of the height, and the text then scrolls. Shorter text
 * is centred, since `lines` grows to fill the space. Text and button share a width of 260 units so
 * that their edges line up.
 */
const styles = StyleSheet.create({
  box: { minHeight: 400 * WIDTH_PERCENT, maxHeight: '92%' },
  panel: {
    flexGrow: 1,
    flexShrink: 1,
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: 20 * WIDTH_PERCENT,
    backgroundColor: '#fff',
    ...lowerCorners,
  },
  text: { width: 260 * WIDTH_PERCENT },
  lines: { flexGrow: 1, justifyContent: 'center', gap: 6, paddingBottom: 12 },
  head: { width: 120, height: 84, alignSelf: 'center' },
  title: { fontSize: 18 * WIDTH_PERCENT, color: '#333' },
  line: { fontSize: 16 * WIDTH_PERCENT, lineHeight: 22 * WIDTH_PERCENT, color: '#333' },
  button: {
    width: 260 * WIDTH_PERCENT,
  },
});

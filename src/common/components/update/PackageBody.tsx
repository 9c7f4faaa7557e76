/*
 * Shows how far a script package has come, with one button below. Before it is finished the text
 * names the size and the button offers the update; afterwards the same button reads as a close.
 * Both presses run `onDownload`, so the caller's handler must suit either case.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { DialogButton } from '../modal/DialogButton';
import { sizeText } from './sizeText';
import type { UpdateDialogOptions } from './updateDialog';
import { updateStyles } from './updateLook';

interface Props extends Pick<UpdateDialogOptions, 'status' | 'totalBytes'> {
  onDownload: () => void;
}

/** A script package: it loads by itself and counts from the next start on. */
export function PackageBody({ status, totalBytes, onDownload }: Props) {
  // Any other status, or none, counts as not finished. A size of 1536 then reads "1.50KB", and a
  // missing one "--".
  const finished = status === 'finished';
  return (
    <View style={styles.body}>
      <View style={styles.middle}>
        <Text style={[updateStyles.text, styles.text, !finished && updateStyles.assist]}>
          {finished
            ? t('view.local.common.gameSourceNeedCodepushUpdated')
            : t('view.local.common.gameSourceNeedCodepushUpdate')(sizeText(totalBytes))}
        </Text>
      </View>
      <DialogButton
        text={finished ? t('view.local.lineDetection.close') : t('view.local.common.update')}
        onPress={onDownload}
        style={updateStyles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, padding: 20 },
  middle: { flex: 1, justifyContent: 'center' },
  text: { textAlign: 'center' },
});

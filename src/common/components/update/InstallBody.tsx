/*
 * Shows the release notes of an app update and, below them, the answers that the member has.
 * `buttonType` decides: "one" leaves only the download, "two" adds a refusal beside it, and
 * without either there are just the notes. The presses go straight to the callbacks, so whether
 * the dialog stays afterwards is up to the caller.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { DialogButton } from '../modal/DialogButton';
import type { UpdateDialogOptions } from './updateDialog';
import { updateStyles } from './updateLook';

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;

interface Props extends Pick<UpdateDialogOptions, 'content' | 'buttonType'> {
  onDownload: () => void;
  onSkip: () => void;
}

/** An app that the member installs anew. */
export function InstallBody({ content, buttonType, onDownload, onSkip }: Props) {
  return (
    <View style={styles.body}>
      <ScrollView style={styles.notes}>
        <Text style={updateStyles.text}>{content}</Text>
      </ScrollView>
      {buttonType === 'one' ? (
        <>
          <Text style={[updateStyles.hint, styles.hint]}>{t('view.local.common.gameSourceNeedUpdate')}</Text>
          <DialogButton
            text={t('view.local.common.downloadLatestVersion')}
            onPress={onDownload}
            style={updateStyles.button}
            textStyle={updateStyles.buttonText}
          />
        </>
      ) : null}
      {buttonType === 'two' ? (
        <>
          <Text style={[updateStyles.hint, styles.hint]}>{t('view.local.common.needReinstall')}</Text>
          <View style={styles.answers}>
            <DialogButton
              text={t('view.local.common.doNotUpdate')}
              onPress={onSkip}
              isRefusal
              style={[updateStyles.button, styles.half]}
              textStyle={updateStyles.buttonText}
            />
            <DialogButton
              text={t('view.local.common.updateImmediate')}
              onPress={onDownload}
              style={[updateStyles.button, styles.half]}
              textStyle={updateStyles.buttonText}
            />
          </View>
        </>
      ) : null}
    </View>
  );
}

/**
 * The notes scroll once they pass their greatest height, and `marginTop: 'auto'` pushes the hint
 * and the buttons to the bottom however short the notes are. `half` has to come after
 * `updateStyles.button` in the style lists, so that its 145 wins over the 255 of a single button.
 */
const styles = StyleSheet.create({
  body: { flex: 1, paddingVertical: 16 },
  notes: { maxHeight: 300 * HEIGHT_PERCENT, paddingHorizontal: 20 },
  hint: { marginTop: 'auto', paddingVertical: 12, paddingHorizontal: 20 },
  answers: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 10 * WIDTH_PERCENT },
  half: { width: 145 * WIDTH_PERCENT },
});

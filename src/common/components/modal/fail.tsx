/*
 * Shows an error with a picture, a title and a text above two buttons. Cancel and the back action
 * only remove the dialog, while the right button runs the caller's handler first. The remover
 * comes from openDialog and serves the buttons as well as the caller.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { DialogButton } from './DialogButton';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';

interface FailOptions {
  /**
   * Missing or empty, it gives way to the general failure text, both on screen and in the frame's
   * label.
   */
  title?: string;
  content?: string;
  /** Runs before the dialog goes. */
  onRightClick?: () => void;
  /**
   * An empty string also falls back to the default, unlike in alert.
   */
  rightText?: string;
}

/** Says what went wrong and offers a way on. The result takes it away. */
export function fail({ title, content, onRightClick, rightText }: FailOptions): () => void {
  return openDialog((remove) => (
    <ModalFrame label={title || t('view.local.common.operatedFail')} onBack={remove} innerStyle={styles.box}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={require('@/images/pop_up_error.webp')} style={styles.picture} />
        <Text style={styles.title}>{title || t('view.local.common.operatedFail')}</Text>
        <Text style={styles.text}>{content}</Text>
      </ScrollView>
      <View style={styles.answers}>
        <DialogButton text={t('view.local.common.cancel')} onPress={remove} fill="#767676" />
        <DialogButton
          text={rightText || t('view.local.common.confirm')}
          onPress={() => {
            try {
              onRightClick?.();
            } finally {
              // Runs even if the handler throws, so the dialog goes; the error itself still
              // travels on.
              remove();
            }
          }}
          fill={AppTheme.GRADIENT_END}
        />
      </View>
    </ModalFrame>
  ));
}

/**
 * The height is fixed, so a long text scrolls above the buttons instead of stretching the box.
 */
const styles = StyleSheet.create({
  box: { height: 294, backgroundColor: '#fff' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  picture: { width: 70, height: 70 },
  title: { marginTop: 16, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: '#333' },
  text: { marginTop: 8, fontSize: 14, textAlign: 'center', color: '#737373' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
});

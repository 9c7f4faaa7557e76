/*
 * Builds a question with one or two buttons on top of openDialog. The buttons and the back action
 * share one wrapper, which runs the handler, if there is one, and then removes the dialog. onGone
 * is handed to openDialog instead, so it also hears of a dialog that was cleared away without an
 * answer.
 */
import { ScrollView, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import type { DialogLevel } from '@/core/overlay/overlayHost';
import { DialogButton } from './DialogButton';
import { ModalFrame, type ModalProps } from './ModalFrame';
import { openDialog } from './openDialog';

export interface AlertOptions {
  /**
   * When this is no plain string, the content serves as the frame's label.
   */
  header?: ModalProps['header'];
  content?: string;
  /** Runs before the dialog goes. */
  onLeftClick?: () => void;
  onRightClick?: () => void;
  /**
   * The default text replaces only undefined; an empty string stays empty.
   */
  leftText?: string;
  rightText?: string;
  /** Has no effect. */
  isLinear?: unknown;
  contentStyle?: StyleProp<TextStyle>;
  buttonHeight?: number;
  /**
   * Raises the least height of the box, which is buttonHeight + 130 + this: 45 + 130 + 0 = 175 by
   * default.
   */
  addContentHeight?: number;
  /**
   * Leaves the right button alone in the middle and lets the back action run onRightClick, so
   * onLeftClick is then never called.
   */
  hideLeftButton?: boolean;
  /** The dialog has gone, answered or not. */
  onGone?: () => void;
  /** "lock": it was opened from the gesture lock. */
  level?: DialogLevel;
}

/**
 * Asks a question that only its buttons answer. The phone's back button and the Escape key refuse, or press a button that
 * stands alone. The result takes it away.
 */
export function alert({
  header,
  content,
  onLeftClick,
  onRightClick,
  leftText = t('view.local.common.cancel'),
  rightText = t('view.local.common.confirm'),
  contentStyle,
  buttonHeight = 45,
  addContentHeight = 0,
  hideLeftButton = false,
  onGone,
  level,
}: AlertOptions): () => void {
  const height = { height: buttonHeight };
  return openDialog(
    (remove) => {
      // Makes the press handler for one answer; without a handler the press just closes the
      // dialog.
      const answer = (handler?: () => void) => () => {
        try {
          handler?.();
        } finally {
          // In finally, so a handler that throws can't leave the question standing. The remover
          // takes only this dialog, and one that the handler opened stays.
          remove();
        }
      };
      return (
        <ModalFrame
          label={typeof header === 'string' ? header : content}
          animeType="shake"
          header={header}
          onBack={answer(hideLeftButton ? onRightClick : onLeftClick)}
          innerStyle={[styles.box, { minHeight: buttonHeight + 130 + addContentHeight }]}
        >
          <ScrollView contentContainerStyle={styles.content}>
            <Text style={[styles.text, contentStyle]}>{content}</Text>
          </ScrollView>
          <View style={[styles.answers, hideLeftButton && styles.single]}>
            {hideLeftButton ? null : (
              <DialogButton text={leftText} onPress={answer(onLeftClick)} isRefusal style={height} />
            )}
            <DialogButton
              text={rightText}
              onPress={answer(onRightClick)}
              isAlone={hideLeftButton}
              style={height}
            />
          </View>
        </ModalFrame>
      );
    },
    onGone,
    level,
  );
}

/**
 * The box stops at 80% of the height. Longer content scrolls, while the buttons sit outside the
 * scroll view and stay in sight.
 */
const styles = StyleSheet.create({
  box: { maxHeight: '80%', backgroundColor: '#fff' },
  content: { flexGrow: 1, justifyContent: 'center', padding: 16 },
  text: { fontSize: 16, textAlign: 'center', color: '#333' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
  single: { justifyContent: 'center' },
});

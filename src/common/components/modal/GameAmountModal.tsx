/*
 * Opens a dialog with a field for a sum of money and a button to confirm it. It is opened by a
 * plain call, and `openDialog` hands over the `remove` that takes it away, used both by the back
 * button and after a confirmed sum. The form keeps the typed text to itself; the caller gets a sum
 * only through `gameAmount`, once `plainAmount` has made one of the text.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { InputBox } from '../inputs/InputBox';
import { DialogButton } from './DialogButton';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';
import { plainAmount } from './plainAmount';

interface GameAmountOptions {
  /** What the field holds at first. */
  inputNumber?: string;
  /** Told the sum in plain digits, or 0 when there is none. */
  gameAmount: (amount: string | 0) => void;
  /**
   * Used as it is, while the box's height is multiplied by `HEIGHT_PERCENT`; 45 when left out.
   */
  buttonHeight?: number;
  /** The dialog has gone, answered or not. */
  onGone?: () => void;
}

/** Asks how much money to take along into a game. */
export function GameAmountModal(options: GameAmountOptions): void {
  // The frame has neither close icon nor closing mask here, so without `onBack` the phone's back
  // button would do nothing. Leaving that way never calls `gameAmount`.
  openDialog(
    (remove) => (
      <ModalFrame
        header={t('view.local.enterGame.gameAmountTip.title')}
        onBack={remove}
        innerStyle={styles.box}
      >
        <AmountForm {...options} remove={remove} />
      </ModalFrame>
    ),
    options.onGone,
  );
}

function AmountForm({
  inputNumber = '',
  gameAmount,
  buttonHeight = 45,
  remove,
}: GameAmountOptions & { remove: () => void }) {
  // `inputNumber` counts only at the first drawing; from then on the field follows what is typed.
  const [typed, setTyped] = useState(inputNumber);
  const confirm = () => {
    const amount = plainAmount(typed);
    // Compared with undefined, since 0 is an answer too and has to reach the caller. After a
    // refusal the dialog stays open with the text still in it.
    if (amount === undefined) {
      AppToast.error(t('view.local.deposit.depositCenterContainer.enterCorrectAmountFormat'));
      return;
    }
    // The caller is told before the dialog goes; if `gameAmount` throws, `remove` isn't reached
    // and the dialog stays.
    gameAmount(amount);
    remove();
  };
  return (
    <>
      <View style={styles.middle}>
        <InputBox
          label={t('view.local.enterGame.gameAmountTip.subTitle')}
          value={typed}
          onChange={setTyped}
          placeholder={t('view.local.enterGame.gameAmountTip.amountPlaceholder')}
          placeholderTextColor="#767676"
          keyboardType="numeric"
          autoComplete="off"
          onSubmitEditing={confirm}
          textInputMultiline={false}
          transparent
          containerStyle={styles.row}
          labelStyle={styles.label}
          itemStyle={styles.field}
        />
      </View>
      <View style={styles.foot}>
        <DialogButton
          text={t('view.local.common.confirm')}
          onPress={confirm}
          isAlone
          style={{ height: buttonHeight }}
        />
      </View>
    </>
  );
}

/**
 * `ModalFrame` lays `box` over both the frame and its body, but resets the body's height, so the
 * 210 includes the header.
 */
const styles = StyleSheet.create({
  box: { height: 210 * UIMacro.HEIGHT_PERCENT, overflow: 'hidden', backgroundColor: '#fff' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 14 },
  row: { height: 35, marginTop: 10, borderBottomWidth: 1, borderBottomColor: AppTheme.LINE_COLOR },
  // The box is white in every theme.
  label: { flexShrink: 0, paddingRight: 8, fontSize: 15, color: '#333' },
  field: { minWidth: 0, fontSize: 14 * Math.min(UIMacro.WIDTH_PERCENT, 1), color: '#333' },
  foot: { alignItems: 'center', padding: 10 },
});

import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { answerStyles, DialogButton } from './DialogButton';
import { ModalFrame } from './ModalFrame';
import { openDialog } from './openDialog';
import { plainAmount } from './plainAmount';

interface GameAmountOptions {
  /** What the field holds at first. */
  inputNumber?: string;
  /** Told the sum as typed, or 0 when there is none. */
  gameAmount: (amount: string | 0) => void;
  buttonHeight?: number;
}

/** Asks how much money to take along into a game. */
export function GameAmountModal(options: GameAmountOptions): void {
  openDialog((remove) => (
    <ModalFrame header={t('view.local.enterGame.gameAmountTip.title')} innerStyle={styles.box}>
      <AmountForm {...options} remove={remove} />
    </ModalFrame>
  ));
}

function AmountForm({
  inputNumber = '',
  gameAmount,
  buttonHeight = 45,
  remove,
}: GameAmountOptions & { remove: () => void }) {
  const [typed, setTyped] = useState(inputNumber);
  const confirm = () => {
    const amount = plainAmount(typed);
    if (amount === undefined) {
      AppToast.error(t('view.local.enterGame.gameAmountTip.amountPlaceholder'));
      return;
    }
    remove();
    gameAmount(amount);
  };
  return (
    <>
      <View style={styles.row}>
        <Text style={styles.label}>{t('view.local.enterGame.gameAmountTip.subTitle')}</Text>
        <TextInput
          style={styles.field}
          value={typed}
          onChangeText={setTyped}
          placeholder={t('view.local.enterGame.gameAmountTip.amountPlaceholder')}
          placeholderTextColor="#767676"
          keyboardType="numeric"
        />
      </View>
      <View style={styles.foot}>
        <DialogButton
          text={t('view.local.common.confirm')}
          onPress={confirm}
          style={[answerStyles.right, answerStyles.alone, { height: buttonHeight }]}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: { height: 210 * UIMacro.HEIGHT_PERCENT, overflow: 'hidden', backgroundColor: '#fff' },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', padding: 14 },
  label: { paddingRight: 8, fontSize: 15, color: '#333' },
  field: {
    flex: 1,
    height: 35,
    padding: 0,
    fontSize: 15,
    textAlign: 'right',
    color: '#333',
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.LINE_COLOR,
  },
  foot: { alignItems: 'center', padding: 10 },
});

/*
 * Tells the member that the balance is below the least withdrawal, and offers two ways out: the
 * funds page and the deposit page. Each way depends on the look: with `ALONESAVING` the page is
 * pushed as a screen of its own, otherwise the money tab is opened at page 1 for funds or page 0
 * for deposits. Either answer closes the dialog before it leads on.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { useLanguage } from '@/core/i18n/useLanguage';
import { navigation } from '@/core/navigation/navigation';
import { openSaving } from '@/core/navigation/openSaving';
import type { SavingParams } from '@/core/navigation/openTab';
import { AppTheme } from '@/theme/AppTheme';

interface Props {
  /**
   * Put into the text as it comes, without being formatted here.
   */
  minimum: Amount;
  onClose: () => void;
}

/** Some looks have the money pages outside their tab. */
function openAlone(page: 'funds' | 'depositPage', params: SavingParams): void {
  // Sent before the push, with the same numbers the tab uses. `WithdrawalForm` listens for this
  // event and clears its amount and chosen way, so going off this way empties the form.
  appEvents.emit('savingtab', page === 'funds' ? 1 : 0);
  navigation.push(page, { isHeader: true, ...params });
}

/**
 * The title and the back button are passed just for the page that stands alone.
 */
function openFunds(): void {
  if (AppTheme.ALONESAVING) {
    openAlone('funds', { backButton: true, saving: 1, title: t('view.local.home.fund') });
  } else openSaving({ page: 1 });
}

/**
 * Alone, the page also needs 'saving' announced as the tab of the app, before the page's own event
 * and the push.
 */
function openDeposit(): void {
  if (AppTheme.ALONESAVING) {
    appEvents.emit('appTabbar', 'saving');
    openAlone('depositPage', { title: t('view.local.home.deposit') });
  } else openSaving({ page: 0 });
}

/** The balance is below the least withdrawal: says where more could come from. */
export default function ModalTooSmall({ minimum, onClose }: Props) {
  const language = useLanguage();
  const least = t('view.local.deposit.withdrawal.modalNotEnoughMoney.miniWithdrawal')(minimum);
  const remedy = t('view.local.deposit.withdrawal.modalNotEnoughMoney.withdrawLimitedTips');
  // In Thai the two make one sentence, the other way round.
  const lines = language === 'th-TH' ? [`${remedy}${least}`] : [least, remedy];
  // Makes a press handler out of a way to go. `onClose` runs first, so the dialog isn't left
  // standing over the page that opens.
  const answer = (open: () => void) => () => {
    onClose();
    open();
  };
  return (
    <AppModal
      header={t('view.local.deposit.withdrawal.modalNotEnoughMoney.warmPrompt')}
      closeIcon
      onClose={onClose}
      innerStyle={styles.box}
    >
      <View style={styles.texts}>
        {lines.map((line) => (
          <Text key={line} style={styles.text}>
            {line}
          </Text>
        ))}
      </View>
      <View style={styles.answers}>
        <DialogButton
          text={t('view.local.deposit.withdrawal.modalNotEnoughMoney.onKeyRecovery')}
          onPress={answer(openFunds)}
          isRefusal
        />
        <DialogButton
          text={t('view.local.deposit.withdrawal.modalNotEnoughMoney.goDeposit')}
          onPress={answer(openDeposit)}
        />
      </View>
    </AppModal>
  );
}

/**
 * White with dark text whatever the theme, so the two colours have to be changed together.
 */
const styles = StyleSheet.create({
  box: { backgroundColor: '#fff' },
  texts: { minHeight: 110, justifyContent: 'center', gap: 8, padding: 16 },
  text: { fontSize: 16, lineHeight: 23, textAlign: 'center', color: '#333' },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
});

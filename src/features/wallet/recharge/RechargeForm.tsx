import { Keyboard, StyleSheet, View } from 'react-native';
import { FirstUse } from '@/common/components/FirstUse';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { moneySettings } from '@/common/tools/moneySettings';
import { openOutside } from '@/common/tools/openOutside';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import type { DepositState } from '@/store/slices/depositReducer';
import { useDepositController } from '../deposit/DepositContext';
import { termsOf, type WalletType } from './depositTerms';
import { MethodForm } from './MethodForm';
import { onSubmit } from './onSubmit';
import { useDepositEntry } from './useDepositEntry';
import { usePayment } from './usePayment';

/** Channel, method and limits come from the store, so that they always belong together. */
export interface RechargeFormProps {
  walletType: WalletType;
  /** The page is one of the tabs of a live room. */
  isTabBar?: boolean;
  /** Leaves more room under the button. */
  isCustomVip?: boolean;
  /** The site takes deposits only from members with a bound bank card. */
  forceBindBankcard?: boolean;
  /** Asks for that card. */
  openBindBankTip: () => void;
}

const loadDialogs = () => import('./PaymentDialogs');

/** The amount of a deposit, and the way on: to the payment page, or to the account that the member pays to. */
export default function RechargeForm({
  walletType,
  isTabBar = false,
  isCustomVip = false,
  forceBindBankcard = false,
  openBindBankTip,
}: RechargeFormProps) {
  const { depositReducer: deposit, user, helper, history, round } = useDepositController();
  const { depositChannelItem: channel, depositMethodItem: method } = deposit;
  const terms = termsOf(deposit, walletType, user);
  const { entry, change, clear } = useDepositEntry(round, method.value);
  const { dialogs, ask } = usePayment(walletType, clear);
  const isFast = channel.code === 'isFastRecharge';

  const openFastRecharge = ({ fastUrl = '', name = '', switchValue }: DepositState['depositChannelItem']) => {
    if (switchValue) history.push('rechargeCenter', { code: fastUrl });
    else void openOutside(fastUrl, { content: name, failure: t('view.local.deposit.audit.openFailure') });
  };

  /** Whether a bank card has to be bound first; the member has been asked to. */
  const lacksCard = () => {
    if (channel.code === 'colcashy') {
      if (!helper.lacksCard()) return false;
      helper.modalHelper('bankcard', () => history.push('bindBankCard'));
      return true;
    }
    if (!forceBindBankcard || user.bankCards[0]?.bankCardInfo) return false;
    openBindBankTip();
    return true;
  };

  const submit = async () => {
    Keyboard.dismiss();
    if (!isFast && lacksCard()) return;
    const latest = await helper.latest();
    if (!latest) return;
    if (isFast) return openFastRecharge(latest.depositChannelItem);
    void playMusic();
    const bank = latest.depositMethodData.arrayList?.find(({ value }) => value === entry.selectBankName);
    const filled = { ...entry, selectBankName: bank?.value ?? '' };
    const terms = termsOf(latest, walletType, user);
    const next = onSubmit(filled, terms, moneySettings().currencyCode, isTabBar);
    if (next.kind === 'fault') AppToast.error(next.message, 2);
    else if (next.kind === 'detail') history.push('depositDetail', next.params);
    else void ask({ deposit: latest, terms, entry: filled, money: next.money });
  };

  return (
    <>
      {/* An agent is paid in person. */}
      {isFast || method.value ? (
        <View style={[styles.form, isCustomVip && styles.vip]}>
          {isFast ? null : <MethodForm deposit={deposit} terms={terms} entry={entry} onChange={change} />}
          {terms.isByAddress ? null : (
            <SubmitButton
              text={t(`view.local.deposit.deposit.${isFast ? 'enterFastChargingCenter' : 'submit'}`)}
              onPress={() => void submit()}
              style={styles.button}
            />
          )}
        </View>
      ) : null}
      {dialogs ? <FirstUse load={loadDialogs} props={dialogs} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12, paddingHorizontal: 15, paddingTop: 12, paddingBottom: 24 },
  vip: { paddingBottom: 84 },
  button: { marginTop: 12 },
});

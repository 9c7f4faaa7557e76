/*
 * Puts together the page on which a member pays by hand: the account, its picture code, the
 * method's instructions and the payer's form. The deposit state comes from the store and the sum
 * from the route's parameters. `useAccountChange` watches the account that is shown, and its
 * result goes two ways: to the notice above the content and to the form, which passes it on to the
 * confirmation.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { TitledPage } from '@/common/components/TitledPage';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { joined } from '@/common/tools/joined';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { AccountChanged } from '../deposit/AccountChanged';
import { useAccountChange } from '../deposit/useAccountChange';
import { OrderRow } from '../order/OrderRow';
import { isAtBank } from '../payment/depositDetailTools';
import { isDigitalCurrency } from '../recharge/depositTerms';
import { DepositDetailsContainer } from '../walletContainers';
import { AccountSection } from './AccountSection';
import { PayerForm } from './PayerForm';
import { QrCodeCard } from './QrCodeCard';

/** The second step of a deposit that is paid by hand: where to, and from whom. */
function DepositDetail({ store }: ScreenProps<typeof DepositDetailsContainer>) {
  const { depositReducer: deposit, history } = store;
  const { depositChannelItem: channel, depositMethodItem: method, depositMethodData } = deposit;
  // The initialiser runs on the first render only, so the sum stays as it was when the page
  // opened, even if the history moves on.
  const [params] = useState(() => {
    const { amount = '', digiccyBalance = 0, ...rest } = paramsOf(history, 'depositDetail');
    return { amount, digiccyBalance, ...rest };
  });
  // `PayerForm` gets `params` without this default and sets the same one itself. The two must
  // agree, or the account would be checked for one wallet and the deposit placed for another.
  const { walletType = 'gameWallet' } = params;
  const { getDepositOriginChannel } = store;
  const hasChanged = useAccountChange({ deposit, method, walletType, getDepositOriginChannel });
  // Who saves the code's picture is not to be held up by the question.
  useEffect(() => void requestReadPermission(), []);

  // Coins with `hide` set show no picture even if the method has one; with other channels `hide`
  // has no say in this.
  const hasCode = method.qrCodeUrl && !(isDigitalCurrency(deposit) && depositMethodData.hide);
  // A bank transfer is titled with the channel's name, anything else with the method's name and
  // the word for paying.
  const title = isAtBank(channel.code)
    ? channel.name
    : joined(method.customBankName ?? '', t('view.local.deposit.depositCenterDetailContainer.pay'));
  // The notice stands outside the scroll view, so it doesn't scroll away with the content.
  return (
    <TitledPage title={title ?? ''}>
      {hasChanged ? <AccountChanged /> : null}
      <KeyboardScrollView contentContainerStyle={styles.content}>
        <AccountSection deposit={deposit} />
        {hasCode ? <QrCodeCard method={method} /> : null}
        {method.process ? (
          <ShadowBoxView style={formStyles.card}>
            <OrderRow title={method.processName ?? ''} value={method.process} lines={0} hideLine />
          </ShadowBoxView>
        ) : null}
        <PayerForm store={store} params={params} hasChanged={hasChanged} />
      </KeyboardScrollView>
    </TitledPage>
  );
}

/**
 * The container supplies `store`, and the type of the page's props is derived from it.
 */
export default DepositDetailsContainer(DepositDetail);

const styles = StyleSheet.create({ content: { gap: 12, padding: 15, paddingBottom: 40 } });

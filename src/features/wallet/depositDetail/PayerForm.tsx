/*
 * Collects the payer's details and places the deposit in two steps. Submitting checks the form,
 * asks the site for its discounts and builds a quote with the lines to show and the request to
 * send. Once `state` holds a quote, the confirmation opens over the page, and confirming sends the
 * request from that quote. `useMoneyOrder` holds the quote and runs both steps, so `order.ask` has
 * to succeed before `order.send` has anything to send.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import type { PayerFieldName } from '@/api/deposit';
import { FirstUse } from '@/common/components/FirstUse';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useForm } from '@/common/components/form/useForm';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { digiccyFormatMoney, formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import type { DepositDetailParams } from '@/core/navigation/routes';
import { playMusic } from '@/core/sound/playSound';
import { OrderRow } from '../order/OrderRow';
import { useMoneyOrder } from '../order/useMoneyOrder';
import { leavePayerForm } from '../payment/afterDeposit';
import { type PayerForm as Filled, isAtBank, validateForm } from '../payment/depositDetailTools';
import { depositPlaced } from '../payment/depositPlaced';
import { confirmationOf, type DepositQuote } from '../payment/depositQuote';
import { getDiscountsFn } from '../payment/getDiscountsFn';
import { coinLines, diamondText, moneyLines } from '../payment/orderLines';
import { isDigitalCurrency } from '../recharge/depositTerms';
import type { DepositDetailsContainer } from '../walletContainers';
import { boundPayer, openFields, payerFields } from './payerFields';
import { depositRequest, diamondsOf, moneyOf, quoteRequest } from './payerRequests';

interface Props {
  store: ScreenProps<typeof DepositDetailsContainer>['store'];
  params: DepositDetailParams;
  /** The account above takes no more money. The confirmation covers that page and names the account, too. */
  hasChanged: boolean;
}

/**
 * The import runs when this function is called, and it is handed over only once there is a quote.
 * Outside the component it stays the same function on each render.
 */
const loadPopView = () => import('../payment/PopView');

/** What the site wants to know of whoever pays, and the deposit itself. */
export function PayerForm({ store, params, hasChanged }: Props) {
  const { depositReducer: deposit, history } = store;
  const { depositChannelItem, depositMethodItem: method, depositMethodData: methods } = deposit;
  const { walletType = 'gameWallet', diamondRate = 1, isTabBar = false, amount } = params;
  const isCoin = isDigitalCurrency(deposit);
  // Starts with what the site knows of the payer. Values the member can't change are thus in the
  // form and go out with the rest.
  const form = useForm(payerFields(deposit), boundPayer(deposit));
  const [state, order] = useMoneyOrder<DepositQuote>();
  const [step] = useState(createStep);
  // Takes `walletType` with its default, but `diamondRate` as the route gave it: the default of 1
  // above serves the lines for coins alone.
  const sum = { ...params, walletType, deposit };
  // `diamonds` is undefined where the deposit isn't credited in diamonds, and the rows below
  // choose their label and value by that.
  const [money, diamonds] = [moneyOf(sum), diamondsOf(sum)];

  const submit = () => {
    Keyboard.dismiss();
    void playMusic();
    // Fields left empty are dropped, so they are missing from the check and the request instead of
    // being there as empty texts.
    const filled = Object.entries(form.values).filter(([, value]) => value);
    const payment = { ...sum, form: Object.fromEntries(filled) as Filled };
    // Judges the open fields only. A bound value, which the member has no way to correct, can't
    // stop the deposit here.
    if (!validateForm(payment.form, openFields(deposit), depositChannelItem.code)) return;
    void order.ask(async () => {
      // The discounts are asked for with the same `payment` that the request is built from, so
      // both speak of the same sum.
      const discounts = await getDiscountsFn(step, () => store.getDiscounts(quoteRequest(payment)));
      // Without discounts there is no quote, and so nothing to confirm.
      if (!discounts) return undefined;
      // Shared by both kinds of lines. Coins need the amount of coins, the rate and the form on
      // top of this.
      const lines = { ...discounts, method, money, diamonds };
      return {
        ...discounts,
        // The site gives no offers for coins that are sent by hand.
        ...(isCoin && { activityArray: [], activityId: '' }),
        cards: isCoin
          ? coinLines({ ...lines, methods, coins: amount, diamondRate, form: payment.form })
          : moneyLines({ ...lines, isCoin }),
        request: depositRequest(payment),
      };
    });
  };

  // Runs when the member agrees in the confirmation. The request was fixed when the quote was
  // made, so later typing in the form doesn't alter what is sent.
  const confirm = async () => {
    void playMusic();
    // Bank transfers have a call of their own; all other channels that come here, coins among
    // them, share the second.
    const pay = isAtBank(depositChannelItem.code)
      ? store.getDepositOriginCompanyPay
      : store.getDepositOriginElectronicPay;
    // Stops if the order didn't go through: nothing is marked as placed and the member stays on
    // the page.
    if (!(await order.send(({ request, activityId }) => pay({ ...request, activityId })))) return;
    // Comes before the check of the focus, so it happens for a placed deposit even if the member
    // has left.
    await depositPlaced(walletType);
    // Whoever has gone elsewhere meanwhile stays there.
    if (history.isFocused()) await leavePayerForm(walletType, isTabBar);
  };

  // Coins take two rows, what is sent and what is credited: 0.07 coins worth 0.50, say. Other
  // deposits take one. The last of these rows drops its line when no fields follow.
  return (
    <View>
      <ShadowBoxView style={formStyles.card}>
        {isCoin ? (
          <>
            <OrderRow title={t('view.local.deposit.deposit.depositDetail.depositAmount')} value={amount} />
            <OrderRow
              title={t(
                diamonds === undefined
                  ? 'view.local.deposit.deposit.depositDetail.accountAmount'
                  : 'view.local.deposit.deposit.diamondAmount',
              )}
              value={diamonds === undefined ? digiccyFormatMoney(money) : diamondText(diamonds)}
              hasDiamond={diamonds !== undefined}
              isMain
              hideLine={!form.fields.length}
            />
          </>
        ) : (
          // Whoever transfers another sum waits for somebody to find it.
          <OrderRow
            title={t('view.local.deposit.deposit.value')}
            value={formatMoney(money)}
            isMain
            hideLine={!form.fields.length}
          />
        )}
        <FormRows<PayerFieldName> form={form} />
      </ShadowBoxView>
      <SubmitButton text={t('view.local.deposit.deposit.submit')} onPress={submit} style={styles.button} />
      {'quote' in state ? (
        <FirstUse
          load={loadPopView}
          props={{
            ...confirmationOf(state.quote, order),
            walletType,
            hasChanged,
            // `confirm` is async and nobody waits for it here, so its promise is dropped on
            // purpose.
            onDepositChange: () => void confirm(),
          }}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 24 } });

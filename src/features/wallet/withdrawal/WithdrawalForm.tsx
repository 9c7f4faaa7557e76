/*
 * Gathers what a withdrawal needs: the way and account, the amount and, for Pix, the key. A press
 * on the button checks the amount, has the helper fetch a quote through `useMoneyOrder`, and the
 * quote opens the confirmation, from which the withdrawal is sent. The amount is kept here, the
 * chosen way in the helper, and the Pix fields in `usePixForm`, so `reset` has to clear all three.
 * The second dialog, for too small a balance, is opened and closed by `isTooSmall` in the helper's
 * view.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { FirstUse } from '@/common/components/FirstUse';
import { FormRows } from '@/common/components/form/FormRows';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import type { ScreenProps } from '@/containers/createContainer';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { useMoneyOrder } from '../order/useMoneyOrder';
import type { WithdrawalContainer } from '../walletContainers';
import { AmountField } from './AmountField';
import { isBelowMinimum } from './amountRules';
import { accountOf } from './payoutAccounts';
import { SendButton } from './SendButton';
import { ServiceLine } from './ServiceLine';
import { submitWithdrawFn } from './submitWithdrawFn';
import { usePixForm } from './usePixForm';
import { WithdrawalAccountTabs } from './WithdrawalAccountTabs';
import type { WithdrawalHelper, WithdrawalQuote, WithdrawalView } from './WithdrawalHelper';
import { look } from './withdrawalLook';

interface Props {
  store: ScreenProps<typeof WithdrawalContainer>['store'];
  helper: WithdrawalHelper;
  view: WithdrawalView;
}

/**
 * Imported when called, so the dialogs aren't loaded along with the form. Both loaders stand
 * outside the component and so stay the same functions at each drawing.
 */
const loadConfirmation = () => import('./WithdrawalModal');
const loadTooSmall = () => import('./ModalTooSmall');

/** How much to pay out and to where, up to the dialogs in which the member confirms it. */
export function WithdrawalForm({ store, helper, view }: Props) {
  const { limits, isFreeing, isMoneyComing, isTooSmall } = view;
  const { entry } = helper;
  // Undefined both when there is no way yet and when nothing is bound for it.
  const account = entry && accountOf(entry, store);
  const pix = usePixForm(entry, account);
  const [amount, setAmount] = useState('');
  // `state` has a `quote` once one has been given; that alone decides whether the confirmation
  // shows.
  const [state, order] = useMoneyOrder<WithdrawalQuote>();

  // Runs when 'savingtab' is announced and after a withdrawal has gone through. Anything new the
  // member can fill in has to be cleared here as well.
  const reset = () => {
    helper.change({ way: undefined, isTooSmall: false });
    setAmount('');
    pix.reset();
  };
  // The listeners below are set up once; through an effect event they still reach the store,
  // helper and Pix form of the latest drawing.
  const resetNow = useEffectEvent(reset);
  const showFirst = useEffectEvent(() => {
    if (store.IsWithdrawIntegration) helper.change({ way: undefined });
  });
  // Needs no dependencies, as both handlers are effect events. Listening anew at each drawing
  // would gain nothing.
  useEffect(() => {
    const stops = [
      appEvents.on('savingtab', () => resetNow()),
      // Where one account serves for all, it is the first.
      appEvents.on('bindSucc', () => showFirst()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  // False while the limits are unknown, so missing limits don't take the dialog away. With a least
  // withdrawal of 100, a balance that rises from 80 to 150 turns it true, and the effect below
  // closes the dialog.
  const isEnough = limits !== undefined && !isBelowMinimum(store.walletBalance, limits);
  useEffect(() => {
    // Money has come while the member was being told where to get some.
    if (isTooSmall && isEnough) helper.change({ isTooSmall: false });
  }, [isTooSmall, isEnough, helper]);

  // Stops at the first thing missing: a blank amount gives a message, and Pix fields that can't be
  // read end it without asking for a quote.
  const apply = () => {
    // Trimmed for the test alone; the helper gets the amount as it was typed.
    if (!amount.trim()) {
      AppToast.error(t('view.local.deposit.withdrawalCenterContainer.enterWithdrawals'));
      return;
    }
    // Other ways than Pix have no key and give an empty object, which counts as true and so passes
    // the test below.
    const key = entry?.code === 'pix' ? pix.read() : {};
    if (key) void order.ask(() => helper.getWithdrawalFeeFn(amount, key));
  };

  // While money is coming in, the balance is withheld from the amount field, which disables its
  // button for the most, and the send button is disabled too. The Pix fields follow the form:
  // without fields there is no card, and the warning stands above them only until an account is
  // bound.
  return (
    <>
      <ShadowBoxView style={look.card}>
        {entry ? <WithdrawalAccountTabs store={store} helper={helper} current={entry} /> : null}
        <AmountField
          value={amount}
          onChange={setAmount}
          limits={limits}
          walletBalance={isMoneyComing ? undefined : store.walletBalance}
        />
      </ShadowBoxView>
      {pix.form.fields.length ? (
        <ShadowBoxView style={look.card}>
          {account ? null : (
            <Text style={styles.warning}>{t('view.local.deposit.bindBank.formList.submitTip')}</Text>
          )}
          <FormRows form={pix.form} />
        </ShadowBoxView>
      ) : null}
      <ServiceLine />
      <View>
        <SendButton
          text={t('view.local.deposit.withdrawal.WithdrawalCenter.applySubmit')}
          onPress={apply}
          disabled={isFreeing || isMoneyComing}
        />
        <AppPressable style={styles.audit} onPress={() => store.history.push('audit')}>
          <Text style={styles.auditText}>
            {t('view.local.deposit.withdrawal.WithdrawalCenter.viewAudit')}
          </Text>
        </AppPressable>
      </View>
      {isTooSmall && limits ? (
        <FirstUse
          load={loadTooSmall}
          props={{
            minimum: limits.withdrawMinNum ?? '',
            onClose: () => helper.change({ isTooSmall: false }),
          }}
        />
      ) : null}
      {'quote' in state ? (
        <FirstUse
          load={loadConfirmation}
          props={{
            quote: state.quote,
            isFreeing,
            // Closing the confirmation goes through the order, not through a state of this form,
            // and leaves the amount and the way as they were for another try.
            onClose: () => order.amend(),
            // The form is cleared only if `submitWithdrawFn` answers that it went through. After a
            // refusal all that was filled in stays, and the dialog learns of it through
            // `onRefused`.
            submit: async (secrets, onRefused) => {
              const submit = store.setSubmitWithdraw;
              if (await submitWithdrawFn({ order, helper, submit }, secrets, onRefused)) reset();
            },
          }}
        />
      ) : null}
    </>
  );
}

/**
 * Read by `styles` while the module loads, so it can't be moved below it.
 */
const ACCENT = onPage(AppTheme.WALLET_MONEY_FONT_COLOR);

/**
 * The radius falls back to 4 only where the theme sets none; a radius of 0 is kept, and gives
 * square corners.
 */
const styles = StyleSheet.create({
  warning: { paddingTop: 12, fontSize: 12, lineHeight: 17, color: onPage(AppTheme.WARNING_FONT_COLOR) },
  audit: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 12,
    borderWidth: 1,
    borderColor: ACCENT,
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
  },
  auditText: { fontSize: 16, textAlign: 'center', color: ACCENT },
});

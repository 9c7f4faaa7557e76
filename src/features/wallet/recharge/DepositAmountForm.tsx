/*
 * Draws the card in which the amount of a deposit is entered. The entry belongs to the caller: an
 * edit leaves through onChange as a few changed fields and comes back in the entry prop, while the
 * card itself remembers only whether the tip is open. The terms decide the title of the amount and
 * whether the add-on button, the code row and the bank row appear. Below them stand the rows of
 * worthOf, worked out anew from the entry on each render, so they follow the typing without state
 * of their own.
 */
import { type ComponentProps, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ChosenText, styles as choiceStyles } from '@/common/components/form/ChosenText';
import { formStyles } from '@/common/components/form/FormPage';
import { formText, PLACEHOLDER } from '@/common/components/form/formText';
import { AppPicker } from '@/common/components/pickers/AppPicker';
import { PickerTouchItem } from '@/common/components/pickers/PickerTouchItem';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { digiccyFormatMoney } from '@/common/tools/formatMoney';
import { formatNum } from '@/common/tools/formatNum';
import { moneySettings } from '@/common/tools/moneySettings';
import { accMul } from '@/common/tools/products';
import { readAmount } from '@/common/tools/readAmount';
import { t } from '@/core/i18n/i18n';
import type { MethodChoice } from '@/store/slices/depositReducer';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';
import { limitsText } from '../order/limitsText';
import { OrderRow } from '../order/OrderRow';
import { diamondText } from '../payment/orderLines';
import { AuthorizationTip } from './AuthorizationTip';
import { amountText, drawAddOn } from './amountText';
import { DepositFormRow } from './DepositFormRow';
import { decimalPlaces } from './decimalPlaces';
import type { DepositTerms } from './depositTerms';
import { moneyOf } from './onSubmit';
import type { DepositEntry } from './validateAmount';

interface Props {
  entry: DepositEntry;
  terms: DepositTerms;
  /**
   * Partial, so its fields can be missing: an absent supportInputAmount counts as no typing, and
   * an absent bankCode leaves worthOf without a coin name.
   */
  method: Partial<MethodChoice>;
  /** The banks to pay from, with online banking. */
  banks: readonly MethodChoice[];
  /**
   * Gets only the fields that changed, so the caller has to merge them into the entry and not
   * replace it.
   */
  onChange: (part: Partial<DepositEntry>) => void;
}

/**
 * The names are listed one by one so that a misspelt key fails to compile.
 */
const text = <
  Name extends
    | 'digiccy'
    | 'value'
    | 'amountInputPlaceholder'
    | 'authorizationCode'
    | 'authorizationPlaceholder'
    | 'paymentBank'
    | 'selectPaymentBank'
    | 'pickerPaymentBank'
    | 'diamondAmount'
    | 'accountAmount',
>(
  name: Name,
) => t(`view.local.deposit.deposit.${name}`);

/** The amount, and whatever else the chosen method needs to know with it. */
export function DepositAmountForm({ entry, terms, method, banks, onChange }: Props) {
  // The tip is mounted only while this is true, so it starts afresh each time it is opened.
  const [isTipOpen, setTipOpen] = useState(false);
  const { typedMoney, inputMoney, randomNum, selectBankName, authorizationCode } = entry;
  const { inCoins, inDiamonds } = terms;
  // When false, the amount row gets a text as its child, which DepositFormRow draws in place of
  // the input. When true, the child is undefined and the row falls back to its own input.
  const canType = Boolean(method.supportInputAmount);
  // Undefined while no bank is chosen, and also when the chosen value is not in the current list;
  // the picker then shows its placeholder and not a stale name.
  const bank = banks.find(({ value }) => value === selectBankName)?.label;
  return (
    <ShadowBoxView style={formStyles.card}>
      <DepositFormRow
        title={inCoins ? text('digiccy') : inDiamonds ? '存款钻石' : text('value')}
        value={typedMoney}
        placeholder={
          limitsText(terms.least, terms.most) || t('view.local.deposit.depositCenterContainer.enter')
        }
        onChangeText={(text) => {
          const typed = amountText(text);
          // Both fields go out in one change so that they cannot drift apart: the input shows
          // typedMoney with its separators, while worthOf and the quick amounts work with
          // inputMoney. A text that readAmount makes nothing of gives '', which counts as no
          // amount.
          onChange({ typedMoney: typed, inputMoney: readAmount(typed, terms.isCoin) ?? '' });
        }}
        inputMode="decimal"
        returnKeyType="done"
        maxLength={20}
        isFirst
        button={
          terms.hasAddOn ? (
            <AppPressable style={styles.addOn} onPress={() => onChange({ randomNum: drawAddOn() })}>
              <Text style={styles.addOnText}>{randomNum}</Text>
            </AppPressable>
          ) : null
        }
      >
        {canType ? undefined : (
          <Text style={[styles.picked, !inputMoney && styles.unpicked]}>
            {inputMoney || text('amountInputPlaceholder')}
          </Text>
        )}
      </DepositFormRow>
      {terms.needsCode ? (
        <DepositFormRow
          title={text('authorizationCode')}
          value={authorizationCode}
          placeholder={text('authorizationPlaceholder')}
          onChangeText={(typed) => onChange({ authorizationCode: typed.replace(/\s/g, '') })}
          inputMode="numeric"
          button={
            <AppPressable
              style={styles.help}
              aria-label={t('view.local.deposit.deposit.authorizationTipTitle')}
              onPress={() => {
                // The keyboard goes first, as it would otherwise stay up over part of the screen
                // while the tip is read.
                Keyboard.dismiss();
                setTipOpen(true);
              }}
            >
              <Text style={styles.helpText}>?</Text>
            </AppPressable>
          }
        />
      ) : null}
      {terms.needsBank ? (
        <DepositFormRow title={text('paymentBank')}>
          <AppPicker
            data={banks.map(({ value, label = '' }) => ({ value, label }))}
            value={[selectBankName]}
            title={text('pickerPaymentBank')}
            onVisibleChange={(isOpen) => isOpen && Keyboard.dismiss()}
            onOk={([chosen]) => onChange({ selectBankName: chosen })}
          >
            <PickerTouchItem
              style={choiceStyles.opener}
              label={text('paymentBank')}
              value={bank ?? text('selectPaymentBank')}
            >
              <ChosenText text={bank} placeholder={text('selectPaymentBank')} isFixed={false} />
            </PickerTouchItem>
          </AppPicker>
        </DepositFormRow>
      ) : null}
      {worthOf(entry, terms, method.bankCode).map((row) => (
        <View key={row.title} style={styles.worth}>
          <OrderRow {...row} hideLine />
        </View>
      ))}
      {isTipOpen ? <AuthorizationTip onClose={() => setTipOpen(false)} /> : null}
    </ShadowBoxView>
  );
}

/** What diamonds cost, or what coins bring. */
function worthOf(
  entry: DepositEntry,
  terms: DepositTerms,
  coin: string | undefined,
): ComponentProps<typeof OrderRow>[] {
  // Three cases: an amount in diamonds gives one row with its cost, an amount in coins gives the
  // rate and the result, and anything else gives no rows.
  const { inCoins, inDiamonds, walletType, coinRate, diamondRate } = terms;
  if (inDiamonds) {
    // moneyOf is asked only once there is an amount; an empty entry shows a formatted 0.
    return [{ title: '存款金额', value: digiccyFormatMoney(entry.inputMoney ? moneyOf(entry, terms) : 0) }];
  }
  // Neither diamonds nor coins: there is nothing to convert, and the empty list draws nothing
  // under the card.
  if (!inCoins) return [];
  // Depends on the wallet that receives the deposit, not on inDiamonds, which has already been
  // dealt with above: here coins are paid in and diamonds come out.
  const toDiamonds = walletType === 'liveWallet';
  // Left unrounded, because it may still be multiplied by diamondRate below. 5 coins at a coinRate
  // of 7 are worth 35; an empty entry gives 0.
  const worth = decimalPlaces({ value: entry.inputMoney, digiccyExchangeRate: coinRate });
  // What a single coin brings, in the unit of the result row. With a coinRate of 7 and a
  // diamondRate of 10 it reads 70 钻石; for other wallets it is the currency sign followed by 7.
  const rate = toDiamonds
    ? `${accMul(coinRate ?? 0, diamondRate)} 钻石`
    : `${moneySettings().currencySign ?? ''}${coinRate}`;
  // The titles serve as React keys in the card, so they have to differ. The rate is spelled out
  // only when both the rate and the coin's name are known; otherwise the row shows a formatted 1 =
  // 0. In the second row, a worth of 35 at a diamondRate of 10 becomes 350 diamonds.
  return [
    {
      title: t('view.local.deposit.deposit.depositDetail.exchangeRate'),
      value: coinRate && coin ? `1 ${coin} = ${rate}` : `${formatNum(1)} = ${formatNum(0)}`,
    },
    {
      title: text(toDiamonds ? 'diamondAmount' : 'accountAmount'),
      value: toDiamonds ? diamondText(accMul(worth, diamondRate)) : digiccyFormatMoney(worth),
      hasDiamond: toDiamonds,
      isMain: true,
    },
  ];
}

/**
 * The picked text needs flex: 1 to fill the input's place and keep the button at the end of the
 * row. The help button is round because its radius of 15 is half its side of 30.
 */
const styles = StyleSheet.create({
  // A hint in an input would be cut.
  picked: { flex: 1, ...formText },
  unpicked: { color: PLACEHOLDER },
  worth: { borderTopWidth: 1, borderTopColor: AppTheme.LINE_COLOR },
  addOn: {
    width: 60,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  addOnText: { fontSize: 15, color: BUTTON_INK },
  help: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  helpText: { fontSize: 16, fontWeight: 'bold', color: BUTTON_INK },
});

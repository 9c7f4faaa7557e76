/*
 * Builds the form for binding a bank card from the site's currency, the banks on offer and what is
 * already known of the member's identity. Pressing the button checks the values, and a request
 * that passes goes to the caller together with done, which clears fields, goes back and announces
 * the new card. The caller decides whether and when to run done. Currency and identity are frozen
 * at opening, so the rows tied to them stay put while the member types.
 */
import { useState } from 'react';
import type { BankOption } from '@/api/types';
import { FormPage } from '@/common/components/form/FormPage';
import { useForm } from '@/common/components/form/useForm';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';
import { asksFor, type BankCardRequest, isOtherBank, verificationBankCard } from './cardRules';
import { knownIdentity } from './knownIdentity';

interface Props {
  bankList?: readonly BankOption[];
  /** Sends the request and, where the page has done its work with that, calls `done`. */
  BindBankCardSubmit: (request: BankCardRequest, done: () => void) => unknown;
  /**
   * Just goBack is needed, so a caller can pass a guarded one in place of the real history.
   */
  history: { goBack: () => unknown };
}

const text = (name: keyof typeof import('@/i18n/zh-CN/deposit').deposit.bindBank.formList) =>
  t(`view.local.deposit.bindBank.formList.${name}`);

/** Binds a bank card with the fields of the site's currency. */
export function BankCardForm({ bankList = [], BindBankCardSubmit, history }: Props) {
  const { currency, identity, isBranchHidden } = useAtOpening();
  const asksId = asksFor(currency, 'idCard');
  // Where identity details are known, fixed carries them. The id type row also needs at least one
  // type to choose from; with none, the id number is still asked for.
  const form = useForm(
    [
      { name: 'realName', title: text('realName'), placeholder: text('enterRealName') },
      {
        name: 'idType',
        kind: 'choice',
        title: text('idCardType'),
        options: identity.types,
        fixed: identity.id?.code,
        isShown: asksId && identity.types.length > 0,
      },
      {
        name: 'idCard',
        title: text('idCard'),
        placeholder: text('enterIdCard'),
        fixed: identity.id?.remark,
        isShown: asksId,
      },
      {
        name: 'email',
        title: text('email'),
        placeholder: text('enterEmail'),
        keyboardType: 'email-address',
        fixed: identity.email,
        isShown: asksFor(currency, 'email'),
      },
      {
        name: 'bankType',
        kind: 'bank',
        title: text('bankName'),
        placeholder: text('selectBankcard'),
        options: bankList,
        isShown: bankList.length > 0,
      },
      {
        name: 'other_bank',
        title: text('otherBank'),
        placeholder: text('pleaseOtherBank'),
        isShown: ({ bankType = '' }) => isOtherBank(bankType),
      },
      {
        name: 'bankCode',
        title: text('bankCode'),
        placeholder: text('enterBankCode'),
        isShown: asksFor(currency, 'bankCode'),
      },
      { name: 'bankNo', title: text('cardNumber'), placeholder: text('enterCardNo'), noSpaces: true },
      {
        name: 'depositBank',
        title: text('openBank'),
        placeholder: text('column'),
        isShown: !isBranchHidden,
      },
      {
        name: 'IFSCCode',
        title: text('IFSCCode'),
        placeholder: text('enterIFSCCode'),
        isShown: asksFor(currency, 'IFSCCode'),
      },
      {
        name: 'UPICode',
        title: text('UPICode'),
        placeholder: text('pleaseInputUPI'),
        noSpaces: true,
        isShown: asksFor(currency, 'UPICode'),
      },
    ],
    { idType: identity.first },
  );

  // The id and email fields aren't cleared. The events go out whether or not goBack left the page,
  // so listeners hear of the card even when the caller's goBack did nothing.
  const done = () => {
    form.clear(
      'realName',
      'bankNo',
      'bankType',
      'depositBank',
      'other_bank',
      'bankCode',
      'IFSCCode',
      'UPICode',
    );
    history.goBack();
    appEvents.emit('bindbanksucc');
    appEvents.emit('savingBindbankSucc');
  };

  const submit = () => {
    // The flags tell the check which details were known at opening, and idMessage is the text for
    // the id type chosen now.
    const request = verificationBankCard(
      {
        ...form.values,
        currency,
        isIdKnown: Boolean(identity.id),
        isEmailKnown: Boolean(identity.email),
        idMessage: identity.messages[form.values.idType],
      },
      'page',
    );
    // A falsy request ends the press; otherwise the caller's result is returned, so a promise from
    // it can be awaited.
    return request && BindBankCardSubmit(request, done);
  };

  return (
    <FormPage form={form} submitText={t('view.local.deposit.bindBank.mineBankcard.add')} onSubmit={submit} />
  );
}

/** What the fields depend on, as it was when the form opened: a fresh member record must not change them. */
function useAtOpening() {
  const currency = useAppSelector(({ config }) => config.currencyCode);
  const { IsBankDepositHidden, bankCards } = useAppSelector(({ user }) => user);
  // useState runs the function at the first render and keeps its result, and the setter is left
  // out, so later store changes pass it by. Without a first card knownIdentity gets undefined.
  return useState(() => ({
    currency,
    isBranchHidden: Boolean(IsBankDepositHidden),
    identity: knownIdentity(bankCards[0]),
  }))[0];
}

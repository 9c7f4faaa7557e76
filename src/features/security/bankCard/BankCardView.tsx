/*
 * Turns a bound card into label and value rows for FactCard, leaving out those that the site's
 * currency or the member's record rules out.
 */
import type { BoundBankCard } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import { useAppSelector } from '@/store/hooks';
import { type Fact, FactCard } from '../FactCard';
import { asksFor } from './cardRules';

/** A bound bank card, to be read. */
export function BankCardView({ bankcard }: { bankcard?: BoundBankCard | null }) {
  const currency = useAppSelector(({ config }) => config.currencyCode);
  const { phone, IsBankDepositHidden } = useAppSelector(({ user }) => user);
  // Stands after the hooks, which must run in the same order on every render.
  if (!bankcard) return null;
  // Where the bank has a code of its own, the site keeps the two numbers apart.
  const hasCode = asksFor(currency, 'bankCode');
  // Decides the UPI row as well; hasId likewise covers id type, id number and email.
  const hasIfsc = asksFor(currency, 'IFSCCode');
  const hasId = asksFor(currency, 'idCard');
  // A row ruled out is false and is filtered away before FactCard; a row without a value stays and
  // shows a dash. The phone comes from the member's record, the other values from the card.
  const facts: (Fact | false)[] = [
    [t('view.local.securityCenter.UsersRealName'), bankcard.realName],
    [t('view.local.securityCenter.phoneNumber'), phone],
    [t('view.local.securityCenter.bank'), bankcard.bankName],
    hasCode && [t('view.local.securityCenter.bankCode'), bankcard.bankId],
    [t('view.local.securityCenter.cardNumber'), hasCode ? bankcard.bankAccount : bankcard.bankcardNumber],
    !IsBankDepositHidden && [t('view.local.securityCenter.OpenAccountBank'), bankcard.bankDeposit],
    hasIfsc && [t('view.local.securityCenter.IFSCCode'), bankcard.ifscCode],
    hasIfsc && [t('view.local.securityCenter.UPICode'), bankcard.upiCode],
    hasId && [t('view.local.deposit.bindBank.formList.idCardType'), bankcard.idType],
    hasId && [t('view.local.deposit.bindBank.formList.idCard'), bankcard.idCard],
    hasId && [t('view.local.deposit.bindBank.formList.email'), bankcard.email],
  ];
  return <FactCard facts={facts.filter((fact) => fact !== false)} />;
}

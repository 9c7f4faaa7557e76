import type { BankOption, BoundBankCard } from '@/api/types';
import { t } from '@/core/i18n/i18n';
import type { UserRecord } from '@/store/slices/user';

export interface MenuEntry {
  label: string;
  /** One of the fixed items, or the code of a way to pay out. */
  value: string;
  /** "--" where nothing is bound by nature; else the account, null while there is none. */
  data: '--' | BoundBankCard | null;
}

/** These coins show in the menu only once an address is bound. */
const HIDDEN_UNTIL_BOUND = ['velqa', 'druskbi', 'velqapay', 'yorvaskzhifu_ybi'];

const fixed = (value: string, label: string): MenuEntry => ({ label, value, data: '--' });

/** The site lets members bind one account of several kinds, and this one has none yet. */
const picksAccount = ({ IsWithdrawIntegration, IsWithdrawIntegrationBinded }: UserRecord): boolean =>
  Boolean(IsWithdrawIntegration && !IsWithdrawIntegrationBinded);

export function securityMenu(user: UserRecord): MenuEntry[] {
  const accounts = user.bankCards
    .filter(({ code }) => code !== 'pix')
    .map(({ name, code, bankCardInfo = null }) => ({ label: name, value: code, data: bankCardInfo }))
    .filter(({ value, data }) => data || !HIDDEN_UNTIL_BOUND.includes(value));
  const anyAccount = {
    label: t('view.local.deposit.bindBank.formList.account'),
    value: 'account',
    data: null,
  };
  return [
    fixed('changeLoginPwd', t('view.container.securityCenter.changeLoginPassword')),
    fixed(
      'setSecurityPwd',
      user.hasPermissionPwd
        ? t('view.container.securityCenter.changeSecurityPassword')
        : t('view.container.securityCenter.setSecurityPassword'),
    ),
    fixed('bindPhone', t('view.container.securityCenter.bindPhone')),
    ...(user.bankCards.length && !picksAccount(user) ? accounts : [anyAccount]),
    ...(user.isThirdPartyLogin
      ? [fixed('bindSocialLogin', t('view.container.securityCenter.bindSocialLogin'))]
      : []),
  ];
}

/** What can be done with an entry. */
export function actionOf({ value, data }: MenuEntry, { hasPhone, hasPermissionPwd }: UserRecord): string {
  const isSet = { changeLoginPwd: true, bindPhone: hasPhone, setSecurityPwd: hasPermissionPwd }[value];
  if (isSet) return t('view.local.securityCenter.modify');
  return data && data !== '--' ? t('view.local.securityCenter.check') : t('view.local.securityCenter.setup');
}

/** The accounts that a member may bind one of. */
export function accountChoices(user: UserRecord): BankOption[] {
  if (!picksAccount(user)) return [];
  const card = user.bankCards.find(({ code }) => code === 'bank');
  return [
    ...user.IntegratedBankList.filter(({ type }) => type !== 'bank' && type !== 'pix'),
    ...(card ? [{ text: card.name, type: 'bank', value: card.name }] : []),
  ];
}

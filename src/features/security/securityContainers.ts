/*
 * Connects the security centre and its forms to the store, giving each screen the part of the user
 * it reads, the actions it may dispatch and the calls it may send. The centre also gets its menu,
 * worked out from the user record. The calls of most forms come from the shared once object, so
 * the same binding is guarded alike wherever its form is opened.
 */
import { createContainer } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { leaveFn, logoutFn } from '@/store/actions/sessionActions';
import { setTabBar } from '@/store/actions/tabActions';
import { getUserInfo } from '@/store/actions/userActions';
import { once } from '@/store/once';
import type { UserRecord } from '@/store/slices/user';

interface SecurityMenuEntry {
  /** The label. */
  type: string;
  /**
   * What tells the entries apart: a fixed word, or the code of an account from the server's list.
   */
  value: string;
}

/**
 * The order of the result is the order of the menu. A member with a security password, two listed
 * accounts and no third-party login gets five entries: login password, security password, phone
 * and the two accounts.
 */
function menuOf({
  hasPermissionPwd,
  bankSwitchInfos,
  isBit,
  isThirdPartyLogin,
}: UserRecord): SecurityMenuEntry[] {
  const bankCard = { type: t('view.container.securityCenter.bankCard'), value: 'bankcard' };
  const bitCoin = { type: t('view.container.securityCenter.bitCoin'), value: 'btc' };
  // Undefined only if the server sent no list, and then the bank card stands in, with bitcoin
  // added if isBit is set. An empty list counts as an answer: it stays empty and the menu shows no
  // account at all.
  const accounts = bankSwitchInfos?.map(({ name, code }) => ({ type: name, value: code }));
  return [
    { type: t('view.container.securityCenter.changeLoginPassword'), value: 'changeLoginPwd' },
    hasPermissionPwd
      ? { type: t('view.container.securityCenter.changeSecurityPassword'), value: 'changeSecurityPwd' }
      : { type: t('view.container.securityCenter.setSecurityPassword'), value: 'setSecurityPwd' },
    { type: t('view.container.securityCenter.bindPhone'), value: 'bindPhone' },
    ...(accounts ?? (isBit ? [bankCard, bitCoin] : [bankCard])),
    ...(isThirdPartyLogin
      ? [{ type: t('view.container.securityCenter.bindSocialLogin'), value: 'bindSocialLogin' }]
      : []),
  ];
}

export const SecurityCenterContainer = createContainer({
  pick: ({ user }) => ({
    bankList: user.bankList,
    customer: user.username,
    bankcard: user.bankcard,
    bankCards: user.bankCards,
    isOpen: user.isOpen,
    user,
  }),
  redux: ({ user, config }) => ({ user, config }),
  actions: { setTabBar, logoutFn },
  action: { getUserInfo },
  values: ({ user }) => ({ securityData: menuOf(user) }),
  // The first two are wrapped so that arguments from a caller, such as a press event, don't reach
  // the request.
  services: ({ security, other }) => ({
    getOpenCaptcha: () => security.getOpenCaptcha(),
    getCustomerService: () => other.getCustomerService(),
    updateSecurityPassword: security.setUpdateSecurityPassword,
    updateLoginPassword: security.setUpdateLoginPassword,
    setRealName: security.setRealName,
    updateUserPhone: security.setUpdateUserPhone,
    sendPhoneCode: security.setUpdateUserPhoneSendPhoneCode,
    submitBankCard: security.setSubmitBankCard,
    submitBtcCard: security.setSubmitBtcCard,
  }),
});

// The forms of the centre. They stand as pages of their own as well.

export const SetRealNameContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  actions: { getUserInfo },
  services: () => ({ setSetRealName: once.setRealName }),
});

export const BindBankCardContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ hasBank: user.hasBank, bankcard: user.bankcard, bankList: user.bankList }),
  actions: { getUserInfo },
  // The phone call is here because a first number can be given along with an account;
  // useFirstPhone needs it together with getUserInfo.
  services: () => ({ setSubmitBankCard: once.bindBankCard, setUpdateUserPhone: once.setPhone }),
});

export const BindBtcContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user, bankCards: user.bankCards, hasBit: user.hasBit, btc: user.btc }),
  actions: { getUserInfo },
  // Carries the phone call for the same reason as the bank card form.
  services: () => ({ BindBtcCardSubmit: once.bindAddress, setUpdateUserPhone: once.setPhone }),
});

export const PhoneNumContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  actions: { getUserInfo },
  // The same function that the account forms use, so a number bound there is known here.
  services: () => ({ setUpdateUserPhone: once.setPhone }),
});

export const SecurityPasswordContainer = createContainer({
  rebuild: 'never',
  pick: ({ user }) => ({ user }),
  actions: { logoutFn, getUserInfo },
  services: ({ security }) => ({
    getOpenCaptcha: () => security.getOpenCaptcha(),
    setUpdateSecurityPassword: once.setSecurityPassword,
    setSetRealName: once.setRealName,
  }),
});

export const UpdateLoginPasswordContainer = createContainer({
  rebuild: 'never',
  actions: { leaveFn, logoutFn },
  // Comes straight from the service and not from once: a wrong password has to be followed by
  // another try.
  services: ({ security }) => ({ setUpdateLoginPassword: security.setUpdateLoginPassword }),
});

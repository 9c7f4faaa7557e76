/*
 * Lists the member's security entries and turns a tap into the right form or screen. Which form
 * opens depends on what the member has already: a phone or a security password leads to the form
 * that changes it, otherwise to the one that sets it. Where one account has to be picked first,
 * the picker's answer goes back through the same choice as a tap.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { BankPickerModal } from '@/common/components/inputs/BankPickerModal';
import { alert } from '@/common/components/modal/alert';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import type { ModalKey } from '../CentreForm';
import { useSecurityCenterController } from '../SecurityCenterContext';
import { SecurityMenuItem } from './SecurityMenuItem';
import { accountChoices, actionOf, securityMenu } from './securityMenu';

/** Everything that keeps the account safe; a tap opens its form. */
export function SecurityMenuList({ open }: { open: (form: ModalKey) => void }) {
  const { user, history } = useSecurityCenterController();
  const [isPicking, setPicking] = useState(false);
  const entries = securityMenu(user);

  const setSecurityPassword = () => {
    // A security password needs a real name, so without one the member is told so and offered the
    // form for the name.
    if (user.realName) return open(user.hasPermissionPwd ? 'updatesecuritypwd' : 'createsecuritypwd');
    alert({
      content: t('view.local.securityCenter.pleaseSetYourRealNameFirst'),
      rightText: t('view.local.securityCenter.setup'),
      onRightClick: () => open('setrealname'),
    });
  };

  const choose = (value: string) => {
    switch (value) {
      case 'changeLoginPwd':
        return open('updateloginpwd');
      case 'setSecurityPwd':
        return setSecurityPassword();
      case 'bindPhone':
        return open(user.hasPhone ? 'updatephonenum' : 'bindphonenum');
      case 'account':
        return setPicking(true);
      case 'bindSocialLogin':
        return open('BindSocialLogin');
      case 'bank':
        return open('bankcard');
      default:
        // Any other value is taken for the code of an account and passed to the binding screen. A
        // new fixed menu entry therefore needs a case of its own above.
        return history.push('BindUsdtView', { code: value });
    }
  };

  const closePicker = () => {
    Keyboard.dismiss();
    setPicking(false);
  };

  return (
    <ShadowBoxView style={[formStyles.card, { marginTop: 12 }]}>
      {entries.map((entry, index) => (
        <SecurityMenuItem
          key={entry.value}
          entry={entry}
          action={actionOf(entry, user)}
          hasLine={index < entries.length - 1}
          onPress={() => choose(entry.value)}
        />
      ))}
      {isPicking ? (
        <BankPickerModal
          data={accountChoices(user)}
          onOk={({ type, value }) => {
            // The picker goes first, so that it doesn't stay open over the form or screen that
            // follows.
            closePicker();
            // The bank choice carries the card's name as its value, for example type "bank" with
            // value "Card", so its code has to come from the type.
            const code = type === 'bank' ? 'bank' : value;
            // A choice without a matching entry among the member's accounts just closes the
            // picker.
            if (user.bankCards.some((card) => card.code === code)) choose(code);
          }}
          onClose={closePicker}
        />
      ) : null}
    </ShadowBoxView>
  );
}

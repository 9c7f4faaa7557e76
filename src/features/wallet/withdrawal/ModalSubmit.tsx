/*
 * Asks for the security password, and for the code of a picture once that is needed, then hands
 * both to `submit`. `useForm` holds the values and the picture, `checks` stops a press with an
 * empty field, and the answer to a refusal decides what the dialog does next: close, show a new
 * picture, or stay as it is. Success isn't handled here.
 */
import { StyleSheet, View } from 'react-native';
import { type Check, passes } from '@/common/components/form/checks';
import { FormRows } from '@/common/components/form/FormRows';
import { useForm } from '@/common/components/form/useForm';
import { AppModal } from '@/common/components/modal/AppModal';
import { DialogButton } from '@/common/components/modal/DialogButton';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import type { Secrets } from './submitWithdrawFn';
import { FROZEN } from './WithdrawalHelper';
import type { WithdrawalModalProps } from './WithdrawalModal';

interface Props {
  /** An earlier refusal has asked for the code of a picture. */
  withCaptcha: boolean;
  /**
   * Takes the form's values and a function that is told of a refusal, with its code and data.
   */
  submit: WithdrawalModalProps['submit'];
  onClose: () => void;
}

/**
 * Made anew at each press, because the code may only be demanded while there is a picture to read
 * it from. Nothing but emptiness is tested.
 */
const checks = (hasCaptcha: boolean): Check<Secrets>[] => [
  {
    fails: ({ originPwd }) => !originPwd,
    message: () => t('view.local.deposit.withdrawalCenterContainer.securityPwdNoTempty'),
  },
  {
    when: () => hasCaptcha,
    fails: ({ code }) => !code,
    message: () => t('view.local.deposit.withdrawalCenterContainer.captchaCodeNoTempty'),
  },
];

/** Asks for the security password, and sends the withdrawal with it. */
export function ModalSubmit({ withCaptcha, submit, onClose }: Props) {
  // Both fields are declared from the start; `isWaiting` holds the picture back unless an earlier
  // refusal has asked for it.
  const form = useForm([
    {
      name: 'originPwd',
      kind: 'hidden',
      title: t('view.local.deposit.withdrawal.modalSubmit.securityPwd'),
      placeholder: t('view.local.deposit.withdrawal.modalSubmit.enterSecurityPwd'),
      maxLength: 6,
    },
    {
      name: 'code',
      kind: 'captcha',
      title: t('view.local.deposit.withdrawal.modalSubmit.verificationCode'),
      placeholder: t('view.local.deposit.withdrawal.modalSubmit.enterVerificationCode'),
      path: '/mobile-api/captcha/privilege.html?v=',
      maxLength: 4,
      isWaiting: !withCaptcha,
    },
  ]);
  // Read from the form and not from `withCaptcha`, as a refusal can bring the picture up while the
  // dialog is open.
  const hasCaptcha = form.captchaUri !== undefined;

  // A refusal with `FROZEN` closes the dialog. Any other one shows a picture if the answer asks
  // for it or if one was showing at the press. A wrong password without either leaves the dialog
  // and its fields as they are.
  const send = () => {
    if (!passes(checks(hasCaptcha), form.values)) return;
    submit(form.values, ({ code, data }) => {
      if (code === FROZEN) onClose();
      // The picture that was answered is used up, whatever the refusal was about.
      else if (data?.captcha || hasCaptcha) form.showCaptcha();
    });
  };

  return (
    <AppModal
      label={t('view.local.deposit.withdrawal.modalSubmit.enterSecurityPwd')}
      innerStyle={[styles.box, hasCaptcha && styles.tall]}
      onBack={onClose}
    >
      <View style={styles.rows}>
        <FormRows form={form} onSubmit={send} />
      </View>
      <View style={styles.answers}>
        <DialogButton text={t('view.local.deposit.withdrawal.cancel')} onPress={onClose} isRefusal />
        <DialogButton text={t('view.local.deposit.withdrawal.modalSubmit.submit')} onPress={send} />
      </View>
    </AppModal>
  );
}

/**
 * The picture's row makes the box 40 higher, from 200 to 240.
 */
const styles = StyleSheet.create({
  // The fields have the theme's colours.
  box: { height: 200, backgroundColor: AppTheme.SECTION_COLOR },
  tall: { height: 240 },
  rows: { flex: 1, justifyContent: 'center', paddingHorizontal: 16 },
  answers: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    paddingBottom: 15,
  },
});

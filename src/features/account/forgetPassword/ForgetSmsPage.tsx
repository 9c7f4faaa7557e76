import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { passes } from '@/common/components/form/checks';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useCountdown } from '@/common/components/form/useCountdown';
import { useForm } from '@/common/components/form/useForm';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import type { ScreenProps } from '@/containers/createContainer';
import { createStep } from '@/core/createStep';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { playMusic } from '@/core/sound/playSound';
import { ForgetPasswordContainer } from '@/features/account/accountContainers';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK, onPage } from '@/theme/ink';
import { RecoveryPage } from './RecoveryPage';

/** Proves by a text message that the account is the member's. */
function ForgetSmsView({ store }: ScreenProps<typeof ForgetPasswordContainer>) {
  const { encryptedId = '', phone = '', username = '' } = paramsOf(store.history, 'forgetSms');
  const { left, start } = useCountdown();
  const [step] = useState(() => createStep());
  const form = useForm([
    {
      name: 'code',
      autoComplete: 'one-time-code',
      noSpaces: true,
      title: t('view.local.forgotPassword.verificationCode'),
      placeholder: t('view.local.forgotPassword.pleaseEnterVerificationCode'),
    },
  ]);

  const send = async () => {
    if (await step(() => store.setSendPhoneCode({ encryptedId }))) start();
  };
  const sendFirst = useEffectEvent(send);
  useEffect(() => {
    void sendFirst();
  }, []);

  const resend = () => {
    Keyboard.dismiss();
    return send();
  };

  const submit = async () => {
    void playMusic('normal');
    const { code } = form.values;
    if (!passes(checks, form.values)) return;
    if (await step(() => store.setCheckPhoneCode({ phone, code }))) {
      store.history.push('forgetPasswordReset', { username });
    }
  };

  const waits = left !== undefined;
  return (
    <RecoveryPage title={t('view.local.forgotPassword.forgotPassword')} isFlat>
      <KeyboardScrollView contentContainerStyle={formStyles.page}>
        <ShadowBoxView style={formStyles.card}>
          <FormRows form={form} onSubmit={submit} />
        </ShadowBoxView>
        <View style={styles.sent}>
          <Text style={styles.note}>
            {t('view.local.forgotPassword.verificationCodeBeenSentPhone')(phone)}
          </Text>
          <AppPressable style={[styles.resend, waits && styles.waiting]} onPress={resend} disabled={waits}>
            <Text style={styles.resendText}>
              {waits ? `${left}s` : t('view.local.forgotPassword.toResend')}
            </Text>
          </AppPressable>
        </View>
        <SubmitButton text={t('view.local.forgotPassword.nextStep')} onPress={submit} />
      </KeyboardScrollView>
    </RecoveryPage>
  );
}

const checks = [
  {
    fails: ({ code }: { code: string }) => !code,
    message: () => t('view.container.account.forgotPassword.pleaseEnterVerificationCode'),
  },
];

const styles = StyleSheet.create({
  sent: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 14, marginBottom: 24 },
  note: { flex: 1, fontSize: 12, lineHeight: 17, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  resend: {
    minWidth: 80,
    minHeight: 32,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: AppTheme.BUTTON_BORDER_RADIUS ?? 4,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  waiting: AppTheme.BUTTON_VERIFY_DISABLED_BG_COLOR
    ? { backgroundColor: AppTheme.BUTTON_VERIFY_DISABLED_BG_COLOR }
    : { opacity: 0.6 },
  resendText: { fontSize: 13, color: BUTTON_INK },
});

export default ForgetPasswordContainer(ForgetSmsView);

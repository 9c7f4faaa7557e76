/*
 * Lays out the registration form for a setup that has already been fetched. The fields, the
 * captcha and the sending come from useRegister; this component decides which parts stand around
 * them. Three things steer that: whether a guest is upgrading, whether a social account has been
 * taken, and which social sign-ins the site has switched on. The switches are asked for
 * separately, so the form can be used before they arrive.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SocialSwitches } from '@/api/account';
import { AppPressable } from '@/common/components/AppPressable';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { t } from '@/core/i18n/i18n';
import { openLogin } from '@/core/navigation/entrance';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { BehaviourCaptcha } from '../captcha/BehaviourCaptcha';
import { providersOn } from '../social/providers';
import { SocialLoginButtons } from '../social/SocialLoginButtons';
import type { RegisterFormSetup } from './describeForm';
import { PhoneNotice } from './PhoneNotice';
import { RegisterTermsRow } from './RegisterTermsRow';
import { type RegisterStore, useRegister } from './useRegister';

interface Props {
  /**
   * Gives the requests, and guestPlayer, which changes the button's text and hides the way to the
   * sign-in.
   */
  store: RegisterStore;
  /**
   * Has to be complete: the form has no state for loading or failure, so the caller mounts it once
   * there is a setup.
   */
  setup: RegisterFormSetup;
}

export function RegisterForm({ store, setup }: Props) {
  // isSocial hides the social buttons, as a second account has no place once one stands in for
  // name and password.
  const { form, isSocial, takeAccount, isBusy, submit, captcha } = useRegister(store, setup);
  // Undefined until the answer comes, and still undefined if none does.
  const [switches, setSwitches] = useState<SocialSwitches>();
  const { guestPlayer, loginSwitchCheck, getRegisterClause } = store;
  // Optional at both steps; an empty text counts as none, and no bar is drawn.
  const notice = setup.data.params?.phoneRegTip;

  // Runs again whenever the function's identity changes, so the store has to hand out the same one
  // at each render, or every render would send another request.
  useEffect(() => {
    void loginSwitchCheck().then((answer) => setSwitches(answer?.data));
  }, [loginSwitchCheck]);

  // The rows can also submit, apart from the button. Since disabled works on the button alone,
  // their handler checks isBusy itself, else a second registration could go out while the first is
  // under way.
  return (
    <KeyboardScrollView contentContainerStyle={formStyles.page}>
      {notice ? <PhoneNotice text={notice} /> : null}
      {isSocial || !providersOn(switches).length ? null : (
        <View style={styles.social}>
          <SocialLoginButtons
            openSocialLoginSwitch={switches}
            onAccount={(account) => void takeAccount(account)}
          />
        </View>
      )}
      <ShadowBoxView style={formStyles.card}>
        <FormRows form={form} titlesAbove onSubmit={() => isBusy || submit()} />
        <BehaviourCaptcha {...captcha} />
      </ShadowBoxView>
      {setup.serviceTerms ? <RegisterTermsRow getTerms={getRegisterClause} /> : null}
      <SubmitButton
        text={t(`view.local.registerPage.${guestPlayer ? 'upgradeNow' : 'registerNow'}`)}
        onPress={submit}
        disabled={isBusy}
        style={formStyles.submit}
      />
      {guestPlayer ? null : (
        <View style={styles.row}>
          <Text style={styles.text}>{t('view.local.registerPage.existingAccount')}</Text>
          <AppPressable onPress={() => openLogin({ isReturn: true })} hitSlop={14} role="link">
            <Text style={styles.link}>{t('view.local.registerPage.toLogIn')}</Text>
          </AppPressable>
        </View>
      )}
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  social: { marginBottom: 20 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 20 },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  link: { fontSize: 14, color: onPage(AppTheme.OUTSTAND_FONT_COLOR) },
});

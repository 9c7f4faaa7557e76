/*
 * Draws the sign-up form and takes it from input to the lobby, for a new member or for a guest who
 * upgrades. The fields come from the setup, less those that a social account makes needless.
 * Submitting needs a captcha status first: without one the captcha opens, and its request to
 * submit again brings the member back into the same submit. The values are then validated, sent
 * through RegisterService, and a member that comes back is led to the lobby. A social account
 * first tries a plain login and otherwise stays attached to the form.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import type { SocialSwitches } from '@/api/account';
import { HttpApiMap } from '@/api/HttpApiMap';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useForm } from '@/common/components/form/useForm';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import type { RegisterContainer } from '@/containers/accountContainers';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { playMusic } from '@/core/sound/playSound';
import { AppTheme } from '@/theme/AppTheme';
import { BehaviourCaptcha } from '../captcha/BehaviourCaptcha';
import type { CaptchaStatus } from '../captcha/puzzle';
import { LoginService } from '../login/LoginService';
import { providersOn, type SocialAccount } from '../social/providers';
import { SocialLoginButtons } from '../social/SocialLoginButtons';
import type { RegisterFormSetup } from './describeForm';
import { enterLobby } from './enterLobby';
import { PhoneNotice } from './PhoneNotice';
import { RegisterService } from './RegisterService';
import { RegisterTermsRow } from './RegisterTermsRow';
import { registerFields } from './registerFields';
import { sendPhoneCode } from './sendPhoneCode';
import { validateForm } from './validateForm';

interface Props {
  store: ScreenProps<typeof RegisterContainer>['store'];
  setup: RegisterFormSetup;
}

/** What a social account stands in for. */
const SIGN_IN_FIELDS = ['username', 'password', 'confirmPassword'];

export function RegisterForm({ store, setup }: Props) {
  const { guestPlayer: isGuest = false, history } = store;
  const { params = {}, requiredJson } = setup.data;
  const { socialLoginData, showAble } = history.state.params;
  // The route's value counts only at the first render. An account handed over this way hides the
  // sign-in fields from the start.
  const [social, setSocial] = useState<SocialAccount | undefined>(socialLoginData);
  const [switches, setSwitches] = useState<SocialSwitches>();
  const [isBusy, setBusy] = useState(false);
  const [showsCaptcha, setShowsCaptcha] = useState(false);
  // A ref, since the submit that follows a passed check may stem from an earlier render. Held in
  // state, the status could still look empty there and the captcha would open again.
  const captcha = useRef<CaptchaStatus>({ status: '', randomKey: '' });

  // Used for the drawn fields and for the required names alike, so the two stay in step. With a
  // social account "password" gives false, and a name outside the list gives true.
  const isAsked = (name: string) => !social || !SIGN_IN_FIELDS.includes(name);
  const form = useForm(
    registerFields(setup, (phone, areaCode) => sendPhoneCode(store, phone, areaCode)).filter(({ name }) =>
      isAsked(name),
    ),
  );

  // Without an answer the switches stay undefined, and the form goes on without them.
  useEffect(() => {
    void HttpApiMap.account.loginSwitchCheck().then((answer) => answer?.data && setSwitches(answer.data));
  }, []);

  const submit = async () => {
    Keyboard.dismiss();
    void playMusic('normal');
    const { status, randomKey } = captcha.current;
    // Nothing is validated or sent yet. The member's input stays in the form while the captcha is
    // up.
    if (!status) {
      setShowsCaptcha(true);
      return;
    }
    // Later spreads win, so a social account's value replaces a typed one of the same name. With
    // no social account the last spread adds nothing.
    const values = { ...form.values, phoneAreaCode: form.areaCode, ...social };
    // Without the filter, names whose fields aren't drawn would still be handed over as required.
    // No body means the values didn't pass, and the button hasn't been disabled yet.
    const body = validateForm(setup.data, setup.requiredJson.filter(isAsked), values, params.timezone);
    if (!body) return;
    setBusy(true);
    const { username, password } = form.values;
    const member = await RegisterService.submitFn(store, {
      body: { ...body, randomKey, requiredJson: JSON.stringify(requiredJson) },
      isGuest,
      attempt: social ?? { username, password },
      onCaptcha: form.refreshCaptcha,
    });
    setBusy(false);
    if (member) await enterLobby(member, showAble);
  };

  // The account is set before the login is tried, so the three sign-in fields and the social
  // buttons go at once. If the login ends as "in" the member enters the lobby; if it ends as
  // "unbound" the form stays, and registering then sends the account along.
  const tryAccount = async (account: SocialAccount) => {
    setSocial(account);
    const end = await LoginService.submit({ ...account, keepPwd: false }, {});
    if (end.kind === 'in') await enterLobby(end.member, showAble);
    if (end.kind === 'unbound' && end.message) AppToast.info(end.message);
  };

  return (
    <KeyboardScrollView contentContainerStyle={formStyles.page}>
      {params.phoneRegTip ? <PhoneNotice text={params.phoneRegTip} /> : null}
      {social || !providersOn(switches).length ? null : (
        <View style={styles.social}>
          <SocialLoginButtons
            openSocialLoginSwitch={switches}
            onAccount={(account) => void tryAccount(account)}
          />
        </View>
      )}
      <ShadowBoxView style={formStyles.card}>
        <FormRows form={form} titlesAbove />
        <BehaviourCaptcha
          type="register"
          onGetStatus={(status) => {
            // Changing the ref draws nothing anew, which is fine: the status is read only when the
            // form is submitted.
            captcha.current = status;
          }}
          showModal={showsCaptcha}
          setShowModal={setShowsCaptcha}
          setCallbackSubmit={(again) => again && void submit()}
        />
      </ShadowBoxView>
      {setup.serviceTerms ? <RegisterTermsRow /> : null}
      <SubmitButton
        text={t(`view.local.registerPage.${isGuest ? 'upgradeNow' : 'registerNow'}`)}
        onPress={submit}
        disabled={isBusy}
        style={formStyles.submit}
      />
      {isGuest ? null : (
        <View style={styles.row}>
          <Text style={styles.text}>{t('view.local.registerPage.existingAccount')}</Text>
          <Pressable onPress={() => history.push('login', { isReturn: true })} hitSlop={10} role="link">
            <Text style={styles.link}>{t('view.local.registerPage.toLogIn')}</Text>
          </Pressable>
        </View>
      )}
    </KeyboardScrollView>
  );
}

/**
 * The negative margin pulls the social buttons 8 closer to what stands above them.
 */
const styles = StyleSheet.create({
  social: { marginTop: -8, marginBottom: 20 },
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 20 },
  text: { fontSize: 14, color: AppTheme.MAIN_TXT_COLOR },
  link: { fontSize: 14, color: AppTheme.OUTSTAND_FONT_COLOR },
});

/*
 * Shows the whole sign-in form under the top bar: logo, inputs, remember row, the buttons for
 * signing in and registering, social providers and guest entry. State and actions come from
 * useLogin, while this component adds the provider switches, the opening slide and the keyboard
 * check. Password, social and guest sign-ins all go through the same login object, whose busy flag
 * dims and disables the sign-in and guest buttons. When the hook asks for a real name,
 * RealNameModal is laid over the form.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, Text, View } from 'react-native';
import type { SocialSwitches } from '@/api/account';
import { AppPressable } from '@/common/components/AppPressable';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { RemoteImage } from '@/common/components/RemoteImage';
import { animPresets } from '@/core/animPresets';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { playMusic } from '@/core/sound/playSound';
import type { SiteConfig } from '@/store/slices/config';
import { AppTheme } from '@/theme/AppTheme';
import { providersOn } from '../social/providers';
import { SocialLoginButtons } from '../social/SocialLoginButtons';
import type { LoginStore } from './Login';
import { LoginFields } from './LoginFields';
import { loginButtonLook } from './loginButtonLook';
import { BUTTON_VEIL, FAINT_INK, INK } from './loginInk';
import { RealNameModal } from './RealNameModal';
import { RememberRow } from './RememberRow';
import { useKeyboardShown } from './useKeyboardShown';
import { useLogin } from './useLogin';

interface Props {
  store: LoginStore;
  /**
   * Of the site's settings the form needs just the logo and whether guests may enter.
   */
  config: Pick<SiteConfig, 'logoUrl' | 'openGuest'>;
}

/** Below the screen: from there the dialog's content comes. */
const BELOW = 2000;

export function LoginForm({ store, config }: Props) {
  const { loginSwitchCheck } = store;
  const login = useLogin(store);
  // Stays undefined until the server has answered, and also when it gives no answer. The "or"
  // divider depends on the same value as the social buttons, so it appears only once a provider is
  // on.
  const [switches, setSwitches] = useState<SocialSwitches>();
  // The initialiser function runs on the first render only, so one Animated.Value lasts for the
  // life of the form. A dialog starts 2000 below its place, a page at 0.
  const [offset] = useState(() => new Animated.Value(store.type === 'modal' ? BELOW : 0));
  // While the keyboard is up the guest button is left out.
  const coversGuest = useKeyboardShown();

  useEffect(() => {
    void loginSwitchCheck().then((answer) => setSwitches(answer?.data));
  }, [loginSwitchCheck]);
  useEffect(() => {
    // Slides to 0 after 300 ms. On a page the value is 0 already, so nothing is seen to move.
    const coming = animPresets.slide(offset, 0, { delay: 300 });
    coming.start();
    // Stops the slide if the form goes away before it has ended.
    return () => coming.stop();
  }, [offset]);

  // Either false or the dimming style; style arrays ignore false, so an idle button keeps its full
  // opacity.
  const faint = login.busy && styles.busy;
  // The real-name dialog stands outside the scrolling part, so neither the slide nor the scrolling
  // moves it.
  return (
    <>
      {/* What moves is inside: the scrolling part finds out how far the keyboard covers it from its place beside the bar. */}
      <KeyboardScrollView contentContainerStyle={styles.fill}>
        <Animated.View style={[styles.content, { transform: [{ translateY: offset }] }]}>
          <View style={styles.top}>
            <View style={styles.table}>
              <Image source={require('@/images/login/table.webp')} style={styles.picture} />
            </View>
            <RemoteImage
              uri={config.logoUrl}
              style={styles.logo}
              resizeMode="contain"
              placeholder={false}
              accessibilityLabel={AppTheme.APP_NAME}
            />
            <LoginFields login={login} />
            <RememberRow
              isOn={login.keepPwd}
              onToggle={() => login.setKeepPwd(!login.keepPwd)}
              onForgotten={() => {
                // The dialog is ended before the next page is pushed, or it would still be open
                // over it. On a page of its own there is no onClose and only the push happens.
                store.onClose?.();
                store.history.push('forgetPassword');
              }}
            />
            <AppPressable
              style={[styles.button, styles.login, faint]}
              disabled={login.busy}
              onPress={() => void login.submit()}
            >
              <Text style={styles.loginText}>{t('view.local.home.loginPage.login')}</Text>
            </AppPressable>
            <AppPressable
              style={[styles.button, styles.register]}
              onPress={() => {
                // Not awaited, so registering starts at once and doesn't depend on the sound.
                void playMusic();
                login.register();
              }}
            >
              <Text style={styles.registerText}>{t('view.local.home.loginPage.registeredAccount')}</Text>
            </AppPressable>
            {providersOn(switches).length ? (
              <View style={styles.divider}>
                <View style={styles.line} />
                <Text style={styles.or}>or</Text>
                <View style={styles.line} />
              </View>
            ) : null}
            <SocialLoginButtons
              openSocialLoginSwitch={switches}
              onAccount={(account) => void login.submit(account)}
            />
          </View>
          {config.openGuest && !coversGuest ? (
            <AppPressable
              style={[styles.guest, faint]}
              disabled={login.busy}
              onPress={() => void login.enterAsGuest()}
              hitSlop={5}
            >
              <Text style={styles.guestText}>{t('view.local.home.loginPage.touristLogin')}</Text>
            </AppPressable>
          ) : null}
        </Animated.View>
      </KeyboardScrollView>
      {login.isNameAsked ? <RealNameModal onConfirm={login.confirmName} onCancel={login.cancelName} /> : null}
    </>
  );
}

const { HEIGHT_PERCENT, WIDTH_PERCENT } = UIMacro;
/**
 * The same 300 * WIDTH_PERCENT as a row of LoginField, which lines the buttons up with the inputs.
 * Change both together.
 */
const WIDTH = 300 * WIDTH_PERCENT;
const MARGIN = 24;

/**
 * The content grows to fill the screen and space-between pushes the guest button to the bottom;
 * without that button the top block stays where it is. The table picture is positioned absolutely,
 * so it takes no room and the logo is drawn over it. At a width of 375 it is 146 high. Vertical
 * gaps follow HEIGHT_PERCENT: at 0.5 the logo's margins are 20 and 18.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-between', paddingBottom: MARGIN },
  top: { alignItems: 'center', width: '100%' },
  table: { position: 'absolute', top: 0, width: '100%', aspectRatio: 375 / 146 },
  picture: { width: '100%', height: '100%' },
  logo: { width: 240, height: 60, marginTop: 40 * HEIGHT_PERCENT, marginBottom: 36 * HEIGHT_PERCENT },
  button: {
    width: WIDTH,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 23,
  },
  login: { marginTop: 28 * HEIGHT_PERCENT, ...loginButtonLook.fill },
  loginText: { fontSize: 17, fontWeight: '600', ...loginButtonLook.text },
  register: { marginTop: 14, borderWidth: 1, borderColor: FAINT_INK },
  registerText: { fontSize: 17, color: INK },
  busy: { opacity: 0.3 },
  divider: { width: WIDTH, flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: MARGIN },
  line: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: FAINT_INK },
  or: { fontSize: 13, color: FAINT_INK },
  guest: {
    marginTop: MARGIN,
    paddingHorizontal: 28,
    paddingVertical: 9,
    borderRadius: 20,
    backgroundColor: BUTTON_VEIL,
  },
  guestText: { fontSize: 15, color: INK },
});

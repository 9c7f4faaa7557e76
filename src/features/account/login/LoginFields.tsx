/*
 * Lays out the inputs of the sign-in form: user name, password, the behaviour captcha and, when
 * there is a picture to copy, its code. It holds no state of its own; values, setters and the
 * submit call come from useLogin by way of LoginForm. Which input sends the form from the keyboard
 * depends on whether a code is wanted.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { CaptchaImage } from '@/common/components/form/CaptchaImage';
import { withoutBlanks } from '@/common/components/form/formFields';
import { t } from '@/core/i18n/i18n';
import { BehaviourCaptcha } from '../captcha/BehaviourCaptcha';
import { inputProps, LoginField } from './LoginField';
import { LoginPassword } from './LoginPassword';
import type { useLogin } from './useLogin';

interface Props {
  /**
   * Typed from the hook itself, so a change to what useLogin returns shows up here at compile
   * time.
   */
  login: ReturnType<typeof useLogin>;
}

/** What the member types, and the checks that the site wants with it. */
export function LoginFields({ login }: Props) {
  const { typed, type, codeUri, refreshCode, captcha, busy, submit } = login;
  // The keyboard's done key isn't disabled as the button in LoginForm is, so a running sign-in has
  // to be checked here.
  const send = () => {
    if (!busy) void submit();
  };
  // Without codeUri the password field sends the form. With it, that field gets no onSubmit and
  // the code's input below sends instead, so the form isn't sent before the code is typed. Blanks
  // are taken out of the code, while the user name is passed on as typed.
  return (
    <View>
      <LoginField icon={require('@/images/login/loading_icon_username.webp')}>
        <TextInput
          {...inputProps}
          autoComplete="username"
          value={typed.username}
          onChangeText={(text) => type('username', text)}
          placeholder={t('view.local.home.loginPage.pleaseEnterUserName')}
        />
      </LoginField>
      <LoginField icon={require('@/images/login/loading_icon_password.webp')}>
        <LoginPassword
          password={typed.password}
          isFilledIn={typed.isFilledIn}
          onType={login.typePassword}
          onSubmit={codeUri ? undefined : send}
        />
      </LoginField>
      <BehaviourCaptcha {...captcha} />
      {codeUri ? (
        <LoginField icon={require('@/images/login/loading_icon_verify.webp')}>
          <TextInput
            {...inputProps}
            autoComplete="off"
            onSubmitEditing={send}
            value={typed.captcha}
            onChangeText={(text) => type('captcha', withoutBlanks(text))}
            placeholder={t('view.local.home.loginPage.pleaseEnterVerificationCode')}
          />
          <AppPressable onPress={refreshCode} hitSlop={9} aria-label={t('view.local.home.loginPage.code')}>
            <CaptchaImage uri={codeUri} style={styles.code} />
          </AppPressable>
        </LoginField>
      ) : null}
    </View>
  );
}

/**
 * With the hitSlop of 9 on each side, the 70 by 26 picture can be pressed over an area of 88 by
 * 44.
 */
const styles = StyleSheet.create({
  code: { width: 70, height: 26, borderRadius: 2.5 },
});

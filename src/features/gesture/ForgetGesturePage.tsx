/*
 * Checks the login password when the pattern is forgotten. `submit` has `credentials` try it: a
 * right one leads to 'settingGesture', a wrong one tells how many tries are left, and with none
 * left `signOut` ends the session. Closing the page goes back with the old pattern still in force.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { StyleSheet, Text } from 'react-native';
import { formStyles } from '@/common/components/form/FormPage';
import { FormRows } from '@/common/components/form/FormRows';
import { SubmitButton } from '@/common/components/form/SubmitButton';
import { useForm } from '@/common/components/form/useForm';
import { KeyboardScrollView } from '@/common/components/inputs/KeyboardScrollView';
import { useOverlayLevel, useToast } from '@/common/components/overlay/OverlayLevel';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { openCustomerService } from '@/common/tools/openCustomerService';
import { credentials } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { convertHistory } from '@/core/navigation/convertHistory';
import { openLoginAfresh } from '@/core/navigation/entrance';
import type { MainRoutes } from '@/core/navigation/routes';
import { currentStore } from '@/store/currentStore';
import { ReduxTool } from '@/store/ReduxTool';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { FramedButton } from './FramedButton';
import { LockRoute } from './LockFrame';

/** Whoever knows neither pattern nor password is not the member: the session ends and only the sign-in is left. */
function signOut(): void {
  // The events go out before the logout is dispatched, and the sign-in opens last, when the store
  // has already been told that the session is over.
  appEvents.emit('error_login_password');
  appEvents.emit('gesture');
  appEvents.emit('to_loginPage');
  currentStore().dispatch(ReduxTool.SetLogout());
  openLoginAfresh();
}

type Screen = NativeStackScreenProps<MainRoutes, 'forgetGesture'>;

/** Takes the login password in place of a forgotten pattern, and leads on to a new one. */
export default function ForgetGesturePage(screen: Partial<Screen>) {
  // The props are partial, so navigation goes through the converted history and not through
  // `screen.navigation`.
  const history = convertHistory(screen);
  const level = useOverlayLevel();
  const toast = useToast();
  // The field's name is the key under which `submit` finds the text in `form.values`.
  const form = useForm([
    {
      name: 'password',
      kind: 'hidden',
      title: t('view.local.gesture.password'),
      placeholder: t('view.local.gesture.passwordPlaceholder'),
    },
  ]);

  const submit = async () => {
    const { password } = form.values;
    // An empty field is turned away before `tryPassword`, so it uses up none of the tries.
    if (!password) {
      toast.info(t('view.local.gesture.toastPasswordRequired'), 2);
      return;
    }
    // With five tries, wrong passwords give 4, 3, 2 and 1 left, each with a message; the fifth
    // gives 0, which falls through to the sign-out.
    const { isRight, triesLeft } = await credentials.tryPassword(password);
    if (isRight) {
      // Whoever has left the app meanwhile begins anew.
      if (history.isFocused()) history.push('settingGesture');
    } else if (triesLeft) toast.info(t('view.local.gesture.restLoginTimes')(triesLeft), 2);
    else {
      toast.info(t('view.local.gesture.toastReLogin'));
      signOut();
    }
  };

  const close = () => {
    // Nothing was changed here, so the lock is still reported as on.
    appEvents.emit('gestureStatus', true);
    history.goBack();
  };

  return (
    <LockRoute title={t('view.local.gesture.verifyPassword')} onClose={close}>
      <KeyboardScrollView contentContainerStyle={[formStyles.page, styles.page]}>
        <ShadowBoxView style={formStyles.card}>
          <FormRows form={form} onSubmit={submit} />
        </ShadowBoxView>
        <Text style={styles.tip}>{t('view.local.gesture.passwordTips')}</Text>
        <SubmitButton text={t('view.local.gesture.nextStep')} onPress={submit} />
        <FramedButton
          text={t('view.local.gesture.forgetPassword')}
          onPress={() =>
            // The tab lies under the lock; the page of its own comes over it.
            openCustomerService(() => history.push('customerServicePage', { isBack: true }), level)
          }
        />
      </KeyboardScrollView>
    </LockRoute>
  );
}

/**
 * `flexGrow` stretches short content to the full height of the scroll view. Without it the
 * automatic top margin of `FramedButton` would have no free space to push the button to the foot.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  tip: {
    marginTop: 12,
    marginBottom: 24,
    fontSize: 12,
    lineHeight: 18,
    color: onPage(AppTheme.ASSIST_FONT_COLOR),
  },
});

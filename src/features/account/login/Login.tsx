/*
 * Draws the sign-in screen in one of two settings and decides where closing it leads. LoginFrame
 * gets its store and redux from LoginContainer, builds the top bar and the form once, and puts
 * them either into an AppModal when type is 'modal' or straight onto a page. The cross, the
 * modal's back and the page's back button share one close function, which runs leave.
 */
import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { AppModal } from '@/common/components/modal/AppModal';
import type { ScreenProps } from '@/containers/createContainer';
import { CacheTool } from '@/core/cache/CacheTool';
import { t } from '@/core/i18n/i18n';
import { paramsOf } from '@/core/navigation/convertHistory';
import { openShell } from '@/core/navigation/openShell';
import { onBackButton } from '@/platform/backButton';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { BRAND_BAR } from '@/theme/ink';
import { LoginContainer } from './LoginContainer';
import { LoginForm } from './LoginForm';
import { LoginTopBar } from './LoginTopBar';

interface Host {
  /** "modal" over the lobby; absent on a page of its own. */
  type?: 'modal';
  /** Ends the dialog. */
  onClose?: () => void;
}

export type LoginProps = ScreenProps<typeof LoginContainer, Host>;
export type LoginStore = LoginProps['store'];

/**
 * Goes by the first case that fits: a dialog is ended through its host, a page whose route has
 * isReturn goes back one step, and any other page opens the shell with shouldLogin false, so that
 * closing doesn't ask for a sign-in again.
 */
function leave({ history, onClose, type }: LoginStore): void {
  // Written without waiting for it, and for all three ways out.
  void CacheTool.set('isOpenLogin', '0');
  if (type === 'modal') onClose?.();
  else if (paramsOf(history, 'login').isReturn) history.goBack();
  else openShell({ shouldLogin: false, SetAvoidSecondLogin: true });
}

/** For the page that nothing lies below, as after signing out by the menu: back leads where the cross does. */
function WayBack({ onBack }: { onBack: () => void }) {
  const isFocused = useIsFocused();
  const isAlone = useNavigationState(({ routes }) => routes.length === 1);
  // Keeps the newest onBack within reach. LoginFrame makes a new close on each render, and as a
  // dependency it would set the listener up anew each time.
  const back = useEffectEvent(onBack);
  // Listens only while the page is focused and the sole route. With two routes in the stack
  // isAlone is false and the back button keeps its usual effect. What onBackButton returns serves
  // as the effect's cleanup, so the listener goes when either condition ends.
  useEffect(() => (isFocused && isAlone ? onBackButton(() => back()) : undefined), [isFocused, isAlone]);
  return null;
}

function LoginFrame({ store, redux }: LoginProps) {
  const close = () => leave(store);
  const content = (
    <View style={styles.page}>
      <StatusBar barStyle={BRAND_BAR} />
      <LoginTopBar store={store} onClose={close} />
      <LoginForm store={store} config={redux.config} />
    </View>
  );
  // WayBack is mounted on the page alone, since the modal takes its back press through onBack.
  if (store.type !== 'modal') {
    return (
      <>
        <WayBack onBack={close} />
        {content}
      </>
    );
  }
  return (
    <AppModal
      label={t('view.local.home.loginPage.login')}
      isAnimation={false}
      avoidKeyboard={false}
      innerStyle={styles.dialog}
      onBack={close}
    >
      {content}
    </AppModal>
  );
}

/** Where members sign in: the page of the route `login`, and the lobby's dialog. */
export default LoginContainer<Host>(LoginFrame);

/**
 * Full size and no rounded corners let the dialog cover the screen just as the page does.
 */
const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', ...gradientFill(AppTheme.COLOR_1, 249) },
  dialog: { width: '100%', height: '100%', borderRadius: 0 },
});

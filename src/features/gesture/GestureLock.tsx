import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  NavigationIndependentTree,
  StackActions,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { ListFailed } from '@/common/components/records/ListNotice';
import { ScreenErrorBoundary } from '@/containers/ScreenErrorBoundary';
import { lazyView } from '@/core/lazyView';
import { convertHistory } from '@/core/navigation/convertHistory';
import type { LockRoutes } from '@/core/navigation/routes';
import { onBackButton } from '@/platform/backButton';
import { useDialogKeyboard } from '@/platform/dialogKeyboard';
import { holdPortrait } from '@/platform/orientation';
import { endFullScreen } from '@/platform/topLayer';
import { AppTheme } from '@/theme/AppTheme';
import { createLockStack } from './LockStack';

const Stack = createLockStack<LockRoutes>();
const pages = createNavigationContainerRef<LockRoutes>();

const ConfirmGesturePage = lazyView(() => import('./ConfirmGesturePage'), null, ListFailed);
const ForgetGesturePage = lazyView(() => import('./ForgetGesturePage'), null, ListFailed);
const GesturePage = lazyView(() => import('./GesturePage'), null, ListFailed);
const ServicePage = lazyView(() => import('@/features/service/CustomerServicePage'), null, ListFailed);

/** Back to the pattern, from whichever page. */
const begin = () => {
  if (pages.isReady() && pages.canGoBack()) pages.dispatch(StackActions.popToTop());
};

/**
 * Somebody has come back who needn't be the one who left: the password that was typed, or given for a new pattern, is void.
 * Customer service stays open.
 */
export function askAgain(): void {
  if (!pages.isReady()) return;
  pages.dispatch((state) => {
    const routes = state.routes.filter(({ name }) => name !== 'forgetGesture' && name !== 'settingGesture');
    return CommonActions.reset({ ...state, index: routes.length - 1, routes });
  });
}

const AT_NEW_PATTERN = { routes: [{ name: 'confirmGesture' }, { name: 'settingGesture' }] };

interface Props {
  title: string;
  /** Opens at the page for a new pattern, with that for the old one behind it. */
  isProven: boolean;
  onUnlock: () => void;
}

/** Covers the whole app. The pages that open from it are its own, so that those below stay as they are. */
export function GestureLock({ title, isProven, onUnlock }: Props) {
  const keyboard = useDialogKeyboard();
  useEffect(() => Keyboard.dismiss(), []);
  useEffect(endFullScreen, []);
  useEffect(() => holdPortrait(), []);
  useEffect(() => onBackButton(() => pages.isReady() && pages.canGoBack() && pages.goBack(), 'lock'), []);
  return (
    <View ref={keyboard} style={styles.cover} role="dialog" aria-modal aria-label={title}>
      <NavigationIndependentTree>
        <NavigationContainer
          ref={pages}
          documentTitle={{ enabled: false }}
          initialState={isProven ? AT_NEW_PATTERN : undefined}
        >
          <Stack.Navigator
            screenLayout={({ children }) => (
              <ScreenErrorBoundary onHome={begin}>{children}</ScreenErrorBoundary>
            )}
          >
            <Stack.Screen name="confirmGesture" initialParams={{ title }}>
              {(screen) => (
                <ConfirmGesturePage
                  {...screen}
                  history={{ push: convertHistory(screen).push, goBack: onUnlock }}
                />
              )}
            </Stack.Screen>
            <Stack.Screen name="forgetGesture" component={ForgetGesturePage} />
            <Stack.Screen name="settingGesture" component={GesturePage} />
            <Stack.Screen name="customerServicePage" component={ServicePage} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: AppTheme.MAIN_BG_COLOR },
});

import {
  type NavigationContainerRef,
  NavigationContainerRefContext,
  type ParamListBase,
  StackActions,
} from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { appEvents } from '@/core/events';
import { t } from '@/core/i18n/i18n';
import { navigation, navigationRef } from '@/core/navigation/navigation';
import type { MainRoutes } from '@/core/navigation/routes';
import { statusBarHeight, UIMacro } from '@/core/screenMetrics';
import { device } from '@/platform/device';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { isDarkInk } from '@/theme/engine/contrast';
import { HEADER_BAR, HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { operatorHas } from '@/theme/operatorTraits';
import type { Gradient } from '@/theme/themeValues';
import { AppPressable } from '../AppPressable';
import { gradientFill } from '../gradientFill';

const hasLiveRooms = operatorHas('liveRooms');
const HEIGHT = (hasLiveRooms ? 50 : 44) + statusBarHeight;
const BUTTON = 50 * UIMacro.WIDTH_PERCENT;
const CLEAR: Gradient = ['transparent', 'transparent'];
/** Icons go with the title: on a pale bar a theme may have a dark one without asking for dark icons. */
const hasDarkIcons = AppTheme.HEADERView?.darkIcon || isDarkInk(HEADER_INK);
const isFlat = device.platform === 'android' && operatorHas('flatHeader');

interface Props extends ViewProps {
  /** false for none; a view stands in for the standard one. */
  backButton?: ReactNode;
  closeButton?: ReactNode;
  /** What both standard buttons do instead of going back. */
  onGoBackFn?: () => void;
  /** The standard buttons open this route instead of going back. */
  backRoute?: keyof MainRoutes;
  transparent?: boolean;
  backgroundColor?: Gradient;
  /** Wins over `backgroundColor`. */
  hasBackgroundColor?: Gradient;
  /** Of the background, in degrees. */
  angle?: number;
  darkIcon?: boolean;
  /** The back icon stays light where the theme has dark ones. */
  isFormRegister?: boolean;
  contentStyle?: StyleProp<ViewStyle>;
  /** The title. */
  children?: ReactNode;
}

const GUARD = 1000;
let guarded = false;

type Pages = Pick<NavigationContainerRef<ParamListBase>, 'canGoBack' | 'dispatch'>;

const mainPages = (): Pages | undefined => (navigationRef.isReady() ? navigationRef : undefined);

/** One flag for all headers: a second tap must not go back from the page that the first one uncovered. */
function leave(event: 'onFollowCount' | 'login', route?: keyof MainRoutes, pages = mainPages()): void {
  if (guarded) return;
  guarded = true;
  setTimeout(() => {
    guarded = false;
  }, GUARD);
  appEvents.emit(event);
  if (route) navigation.push(route);
  // Not `goBack`, which in a tab may lead to another tab.
  else if (pages?.canGoBack()) pages.dispatch(StackActions.pop());
}

/** The header of a page. */
export function NavHeader({
  backButton = true,
  closeButton = false,
  onGoBackFn,
  backRoute,
  transparent = false,
  backgroundColor = HEADER_FILL,
  hasBackgroundColor,
  angle = hasLiveRooms ? 90 : 249,
  darkIcon = false,
  isFormRegister = false,
  contentStyle,
  children,
  style = styles.header,
  ...rest
}: Props) {
  // The gesture lock has pages of its own.
  const pages = useContext(NavigationContainerRefContext);
  const fill = gradientFill(transparent ? CLEAR : (hasBackgroundColor ?? backgroundColor), angle);
  return (
    <View {...rest} style={[fill, style]}>
      <StatusBar barStyle={HEADER_BAR} />
      <View style={[styles.content, contentStyle]}>
        {backButton === true ? (
          <AppPressable
            style={styles.button}
            onPress={() => (onGoBackFn ? onGoBackFn() : leave('onFollowCount', backRoute, pages))}
            aria-label={t('view.local.home.sign.back')}
          >
            <Image
              source={darkIcon || (hasDarkIcons && !isFormRegister) ? darkArrow : arrow}
              style={styles.icon}
              resizeMode="contain"
            />
          </AppPressable>
        ) : (
          backButton
        )}
        <View style={[styles.title, centring(backButton, closeButton)]}>{children}</View>
        {closeButton === true ? (
          <AppPressable
            style={[styles.button, styles.right]}
            onPress={() => (onGoBackFn ? onGoBackFn() : leave('login', backRoute, pages))}
            aria-label={t('view.local.lineDetection.close')}
          >
            <Image
              source={darkIcon || hasDarkIcons ? darkCross : cross}
              style={styles.icon}
              resizeMode="contain"
            />
          </AppPressable>
        ) : (
          closeButton
        )}
      </View>
    </View>
  );
}

/** With a button at one end only, the title reaches under it, so that its middle is that of the screen. */
function centring(backButton: ReactNode, closeButton: ReactNode): ViewStyle | undefined {
  if (backButton && backButton !== true) return { marginLeft: 5 * UIMacro.WIDTH_PERCENT };
  if (backButton && !closeButton) return { marginLeft: -BUTTON };
  return closeButton && !backButton ? { marginRight: -BUTTON } : undefined;
}

const arrow = require('@/images/header_icon_return.webp');
const darkArrow = require('@/images/header_icon_return_Black.webp');
const cross = require('@/images/pop_up_icon_close.webp');
const darkCross = require('@/images/pop_up_icon_close_black.webp');

const raised: ViewStyle = isFlat ? {} : { zIndex: 10 };

const styles = StyleSheet.create({
  header: { height: HEIGHT, ...raised },
  content: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
    paddingTop: statusBarHeight,
    ...raised,
  },
  title: { flex: 1, justifyContent: 'center' },
  button: { width: BUTTON, height: '100%', justifyContent: 'center', zIndex: 1 },
  right: { alignItems: 'flex-end' },
  icon: { width: 17, height: 17 },
});

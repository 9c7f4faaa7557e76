/*
 * Draws the bar at the top of a page: a way back, a title and room for the page's own buttons. The
 * bar reaches under the phone's status bar, whose style it sets as well. The page can replace
 * going back with its own `onClose`, and can leave out the background.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { t } from '@/core/i18n/i18n';
import { useHistory } from '@/core/navigation/useHistory';
import { statusBarHeight } from '@/core/screenMetrics';
import { StatusBar } from '@/platform/statusBar';
import type { Gradient } from '@/theme/themeValues';
import { theme } from '../theme/infoTheme';

const BAR = 49;
/**
 * The whole height, for pages that must leave room for the header: with a status bar of 24 it is
 * 24 + 49 = 73.
 */
export const HEADER_HEIGHT = statusBarHeight + BAR;

interface Props {
  name?: string;
  /**
   * Leaves the gradient out, so `backgroundColor` then has no effect.
   */
  transparent?: boolean;
  backgroundColor?: Gradient;
  /** In place of going back. */
  onClose?: () => void;
  /**
   * Called on every draw of the header; without it the place on the right stays empty.
   */
  renderRightContent?: () => ReactNode;
}

/** The header of a page of the package. */
export function HeaderView({
  name = '',
  transparent = false,
  backgroundColor = theme.themes_4,
  onClose,
  renderRightContent,
}: Props) {
  const { goBack } = useHistory();
  return (
    <View style={[styles.header, !transparent && gradientFill(backgroundColor, 249)]}>
      <StatusBar barStyle={theme.STATUSBAR} />
      <AppPressable
        style={styles.back}
        onPress={onClose ?? goBack}
        aria-label={t('view.local.home.sign.back')}
      >
        <Image source={theme.COMMON_BTN_BACK_WHITE} style={styles.arrow} />
      </AppPressable>
      <Text style={styles.name} numberOfLines={1} role="heading">
        {name}
      </Text>
      <View style={styles.right}>{renderRightContent?.()}</View>
    </View>
  );
}

/**
 * The two sides are placed absolutely, so the name stays centred however wide they are. Both stand
 * at the bottom with the height of `BAR`, which keeps them below the status bar. Nothing else
 * stops a long name from running under them than its limit of 60%.
 */
const styles = StyleSheet.create({
  header: {
    height: HEADER_HEIGHT,
    paddingTop: statusBarHeight,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  back: {
    position: 'absolute',
    left: 8,
    bottom: 0,
    width: BAR,
    height: BAR,
    paddingLeft: 12,
    justifyContent: 'center',
  },
  arrow: { width: 24, height: 24 },
  name: { maxWidth: '60%', fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: theme.themes_13 },
  right: {
    position: 'absolute',
    right: 20,
    bottom: 0,
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
  },
});

import type { ReactNode } from 'react';
import {
  Image,
  type StatusBarStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '@/core/i18n/i18n';
import { statusBarHeight } from '@/core/screenMetrics';
import { StatusBar } from '@/platform/statusBar';
import { AppTheme } from '@/theme/AppTheme';
import { AppPressable } from '../AppPressable';
import { gradientFill } from '../gradientFill';
import { AboveLowerInset, LowerInset } from '../LowerInset';
import { AppModal } from './AppModal';
import type { AnimeType } from './useBoxMovement';

interface Props {
  title?: ReactNode;
  /** The member pressed the button in the bar. */
  onClose?: () => void;
  children?: ReactNode;
  /** Without it the page is there at once. */
  animeType?: AnimeType;
  statusBarStyle?: StatusBarStyle;
  headerBgColor?: string;
  /** An arrow at the left in place of the cross at the right. */
  showBackIcon?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
}

/** A page over everything, for as long as it is mounted. */
export function FullModal({
  title,
  onClose,
  children,
  animeType,
  statusBarStyle = AppTheme.DARKCOLOR ? 'light-content' : 'dark-content',
  headerBgColor = AppTheme.MODAL_HEADER_BG_COLOR,
  showBackIcon = false,
  headerStyle,
}: Props) {
  return (
    <AppModal
      label={typeof title === 'string' ? title : undefined}
      animeType={animeType}
      isAnimation={animeType !== undefined}
      innerStyle={styles.page}
      avoidKeyboard={false}
      onBack={onClose}
    >
      <StatusBar barStyle={statusBarStyle} />
      <View style={[styles.bar, headerBgColor ? { backgroundColor: headerBgColor } : null, headerStyle]}>
        {typeof title === 'string' ? (
          <Text style={styles.title} numberOfLines={2} role="heading">
            {title}
          </Text>
        ) : (
          title
        )}
        <AppPressable
          style={[styles.button, showBackIcon ? styles.left : styles.right]}
          onPress={onClose}
          aria-label={t('view.local.lineDetection.close')}
        >
          <Image source={showBackIcon ? ICONS.back : ICONS.close} style={styles.icon} resizeMode="contain" />
        </AppPressable>
      </View>
      {/* Beside the bar, not in a box below it: a form works out from its parent's top how far the keyboard covers it. */}
      <AboveLowerInset>{children}</AboveLowerInset>
      <LowerInset />
    </AppModal>
  );
}

const ICONS = AppTheme.DARKCOLOR
  ? {
      back: require('@/images/header_icon_return.webp'),
      close: require('@/images/pop_up_icon_close_white.webp'),
    }
  : {
      back: require('@/images/header_icon_return_Black.webp'),
      close: require('@/images/pop_up_icon_close_black.webp'),
    };

const styles = StyleSheet.create({
  page: {
    width: '100%',
    height: '100%',
    borderRadius: 0,
    ...gradientFill(AppTheme.MAIN_BG_COLORS, 180),
  },
  bar: {
    minHeight: 44 + statusBarHeight,
    paddingTop: statusBarHeight,
    // Clear of the button's icon; more would cut long English titles on a narrow phone.
    paddingHorizontal: 46,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Two lines of it are as high as the bar.
  title: {
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
    color: AppTheme.MODAL_FULL_TITLE_FONT_COLOR,
  },
  button: {
    position: 'absolute',
    top: statusBarHeight,
    width: 60,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: { left: 0 },
  right: { right: 0 },
  icon: { width: 17, height: 17 },
});

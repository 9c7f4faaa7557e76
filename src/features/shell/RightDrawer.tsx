/*
 * Lays a menu over the tabs and offers its children a handle to toggle or close it. One animated
 * value, `place`, drives both the panel's offset and the shade's opacity, while `isDrawn` decides
 * whether the two are mounted at all. While they are, the tabs count as covered and popups are
 * held back. Swipes, the shade, the back button and loss of focus all go through the same
 * movement.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useMemo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { RightDrawerContext } from '@/common/components/rightDrawer';
import { t } from '@/core/i18n/i18n';
import { popupHost } from '@/features/popups/popupHost';
import { onBackButton } from '@/platform/backButton';
import { useDialogKeyboard } from '@/platform/dialogKeyboard';
import { Layer } from '@/platform/topLayer';
import { AppTheme } from '@/theme/AppTheme';
import { DRAWER_WIDTH, useDrawerMovement } from './useDrawerMovement';

interface Props {
  /**
   * Mounted only while the menu is drawn, so state kept inside it is lost on closing.
   */
  content: ReactNode;
  /** A finger may pull the menu in from the screen's edge, and push it out. */
  canSwipe: boolean;
  children: ReactNode;
}

/** The member's menu comes in from the right, over the tabs; it is drawn while it can be seen. */
export function RightDrawer({ content, canSwipe, children }: Props) {
  const { place, isDrawn, move, swipes } = useDrawerMovement();
  // Kept the same between renders, so that those who read the context are not drawn again whenever
  // the menu is.
  const handle = useMemo(
    () => ({ toggleRightDrawer: () => move('toggle'), closeRightDrawer: () => move('close') }),
    [move],
  );
  // The callback must be stable: a new one on each render would run the cleanup below, and that
  // closes the menu.
  useFocusEffect(
    useCallback(() => {
      // Back must neither change the tab nor leave the app by accident.
      const release = onBackButton(() => move('close'));
      // On leaving the screen the back button is given up, and the menu isn't left open for the
      // return.
      return () => {
        release();
        move('close');
      };
    }, [move]),
  );
  // What `hold` returns serves as the effect's cleanup, and runs once the menu is no longer drawn
  // or the drawer goes away.
  useEffect(() => (isDrawn ? popupHost.hold() : undefined), [isDrawn]);
  const keyboard = useDialogKeyboard(isDrawn);
  // At 0 the panel lies its full width beyond the right edge, at 0.5 it is half in, at 1 it is in
  // place.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [DRAWER_WIDTH, 0] });
  return (
    <RightDrawerContext value={handle}>
      <View style={styles.fill} {...(canSwipe && swipes)}>
        <Layer isCovered={isDrawn} style={styles.fill}>
          {children}
        </Layer>
        {isDrawn ? (
          <>
            <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: place }]}>
              <Pressable
                style={styles.fill}
                onPress={handle.closeRightDrawer}
                role="button"
                aria-label={t('view.local.lineDetection.close')}
              />
            </Animated.View>
            <Animated.View
              ref={keyboard}
              style={[styles.panel, { transform: [{ translateX }] }]}
              role="dialog"
              aria-modal
              aria-label={t('view.local.home.my')}
            >
              {content}
            </Animated.View>
          </>
        ) : null}
      </View>
    </RightDrawerContext>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shade: { backgroundColor: AppTheme.HEADER_RIGHT_BG_COLOR },
  panel: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: DRAWER_WIDTH,
    ...gradientFill(AppTheme.COLOR_1, 224),
  },
});

import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useMemo } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { t } from '@/core/i18n/i18n';
import { onBackButton } from '@/platform/backButton';
import { AppTheme } from '@/theme/AppTheme';
import { popupHost } from '../popups/popupHost';
import { DRAWER_WIDTH, useDrawerMovement } from './useDrawerMovement';

interface DrawerHandle {
  toggleRightDrawer: () => void;
  closeRightDrawer: () => void;
}

const nothing = () => undefined;
const Context = createContext<DrawerHandle>({ toggleRightDrawer: nothing, closeRightDrawer: nothing });

/** Opens and closes the member's menu, from any screen inside the shell. */
export const useRightDrawer = () => useContext(Context);

interface Props {
  content: ReactNode;
  /** A finger may pull the menu in from the screen's edge, and push it out. */
  canSwipe: boolean;
  children: ReactNode;
}

/** The member's menu comes in from the right, over the tabs; it is drawn while it can be seen. */
export function RightDrawer({ content, canSwipe, children }: Props) {
  const { place, isDrawn, move, swipes } = useDrawerMovement();
  const handle = useMemo(
    () => ({ toggleRightDrawer: () => move('toggle'), closeRightDrawer: () => move('close') }),
    [move],
  );
  useFocusEffect(
    useCallback(() => {
      // Back must neither change the tab nor leave the app by accident.
      const release = onBackButton(() => move('close'));
      return () => {
        release();
        move('close');
      };
    }, [move]),
  );
  useEffect(() => (isDrawn ? popupHost.hold() : undefined), [isDrawn]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [DRAWER_WIDTH, 0] });
  return (
    <Context value={handle}>
      <View style={styles.fill} {...(canSwipe && swipes)}>
        {children}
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
    </Context>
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

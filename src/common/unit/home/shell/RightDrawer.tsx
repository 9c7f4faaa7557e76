import { createContext, type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { UIMacro } from '@/core/screenMetrics';
import { useNativeDriver } from '@/platform/nativeDriver';
import { AppTheme } from '@/theme/AppTheme';

const WIDTH = 250 * UIMacro.WIDTH_PERCENT;

interface DrawerHandle {
  isOpen: boolean;
  toggleRightDrawer: () => void;
}

const Context = createContext<DrawerHandle>({ isOpen: false, toggleRightDrawer: () => undefined });

/** Opens and closes the member's menu, from any screen inside the shell. */
export const useRightDrawer = () => useContext(Context);

/** The member's menu comes in from the right, over the tabs; it is drawn while it can be seen. */
export function RightDrawer({ content, children }: { content: ReactNode; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  const position = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (isOpen) setDrawn(true);
    Animated.timing(position, { toValue: isOpen ? 1 : 0, duration: 250, useNativeDriver }).start(
      ({ finished }) => {
        if (finished && !isOpen) setDrawn(false);
      },
    );
  }, [isOpen, position]);
  const handle = useMemo(() => ({ isOpen, toggleRightDrawer: () => setOpen((open) => !open) }), [isOpen]);
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [WIDTH, 0] });
  return (
    <Context value={handle}>
      {children}
      {isDrawn ? (
        <>
          <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: position }]}>
            <Pressable style={styles.fill} onPress={() => setOpen(false)} aria-label="close" />
          </Animated.View>
          <Animated.View style={[styles.panel, { transform: [{ translateX }] }]}>{content}</Animated.View>
        </>
      ) : null}
    </Context>
  );
}

const styles = StyleSheet.create({
  shade: { backgroundColor: AppTheme.HEADER_RIGHT_BG_COLOR },
  fill: { flex: 1 },
  panel: { position: 'absolute', top: 0, bottom: 0, right: 0, width: WIDTH },
});

import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import type { ToastViewProps } from '@/core/overlay/AppToast';
import { AppTheme } from '@/theme/AppTheme';

export function AppToastView({ type, content, duration, onClose }: ToastViewProps) {
  const [visible, setVisible] = useState(true);
  const end = useRef(onClose);
  useEffect(() => {
    if (type === 'loading') return;
    const timer = setTimeout(() => {
      setVisible(false);
      end.current();
    }, duration * 1000);
    return () => clearTimeout(timer);
  }, [type, duration]);

  if (!visible) return null;
  if (type === 'loading') {
    return (
      <View style={[StyleSheet.absoluteFill, styles.veil]}>
        <ActivityIndicator color={AppTheme.TOAST_TITLE_COLOR} />
      </View>
    );
  }
  return (
    <View style={styles.place} pointerEvents="none">
      <Text style={styles.text} role="alert">
        {content}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(255, 255, 255, 0.1)' },
  place: { position: 'absolute', left: 12, right: 12, bottom: 110, alignItems: 'center' },
  text: {
    overflow: 'hidden',
    paddingHorizontal: 30,
    paddingVertical: 13,
    borderRadius: 25,
    lineHeight: 20,
    textAlign: 'center',
    color: AppTheme.TOAST_TITLE_COLOR,
    backgroundColor: AppTheme.TOAST_BG_COLOR,
  },
});

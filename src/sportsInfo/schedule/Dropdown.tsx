/*
 * Lays a pressable shade over the whole parent and draws the children in a panel on top. The panel
 * has to follow the shade: later siblings are drawn above earlier ones, so a press on the panel
 * doesn't reach `onClose`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n/i18n';
import { theme } from '../theme/infoTheme';

/** Hangs from the bar above; the rest of the page is dimmed, and closes it. */
export const Dropdown = ({ children, onClose }: { children: ReactNode; onClose: () => void }) => (
  <View style={StyleSheet.absoluteFill}>
    <Pressable
      style={[StyleSheet.absoluteFill, styles.shade]}
      onPress={onClose}
      role="button"
      aria-label={t('view.local.lineDetection.close')}
    />
    <View style={styles.panel}>{children}</View>
  </View>
);

/**
 * The panel sets no height and grows with its children.
 */
const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme.themes_18,
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: theme.themes_17,
  },
});

/*
 * Stacks a navigation header, with the title on one line inside it, over the children that the
 * caller passes, and lets the whole fill its parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppTheme } from '@/theme/AppTheme';
import { HEADER_INK } from '@/theme/ink';
import { gradientFill } from './gradientFill';
import { NavHeader } from './header/NavHeader';

/** A page with a title, for what stands by itself. */
export function TitledPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.page}>
      <NavHeader>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
      {children}
    </View>
  );
}

/**
 * `gradientFill` is spread into the page's own style, so header and children lie on it without a
 * view in between.
 */
const styles = StyleSheet.create({
  page: { flex: 1, ...gradientFill(AppTheme.MAIN_BG_COLORS, 180) },
  title: { fontSize: 18, textAlign: 'center', color: HEADER_INK },
});

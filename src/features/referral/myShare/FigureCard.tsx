/*
 * Draws a titled card of label and figure pairs, with room for further content below them. The
 * head is a component of its own, so that it can also stand as a heading inside a card. Whether it
 * can be pressed depends only on its being given a handler.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { ArrowIcon } from '@/common/components/ArrowIcon';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { ReferralCard } from '../ReferralCard';

interface HeadProps {
  title: string;
  icon?: ImageSourcePropType;
  /** Where there is more to see of it. */
  onPress?: () => void;
}

/** What figures are about; a button, if there is a page about them. */
export function FigureHead({ title, icon, onPress }: HeadProps) {
  // Shared by both forms of the head, so icon and title look the same with and without a handler.
  const content = (
    <>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text style={styles.title}>{title}</Text>
    </>
  );
  // A head without a handler is a plain view: no arrow, and nothing that announces itself as a
  // button.
  if (!onPress) return <View style={styles.head}>{content}</View>;
  return (
    <AppPressable style={styles.head} onPress={onPress} hitSlop={8} aria-label={title}>
      {content}
      <View style={styles.arrow}>
        <ArrowIcon />
      </View>
    </AppPressable>
  );
}

interface Props extends HeadProps {
  /**
   * Figures arrive as finished texts, units included. Labels are the keys of the lines and must
   * differ within one card.
   */
  rows: readonly (readonly [label: string, figure: string])[];
  children?: ReactNode;
}

/** A card of labelled figures, a line for each. */
export function FigureCard({ rows, children, ...head }: Props) {
  // What is left of the props goes to the head, so onPress makes the head pressable but not the
  // lines. Shading falls on indexes 0, 2, 4 and so on. Children of null or false leave out the
  // wrapper with its margin.
  return (
    <ReferralCard>
      <FigureHead {...head} />
      {rows.map(([label, figure], index) => (
        <View key={label} style={[styles.row, index % 2 === 0 && styles.shaded]}>
          <Text style={styles.label}>{label}</Text>
          <Text style={styles.figure}>{figure}</Text>
        </View>
      ))}
      {children ? <View style={styles.more}>{children}</View> : null}
    </ReferralCard>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 10 },
  icon: { width: 28, height: 28 },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  arrow: { transform: [{ scale: 0.8 }] },
  more: { marginTop: 16 },
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
  },
  shaded: { backgroundColor: AppTheme.MINOR_BG_COLOR },
  label: { flexShrink: 1, fontSize: 13, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  figure: { fontSize: 14, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
});

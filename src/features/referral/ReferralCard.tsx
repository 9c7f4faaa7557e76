/*
 * Provides a framed box with an optional opening text above its content, and a heading that stands
 * outside such a box. Neither keeps state.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Props {
  cardData?: { subTitle?: ReactNode };
  children?: ReactNode;
}

/** A framed card on the pages about inviting friends. */
export function ReferralCard({ cardData, children }: Props) {
  // The ternary gives null for an empty subTitle. With && a 0 would be left bare outside a Text,
  // which React Native doesn't accept.
  return (
    <ShadowBoxView style={styles.card}>
      {cardData?.subTitle ? <Text style={styles.text}>{cardData.subTitle}</Text> : null}
      {children}
    </ShadowBoxView>
  );
}

/** What the card below it is about. */
export function CardTitle({ children }: { children: ReactNode }) {
  return (
    <Text style={styles.title} role="heading">
      {children}
    </Text>
  );
}

/**
 * Card and title share the width of 92% and the centring, so their edges line up; change both
 * together.
 */
const styles = StyleSheet.create({
  card: {
    width: '92%',
    alignSelf: 'center',
    padding: 14,
    borderRadius: 10,
    backgroundColor: AppTheme.SECTION_COLOR,
    shadowColor: '#000000',
    shadowOpacity: 0.08,
    shadowRadius: 8,
    shadowOffset: { width: 0, height: 2 },
  },
  text: { fontSize: 14, lineHeight: 22, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  title: {
    width: '92%',
    alignSelf: 'center',
    marginTop: 18,
    marginBottom: 10,
    fontSize: 16,
    fontWeight: '600',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
});

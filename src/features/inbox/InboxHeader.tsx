/*
 * Paints one gradient behind the title and the tabs. The navigation header is transparent so that
 * the gradient shows through it without a seam.
 */
import { StyleSheet, Text, View } from 'react-native';
import { gradientFill } from '@/common/components/gradientFill';
import { NavHeader } from '@/common/components/header/NavHeader';
import { HEADER_FILL, HEADER_INK } from '@/theme/ink';
import { InboxTabBar } from './InboxTabBar';

/**
 * Taken from the tab bar itself: whatever it needs is asked of the caller here and handed on
 * unchanged.
 */
type Props = Parameters<typeof InboxTabBar>[0] & {
  title: string;
  /** Of the colours behind title and tabs, in degrees. */
  angle?: number;
};

/** Title and tabs in one coloured block. */
export function InboxHeader({ title, angle = 249, ...tabs }: Props) {
  return (
    <View style={gradientFill(HEADER_FILL, angle)}>
      <NavHeader transparent>
        <Text style={styles.title} numberOfLines={1} role="heading">
          {title}
        </Text>
      </NavHeader>
      <InboxTabBar {...tabs} />
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 18, textAlign: 'center', color: HEADER_INK } });

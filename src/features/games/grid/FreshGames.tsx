import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

const FRESH = 300;

interface Props {
  /** What the list begins with: another game makes it another list. */
  first: unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Games that take no press at first. The second of two quick taps lands on what has just come up under the finger, and
 * would take all of the member's money into a game that they haven't chosen.
 */
export function FreshGames({ first, style, children }: Props) {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(() => first), FRESH);
    return () => clearTimeout(timer);
  }, [first]);
  return <View style={[style, first !== known && styles.fresh]}>{children}</View>;
}

const styles = StyleSheet.create({ fresh: { pointerEvents: 'none' } });

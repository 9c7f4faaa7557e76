import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const FRESH = 300;

interface Props {
  /** What the list begins with: another game makes it another list. */
  first: unknown;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Whether a list has only just come up. */
export function useFresh(first: unknown): boolean {
  const [known, setKnown] = useState<unknown>();
  useEffect(() => {
    const timer = setTimeout(() => setKnown(() => first), FRESH);
    return () => clearTimeout(timer);
  }, [first]);
  return first !== known;
}

/**
 * Games that take no press at first. The second of two quick taps lands on what has just come up under the finger, and
 * would take all of the member's money into a game that they haven't chosen.
 */
export function FreshGames({ first, style, children }: Props) {
  return <View style={[style, useFresh(first) && freshStyle]}>{children}</View>;
}

export const freshStyle: ViewStyle = { pointerEvents: 'none' };

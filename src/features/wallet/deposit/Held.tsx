import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** Most answers are here before it shows that anybody waits for them. */
const PATIENCE = 400;

interface Props {
  /** What is in it waits for its successor and can't be pressed. */
  isHeld: boolean;
  /** A finger comes down anywhere in it. */
  onTouch?: () => void;
  children: ReactNode;
}

/** A part of a page that keeps its look and height until what takes its place has come: the page never jumps. */
export function Held({ isHeld, onTouch, children }: Props) {
  const [isFaint, setFaint] = useState(false);
  useEffect(() => {
    if (!isHeld) return;
    const timer = setTimeout(setFaint, PATIENCE, true);
    return () => {
      clearTimeout(timer);
      setFaint(false);
    };
  }, [isHeld]);
  const notice = () => {
    onTouch?.();
    return false;
  };
  return (
    <View
      style={[isHeld && styles.held, isHeld && isFaint && styles.faint]}
      onStartShouldSetResponderCapture={notice}
      aria-busy={isHeld}
      collapsable={false}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  held: { pointerEvents: 'none' },
  faint: { opacity: 0.5 },
});

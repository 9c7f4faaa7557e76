import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  row: number;
  style: StyleProp<ViewStyle>;
  onHeight: (row: number, height: number) => void;
  children: ReactNode;
}

/** A place for one row after another, which tells how high each is. */
export function UnevenRow({ row, style, onHeight, children }: Props) {
  const height = useRef(0);
  const tell = useEffectEvent(() => onHeight(row, height.current));
  // A browser says nothing when the next row is just as high.
  // biome-ignore lint/correctness/useExhaustiveDependencies: every row has a height of its own
  useEffect(() => tell(), [row]);
  return (
    <View
      style={style}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        onHeight(row, height.current);
      }}
    >
      {children}
    </View>
  );
}

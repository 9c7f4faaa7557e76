import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Pressable, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

interface Props {
  count: number;
  index: number;
  onIndex: (index: number) => void;
  renderTab: (index: number, isSelected: boolean) => ReactNode;
  tabStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Tabs in a row. Where they don't all fit, the row moves so that the selected one stands in its middle. */
export function TabStrip({ count, index, onIndex, renderTab, tabStyle, style, contentStyle }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef(0);
  const length = useRef(0);
  useEffect(() => {
    // Tabs are about equally wide: to measure each would cost more than the difference is worth.
    const middle = ((index + 0.5) / count) * length.current;
    if (length.current > width.current) {
      row.current?.scrollTo({ x: Math.max(0, middle - width.current / 2), animated: true });
    }
  }, [index, count]);
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[{ flexGrow: 0 }, style]}
      contentContainerStyle={contentStyle}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onContentSizeChange={(contentWidth) => {
        length.current = contentWidth;
      }}
      role="tablist"
    >
      {Array.from({ length: count }, (_, tab) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab keeps its place
          key={tab}
          style={tabStyle}
          onPress={() => onIndex(tab)}
          role="tab"
          aria-selected={tab === index}
        >
          {renderTab(tab, tab === index)}
        </Pressable>
      ))}
    </ScrollView>
  );
}

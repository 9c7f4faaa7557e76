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

interface Place {
  x: number;
  width: number;
}

/** Tabs in a row. Where they don't all fit, the row moves so that the selected one stands in its middle. */
export function TabStrip({ count, index, onIndex, renderTab, tabStyle, style, contentStyle }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const width = useRef(0);
  const places = useRef<Place[]>([]);
  useEffect(() => {
    const place = places.current[index];
    if (place) {
      row.current?.scrollTo({ x: Math.max(0, place.x + (place.width - width.current) / 2), animated: true });
    }
  }, [index]);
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
      role="tablist"
    >
      {Array.from({ length: count }, (_, tab) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a tab keeps its place
          key={tab}
          style={tabStyle}
          onPress={() => onIndex(tab)}
          onLayout={({ nativeEvent }) => {
            places.current[tab] = nativeEvent.layout;
          }}
          role="tab"
          aria-selected={tab === index}
        >
          {renderTab(tab, tab === index)}
        </Pressable>
      ))}
    </ScrollView>
  );
}

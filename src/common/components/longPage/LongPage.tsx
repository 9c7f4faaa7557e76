import { useState } from 'react';
import { ScrollView, type ScrollViewProps, View } from 'react-native';
import { Viewport, ViewportContext } from './Viewport';

/** A page that scrolls. Of a `LongList` on it only the rows are drawn that can be seen. */
export function LongPage({ children, ...props }: ScrollViewProps) {
  const [viewport] = useState(() => new Viewport());
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      onScroll={({ nativeEvent }) => viewport.move({ top: nativeEvent.contentOffset.y })}
      onLayout={({ nativeEvent }) => viewport.move({ height: nativeEvent.layout.height })}
    >
      <View ref={viewport.content}>
        <ViewportContext value={viewport}>{children}</ViewportContext>
      </View>
    </ScrollView>
  );
}

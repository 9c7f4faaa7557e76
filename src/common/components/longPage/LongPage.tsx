import { useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { LowerInset } from '../LowerInset';
import { Viewport, ViewportContext } from './Viewport';

/** A page that scrolls. Of a `LongList` on it only the rows are drawn that can be seen. */
export function LongPage({ children, onScroll, ...props }: ScrollViewProps) {
  const [viewport] = useState(() => new Viewport());
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      onScroll={(event) => {
        viewport.move({ top: event.nativeEvent.contentOffset.y });
        onScroll?.(event);
      }}
      onLayout={({ nativeEvent }) => viewport.move({ height: nativeEvent.layout.height })}
    >
      <View
        ref={viewport.content}
        style={styles.content}
        onLayout={({ nativeEvent }) => viewport.move({ length: nativeEvent.layout.height })}
      >
        <ViewportContext value={viewport}>{children}</ViewportContext>
      </View>
      <LowerInset />
    </ScrollView>
  );
}

// Where the page's content is made to fill it, so is what stands in it.
const styles = StyleSheet.create({ content: { flexGrow: 1 } });

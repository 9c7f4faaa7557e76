/*
 * Uses a horizontal ScrollView as the swipe: the content fills the visible width and the button
 * lies just past its right edge. The scroll snaps to one of two places, closed at 0 or open at the
 * button's width.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { hasMouse } from '@/platform/pointer';
import { AppTheme } from '@/theme/AppTheme';
import { BUTTON_INK } from '@/theme/ink';

/**
 * Serves both as the width of the end part and as the open snap offset, so the two cannot drift
 * apart. With 8 of padding, 64 are left for the button.
 */
const BUTTON = 72;

interface Props {
  /** What the button is called. */
  label: string;
  onDelete: () => void;
  children: ReactNode;
}

/** A row that is swiped to the left to show the button that removes it. */
export function SwipeRow({ label, onDelete, children }: Props) {
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  // 0 until the first layout, and '100%' stands in for it; afterwards the content gets the
  // measured width in pixels.
  const [width, setWidth] = useState(0);
  // The row slides shut before onDelete runs, so it is closed again even if the removal is then
  // called off.
  const press = () => {
    row.current?.scrollTo({ x: 0, animated: true });
    onDelete();
  };
  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={hasMouse}
      snapToOffsets={[0, BUTTON]}
      decelerationRate="fast"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.row}
    >
      <View style={{ width: width || '100%' }}>{children}</View>
      <View style={styles.end}>
        <AppPressable style={styles.button} onPress={press} aria-label={label}>
          <Image source={require('@/images/mine/list_icon_delete.webp')} style={styles.icon} />
        </AppPressable>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 0 },
  end: { width: BUTTON, paddingLeft: 8 },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: AppTheme.PRIMARY_BTN,
  },
  icon: { width: 20, height: 20, tintColor: BUTTON_INK },
});

import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { device } from '@/platform/device';
import { operatorHas } from '@/theme/operatorTraits';
import { LowerInset } from '../LowerInset';

const isIos = device.platform === 'ios';

interface Props extends ScrollViewProps {
  children?: ReactNode;
  /** So much higher than it is the keyboard counts on iOS, if not more by the page's own place. */
  keyboardVerticalOffset?: number;
  /** Laid over the outer container; `style` is that of the scrolling part. */
  currentStyle?: StyleProp<ViewStyle>;
}

/**
 * A page of fields that stay above the keyboard. On Android the padding is what the system leaves to do: nothing
 * where it makes the window smaller, all of it where windows reach from edge to edge.
 */
export function KeyboardScrollView({
  children,
  keyboardVerticalOffset = 0,
  currentStyle,
  style,
  ...props
}: Props) {
  const box = useRef<ComponentRef<typeof View>>(null);
  /** The kit takes its parent for the whole window. Below headers and tabs the keyboard covers so much more. */
  const [top, setTop] = useState(0);
  return (
    <View
      ref={box}
      style={[styles.fill, currentStyle]}
      onLayout={() => box.current?.measureInWindow((_x, y) => setTop(y))}
    >
      <KeyboardAvoidingView
        style={styles.fill}
        behavior="padding"
        enabled={!(isIos && operatorHas('fixedForms'))}
        keyboardVerticalOffset={Math.max(top, isIos ? keyboardVerticalOffset : 0)}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          {...props}
          style={[styles.fill, style]}
        >
          {children}
          <LowerInset />
        </ScrollView>
      </KeyboardAvoidingView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

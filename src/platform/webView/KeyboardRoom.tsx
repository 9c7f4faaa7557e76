import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, View } from 'react-native';

/**
 * Keeps a web page above the keyboard. An iPhone's web views do so themselves. On Android the app reaches from edge to
 * edge, and the keyboard lies over whatever stands there.
 */
export function KeyboardRoom({ children }: { children: ReactNode }) {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [covered, setCovered] = useState(0);
  useEffect(() => {
    if (Platform.OS !== 'android') return;
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) =>
        box.current?.measureInWindow((_x, y, _width, height) =>
          setCovered(Math.max(0, y + height - screenY)),
        ),
      ),
      Keyboard.addListener('keyboardDidHide', () => setCovered(0)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, []);
  return (
    <View ref={box} style={{ flex: 1, paddingBottom: covered }}>
      {children}
    </View>
  );
}

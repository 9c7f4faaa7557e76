/*
 * Checks how much bottom padding `KeyboardRoom` adds when the keyboard comes, and that none is
 * left when it goes. The box has a fixed place in the window, and the test calls the captured
 * keyboard listeners itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Keyboard, Platform, StyleSheet, Text, type ViewProps } from 'react-native';
import { KeyboardRoom } from './KeyboardRoom';

type Tell = (x: number, y: number, width: number, height: number) => void;

/** Below a header, down to the edge of the screen. */
function MockBox({ ref, style, children }: ViewProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ measureInWindow: (tell: Tell) => tell(0, 88, 375, 632) }));
  return <Text style={style}>{children}</Text>;
}
jest.mock('react-native', () =>
  Object.defineProperties(Object.create(jest.requireActual('react-native')), { View: { value: MockBox } }),
);

// The box ends at 88 + 632 = 720: a keyboard at 520 covers 200 of it, one at 900 nothing. On iOS
// no listener is added, so the padding stays 0.
it.each([
  ['android', 520, 200],
  ['android', 900, 0],
  ['ios', 520, 0],
])('keeps a page above the keyboard on %s, whose top is at %d', async (os, screenY, room) => {
  jest.replaceProperty(Platform, 'OS', os as typeof Platform.OS);
  const listeners = new Map<string, (event: unknown) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener as (event: unknown) => void);
    return { remove: () => listeners.delete(name) } as never;
  });
  await render(
    <KeyboardRoom>
      <Text>page</Text>
    </KeyboardRoom>,
  );
  const padding = () => StyleSheet.flatten(screen.root?.props.style).paddingBottom;
  // The optional call lets the iOS case through, where the map is empty.
  await act(() => listeners.get('keyboardDidShow')?.({ endCoordinates: { screenY } }));
  expect(padding()).toBe(room);
  await act(() => listeners.get('keyboardDidHide')?.({}));
  expect(padding()).toBe(0);
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Keyboard, StyleSheet, Text, type ViewProps } from 'react-native';
import { KeyboardScrollView } from './KeyboardScrollView';

type Tell = (x: number, y: number) => void;

/** Fills a page below a header and a row of tabs. */
function MockBox({ ref, onLayout, children }: ViewProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ measureInWindow: (tell: Tell) => tell(0, 93) }));
  return <Text onLayout={onLayout}>{children}</Text>;
}
jest.mock('react-native', () =>
  Object.defineProperties(Object.create(jest.requireActual('react-native')), { View: { value: MockBox } }),
);

it.each([
  [0, 213],
  [120, 240],
])('leaves the keyboard its room wherever the page stands, asked for %d more', async (offset, room) => {
  const listeners = new Map<string, (event: unknown) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener as (event: unknown) => void);
    return { remove() {} } as never;
  });
  await render(
    <KeyboardScrollView keyboardVerticalOffset={offset}>
      <Text>page</Text>
    </KeyboardScrollView>,
  );
  const box = screen.root;
  const avoiding = box?.children[0] as NonNullable<typeof box>;
  const layout = { x: 0, y: 0, width: 375, height: 640 };
  await fireEvent(avoiding, 'layout', { persist() {}, nativeEvent: { layout } });
  await fireEvent(box as typeof avoiding, 'layout');
  await act(async () => listeners.get('keyboardWillShow')?.({ endCoordinates: { screenY: 520 } }));
  expect(StyleSheet.flatten(avoiding.props.style).paddingBottom).toBe(room);
});

/*
 * Draws a list below a text on a page, lets the text grow, scrolls, and expects the list to have
 * found its new place. Every `View` is replaced by a box that reports `start` as its top, so the
 * test moves the list by setting that variable and then sending a layout event.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { Text, type ViewProps } from 'react-native';
import { LongList } from './LongList';
import { LongPage } from './LongPage';

let start = 300;

/** Every view stands where the list begins. */
function MockBox({ ref, onLayout, children }: ViewProps & { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({
    measureLayout: (_page: unknown, tell: (left: number, top: number) => void) => tell(0, start),
  }));
  return <Text onLayout={onLayout}>{children}</Text>;
}
// Only `View` is replaced; all else is still reached through the prototype. Jest lets the factory
// use `MockBox` because its name begins with "mock".
jest.mock('react-native', () =>
  Object.defineProperties(Object.create(jest.requireActual('react-native')), { View: { value: MockBox } }),
);

it('shows the rows that can be seen after a text above them has grown', async () => {
  await render(
    <LongPage testID="page">
      <Text>long text</Text>
      <LongList count={4} rowHeight={80} renderRow={(row) => <Text>{`row ${row}`}</Text>} />
    </LongPage>,
  );
  const page = screen.getByTestId('page');
  const content = screen.getByText('long text').parent as typeof page;
  const layout = (height: number) => ({ nativeEvent: { layout: { height } } });
  await fireEvent(page, 'layout', layout(600));
  await fireEvent(content, 'layout', layout(620));
  await fireEvent(screen.getByText('row 0').parent?.parent as typeof page, 'layout', layout(320));
  // Were the list still taken to begin at 300, a scroll to 1500 would reach row 15; less 4 ahead
  // that is 11, cut to the count of 4, and no row would be drawn.
  start = 1800;
  // The list gets no layout event of its own here: the content's change from 620 to 2120 is what
  // makes it measure again.
  await fireEvent(content, 'layout', layout(2120));
  await act(() => page.props.onScroll({ nativeEvent: { contentOffset: { y: 1500 } } }));
  expect(screen.getByText('row 0')).toBeOnTheScreen();
});

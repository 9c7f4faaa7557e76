/*
 * Runs the picker inside a page that owns `visible`, with the overlay drawn beside it, and follows
 * a choice from the wheel to `onOk` and the closing. The back button is replaced by a list of
 * handlers, so that a test can press it and see who holds it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { WheelPicker } from './WheelPicker';

/**
 * The last handler is the one on top. Jest lifts the mock above the imports and lets its factory
 * use this outer variable because the name starts with `mock`.
 */
const mockPresses: (() => void)[] = [];
jest.mock('@/platform/backButton', () => ({
  leadBack: jest.fn(),
  onBackButton: (press: () => void) => {
    mockPresses.push(press);
    return () => mockPresses.splice(mockPresses.indexOf(press), 1);
  },
}));

const codes = [{ value: '86' }, { value: '84' }, { value: '55' }];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Page({ value, onOk }: { value: string; onOk: (value: string) => Promise<void> }) {
  const [visible, setVisible] = useState(true);
  return (
    <>
      <Text>{visible ? 'open' : 'closed'}</Text>
      <WheelPicker
        visible={visible}
        dataSource={codes}
        value={value}
        renderItem={(entry, _index, isSelected) => <Text>{entry.value + (isSelected ? ' chosen' : '')}</Text>}
        onOk={onOk}
        onDismiss={() => setVisible(false)}
        okText="OK"
      />
      <OverlayView />
    </>
  );
}

// `finish` holds the promise open between the two presses of OK; the second falls while the first
// is busy and must not call `onOk` again.
it('stays open until what the choice began is finished, and takes it once', async () => {
  let finish = () => {};
  const onOk = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  await render(<Page value="84" onOk={onOk} />);
  expect(screen.getByText('84 chosen')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('55'));
  await fireEvent.press(screen.getByText('OK'));
  await fireEvent.press(screen.getByText('OK'));
  expect(onOk.mock.calls).toEqual([['55']]);
  expect(screen.getByText('open')).toBeOnTheScreen();
  await act(async () => finish());
  expect(screen.getByText('closed')).toBeOnTheScreen();
  // The page says closed at once, but the panel stays mounted for its slide of 220 ms.
  await act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('OK')).toBeNull();
});

// '1' is not among the codes, so the wheel gets -1 and marks no row, while the sheet keeps the
// value it started with.
it('gives back a value that is not on the wheel when nothing was turned', async () => {
  const onOk = jest.fn(async () => {});
  await render(<Page value="1" onOk={onOk} />);
  expect(screen.queryByText(/chosen/)).toBeNull();
  await fireEvent.press(screen.getByText('OK'));
  expect(onOk.mock.calls).toEqual([['1']]);
});

it('closes by the phone’s back button, which a dialog opened above it keeps', async () => {
  const onOk = jest.fn(async () => {});
  await render(<Page value="84" onOk={onOk} />);
  const dialog = jest.fn();
  mockPresses.push(dialog);
  // A new `value` renders the panel again. Had it registered its handler anew, that one would now
  // lie above the dialog's.
  await screen.rerender(<Page value="55" onOk={onOk} />);
  expect(mockPresses.pop()).toBe(dialog);
  await act(() => mockPresses.at(-1)?.());
  expect(screen.getByText('closed')).toBeOnTheScreen();
});

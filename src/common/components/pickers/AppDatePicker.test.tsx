/*
 * Renders a date picker together with the overlay view, lets the clock move on before it is
 * opened, and confirms without choosing anything.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { AppDatePicker } from './AppDatePicker';
import { PickerTouchItem } from './PickerTouchItem';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('opens at the time that it is then, however long the page has stood', async () => {
  const onOk = jest.fn();
  jest.setSystemTime(new Date(2026, 4, 31, 21, 15));
  await render(
    <>
      <AppDatePicker mode="datetime" onOk={onOk}>
        <PickerTouchItem label="Paid at" value="">
          <Text>Paid at</Text>
        </PickerTouchItem>
      </AppDatePicker>
      <OverlayView />
    </>,
  );
  // Months count from 0: the page is drawn on 31 May at 21:15 and the picker opened on 1 June at
  // 9:30:12, so a time kept from the first render would differ in day and hour.
  const later = new Date(2026, 5, 1, 9, 30, 12);
  jest.setSystemTime(later);
  await fireEvent.press(screen.getByText('Paid at'));
  await fireEvent.press(screen.getByText(/okText|确定|OK/i));
  // Comparing all calls also proves that `onOk` ran just once, and the 12 seconds must survive.
  expect(onOk.mock.calls).toEqual([[later]]);
});

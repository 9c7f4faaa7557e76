import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { appEvents } from '@/core/events';
import { USER_TYPES } from '@/store/actionTypes';
import { createReduxStore } from '@/store/createReduxStore';
import { DatePickerProvider, useDateContext } from './DatePickerProvider';
import { DateRangeInput } from './DateRangeInput';

function Yesterday() {
  const { onFastSelect } = useDateContext();
  return <Text onPress={() => onFastSelect(['yesterday'])}>yesterday</Text>;
}

beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2024, 2, 5, 18, 45) }));
afterEach(() => jest.useRealTimers());

it('searches the member’s own days, and tells record pages only of days picked by hand', async () => {
  const told = jest.fn();
  const silence = appEvents.on('startTime', told);
  const callback = jest.fn();
  const store = createReduxStore();
  store.dispatch({ type: USER_TYPES.UPDATE, payload: { timezone: 'GMT+05:30' } });
  await render(
    <Provider store={store}>
      <DatePickerProvider>
        <DateRangeInput callback={callback} />
        <Yesterday />
      </DatePickerProvider>
      <OverlayView />
    </Provider>,
  );
  const days = () => screen.getAllByText(/^2024-/).map((field) => field.children.join(''));
  // In India Wednesday has begun.
  expect(days()).toEqual(['2024-03-06', '2024-03-07']);

  await fireEvent.press(screen.getByText('yesterday'));
  expect(days()).toEqual(['2024-03-05', '2024-03-06']);
  expect(told).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('2024-03-05'));
  await fireEvent.press(screen.getAllByText('02').at(-1) as never);
  await fireEvent.press(screen.getByText('view.local.common.datePicker.okText'));
  expect(days()).toEqual(['2024-03-02', '2024-03-06']);
  expect(told.mock.calls).toEqual([[new Date(2024, 2, 2)]]);
  expect(callback.mock.calls).toEqual([[[new Date(2024, 2, 2), new Date(2024, 2, 6)]]]);
  silence();
});

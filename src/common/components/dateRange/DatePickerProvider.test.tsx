/*
 * Drives the provider, the date fields and the picker together under a fake clock, with a real
 * store and an `OverlayView` for the picker to open in. The first test follows the range through a
 * quick choice and a pick by hand, and watches who is told. The second lets days pass and checks
 * that the range moves only when a search asks for it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { usePagedList } from '@/common/components/records/usePagedList';
import { appEvents } from '@/core/events';
import { dayText } from '@/core/siteClock';
import { USER_TYPES } from '@/store/actionTypes';
import { createReduxStore } from '@/store/createReduxStore';
import { DatePickerProvider, useDateContext, withDays } from './DatePickerProvider';
import { DateRangeInput } from './DateRangeInput';

/**
 * Stands in for a quick-choice picker, which hands over its value as an array.
 */
function Yesterday() {
  const { onFastSelect } = useDateContext();
  return <Text onPress={() => onFastSelect(['yesterday'])}>yesterday</Text>;
}

// Months count from 0, so this is 5 March, 18:45 UTC. At +05:30 it is already 00:15 on 6 March.
beforeEach(() => jest.useFakeTimers({ now: Date.UTC(2024, 2, 5, 18, 45) }));
afterEach(() => jest.useRealTimers());

it('searches the member’s own days, and tells record pages only of days picked by hand', async () => {
  const told = jest.fn();
  const silence = appEvents.on('startTime', told);
  const callback = jest.fn();
  const store = createReduxStore();
  // Has to come before the render, as the provider reads the zone once, when it mounts.
  // "GMT+05:30" becomes "+05:30" there.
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

  // A quick choice moves both ends but sends no event.
  await fireEvent.press(screen.getByText('yesterday'));
  expect(days()).toEqual(['2024-03-05', '2024-03-06']);
  expect(told).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('2024-03-05'));
  // "02" can be a month as well as a day; the last one on the screen belongs to the days.
  await fireEvent.press(screen.getAllByText('02').at(-1) as never);
  await fireEvent.press(screen.getByText('view.local.common.datePicker.okText'));
  expect(days()).toEqual(['2024-03-02', '2024-03-06']);
  expect(told.mock.calls).toEqual([[new Date(2024, 2, 2)]]);
  // One call, from the pick by hand, with the new start and the end that stood before.
  expect(callback.mock.calls).toEqual([[[new Date(2024, 2, 2), new Date(2024, 2, 6)]]]);
  // `appEvents` is shared by the whole module, so the listener has to be taken off again.
  silence();
});

it('moves an untouched today along with the next search or refresh, the fields and the rows together', async () => {
  const asked: string[] = [];
  const first = async (day: string) => {
    asked.push(day);
    return { code: '0', rows: [], isEnd: true, pageNumber: 1, pageSize: 10 };
  };
  // Wrapped outside the render, so the component stays the same one and keeps its state.
  // `shownDays` is called at each search, and `asked` keeps the day that each search got.
  const Page = withDays(() => {
    const { shownDays } = useDateContext();
    const list = usePagedList(
      { first, next: async () => undefined },
      { opensWith: () => dayText(shownDays().startTime) },
    );
    return (
      <>
        <DateRangeInput />
        <Text onPress={() => void list.refresh()}>refresh</Text>
      </>
    );
  });
  await render(
    <Provider store={createReduxStore()}>
      <Page />
      <OverlayView />
    </Provider>,
  );
  const days = () => screen.getAllByText(/^2024-/).map((field) => field.children.join(''));
  jest.setSystemTime(Date.now() + 24 * 3600_000);
  // The clock alone moves nothing: the range is state, and no search has asked for it yet.
  expect(days()).toEqual(['2024-03-05', '2024-03-06']);
  await fireEvent.press(screen.getByText('refresh'));
  // `shownDays` returned the new range to the search and put it into the state as well, so fields
  // and request agree.
  expect(days()).toEqual(['2024-03-06', '2024-03-07']);
  expect(asked).toEqual(['2024-03-05', '2024-03-06']);
  // The latest day that can be picked went on by itself, too.
  await fireEvent.press(screen.getByText('2024-03-07'));
  // It is now 7 March, so the last day is 8 March. Confirming 7 March makes the range one picked
  // by hand, which no longer moves, yet the limit does, because it is worked out when asked for.
  jest.setSystemTime(Date.now() + 24 * 3600_000);
  await fireEvent.press(screen.getByText('view.local.common.datePicker.okText'));
  await fireEvent.press(screen.getByText('2024-03-07'));
  expect(screen.getAllByText('08')).not.toHaveLength(0);
});

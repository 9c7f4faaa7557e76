/*
 * Tests the sms field within a real form of two rows. Fake timers stand in for the waiting, and a
 * mocked `send` decides whether the countdown starts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FormRows } from './FormRows';
import { useForm } from './useForm';

jest.useFakeTimers();

/**
 * Refuses the first call and accepts the later ones.
 */
const send = jest.fn().mockResolvedValueOnce(false).mockResolvedValue(true);

function SmsForm() {
  const form = useForm([
    { name: 'phone', kind: 'phone', title: 'Phone' },
    { name: 'code', kind: 'sms', title: 'Code', phone: 'phone', buttonText: 'Send', send },
  ]);
  return <FormRows form={form} />;
}

it('lets the member ask for a code again only after the countdown, and starts none for a refusal', async () => {
  await render(<SmsForm />);
  await fireEvent.changeText(screen.getByLabelText('Phone'), '138 00');
  await fireEvent.press(screen.getByText('Send'));
  expect(send).toHaveBeenLastCalledWith('13800', '');
  // The refusal left the button at "Send", so this is the second call. The press on "90s" adds
  // none.
  await fireEvent.press(screen.getByText('Send'));
  await fireEvent.press(screen.getByText('90s'));
  expect(send).toHaveBeenCalledTimes(2);
  await act(() => jest.advanceTimersByTime(90_000));
  screen.getByText('0s');
  // At "0s" the countdown still runs; one more second brings "Send" back.
  await act(() => jest.advanceTimersByTime(1000));
  await fireEvent.press(screen.getByText('Send'));
  expect(send).toHaveBeenCalledTimes(3);
});

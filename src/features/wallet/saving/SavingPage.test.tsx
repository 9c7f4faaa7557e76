import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { appEvents } from '@/core/events';
import SavingPage from './SavingPage';

const lobby = testLobby();

it('announces the page that shows once: at first, when another is asked for, and when the same is', async () => {
  const announced: number[] = [];
  const stop = appEvents.on('saving', (shown) => announced.push(shown));
  await lobby.open(<SavingPage />);
  await act(() => appEvents.emit('savingtab', 2));
  await fireEvent.press(screen.getByRole('tab', { name: '提现' }));
  await fireEvent.press(screen.getByRole('tab', { name: '资金' }));
  expect(announced).toEqual([0, 2, 2, 1]);
  expect(screen.getByRole('tab', { name: '资金', selected: true })).toBeTruthy();
  stop();
});

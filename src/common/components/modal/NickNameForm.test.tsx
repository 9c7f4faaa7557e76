/*
 * Drives the nickname dialog through the real overlay host, from typing to the callback, with a
 * fake catalogue in place of the server. The save helper goes as far as 300 ms after the press, so
 * a test states only the server's answer and what the member then sees.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { overlayHost } from '@/core/overlay/overlayHost';
import { OverlayView } from '../overlay/OverlayView';
import { NickNameModal } from './NickNameModal';

const told = jest.fn();

beforeEach(() => jest.useFakeTimers());
afterEach(async () => {
  // The host outlives a test, so a dialog left open here would turn up in the next one.
  await act(() => overlayHost.clear());
  jest.useRealTimers();
});

async function save(nickname: string) {
  await render(<OverlayView />);
  await act(() => void NickNameModal({ nickNameCallback: told }));
  await fireEvent.changeText(screen.getByPlaceholderText(/暱称/), nickname);
  await fireEvent.press(screen.getByText('保存'));
  await act(() => jest.advanceTimersByTime(300));
}

it.each(['', 'a', 'abcdefghi', 'a b', 'a_b', '龥龦'])('sends no name like %p', async (nickname) => {
  const asked = fakeCatalogue({});
  await save(nickname);
  expect(screen.getByText(/^暱称(不能为空|为2-8个字符)/)).toBeOnTheScreen();
  expect(asked).toEqual([]);
});

it('passes the name on once the member has seen that it is saved', async () => {
  fakeCatalogue({ liveStream: { register: { success: true } } });
  await save('小明12345');
  expect(screen.queryByText('保存')).toBeNull();
  expect(screen.getByText('保存成功')).toBeOnTheScreen();
  expect(told).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1000));
  expect(told.mock.calls).toEqual([['小明12345']]);
  expect(overlayHost.entries()).toHaveLength(0);
});

it('stays open with the reason when the server refuses', async () => {
  fakeCatalogue({ liveStream: { register: { success: false, message: '已被使用' } } });
  await save('ab');
  expect(screen.getByText('已被使用')).toBeOnTheScreen();
  expect(screen.getByText('保存')).toBeOnTheScreen();
});

/*
 * Drives the panel with a faked server to pin down how draws, tokens and what is left of them play
 * together. A test queues its answers with `server`, mounts the panel through `open` with the
 * chances it starts from, then alternates `draw` and `confirm`, just as a member would. Texts on
 * the screen show which state the worker is in, the tokens sent show what it remembers, and `told`
 * gives the toasts. Fake timers and the shared toast spy start anew for each test.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { AppToast } from '@/core/overlay/AppToast';
import { runtime } from '@/core/runtime';
import { createReduxStore } from '@/store/createReduxStore';
import { RedPacketDrawPanel } from './RedPacketDrawPanel';

const errors = jest.spyOn(AppToast, 'error').mockImplementation();

beforeAll(async () => {
  runtime.CurrentStore = createReduxStore();
  await startTranslations(FALLBACK);
  await loadLanguage(FALLBACK);
});
beforeEach(() => {
  jest.useFakeTimers();
  errors.mockClear();
});
afterEach(() => jest.useRealTimers());

/**
 * The worker raises some toasts only from the callback of `AppToast.close`, so the clock has to
 * move on before the calls are read. Only the texts are kept, not the seconds that may go with
 * them.
 */
const told = async () => {
  await act(() => jest.advanceTimersByTime(300));
  return errors.mock.calls.map(([text]) => text);
};
const draw = () => fireEvent.press(screen.getByText(/你还有/));
const confirm = () => fireEvent.press(screen.getByText('确认'));

/** A server that gives these answers to one draw after the other; the result lists the tokens it was sent. */
function server(draws: unknown[], chances: unknown = undefined) {
  const tokens: unknown[] = [];
  fakeCatalogue({
    activity: {
      setGetPacket: (fields: Record<string, unknown>) => {
        tokens.push(fields['lm.token']);
        // Each draw takes the first answer off the list, so a draw too many gets undefined, like
        // one whose answer was lost.
        return draws.shift();
      },
      // Hands out the same object each time, so a test can change it in place between two
      // questions.
      getCountDrawTimes: () => chances,
    },
  });
  return tokens;
}

/**
 * Passing `onRefused` also tells the worker that the member asked for packets, which changes what
 * it does when no draws are left.
 */
const open = (drawChances: object, onRefused?: () => void) =>
  render(<RedPacketDrawPanel redPacketActivityId="7" drawChances={drawChances} onRefused={onRefused} />);

it('opens packet after packet, each with its own token, until none are left', async () => {
  const tokens = server([
    { code: '0', data: { award: 8.8, gameNum: 1, token: 'b' } },
    { code: '0', data: { award: 0, gameNum: 0, token: 'c' } },
  ]);
  await open({ drawTimes: 2, token: 'a', isEnd: 'false', nextLotteryTime: '20:00' });
  expect(screen.getByText('你还有 2 次 抽奖机会')).toBeOnTheScreen();
  await draw();
  expect(screen.getByText('获得了8.8元红包！')).toBeOnTheScreen();
  await confirm();
  expect(screen.getByText('你还有 1 次 抽奖机会')).toBeOnTheScreen();
  await draw();
  expect(screen.getByText('很遗憾')).toBeOnTheScreen();
  await confirm();
  // The time still comes from the opening chances: a draw's answer replaces the number left, the
  // award and the remark, but not `nextLotteryTime`.
  expect(screen.getByText('20:00')).toBeOnTheScreen();
  expect(tokens).toEqual(['a', 'b']);
});

it('says why a draw was refused and takes a fresh token for the next', async () => {
  const tokens = server(
    [
      { code: '9', message: '请求重复' },
      { code: '0', data: { award: 1, gameNum: 0 } },
    ],
    { code: '0', data: { drawTimes: 1, token: 'fresh' } },
  );
  await open({ drawTimes: 2, token: 'a' });
  await draw();
  expect(await told()).toEqual(['请求重复']);
  // The refusal brought no token, so the worker counted again: 2 draws became the 1 that the
  // server now tells of, and "fresh" came with it.
  expect(screen.getByText('你还有 1 次 抽奖机会')).toBeOnTheScreen();
  await draw();
  expect(tokens).toEqual(['a', 'fresh']);
});

const none = { drawTimes: 0, nextLotteryTime: '20:00', remark: '今日次数已用完' };

it('shows why there is nothing to draw to whoever did not ask for packets, else when there is', async () => {
  await open(none);
  // Not asked for, so a count of 0 isn't accepted: the remark becomes a toast and the packet never
  // reaches the end state that shows the time.
  expect([await told(), screen.queryByText('20:00')]).toEqual([['今日次数已用完'], null]);
  await screen.unmount();
  errors.mockClear();
  await open(none, () => {});
  expect(screen.getByText('20:00')).toBeOnTheScreen();
  expect(await told()).toEqual([]);
});

it('says that none are left when that is why the site refuses a draw', async () => {
  server([{ code: '9', message: '请求重复' }], { code: '0', data: none });
  await open({ drawTimes: 1, token: 'a' }, () => {});
  await draw();
  expect(screen.getByText('20:00')).toBeOnTheScreen();
  // The recount after a refusal takes over the numbers silently, so its remark "今日次数已用完" must not
  // turn up as a second toast.
  expect(await told()).toEqual(['请求重复']);
});

it('shows why the draws that were left are gone', async () => {
  server([{ code: '0', data: { gameNum: -1, remark: '活动未开始' } }], { code: '0', data: none });
  await open({ drawTimes: 1, token: 'a' });
  await draw();
  await confirm();
  expect(await told()).toEqual(['今日次数已用完']);
  // A `gameNum` of -1 put the packet into the error state. The count of 0 that follows the press
  // is not accepted, so that state and its remark stay, with the new reason as a toast.
  expect(screen.getByText('活动未开始')).toBeOnTheScreen();
});

it('takes no token from the next panel once it has been closed', async () => {
  const { answer, give } = heldAnswer();
  const asked = fakeCatalogue({ activity: { setGetPacket: () => answer } });
  await open({ drawTimes: 2, token: 'a' });
  await draw();
  await screen.unmount();
  await act(async () => give({ code: '9', message: '请求重复' }));
  // No `getCountDrawTimes` follows the refusal, because closing the panel has cleared the worker's
  // `isUp` before the answer arrives.
  expect(asked).toEqual(['getFloat', 'setGetPacket']);
});

it('sends one draw however often the packet is pressed, and another after one without an answer', async () => {
  const { answer, give } = heldAnswer();
  const tokens = server([answer, undefined]);
  await open({ drawTimes: 2, token: 'a' });
  await draw();
  await draw();
  // The first draw is still waiting for its answer, so the second press sends nothing.
  expect(tokens).toEqual(['a']);
  await act(async () => give(undefined));
  await draw();
  // With no answer at all the token is kept, and the recount brings none either, so "a" goes out
  // again.
  expect(tokens).toEqual(['a', 'a']);
});

it('shows the remark of a draw that did not count, then asks how many are left', async () => {
  const chances = { code: '1', message: 'busy' };
  server([{ code: '0', data: { gameNum: -1, remark: '活动未开始' } }], chances);
  await open({ drawTimes: 1, token: 'a' });
  await draw();
  expect(screen.getByText('活动未开始')).toBeOnTheScreen();
  await confirm();
  expect(await told()).toEqual(['请求太频繁,请稍后再操作']);
  // -5 is the one negative count that is accepted. It leads to the end state, and as no answer
  // named a next time, "暂无" stands in its place.
  Object.assign(chances, { code: '0', data: { drawTimes: -5 } });
  await confirm();
  expect(screen.getByText('本次红包已抢光')).toBeOnTheScreen();
  expect(screen.getByText('暂无')).toBeOnTheScreen();
});

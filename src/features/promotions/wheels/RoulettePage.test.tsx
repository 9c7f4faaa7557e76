/*
 * Runs the wheel page against faked site calls and checks what the member sees: a prize with or
 * without a sum, a draw without a known outcome, and wheels that fail to load. Each test opens the
 * page through the shared lobby, taps, and waits before it reads the result.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import { CacheTool } from '@/core/cache/CacheTool';
import RoulettePage from './RoulettePage';

const lobby = testLobby();

/**
 * Five gears fit the plate for five prizes. They pay 10 to 50, so the 30.00 won below has a slot
 * to turn to.
 */
const getTurntableDetail = {
  code: '0',
  data: {
    activityRotaryGears: [1, 2, 3, 4, 5].map((gear) => ({ rotaryType: 'silver', gear, money: gear * 10 })),
    activityRotaryConfig: { silver: 10 },
  },
};
const start = () => screen.getByRole('button', { name: '开始游戏' });

async function open(activity: object) {
  const asked = fakeCatalogue({
    activity: {
      getTurntableDetail,
      getPersonTurntableRecords: { code: '0', data: { personalRecords: { integral: 10.5 } } },
      ...activity,
    },
  });
  await lobby.open(<RoulettePage />);
  return asked;
}

it('has the news of the prize wait before it asks for one, then tells the prize', async () => {
  const { answer, give } = heldAnswer<object>();
  const setRouletteDraw = jest.fn(async () => {
    expect(await CacheTool.getData('rouletteLottery')).toBe(true);
    return answer;
  });
  await open({ setRouletteDraw });
  screen.getByText('10.50');
  await fireEvent.press(start());
  // Falls while the first draw is still out; the single call expected at the end shows that it was
  // dropped.
  await fireEvent.press(start());
  await lobby.wait();
  give({ code: '1846', data: { money: '30.00' } });
  await lobby.wait();
  screen.getByText('恭喜您获得');
  screen.getByText(/30\.00/);
  expect(setRouletteDraw.mock.calls).toEqual([[{ 'result.rotaryType': 'silver' }]]);
});

it('congratulates without a sum when none comes', async () => {
  await open({ setRouletteDraw: { code: '1846', data: { money: null } } });
  await fireEvent.press(start());
  await lobby.wait();
  screen.getByText('恭喜您');
  // The page turns a null sum into undefined, which stands for a prize without an amount, not for
  // one of 0.
  expect(screen.queryByText(/0\.00/)).toBeNull();
});

it('can be turned again after a draw of which nobody knows', async () => {
  const asked = await open({});
  await fireEvent.press(start());
  await lobby.wait();
  await fireEvent.press(screen.getByText('关闭'));
  await fireEvent.press(start());
  await lobby.wait();
  expect(asked.filter((name) => name === 'setRouletteDraw')).toHaveLength(2);
});

it('says that the wheels did not come, with a way to ask again', async () => {
  // Read anew at each call: the first gets undefined, the retry gets the wheels.
  let detail: typeof getTurntableDetail | undefined;
  await open({ getTurntableDetail: () => detail });
  detail = getTurntableDetail;
  await fireEvent.press(screen.getByText('重试'));
  await lobby.wait();
  // Throws if there is no such button, so the call itself is the check.
  start();
});

/*
 * Opens the announcement list in a test lobby with a faked server and checks what it asks for. The
 * clock stands at 18:45 UTC on 5 March, which is already 00:15 on the 6th at GMT+05:30, so a day
 * counted in the wrong zone shows up in the requests.
 */
import { testLobby } from '@testing/testLobby';
import { fireEvent, screen } from '@testing-library/react-native';
import { update_user } from '@/store/actions/userActions';
import { AnnouncementList } from './AnnouncementList';

jest.mock('@/platform/refreshControl', () => ({ RefreshControl: 'RefreshControl' }));

const lobby = testLobby();
const row = { id: 1, searchId: 'x1', publishTime: Date.UTC(2024, 2, 5, 18, 45), read: false };
const fetchData = jest.fn();
const getDetails = jest.fn();

async function open(isSystem: boolean, timezone = 'GMT+05:30') {
  jest.setSystemTime(Date.UTC(2024, 2, 5, 18, 45));
  lobby.store.dispatch(update_user({ timezone }));
  const store = { timezone, fetchData, getDetails };
  await lobby.open(<AnnouncementList store={store} isSystem={isSystem} isVisited />);
}
/**
 * The second argument of each request; the first one tells the site's announcements from the
 * games'.
 */
const asked = () => fetchData.mock.calls.map(([, params]) => params);
const pick = async (field: string, day: string) => {
  await fireEvent.press(screen.getByText(field));
  // The same two digits can stand on the screen more than once, so the last match is pressed.
  await fireEvent.press(screen.getAllByText(day).at(-1) as never);
  await fireEvent.press(screen.getByText('确定'));
  await lobby.wait();
};

beforeEach(() => {
  jest.clearAllMocks();
  // Context and content are alike because the games' list takes its title from the one and the
  // site's from the other.
  fetchData.mockResolvedValue({
    code: '0',
    data: {
      list: [{ ...row, context: 'repairs', content: 'repairs', gameName: 'Whale' }],
      pageTotal: 1,
      maxDate: Date.UTC(2024, 2, 8),
      apiSelect: [{ apiId: 22, apiName: 'Drumlin' }],
    },
  });
});

it('searches games’ announcements as soon as a day or a provider is chosen', async () => {
  await open(false);
  await pick('2024-03-07', '09');
  await pick('所有类型', 'Drumlin');
  const days = { 'search.startTime': '2024-03-06', 'search.endTime': '2024-03-07', 'search.apiId': '' };
  // The server's last day is the 8th, so the 9th can still be picked. The provider chosen
  // afterwards is added to the days already picked.
  expect(asked()).toMatchObject([
    days,
    // The server's last day and one more.
    { ...days, 'search.endTime': '2024-03-09' },
    { ...days, 'search.endTime': '2024-03-09', 'search.apiId': 22 },
  ]);
});

it('reaches the last day that the site names, west of Greenwich too', async () => {
  fetchData.mockResolvedValue({ code: '0', data: { list: [row], maxDate: '2024-03-05' } });
  await open(false, 'GMT-05:00');
  await pick('2024-03-06', '06');
  const today = { 'search.startTime': '2024-03-05', 'search.endTime': '2024-03-06' };
  // At GMT-05:00 it is 13:45 on the 5th. The named day stays the 5th, and one more makes the 6th
  // available. Picking the day that was already set searches again, hence two equal requests.
  expect(asked()).toMatchObject([today, today]);
});

it('waits for the button with the site’s own, and lets neither day pass the other', async () => {
  await open(true);
  await fireEvent.press(screen.getByText('2024-03-06'));
  // The end is the 7th, so the calendar for the start doesn't offer the 8th.
  expect(screen.queryByText('08')).toBeNull();
  await fireEvent.press(screen.getByText('取消'));
  await lobby.wait();
  await pick('2024-03-06', '04');
  expect(asked()).toHaveLength(1);
  await fireEvent.press(screen.getByText('搜索'));
  await lobby.wait();
  expect(asked()[1]).toMatchObject({ 'search.startTime': '2024-03-04', 'search.endTime': '2024-03-07' });
  expect(asked()[1]).not.toHaveProperty(['search.apiId']);
});

it.each([
  [false, 1],
  [true, 'x1'],
])(
  'opens one by its own key (the site’s: %s), at the time that the list shows',
  async (isSystem, searchId) => {
    // With an empty context the details fall back to the content.
    getDetails.mockResolvedValue({ code: '0', data: { context: '', content: 'in full' } });
    await open(isSystem);
    await fireEvent.press(screen.getByText('repairs'));
    await lobby.wait();
    expect(getDetails).toHaveBeenCalledWith(isSystem ? 1 : 0, { searchId });
    expect(screen.getByText('in full')).toBeOnTheScreen();
    expect(screen.getByText('2024.03.06 00:15:00')).toBeOnTheScreen();
    expect(screen.getByText('Whale  2024.03.06 00:15:00')).toBeOnTheScreen();
  },
);

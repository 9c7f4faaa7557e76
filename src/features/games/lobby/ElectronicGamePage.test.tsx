/*
 * Drives the whole lobby page with a real store, cached categories and a fake catalogue, and looks
 * at what reaches the mocked launchGame. Each test opens the lobby on provider 21 and waits for
 * its first game. The games are named after the provider that was asked for, so the text on the
 * screen tells whose list is showing.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { CacheTool } from '@/core/cache/CacheTool';
import { electronUpdate } from '@/store/actions/electronActions';
import { update_user } from '@/store/actions/userActions';
import { createReduxStore } from '@/store/createReduxStore';
import { launchGame } from '../launch/launchGame';
import ElectronicGamePage from './ElectronicGamePage';

jest.mock('../launch/launchGame', () => ({ launchGame: jest.fn() }));

const FREE_TRY = -3;
/**
 * The flag comes as true, as 1 or not at all, and both of the first two count as having games of
 * their own.
 */
const api = (apiId: number, loadGame?: boolean | number) => ({
  apiId,
  apiTypeId: 2,
  name: `provider ${apiId}`,
  loadGame,
});
/**
 * Of the first category only 21 and 22 are to be offered: 23 lacks the flag, -1 is the tile of the
 * recommended games, and 24 belongs to another category.
 */
const categories = [
  { apiType: 2, apiTypeName: 'casino', siteApis: [api(21, true), api(22, 1), api(23), api(-1, true)] },
  { apiType: FREE_TRY, apiTypeName: 'free', siteApis: [api(24, true)] },
];

async function openLobby(isLogin: boolean, parentApiType = 2) {
  await CacheTool.set('gameList', categories);
  const asked = fakeCatalogue({
    origin: {
      getGameTag: { code: '0', data: [] },
      getCasinoGame: ({ 'search.apiId': apiId }: { 'search.apiId': number }) => ({
        code: '0',
        data: { casinoGames: [{ name: `game of ${apiId}`, gameLink: '/game' }], page: { totalCount: 1 } },
      }),
    },
  });
  const store = createReduxStore();
  store.dispatch(update_user({ isLogin }));
  const { apiId, apiTypeId, name } = api(21);
  store.dispatch(electronUpdate({ apiId, apiTypeId, name, cover: '', listType: 'simple', parentApiType }));
  await render(
    <Provider store={store}>
      <ElectronicGamePage />
    </Provider>,
  );
  await screen.findByText('game of 21');
  return asked;
}

/**
 * A tap right after the games appear launches nothing, as the last test shows. This wait outlasts
 * that time, and every test that expects a launch needs it before its press.
 */
const settled = () => act(() => new Promise<void>((done) => setTimeout(done, 310)));

it('offers the providers of the category that have games of their own, and goes to the one chosen', async () => {
  await openLobby(true);
  await screen.findByLabelText('provider 22');
  // The title is named after the provider that shows.
  const [_title, ...offered] = screen.getAllByLabelText(/^provider/);
  expect(offered).toHaveLength(2);
  await fireEvent.press(screen.getByLabelText('provider 22'));
  await screen.findByText('game of 22');
  await settled();
  await fireEvent.press(screen.getByText('game of 22'));
  expect(launchGame).toHaveBeenLastCalledWith(
    expect.objectContaining({ apiId: 22, gameLink: '/game' }),
    'lobby',
  );
  // The list of providers has closed after the choice, so 21 is gone and 22 remains as the title.
  expect(screen.queryByLabelText('provider 21')).toBeNull();
  expect(screen.getByText('provider 22')).toBeTruthy();
});

it('says of a free-try game that it is one', async () => {
  await openLobby(false, FREE_TRY);
  await settled();
  await fireEvent.press(screen.getByText('game of 21'));
  expect(launchGame).toHaveBeenLastCalledWith(expect.objectContaining({ apiType: FREE_TRY }), 'lobby');
});

it('opens nothing by a tap that was meant for what stood there before', async () => {
  // The earlier tests have launched games through this same mock, and their calls would spoil the
  // check below.
  jest.mocked(launchGame).mockClear();
  await openLobby(true);
  await fireEvent.press(screen.getByText('game of 21'));
  expect(launchGame).not.toHaveBeenCalled();
});

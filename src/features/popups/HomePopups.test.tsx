/*
 * Runs the lobby's popups together against a real store and cache, as their rules depend on each
 * other: which one gives way, what outlives a lobby and what the member has silenced for today.
 * Popups are driven from outside through app events, stored marks and presses, and judged by the
 * text on screen.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { notToday } from '@/common/tools/notToday';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { changeConfig } from '@/store/actions/homeActions';
import { update_user } from '@/store/actions/userActions';
import { HomePopups } from './HomePopups';

// Jest lifts this call above the imports, so the factory fetches `Text` by itself. `__esModule`
// lets the dynamic import in `LoginPopup` find the component under `default`.
jest.mock('@/features/account/login/Login', () => {
  const { Text } = jest.requireActual('react-native');
  return { __esModule: true, default: () => <Text>Sign in here</Text> };
});

const lobby = testLobby();
beforeEach(() => void fakeCatalogue({}));

const advert = { id: 1, name: '安全提醒', content: '' };
const seen = (text: string) => screen.queryByText(text) !== null;
/**
 * The wait after the event gives the dialog time to load, since its module is imported only on
 * first use.
 */
const tell = async (type: 'openLogin' | 'closeLogin') => {
  await act(async () => appEvents.emit('homePageType', { type }));
  await lobby.wait();
};
const close = async () => {
  await fireEvent.press(screen.getByRole('button', { name: '关闭' }));
  await lobby.wait();
};

it('opens one sign-in dialog however often it is asked for, again after a lobby that had one has gone', async () => {
  await lobby.open(<HomePopups adverts={[advert]} />, false);
  await tell('openLogin');
  await tell('openLogin');
  // Two requests give one dialog, since the wish is a single flag. The advert gives way meanwhile
  // but stays wanted, so it is there once the dialog closes.
  expect([screen.getAllByText('Sign in here').length, seen('安全提醒')]).toEqual([1, false]);
  await tell('closeLogin');
  expect([seen('Sign in here'), seen('安全提醒')]).toEqual([false, true]);
  // The lobby goes while its dialog is open. The wish lives in component state, so the next lobby
  // must start without one and still react to a new request.
  await tell('openLogin');
  await screen.unmount();
  await lobby.open(<HomePopups />, false);
  expect(seen('Sign in here')).toBe(false);
  await tell('openLogin');
  expect(seen('Sign in here')).toBe(true);
});

it('leaves out adverts whose time has not come', async () => {
  // One minute ahead: `AdvertPopup` compares the start with the present, both written as site
  // dates.
  await lobby.open(<HomePopups adverts={[{ ...advert, start_time: Date.now() + 60_000 }]} />, false);
  expect(seen('安全提醒')).toBe(false);
});

it('shows adverts again to whoever comes back from one, but not today once that was ticked', async () => {
  await lobby.open(<HomePopups adverts={[advert]} />, false);
  await close();
  const comeBack = async (showPop: '0' | '1') => {
    // The mark that `HomePageModal` leaves: '1' when an advert was followed, '0' when the dialog
    // was closed.
    await CacheTool.set('showPop', showPop);
    await act(async () => appEvents.emit('homePageClick'));
    await lobby.wait(2000);
    return seen('安全提醒');
  };
  expect(await comeBack('0')).toBe(false);
  expect(await comeBack('1')).toBe(true);
  await fireEvent.press(screen.getByText('当日不再显示'));
  await close();
  // The tick outweighs the mark, so even '1' brings nothing back until the choice is undone.
  expect(await comeBack('1')).toBe(false);
  await notToday.choose('AdShowOneTimes', false);
  expect(await comeBack('1')).toBe(true);
});

it('warns a new guest, unless the guest has asked for quiet today', async () => {
  lobby.store.dispatch(update_user({ guestPlayer: true }));
  await lobby.open(<HomePopups isNewGuest />);
  expect(seen('风险提示')).toBe(true);
  await fireEvent.press(screen.getByText('当天不再提示'));
  // A fresh lobby shows that the choice was stored and not merely kept in the popup's state.
  await screen.unmount();
  await lobby.open(<HomePopups isNewGuest />);
  expect(seen('风险提示')).toBe(false);
});

const india = { currencyCode: 'INR', lang: 'en-US', languages: [{ value: 'en_US' }, { value: 'hi_IN' }] };
// After the config come `isSetLang`, `isFirstOpenApp` and whether the question is expected. Both
// marks must be missing or both true; true beside a missing one isn't enough.
it.each([
  ['on the first visit', india, null, null, true],
  ['while unanswered', india, true, true, true],
  ['not once answered', india, false, false, false],
  ['not with half a mark', india, true, null, false],
  ['not in other currencies', { ...india, currencyCode: 'CNY' }, null, null, false],
  ['not in other languages', { ...india, lang: 'zh-CN' }, null, null, false],
  [
    'not where the other language is not on offer',
    { ...india, lang: 'hi-IN', languages: [{ value: 'hi_IN' }] },
    null,
    null,
    false,
  ],
])('offers Hindi or English %s', async (_, config, isSetLang, isFirstOpenApp, isAsked) => {
  // Null leaves the key unwritten, which is how a first visit looks.
  if (isSetLang !== null) await CacheTool.set('isSetLang', isSetLang);
  if (isFirstOpenApp !== null) await CacheTool.set('isFirstOpenApp', isFirstOpenApp);
  lobby.store.dispatch(changeConfig(config as object));
  await lobby.open(<HomePopups adverts={[advert]} />, false);
  // The question is written in English and Hindi alone; these tests speak Chinese.
  expect([seen('安全提醒'), seen('view.local.home.switchLang')]).toEqual([!isAsked, isAsked]);
});

/*
 * Checks how the home page's settings, banners and announcements reach the store and the device's
 * cache, and which language and time zone come out of it. The tests put a language into CacheTool,
 * let fakeCatalogue play the server, dispatch a thunk against a fresh store, then read the config,
 * the cache or the requests made. One loading makes three requests, so a count of three or six
 * tells whether the site was asked again. The kept language is removed before each test because
 * the cache outlives the store.
 */
import { fakeCatalogue } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { deviceStore } from '@/platform/storage';
import { createReduxStore } from '../createReduxStore';
import { getHomePageDataNew, getMainIndex } from './homeActions';
import { logoutCallback } from './sessionActions';
import { getUserInfo } from './userActions';

const languages = [{ value: 'zh_CN' }, { value: 'en_US' }];
/**
 * The site lists fr_FR too, but siteOf drops languages that the app has no texts for, so the store
 * is expected to hold the two of `languages`. VND selects the format '0,000.00d' and the precision
 * 3.
 */
const mainIndex = {
  code: '0',
  data: {
    language: 'zh_CN',
    languages: [...languages, { value: 'fr_FR' }],
    currencyCode: 'VND',
    logoUrl: '/logo.png',
  },
};
const getCarouse = { code: '0', data: { banner: [] } };
/**
 * A refusal still counts as an answer: the loading gives true with this 500, and nothing of it is
 * cached.
 */
const getAnnouncement = { code: '500' };

let store = createReduxStore();
beforeEach(async () => {
  store = createReduxStore();
  await CacheTool.remove('lang');
});

it('loads the site, in the language that the member chose, and offers those with texts alone', async () => {
  await CacheTool.set('lang', 'en-US');
  fakeCatalogue({ origin: { getMainIndex: mainIndex, getCarouse, getAnnouncement } });
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  expect(store.getState().config).toMatchObject({
    lang: 'en-US',
    languages,
    global: true,
    logoUrl: '/logo.png',
    _formatmoney: '0,000.00d',
    _formatprecision: 3,
  });
  expect(await CacheTool.getData('mainIndex')).toEqual(mainIndex.data);
  expect(await CacheTool.getData('carouse')).toEqual(getCarouse.data);
});

it('asks for the texts again in the site’s language where the app had none to ask in', async () => {
  const getMainIndex = { code: '0', data: { ...mainIndex.data, language: 'en_US' } };
  const languagesOfBanners: unknown[] = [];
  // Notes which language is kept at the moment the banners are asked for, as that is the one the
  // server would write in.
  const banners = async () => {
    languagesOfBanners.push(await CacheTool.getData('lang'));
    return getCarouse;
  };
  fakeCatalogue({ origin: { getMainIndex, getCarouse: banners, getAnnouncement } });
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  // The first dispatch asks twice: with nothing kept, then again once the site's en-US is stored.
  // The second finds en-US already kept and asks once.
  expect(languagesOfBanners).toEqual([null, 'en-US', 'en-US']);
  expect(store.getState().config.lang).toBe('en-US');
});

// Each row gives the kept language, the settings that differ from mainIndex, and the language
// expected. With INR the pick is en-US although the site lists zh_CN first, so the currency has a
// say in the choice.
it.each([
  ['the site’s own, where it has that', 'fr-FR', { language: 'en_US' }, 'en-US'],
  ['the first of the site’s, which repeats what it was asked in', 'fr-FR', { language: 'fr_FR' }, 'zh-CN'],
  ['the first of a site that names none as its own', 'fr-FR', { language: null }, 'zh-CN'],
  ['the first that members may choose', 'th-TH', { language: 'th_TH', currencyCode: 'INR' }, 'en-US'],
  ['itself where the site lists none', 'th-TH', { languages: [] }, 'th-TH'],
])('a kept language that the site hasn’t got gives way to %s', async (_, kept, fields, lang) => {
  await CacheTool.set('lang', kept);
  const site = { code: '0', data: { ...mainIndex.data, ...fields } };
  const asked = fakeCatalogue({ origin: { getMainIndex: site, getCarouse, getAnnouncement } });
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  expect([store.getState().config.lang, await CacheTool.getData('lang')]).toEqual([lang, lang]);
  // A replaced language costs a second round of three requests. There is no third round, even
  // where the site goes on naming fr_FR as its own.
  expect(asked).toHaveLength(lang === kept ? 3 : 6);
});

it('loads the site once on a device that can keep no language', async () => {
  jest.spyOn(deviceStore, 'setItem').mockRejectedValue(new Error('full'));
  const answer = { code: '0', data: { ...mainIndex.data, language: 'en_US' } };
  // There is one answer to give. A second loading would get undefined for the settings and end in
  // false, so the result as well as the count shows that there was none.
  const answers = [answer];
  const asked = fakeCatalogue({
    origin: { getMainIndex: () => answers.shift(), getCarouse, getAnnouncement },
  });
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  jest.restoreAllMocks();
  expect(asked).toHaveLength(3);
});

it('shows times in the member’s zone until they leave, whichever answer comes last', async () => {
  const site = { code: '0', data: { ...mainIndex.data, timezone: 'GMT+08:00' } };
  const getMember = { code: '0', data: { user: {}, timezone: 'GMT+05:30' } };
  fakeCatalogue({
    origin: { getMainIndex: site, getCarouse, getAnnouncement },
    userInfo: { getUserInfo: getMember },
  });
  const zone = () => store.getState().config.timezone;
  await store.dispatch(getHomePageDataNew());
  expect(zone()).toBe('GMT+08:00');
  await store.dispatch(getUserInfo());
  await store.dispatch(getHomePageDataNew());
  expect(zone()).toBe('GMT+05:30');
  // Both thunks that load the settings must prefer the member's zone, so each is run after the
  // member has come in.
  await store.dispatch(getMainIndex());
  expect(zone()).toBe('GMT+05:30');
  // The zone is read straight after this dispatch, with no request between, so the site's own zone
  // has to be in the store already; siteOf keeps it as siteTimezone for that.
  store.dispatch(logoutCallback());
  expect(zone()).toBe('GMT+08:00');
});

// Undefined stands for no answer at all. In the last row an answer comes but has no list of
// languages, so siteOf throws before anything is dispatched and the logo stays empty.
it.each([
  ['the banners don’t come', { getCarouse: undefined }, '/logo.png'],
  ['the settings don’t come', { getMainIndex: undefined }, ''],
  ['the settings are unreadable', { getMainIndex: { code: '0', data: { currencyCode: 'CNY' } } }, ''],
])('says so when %s, and keeps what did', async (_, failing, logoUrl) => {
  fakeCatalogue({ origin: { getMainIndex: mainIndex, getCarouse, getAnnouncement, ...failing } });
  expect(await store.dispatch(getHomePageDataNew())).toBe(false);
  expect(store.getState().config.logoUrl).toBe(logoUrl);
});

it('takes the language of the visit where the site has none, and the usual form of money', async () => {
  // The currency is compared exactly, so the lower-case 'vnd' gets the usual format. With zh_CN as
  // the sole language `global` is false, and in_ID is taken as named although the site doesn't
  // list it.
  const data = { languageCurrent: 'in_ID', languages: [{ value: 'zh_CN' }], currencyCode: 'vnd' };
  fakeCatalogue({ origin: { getMainIndex: { code: '0', data } } });
  await store.dispatch(getMainIndex());
  expect(store.getState().config).toMatchObject({ lang: 'in-ID', global: false, _formatmoney: '￥0,000.00' });
});

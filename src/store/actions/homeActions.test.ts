import { CacheTool } from '@/core/cache/CacheTool';
import { createReduxStore } from '../createReduxStore';
import { fakeCatalogue } from '../fakeCatalogue';
import { getHomePageDataNew, getMainIndex } from './homeActions';

const languages = [{ value: 'zh_CN' }, { value: 'en_US' }];
const mainIndex = {
  code: '0',
  data: { language: 'zh_CN', languages, currencyCode: 'VND', logoUrl: '/logo.png' },
};
const getCarouse = { code: '0', data: { banner: [] } };
const getAnnouncement = { code: '500' };

let store = createReduxStore();
beforeEach(async () => {
  store = createReduxStore();
  await CacheTool.remove('lang');
});

it('loads the site, in the language that the member chose', async () => {
  await CacheTool.set('lang', 'en-US');
  fakeCatalogue({ origin: { getMainIndex: mainIndex, getCarouse, getAnnouncement } });
  expect(await store.dispatch(getHomePageDataNew())).toBe(true);
  expect(store.getState().config).toMatchObject({
    lang: 'en-US',
    languages,
    global: true,
    logoUrl: '/logo.png',
    _fomartmoney: '0,000.00d',
    _fomartprecision: 3,
  });
  expect(await CacheTool.getData('mainIndex')).toEqual(mainIndex.data);
  expect(await CacheTool.getData('carouse')).toEqual(getCarouse.data);
});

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
  const data = { languageCurrent: 'in_ID', languages: [{ value: 'zh_CN' }], currencyCode: 'vnd' };
  fakeCatalogue({ origin: { getMainIndex: { code: '0', data } } });
  await store.dispatch(getMainIndex());
  expect(store.getState().config).toMatchObject({ lang: 'in-ID', global: false, _fomartmoney: '￥0,000.00' });
});

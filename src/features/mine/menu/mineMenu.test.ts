/*
 * Checks which menu entries a site's config brings up, and which languages are on offer. Each case
 * builds a real store, so the config passes through the same action as in the app.
 */
import { setLanguage } from '@/core/i18n/i18n';
import { changeConfig } from '@/store/actions/homeActions';
import { createReduxStore } from '@/store/createReduxStore';
import { offeredLanguages } from '@/store/offeredLanguages';
import type { SiteConfig } from '@/store/slices/config';
import { mineMenu } from './mineMenu';

const languages = [{ value: 'zh_CN' }, { value: 'zh_TW' }, { value: 'en_US' }];
const doings = { preferentialRecord: () => undefined, cleanCache: () => undefined, lang: () => undefined };

/**
 * The language is set anew on each call because it lives in the i18n module, not in the store;
 * otherwise a case would inherit it from the one before.
 */
function siteWith({ lang = 'en-US', ...fields }: Partial<SiteConfig>): SiteConfig {
  const store = createReduxStore();
  setLanguage(lang);
  store.dispatch(changeConfig({ languages, ...fields }));
  return store.getState().config;
}

const ALWAYS = [
  ...['moneyAccount', 'preferentialRecord', 'latestAnnouncement', 'applyForPreferential', 'myCollection'],
  ...['recentlyPlayed', 'securityCenter', 'cleanCache'],
];
const on = (...types: number[]) => types.map((type) => ({ type, status: true }));

// `hi-IN` isn't among the three languages, so even `lang` goes. Types 3 and 6 together give the
// shared `memberOffer`, while a lone 99 matches no entry.
it.each<[Partial<SiteConfig>, string[]]>([
  [{}, ['lang']],
  [{ lang: 'zh-CN' }, ['helpCenter', 'lang']],
  [{ lang: 'hi-IN' }, []],
  [{ showPromote: true, showShare: true, showVip: true }, ['nationalPromotion', 'vipRights', 'lang']],
  [{ showShare: true, showRebate: true }, ['friendsShare', 'rebate', 'lang']],
  [{ activityMenu: [...on(4), { type: 3, status: false }] }, ['roulette', 'lang']],
  [{ activityMenu: on(3, 6) }, ['memberOffer', 'lang']],
  [{ activityMenu: on(99) }, ['lang']],
])('shows on a site with %j, beside what every site has, %j', (fields, more) => {
  // Filtering keeps the order, so both expectations check the sequence as well as the presence of
  // keys.
  const keys = mineMenu(siteWith(fields), doings).map(({ key }) => key);
  expect(keys.filter((key) => !ALWAYS.includes(key))).toEqual(more);
  expect(keys.filter((key) => ALWAYS.includes(key))).toEqual(ALWAYS);
});

// With INR both Chinese entries drop out of the three, which leaves `en_US`.
it('offers no Chinese in India', () => {
  const offered = (currencyCode: string) => offeredLanguages(siteWith({ currencyCode })).length;
  expect([offered('CNY'), offered('INR')]).toEqual([3, 1]);
});

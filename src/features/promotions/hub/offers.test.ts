/*
 * Checks which menu records become offers and under what title, with the fallback language loaded
 * first because the title of tasks is a translation.
 */
import { FALLBACK, loadLanguage, startTranslations } from '@/core/i18n/i18n';
import { offersOf } from './offers';

beforeAll(async () => {
  await startTranslations(FALLBACK);
  await loadLanguage(FALLBACK);
});

it('lists what is open and has a page, in the site’s order; tasks are called what the app calls them', () => {
  const menu = [
    { type: 7, name: 'quests', status: true },
    { type: 5, name: 'limited', status: true },
    { type: 4, name: 'wheel', status: true },
    { type: 3, name: 'gifts', status: false },
    { type: 99, name: 'new', status: true },
  ];
  // Of five records two remain: gifts is closed, and types 5 and 99 have no entry among the kinds.
  expect(offersOf(menu).map(({ title, route }) => [title, route])).toEqual([
    ['任务中心', 'Task'],
    ['wheel', 'roulette'],
  ]);
});

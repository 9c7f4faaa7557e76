/*
 * Checks the "new" marks of promotions, the list of those on offer and the page of a single
 * promotion, through real stores and the real cache. Marks are made by a loading, cleared by
 * opening, and checked again after another loading, which proves that they came from the device
 * and not from the store. Cache and store are both renewed before each test, since a mark left
 * behind would change the next result.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { createReduxStore } from '../createReduxStore';
import { getLiveBubbleData, setReadLiveActivity } from './liveActivityActions';
import { getBubbleData, promotionDetailData, setAppliedActivity, setReadActivity } from './promotionActions';

/**
 * Id and updateTime together identify the form of a promotion that was opened, so the tests vary
 * one and hold the other.
 */
const daily = { searchId: 1, updateTime: 100 };
const weekly = { searchId: 2, updateTime: 100 };
const types = (...list: (typeof daily)[]) => [
  { activityKey: 'a', activityTypeName: 'A', activityList: list },
];

let store = createReduxStore();
const promotion = () => store.getState().promotion;
const news = () =>
  promotion().activityList.flatMap(({ activityList }) => activityList.filter((x) => x.isNew));

beforeEach(async () => {
  await CacheTool.clearAll();
  store = createReduxStore();
});

it('marks what a member hasn’t opened in its present form', async () => {
  // Passes the same list twice: grouped under one type for show, and flat as what the site offers
  // now.
  const load = (member: string, list = [daily, weekly], isLogin = true) =>
    store.dispatch(getBubbleData(isLogin, types(...list), list, 'site', member));

  await load('ming');
  expect(news()).toHaveLength(2);
  expect(promotion()).toMatchObject({ tabs: [{ title: 'A', isNew: true }], globalIsNew: true });

  // Routes carry the id as a text.
  await store.dispatch(setReadActivity('1', 100, promotion().activityList, 'site', 'ming'));
  // The list is read from the store anew, because the action replaces all of it: the list from
  // before the first opening would bring back the mark on promotion 1.
  await store.dispatch(setReadActivity(2, 100, promotion().activityList, 'site', 'ming'));
  expect(promotion()).toMatchObject({ tabs: [{ isNew: false }], globalIsNew: false });

  await load('ming');
  expect(news()).toEqual([]);
  // The mark kept for promotion 1 has the time 100, so at 200 it counts as new again, while
  // promotion 2 still matches its mark.
  await load('ming', [{ ...daily, updateTime: 200 }, weekly]);
  expect(news()).toMatchObject([{ searchId: 1 }]);
  // Marks are kept by member, so what ming opened is still new to another.
  await load('another');
  expect(news()).toHaveLength(2);
  await load('', [daily, weekly], false);
  expect(promotion()).toMatchObject({ tabs: [{ isNew: false }], globalIsNew: false });

  await load('another');
  // The loading before left marks in the store; without types the tabs, the list and the flag must
  // all be emptied.
  await store.dispatch(getBubbleData(false, [], [], 'site', ''));
  expect(promotion()).toMatchObject({ tabs: [], activityList: [], globalIsNew: false });
});

it('keeps the live rooms’ marks apart', async () => {
  const load = () => store.dispatch(getLiveBubbleData(true, [daily], [daily], 'site', 'ming'));
  const live = () => store.getState().liveStream;
  await load();
  expect(live()).toMatchObject({ liveActivityIsNew: true, liveActivityList: [{ isNew: true }] });
  await store.dispatch(setReadLiveActivity(1, 100, live().liveActivityList, 'site', 'ming'));
  await load();
  expect(live().liveActivityIsNew).toBe(false);
  // Opening a live promotion has written nothing under the key of the ordinary ones.
  expect(await CacheTool.getData('userReadActivity')).toBeNull();
});

it('takes a promotion applied for off the offers', () => {
  store.dispatch(setAppliedActivity('1', [daily, weekly]));
  expect(promotion().applyActivityList).toEqual([weekly]);
});

it('shows the page of the promotion opened last, its tables wrapped', async () => {
  // Holds back the answer for promotion 1 until `give`, so that it arrives after the one for
  // promotion 2.
  const first = heldAnswer();
  const table = '<table><tr></tr></table>';
  const getActivityById = ({ searchId }: { searchId: number }) =>
    searchId === 1 ? first.answer : { code: '0', data: { code: table + table, name: 'N2' } };
  fakeCatalogue({ activity: { getActivityById } });
  const toast = { error: jest.fn() };
  // Not awaited here: it has to be asked first and still be open when the second page is asked
  // for.
  const late = store.dispatch(promotionDetailData(toast, { searchId: 1 }));
  await store.dispatch(promotionDetailData(toast, { searchId: 2 }));
  first.give({ code: '0', data: { code: 'late', name: 'N1' } });
  await late;
  // Two tables in a row show that each gets a wrapper of its own, and that the late page has
  // replaced neither the text nor the name.
  expect(promotion().detailsHtml).toBe(`<div class="table-wrapper">${table}</div>`.repeat(2));
  expect(promotion().detailsById).toBe('N2');
});

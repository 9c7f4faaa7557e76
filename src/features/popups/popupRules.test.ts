/*
 * Checks `nextPopup` as a pure function, without host, timers or screen. Each row gives the wishes
 * in the order of asking, the one that shows and the scene, and names the pop-up whose turn it
 * should be. The loop builds wish objects from the names and compares only the name of the result.
 */
import { nextPopup, type PopupName } from './popupRules';

/**
 * `undefined` for `shown` means that nothing shows yet; as `next` it means that nothing may show.
 * Whatever a scene leaves out counts as not busy, not locked and without a route.
 */
type Row = [
  what: string,
  wanted: PopupName[],
  shown: PopupName | undefined,
  scene: { route?: string; isBusy?: boolean; isLocked?: boolean },
  next: PopupName | undefined,
];

// With `adverts` showing, `upgraded` has to wait despite its higher rank, since it doesn't cut in.
// `login` does, and so replaces `language`.
it.each<Row>([
  ['begins with the most urgent', ['dailySignOffer', 'adverts', 'upgraded'], undefined, {}, 'upgraded'],
  ['lets the member finish with what shows', ['adverts', 'loginNews', 'upgraded'], 'adverts', {}, 'adverts'],
  ['asks for the sign-in at once', ['language', 'login'], 'language', {}, 'login'],
  ['has the risk wait for the sign-in dialog', ['login', 'riskCheck'], 'login', {}, 'login'],
  ['puts the sign-in before the risk', ['riskCheck', 'login'], 'riskCheck', {}, 'login'],
  ['opens what the member has pressed', ['dailySignOffer', 'redPacket'], 'dailySignOffer', {}, 'redPacket'],
  ['waits for a dialog of someone else', ['adverts', 'guestWarning'], undefined, { isBusy: true }, undefined],
  ['but not with the sign-in', ['adverts', 'login'], undefined, { isBusy: true }, 'login'],
  ['leaves other tabs alone', ['adverts', 'dailySignOffer'], undefined, { route: 'saving' }, undefined],
  ['makes way when the home tab is left', ['adverts'], 'adverts', { route: 'promotionDetails' }, undefined],
  ['signs in over any tab', ['adverts', 'login'], undefined, { route: 'saving' }, 'login'],
  ['covers no sign-in page', ['login', 'riskCheck', 'adverts'], 'login', { route: 'login' }, undefined],
  ['covers no game', ['upgraded', 'redPacket'], undefined, { route: 'enterGame' }, undefined],
  ['opens nothing under the gesture lock', ['login', 'adverts'], undefined, { isLocked: true }, undefined],
  ['keeps there what was begun', ['login', 'riskCheck'], 'riskCheck', { isLocked: true }, 'riskCheck'],
  ['counts the frames of the home tab as home', ['adverts'], undefined, { route: 'drawer' }, 'adverts'],
])('%s', (_, wanted, shownName, { route, isBusy = false, isLocked = false }, next) => {
  const wishes = wanted.map((name) => ({ name }));
  // Has to be the very object from `wishes`, because `nextPopup` looks for it with `includes`; an
  // equal copy would count as no longer wanted.
  const shown = wishes.find(({ name }) => name === shownName);
  expect(nextPopup(wishes, shown, { route, isBusy, isLocked })?.name).toBe(next);
});

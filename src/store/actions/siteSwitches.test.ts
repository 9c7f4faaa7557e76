/*
 * Feeds made-up switch answers to `checkActivity` and `checkGuestActivity` and reads the resulting
 * config from the store. The cases cover how single switches become flags, what outlasts a later
 * answer, and what happens when an answer fails or arrives out of turn. The member's sound choice
 * lives in the cache rather than in the store, so it is reset separately.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { CacheTool } from '@/core/cache/CacheTool';
import { createReduxStore } from '../createReduxStore';
import { checkActivity, checkGuestActivity } from './siteSwitches';

const appStartSoundSwitch = { open: 1 };
/**
 * The switches sit one level deeper than `siteCategory`, in `data.data`. A test's own switches are
 * spread last and so replace the default sound switch.
 */
const answer = (switches: object, others: object = {}) => ({
  code: '0',
  data: { data: { appStartSoundSwitch, ...switches }, ...others },
});

let store = createReduxStore();
beforeEach(async () => {
  store = createReduxStore();
  // A choice left by an earlier test would win over what the site says in the next one.
  await CacheTool.remove('voiceChecked');
});

const REFERRAL = ['showShare', 'showPromote', 'showAwardRule', 'showReward', 'showDividend'] as const;

// Kinds are compared strictly as numbers: 3 opens promote, award rule and dividend, while the text
// '1' matches none and opens nothing.
it.each([
  [0, ['showShare']],
  [1, ['showPromote', 'showAwardRule', 'showReward', 'showDividend']],
  [2, ['showPromote', 'showAwardRule', 'showReward']],
  [3, ['showPromote', 'showAwardRule', 'showDividend']],
  [4, ['showPromote']],
  ['1', []],
  [undefined, []],
])('shows the referral pages of kind %p', async (kind, shown) => {
  fakeCatalogue({ activity: { getActivityMsg: answer({ mapSwitch: { switch: kind } }) } });
  await store.dispatch(checkActivity());
  const { config } = store.getState();
  expect(REFERRAL.filter((name) => config[name])).toEqual(shown);
});

// `signSwitch` is open as the text '1', which doesn't count as on. The guest's answer has no
// category, and `loadSwitches` leaves the field out of the change; its default of '' would
// otherwise wipe out 'sport'.
it('turns a feature off that the server no longer names, and keeps the category in a guest’s answer', async () => {
  const first = answer(
    { vipFunctionSwitch: { open: 1 }, signSwitch: { open: '1' } },
    { siteCategory: 'sport' },
  );
  fakeCatalogue({ activity: { getActivityMsg: first, guestActivityMsg: answer({}) } });
  await store.dispatch(checkActivity());
  expect(store.getState().config).toMatchObject({ showVip: true, showCheckIn: false, initialized: true });
  await store.dispatch(checkGuestActivity());
  expect(store.getState().config).toMatchObject({ showVip: false, siteCategory: 'sport' });
});

it('lets the member’s sound choice win over the site’s, which decides only the first time', async () => {
  const siteSays = (open: number) =>
    fakeCatalogue({ activity: { getActivityMsg: answer({ appStartSoundSwitch: { open } }) } });
  siteSays(0);
  await store.dispatch(checkActivity());
  // The site's first word is stored as if it were the member's choice, so the later 1 no longer
  // changes `soundOn`.
  expect(await CacheTool.getData('voiceChecked')).toBe('false');
  siteSays(1);
  const outcome = await store.dispatch(checkActivity());
  expect(outcome).toMatchObject({ kind: 'done', data: { soundOn: false, useOlderApi: false } });
});

// The last two rows have the good code '0' but lack data that `needed` insists on, so they end as
// no answer before the config is written.
it.each([
  ['nothing', undefined, 'noAnswer'],
  ['a refusal', { code: '500', data: {} }, 'refused'],
  ['no data', { code: '0' }, 'noAnswer'],
  ['no switches', { code: '0', data: {} }, 'noAnswer'],
])('leaves the site as it was after %s', async (_, getActivityMsg, kind) => {
  jest.spyOn(console, 'warn').mockImplementation();
  fakeCatalogue({ activity: { getActivityMsg } });
  const before = store.getState().config;
  expect(await store.dispatch(checkActivity())).toMatchObject({ kind });
  expect(store.getState().config).toBe(before);
});

it('does not put a visitor’s switches over those of the member who has signed in since', async () => {
  const visitor = heldAnswer();
  // The first question gets the held answer, the second one an immediate answer with missions on.
  // The late one names no `taskSwitch` and would turn them off again if it were still allowed to
  // write.
  const answers = [visitor.answer, answer({ taskSwitch: { open: 1 } })];
  fakeCatalogue({ activity: { getActivityMsg: () => answers.shift() } });
  const late = store.dispatch(checkActivity());
  await store.dispatch(checkActivity());
  visitor.give(answer({}));
  await late;
  expect(store.getState().config.showMission).toBe(true);
});

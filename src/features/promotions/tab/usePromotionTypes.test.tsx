/*
 * Checks the tab order as a plain function, and the loading hook through a small component that
 * prints its phase and keys as one text. The answers are handed out in turn, and one is held back
 * so that two loads overlap.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { testLobby } from '@testing/testLobby';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PromotionContainer } from '../promotionContainers';
import { inTabOrder, usePromotionTypes } from './usePromotionTypes';

const lobby = testLobby();
const type = (activityKey: string, activityList: { searchId: string; updateTime: number }[] = []) => ({
  activityKey,
  activityTypeName: activityKey,
  activityList,
});
const answer = (key: string) => ({
  code: '0',
  data: { activityTypeApps: [type(key)], activityMessages: [] },
});

it.each([
  ['1725', ['live', '']],
  ['81', ['', 'live']],
])('puts the tab of all promotions where site %s has it', (site, keys) => {
  expect(inTabOrder([type('live'), type('')], site).map(({ activityKey }) => activityKey)).toEqual(keys);
  expect(inTabOrder([type(''), type('live')], site).map(({ activityKey }) => activityKey)).toEqual(keys);
});

/**
 * Set on each render, so that a test can start a load from outside the component.
 */
let reload: () => Promise<void>;
const Types = PromotionContainer(({ store }) => {
  const { types, phase, load } = usePromotionTypes(store);
  reload = load;
  return <Text>{[phase, ...types.map(({ activityKey }) => activityKey)].join(' ')}</Text>;
});

it('says that nothing came, and then shows what was asked for last, whichever answer is late', async () => {
  const late = heldAnswer();
  // The load on mounting takes undefined and fails, the first reload takes the held answer, and
  // the second takes 'new'.
  const answers = [undefined, late.answer, answer('new')];
  fakeCatalogue({ activity: { getActivityTypes: () => answers.shift() } });
  await lobby.open(<Types />);
  expect(screen.getByText('failed')).toBeOnTheScreen();
  await act(async () => {
    void reload();
    await reload();
  });
  // The empty key of the tab of all promotions stands between the two spaces.
  expect(screen.getByText('shown  new')).toBeOnTheScreen();
  // The older question is answered last, and load drops it.
  await act(async () => late.give(answer('old')));
  expect(screen.getByText('shown  new')).toBeOnTheScreen();
});

/*
 * Checks the page of recommended games when answers come late, out of order or not at all. The
 * answers are held back and given by hand, so the test sets the order in which they arrive. It
 * runs once for a refusal and once for an answer that is undefined.
 */
import { fakeCatalogue, heldAnswer } from '@testing/fakeCatalogue';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AppToast } from '@/core/overlay/AppToast';
import { createReduxStore } from '@/store/createReduxStore';
import RecommendGamePage from './RecommendGamePage';

const groupsOf = (name: string) => ({
  code: '0',
  data: { games: [{ apiId: 21, apiTypeId: 2, name, gameList: [] }] },
});
type Answer = ReturnType<typeof groupsOf> | { code: string; message: string } | undefined;

it.each<[string, Answer, string]>([
  ['are refused', { code: '1', message: 'refused' }, 'refused'],
  ['do not come', undefined, 'view.local.common.operatedFail'],
])(
  'shows the groups of the tab that was chosen last, and stays where it is when they %s',
  async (_, end, told) => {
    const error = jest.spyOn(AppToast, 'error').mockReturnValue();
    // One for each question, in the order asked: 0 for the tab at opening, 1 for the activities, 2
    // for the return to the recommended games.
    const answers = [heldAnswer<Answer>(), heldAnswer<Answer>(), heldAnswer<Answer>()];
    let question = 0;
    fakeCatalogue({ origin: { getTagGameGroupByApi: () => answers[question++]?.answer } });
    await render(
      <Provider store={createReduxStore()}>
        <RecommendGamePage />
      </Provider>,
    );
    const recommended = 'view.local.common.game.recommend';
    const activities = 'view.local.common.game.strongActivity';

    await fireEvent.press(screen.getByText(activities));
    answers[1]?.give(groupsOf('of activities'));
    await screen.findByText('of activities');
    // This answer belongs to a tab already left, so its groups must not replace those of the
    // activities.
    answers[0]?.give(groupsOf('recommended'));
    await fireEvent.press(screen.getByText(recommended));
    // The pressed tab is selected at once, before its answer; after the failed answer the
    // selection goes back.
    screen.getByRole('tab', { selected: true, name: recommended });
    answers[2]?.give(end);
    await screen.findByRole('tab', { selected: true, name: activities });
    expect(screen.getByText('of activities')).toBeTruthy();
    await waitFor(() => expect(error).toHaveBeenCalledWith(told));
  },
);

/*
 * Checks how the frame follows its route and the reader's presses, and that pages are mounted late
 * and then kept.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import InfoTabFrame from './InfoTabFrame';

/**
 * Each call builds a new history, so rerendering with other params acts as a change of route.
 */
const draw = (params: object) => (
  <InfoTabFrame
    tabs={['tips', 'matches'].map((title) => ({
      key: title,
      title,
      renderView: () => <Text>{`${title}!`}</Text>,
    }))}
    isLogin
    history={{ push: jest.fn(), goBack: jest.fn(), state: { params } }}
    themesColor="#123456"
    infoActiveTextColor="#fff"
    infoInactiveTextColor="#ccc"
    onHandleShowLogin={jest.fn()}
  />
);

it('opens the page that its route asks for, until the reader chooses another', async () => {
  const { rerender } = await render(draw({}));
  // Hidden elements are included to show that the page is not mounted at all, rather than merely
  // out of sight.
  expect(screen.queryByText('matches!', { includeHiddenElements: true })).toBeNull();
  await rerender(draw({ anchor: 1 }));
  expect(screen.getByText('matches!')).toBeVisible();
  await fireEvent.press(screen.getByRole('tab', { name: 'tips' }));
  expect(screen.getByText('tips!')).toBeVisible();
  expect(screen.getByText('matches!', { includeHiddenElements: true })).not.toBeVisible();
  // An anchor alone would open the second page again; brokeNew goes before it and keeps the first.
  await rerender(draw({ anchor: 2, brokeNew: 1 }));
  expect(screen.getByText('tips!')).toBeVisible();
});

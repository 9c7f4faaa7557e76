/*
 * Opens a full page together with the overlay and checks that its content and its bar have the
 * same parent.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { OverlayView } from '../overlay/OverlayView';
import { FullModal } from './FullModal';

it('puts a form beside its bar: what the keyboard covers is worked out from where the form begins', async () => {
  await render(
    <>
      <FullModal title="Password" onClose={jest.fn()}>
        <View testID="form" />
      </FullModal>
      <OverlayView />
    </>,
  );
  // The heading is the title's text, so its parent is the bar itself.
  const bar = screen.getByRole('heading').parent;
  expect(screen.getByTestId('form').parent).toBe(bar?.parent);
});

/*
 * Tests the turns that `popupHost` gives, through the real hook and overlay. Four small pop-ups
 * stand in one tree, two of them under the same name; each test switches their wishes on and off
 * and reads from the screen which one shows. Fake timers control the 600 ms in which first wishes
 * are gathered.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { InOverlay } from '@/common/components/overlay/InOverlay';
import { OverlayView } from '@/common/components/overlay/OverlayView';
import { overlayHost } from '@/core/overlay/overlayHost';
import { popupHost } from './popupHost';
import type { PopupName } from './popupRules';
import { usePopup } from './usePopup';

/**
 * Each rendered Popup leaves its setter here under its id, so a test can change the wish from
 * outside.
 */
const want: Record<string, (isWanted: boolean) => void> = {};

/**
 * `id` tells apart two pop-ups that share a name, and thereby a rank.
 */
function Popup({ name, id = name }: { name: PopupName; id?: string }) {
  const [isWanted, setWanted] = useState(false);
  want[id] = setWanted;
  return usePopup(name, isWanted) ? (
    <InOverlay>
      <Text>{`shows ${id}`}</Text>
    </InOverlay>
  ) : null;
}

/**
 * Cuts off "shows ", which is six characters long, and leaves the id.
 */
const shown = () => screen.queryAllByText(/^shows/).map(({ props }) => String(props.children).slice(6));
/**
 * Runs past the gathering time, so that what is seen afterwards is the settled state.
 */
const change = async (id: string, isWanted: boolean) => {
  await act(async () => want[id]?.(isWanted));
  await act(() => jest.advanceTimersByTime(600));
};

beforeEach(async () => {
  jest.useFakeTimers();
  await render(
    <>
      <Popup name="login" />
      <Popup name="adverts" />
      <Popup name="adverts" id="adverts of a second lobby" />
      <Popup name="dailySignOffer" />
      <OverlayView />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

// `login` cuts in. Once it has gone, nothing shows any longer, so `adverts` goes before
// `dailySignOffer` by rank, although the latter was interrupted.
it('shows one after the other, and what was interrupted again', async () => {
  await change('dailySignOffer', true);
  await change('adverts', true);
  expect(shown()).toEqual(['dailySignOffer']);
  await change('login', true);
  expect(shown()).toEqual(['login']);
  await change('login', false);
  expect(shown()).toEqual(['adverts']);
  await change('adverts', false);
  expect(shown()).toEqual(['dailySignOffer']);
  await change('dailySignOffer', false);
  expect(shown()).toEqual([]);
});

// The wait starts with the first wish and isn't prolonged by the second. When it ends, rank
// decides, not the order of asking.
it('waits a moment for what comes first', async () => {
  await act(async () => want.dailySignOffer?.(true));
  await act(async () => want.adverts?.(true));
  expect(shown()).toEqual([]);
  await act(() => jest.advanceTimersByTime(600));
  expect(shown()).toEqual(['adverts']);
});

// Wishes are told apart as objects, not by name: the second one with the same name waits until the
// first is taken back.
it('shows nothing twice', async () => {
  await change('adverts', true);
  await change('adverts of a second lobby', true);
  expect(shown()).toEqual(['adverts']);
  await change('adverts', false);
  expect(shown()).toEqual(['adverts of a second lobby']);
});

it('comes after a dialog that the member has yet to answer', async () => {
  let remove = () => {};
  await act(async () => {
    remove = overlayHost.add(<Text>Update now</Text>);
  });
  await change('adverts', true);
  expect(shown()).toEqual([]);
  await act(async () => remove());
  expect(shown()).toEqual(['adverts']);
});

// A hold makes the host busy, which stops only pop-ups that don't cut in. `adverts` is therefore
// still waiting after `login` has gone.
it('waits while the member looks at the menu, but not with the sign-in', async () => {
  const release = popupHost.hold();
  await change('adverts', true);
  expect(shown()).toEqual([]);
  await change('login', true);
  expect(shown()).toEqual(['login']);
  await change('login', false);
  expect(shown()).toEqual([]);
  await act(async () => release());
  expect(shown()).toEqual(['adverts']);
});

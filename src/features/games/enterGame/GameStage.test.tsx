/*
 * Checks which view GameStage picks for a game, how a refresh starts it over, and how the loading
 * cover behaves. Both real views are replaced by one mock that logs each mount and each reload and
 * keeps its latest props, so a test can play the view's part by calling the loading callbacks
 * itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef, useEffect } from 'react';
import type { EnterGameParams } from '@/core/navigation/routes';
import { GameStage, type StageHandle } from './GameStage';

interface ViewProps {
  gameURL?: string;
  onLoadStart: () => void;
  onLoadProgress: (progress: string) => void;
  onLoadingClose: () => void;
  onRef?: (view: { webViewReloadCallBack: () => void }) => void;
}
const mockLog: string[] = [];
let mockView: ViewProps;
/**
 * Jest lifts its mock calls above the other code and lets their factories use outer names only if
 * these begin with "mock".
 */
function MockPage(props: ViewProps) {
  mockView = props;
  const { gameURL, onRef } = props;
  useEffect(() => {
    // Only GameWebView is given a gameURL, so this tells the two views apart. A second entry means
    // that the view was mounted anew.
    mockLog.push(gameURL ? 'game view' : 'page view');
    onRef?.({ webViewReloadCallBack: () => mockLog.push('reload') });
  }, [gameURL, onRef]);
  return null;
}
jest.mock('@/common/components/gameView/GameWebView', () => ({ GameWebView: MockPage }));
jest.mock('@/common/components/html/HtmlView', () => ({ HtmlView: MockPage }));
jest.mock('./greetFirstGame', () => ({ greetFirstGame: jest.fn() }));

const stage = createRef<StageHandle>();
const show = (game: Partial<EnterGameParams>) =>
  render(<GameStage ref={stage} isGuest game={{ gameLink: '', gameId: 1, ...game }} />);

// Emptied in place, since the mock writes to this very array.
beforeEach(() => mockLog.splice(0));

it.each<[string, Partial<EnterGameParams>, string[]]>([
  ['an address', { gameLink: 'https://game/' }, ['game view', 'reload']],
  ['a path, with an address in its query', { gameLink: '/g?back=https://site/' }, ['page view', 'page view']],
  ['a page that signs in', { gameHtml: '<form>', gameLink: 'https://game/' }, ['page view', 'page view']],
])('shows %s, and starts it over on demand', async (_what, game, seen) => {
  await show(game);
  await act(() => stage.current?.refresh());
  expect(mockLog).toEqual(seen);
});

it('says so when there is nothing to show', async () => {
  await show({});
  expect(screen.getByRole('alert')).toBeOnTheScreen();
});

// Reports of 0.40, 0.35, 0.80 and 0.50 leave the bar at 0.40, 0.40, 0.80 and 0.80, thus 80. The 60
// seconds outlast the 30 that useLoading waits.
it('covers a game while it loads, with a bar that never moves back, and not for ever', async () => {
  jest.useFakeTimers();
  await show({ gameLink: 'https://game/' });
  await act(() => mockView.onLoadStart());
  for (const progress of ['0.40', '0.35', '0.80', '0.50']) await act(() => mockView.onLoadProgress(progress));
  expect(screen.getByRole('progressbar').props['aria-valuenow']).toBe(80);
  await act(() => jest.advanceTimersByTime(60_000));
  expect(screen.queryByRole('progressbar')).toBeNull();
  jest.useRealTimers();
});

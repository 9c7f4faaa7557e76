import { StackActions } from '@react-navigation/native';
import { appEvents } from '@/core/events';
import { navigationRef } from '@/core/navigation/navigation';
import type { EnterGameParams } from '@/core/navigation/routes';

interface Game {
  key: string;
  apiId: EnterGameParams['apiId'];
}

function mainStack() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes.find(({ name }) => name === 'main')?.state;
}

const openGames = (): Game[] =>
  (mainStack()?.routes ?? [])
    .filter(({ name }) => name === 'enterGame')
    .map(({ key = '', params }) => ({ key, apiId: (params as EnterGameParams | undefined)?.apiId }));

/** This game and no other page: one may lie above it. */
export function leaveGame(key: string): void {
  const target = mainStack()?.key;
  if (target) navigationRef.dispatch({ ...StackActions.pop(), source: key, target });
}

/**
 * Tells the rest of the app of games that open and close. A game begins and ends with its route, whoever opened or
 * closed it: the member's money is in there from the first moment, and its screen may never come to be drawn. The
 * result ends what is open, since nobody can be in a game without the main stack.
 */
export function watchGames(): () => void {
  let open: Game[] = [];
  const settle = (now: Game[]) => {
    const last = open;
    open = now;
    const isIn = (games: Game[], { key }: Game) => games.some((game) => game.key === key);
    for (const game of last) {
      if (!isIn(now, game)) appEvents.emit('exit_game', { 'search.apiId': game.apiId });
    }
    if (now.some((game) => !isIn(last, game))) appEvents.emit('enter_game');
  };
  const ends = [
    navigationRef.addListener('state', () => settle(openGames())),
    appEvents.on('rn_login_out', () => {
      for (const { key } of openGames()) leaveGame(key);
    }),
  ];
  return () => {
    for (const end of ends) end();
    settle([]);
  };
}

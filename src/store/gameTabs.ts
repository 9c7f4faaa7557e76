import { pageName, sharedTexts, signOfLife } from '@/platform/tabs';

/*
 * All tabs of a browser may hold the same member, and their money is in one place only. So a tab with a game in it tells
 * the others: none of them may take the money out of the game by itself.
 */

// Another tab's sign-out clears all that doesn't begin like this.
const MARK = 'per_playing:';
const LAST_GAME = 'per_lastGame:';

const RENEWED_EVERY = 60_000;
/** Phones freeze tabs out of sight, which renew nothing then. A mark as old as this was left by a crash. */
const OUTLIVED_AFTER = 6 * 60 * 60_000;
/** A page that is there has written its mark again by then. */
const WRITTEN_AGAIN_AFTER = 1000;

const markOf = (page: string, username: string) => `${MARK}${page}:${username}`;

/** The other tabs hear of the empty text: the money may be collected. One that only goes is no news. */
function takeAway(mark: string): void {
  sharedTexts.set(mark, '');
  sharedTexts.remove(mark);
}

/** Ends this tab's mark, if it has one. */
let endMark: ((isQuiet: boolean) => void) | undefined;

/** Marks this tab as the one that has the member's money in a game, from the moment that it may leave. */
export function markGame(username: string): void {
  if (endMark) return;
  const own = markOf(pageName.own, username);
  const write = () => {
    signOfLife.give();
    sharedTexts.set(own, String(Date.now()));
  };
  write();
  const renewal = setInterval(write, RENEWED_EVERY);
  const stop = sharedTexts.watch(
    // Who takes it away thinks that this page has gone.
    (key, value) => (key === null || key === own) && value === null && write(),
    () => {
      takeAway(own);
      signOfLife.end();
    },
  );
  endMark = (isQuiet) => {
    clearInterval(renewal);
    stop();
    if (isQuiet) sharedTexts.remove(own);
    else takeAway(own);
    signOfLife.end();
  };
}

/** `isQuiet`: there is nothing for the other tabs to collect. */
export function unmarkGame(isQuiet = false): void {
  endMark?.(isQuiet);
  endMark = undefined;
}

/**
 * The game that was asked for doesn't open in this tab. It may run in the browser or in the provider's app: nobody here
 * would know when it ends, and no other tab may take its money out.
 */
export const noGameHere = (): void => unmarkGame(true);

const marks = () => sharedTexts.keys().filter((key) => key.startsWith(MARK));

// A page that has crashed can't have taken its mark away.
for (const key of marks()) if (key.startsWith(markOf(pageName.last, ''))) takeAway(key);

const marksElsewhere = (username: string) =>
  marks().filter(
    (key) =>
      key.endsWith(`:${username}`) &&
      key !== markOf(pageName.own, username) &&
      Date.now() - Number(sharedTexts.get(key)) < OUTLIVED_AFTER,
  );

/** Whether the member seems to play in another tab: it may have died in its game. */
export const isMarkedElsewhere = (username: string): boolean => marksElsewhere(username).length > 0;

/** All of the member's money has been collected. Pages that are still in a game write their marks again. */
export function unmarkElsewhere(username: string): void {
  // Quietly: there is nothing for the other tabs to collect.
  for (const mark of marksElsewhere(username)) sharedTexts.remove(mark);
}

let areMarksRight: Promise<unknown> = Promise.resolve();

/** Whether the member plays in another tab. Pages that died in a game lose their marks first. */
export async function isPlayingElsewhere(username: string): Promise<boolean> {
  const pages = isMarkedElsewhere(username) ? await signOfLife.pages() : undefined;
  const left =
    pages && marksElsewhere(username).filter((key) => !pages.some((page) => key === markOf(page, username)));
  if (left?.length) {
    for (const mark of left) sharedTexts.remove(mark);
    // A page may be there without a sign of it: one of an older version, or one that has only just begun to give it.
    areMarksRight = new Promise((resolve) => setTimeout(resolve, WRITTEN_AGAIN_AFTER));
  }
  await areMarksRight;
  return isMarkedElsewhere(username);
}

/** Hears of members who have stopped playing in another tab. The result ends that. */
export const onGameLeftElsewhere = (listener: (username: string) => void): (() => void) =>
  sharedTexts.watch(
    (key, value) => {
      if (value === '' && key?.startsWith(MARK)) listener(key.slice(key.indexOf(':', MARK.length) + 1));
    },
    () => {},
  );

export const noteGame = (username: string): void =>
  sharedTexts.set(`${LAST_GAME}${username}`, String(Date.now()));

/** Hears of games that have taken money along from another tab. The result ends that. */
export const onGameElsewhere = (listener: () => void): (() => void) =>
  sharedTexts.watch(
    (key) => key?.startsWith(LAST_GAME) && listener(),
    () => {},
  );

/** The last game that has taken the member's money along, in whichever tab: another text for each. */
export const lastGameOf = (username: string): string | null => sharedTexts.get(`${LAST_GAME}${username}`);

import type { GameUrlAnswer } from '@/api/gameTypes';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope, CallOptions } from '@/core/http/types';
import { session } from '@/core/session';
import { hasOtherTabs } from '@/platform/tabs';
import { getUserInfo } from './actions/userActions';
import { currentStore } from './currentStore';
import {
  isMarkedElsewhere,
  isPlayingElsewhere,
  lastGameOf,
  markGame,
  noteGame,
  onGameLeftElsewhere,
  unmarkElsewhere,
  unmarkGame,
} from './gameTabs';
import { leftoverNote, nameOf } from './leftoverNote';
import { isOrderUnderWay } from './orderUnderWay';
import { done, noAnswer, type Outcome, refused, unknownMove } from './outcome';

/*
 * The member's money between the main wallet and the game providers. It leaves with the answer that holds a game's
 * link, and comes back when it is collected. Both wait for each other: a game that opened while money is on its way
 * back would open with an empty purse, or lose what it was given.
 */

/** The providers take a moment to hand the money over. */
const HANDED_OVER_AFTER = 5000;
/** A line that was gone for seconds is back by then. Each further try waits twice as long as the one before. */
export const ASKED_AGAIN_AFTER = 30_000;
/** A tab that opens its next game, or whose copy has taken its mark away, has marked itself again by then. */
const OTHER_TAB_LEFT_AFTER = 1000;

interface Collection {
  apiId?: Id;
  /** What the site said. */
  answer: Promise<Outcome>;
  /** Comes once the money is in the main wallet, also where the answer was lost on its way. */
  arrival: Promise<unknown>;
}

/** What a collection without an answer may have left with the providers. */
interface Owed {
  apiId?: Id;
  /** The game that the member had asked for last, in any tab. */
  lastGame: string | null;
  pause: number;
  /** The member hasn't been told yet that it is on its way. */
  isNews?: boolean;
}

/** What one member's money does during their stay. */
interface Moves {
  isOfThisStay: () => boolean;
  /** Ends with all that has been asked for so far. */
  last: Promise<unknown>;
  /** Brings back all that whoever asks for the same now could mean. */
  collection?: Collection;
  /** Of the money that is on its way back, or may be. */
  arrival?: Collection['arrival'];
  /** What the device has noted by now is of this stay, or somebody sees to it. */
  isLeftoverTaken: boolean;
  owed?: Owed;
}

let latest: Moves | undefined;

function moves(): Moves {
  if (!latest?.isOfThisStay()) {
    latest = { isOfThisStay: session.mark(), last: Promise.resolve(), isLeftoverTaken: false };
  }
  return latest;
}

const member = () => {
  const { isLogin, username } = currentStore().getState().user;
  return isLogin ? nameOf(username) : '';
};

/** Whoever has just come in can press a game before their record has come. */
async function memberByName(): Promise<string> {
  if (currentStore().getState().user.isLogin && !member()) await currentStore().dispatch(getUserInfo());
  return member();
}

/** Whether the member's money is in a game that another tab runs. */
const isInOtherTab = (): Promise<boolean> => isPlayingElsewhere(member());

/**
 * Whether the money of games that have ended has to stay there, since the member seems to play in another tab: that
 * game's money would come along. If they don't, `collectAgain` follows, and a game that is asked for first collects it.
 */
export function waitsForOtherTab(apiId?: Id): boolean {
  if (!isMarkedElsewhere(member())) return false;
  const mine = moves();
  owe(mine, apiId, 0);
  if (mine.owed) mine.owed.isNews = true;
  return true;
}

const handOver = () => new Promise((resolve) => setTimeout(resolve, HANDED_OVER_AFTER));

/** Has the money of all providers brought back, or of the one named. */
export function collect(apiId?: Id, options?: CallOptions): Collection {
  const mine = moves();
  if (mine.collection && mine.collection.apiId === apiId) return mine.collection;
  const answer = mine.last
    // Whoever is here by its turn may be somebody else, in a game of theirs.
    .then(() => (mine.isOfThisStay() ? askForMoney(mine, apiId, options) : noAnswer))
    .catch(() => noAnswer);
  const arrival = answer.then(({ kind }) => kind !== 'refused' && handOver());
  const collection = { apiId, answer, arrival };
  mine.collection = collection;
  mine.arrival = arrival;
  void arrival.then(() => {
    if (mine.arrival === arrival) mine.arrival = undefined;
  });
  // Without an answer nobody knows of money on its way: whatever comes next needn't wait for it.
  mine.last = answer.then(({ kind }) => (kind === 'done' ? arrival : undefined));
  void mine.last.then(() => {
    if (mine.collection === collection) mine.collection = undefined;
  });
  return collection;
}

/** Ends once the money has arrived that is on its way back from the games; nothing where none is. */
export const moneyOnItsWay = (): Promise<unknown> | undefined => moves().arrival;

async function askForMoney(mine: Moves, apiId?: Id, options?: CallOptions): Promise<Outcome> {
  const isFailureTold = failures.watch();
  const fields = apiId === undefined ? {} : { 'search.apiId': apiId };
  const answer = await HttpApiMap.userInfo.setRecovery(fields, options);
  if (!answer) {
    if (mine.isOfThisStay()) owe(mine, apiId);
    const outcome = unknownMove();
    if (isFailureTold()) failures.tell(outcome);
    return outcome;
  }
  settleOwed(apiId, mine);
  if (answer.code !== '0') return refused(answer);
  if (apiId === undefined && mine.isOfThisStay()) unmarkElsewhere(member());
  const names = apiId === undefined ? await leftoverNote.read() : [];
  // Whoever has come in meanwhile may have noted money of their own.
  if (names.includes(member()) && mine.isOfThisStay()) {
    await leftoverNote.write(names.filter((name) => name !== member()));
  }
  return done(undefined);
}

function owe(mine: Moves, apiId?: Id, firstPause?: number): void {
  const { owed } = mine;
  mine.owed = {
    apiId: owed && owed.apiId !== apiId ? undefined : apiId,
    lastGame: lastGameOf(member()),
    pause: owed ? owed.pause * 2 : ASKED_AGAIN_AFTER,
  };
  remind(mine.owed, firstPause);
}

function remind(owed: Owed, pause = owed.pause): void {
  const timer = setTimeout(() => latest?.owed === owed && appEvents.emit('collectAgain'), pause);
  session.keep(() => clearTimeout(timer));
}

/** It is known by now where the money of all providers is, or of the one named. */
export function settleOwed(apiId?: Id, mine = moves()): void {
  if (apiId === undefined || mine.owed?.apiId === apiId) mine.owed = undefined;
}

/**
 * The collection that has to be asked for again, if there still is one once nothing else moves the member's money. A game
 * that they have asked for since, wherever it runs, would lose its money; what is left comes back at its end.
 */
export async function owedCollection(): Promise<Pick<Owed, 'apiId' | 'isNews'> | undefined> {
  const mine = moves();
  let turn: Moves['last'];
  let isPlaying: boolean;
  do {
    turn = mine.last;
    await turn;
    isPlaying = mine.owed !== undefined && (await isInOtherTab());
  } while (turn !== mine.last);
  const { owed } = mine;
  if (!owed || !mine.isOfThisStay()) return undefined;
  if (isOrderUnderWay()) {
    remind(owed);
    return undefined;
  }
  if (!isPlaying && !session.isInGame && lastGameOf(member()) === owed.lastGame) return owed;
  mine.owed = undefined;
  return undefined;
}

/** A game opens with what is in the main wallet: what may still be with the providers is asked for once more first. */
async function collectBeforeGame(mine: Moves): Promise<void> {
  // A tab that was playing when the member came may have died since.
  waitsForOtherTab();
  const { owed } = mine;
  if (owed && !(await isInOtherTab()) && mine.isOfThisStay()) {
    const { kind } = await askForMoney(mine, owed.apiId, { isBackground: true });
    if (kind === 'done') await handOver();
  }
  mine.owed = undefined;
}

/**
 * Asks where a game opens; the site sends the member's money there before it answers. So the device notes whose money
 * it is first, until all of it has been collected: neither a lost answer nor the end of the app can hide it.
 */
export function askGameLink(link: string): Promise<ApiEnvelope<GameUrlAnswer> | undefined> {
  const mine = moves();
  // What is collected from now on has to include this game's money, and what was left before comes back with it.
  mine.collection = undefined;
  mine.isLeftoverTaken = true;
  const answer = mine.last.then(async () => {
    const username = mine.isOfThisStay() ? await memberByName() : '';
    if (mine.isOfThisStay()) await collectBeforeGame(mine);
    if (!mine.isOfThisStay()) return undefined;
    if (username) {
      markGame(username);
      session.keep(unmarkGame);
      await leftoverNote.add(username);
    }
    const linked = await HttpApiMap.origin.getGameUrl(link);
    if (username) noteGame(username);
    if (!linked && mine.isOfThisStay()) appEvents.emit('exit_game', {});
    return linked;
  });
  mine.last = answer.catch(() => undefined);
  return answer;
}

/** A guest is about to come back as a member of that name: what they have left with a provider is the member's. */
export async function renameLeftover(username: string): Promise<void> {
  const names = await leftoverNote.read();
  const guest = member();
  if (!names.includes(guest)) return;
  await leftoverNote.write(names.map((name) => (name === guest ? nameOf(username) : name)));
}

let hasGuessed = false;

/** An app without notes can't tell what it has left. In a browser another tab may be playing, which couldn't say so. */
async function isLeftoverLikely(names: string[]): Promise<boolean> {
  if (hasOtherTabs || hasGuessed) return false;
  hasGuessed = true;
  return !(await leftoverNote.isKept(names));
}

/**
 * Whether the member who is here has left money with a provider before this stay. Only the first who asks is told so,
 * and has it collected. While they play in another tab nobody is.
 */
export async function takeLeftover(): Promise<boolean> {
  const names = await leftoverNote.read();
  const mine = moves();
  if (mine.isLeftoverTaken || !member()) return false;
  if (!names.includes(member()) && !(await isLeftoverLikely(names))) return false;
  if (mine.isLeftoverTaken || waitsForOtherTab()) return false;
  mine.isLeftoverTaken = true;
  return true;
}

appEvents.on('exit_game', () => unmarkGame());
// Visitors play without money.
appEvents.on('enter_game', () => member() && markGame(member()));

onGameLeftElsewhere((username) => {
  if (username === member()) owe(moves(), undefined, OTHER_TAB_LEFT_AFTER);
});

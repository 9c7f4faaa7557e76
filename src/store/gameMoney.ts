import type { GameUrlAnswer } from '@/api/gameTypes';
import { HttpApiMap } from '@/api/HttpApiMap';
import type { Id } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { appEvents } from '@/core/events';
import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';
import { session } from '@/core/session';
import { getUserInfo } from './actions/userActions';
import { currentStore } from './currentStore';
import { done, noAnswer, type Outcome, refused, unknownMove } from './outcome';

/*
 * The member's money between the main wallet and the game providers. It leaves with the answer that holds a game's
 * link, and comes back when it is collected. Both wait for each other: a game that opened while money is on its way
 * back would open with an empty purse, or lose what it was given.
 */

/** The providers take a moment to hand the money over. */
const HANDED_OVER_AFTER = 5000;

interface Collection {
  apiId?: Id;
  /** What the site said. */
  answer: Promise<Outcome>;
  /** Comes once the money is in the main wallet, also where the answer was lost on its way. */
  arrival: Promise<unknown>;
}

/** What one member's money does during their stay. */
interface Moves {
  isOfThisStay: () => boolean;
  /** Ends with all that has been asked for so far. */
  last: Promise<unknown>;
  /** Brings back all that whoever asks for the same now could mean. */
  collection?: Collection;
  /** What the device has noted by now is of this stay, or somebody sees to it. */
  isLeftoverTaken: boolean;
}

let latest: Moves | undefined;

function moves(): Moves {
  if (!latest?.isOfThisStay()) {
    latest = { isOfThisStay: session.mark(), last: Promise.resolve(), isLeftoverTaken: false };
  }
  return latest;
}

/** A new member's name is known as they typed it, later as the site writes it. */
const nameOf = (username: string) => username.toLowerCase();

const member = () => {
  const { isLogin, username } = currentStore().getState().user;
  return isLogin ? nameOf(username) : '';
};

/** Whoever has just come in can press a game before their record has come. */
async function memberByName(): Promise<string> {
  if (currentStore().getState().user.isLogin && !member()) await currentStore().dispatch(getUserInfo());
  return member();
}

const noted = async () => ((await CacheTool.getData('inGame')) ?? []).map(nameOf);

/** Has the money of all providers brought back, or of the one named. */
export function collect(apiId?: Id): Collection {
  const mine = moves();
  if (mine.collection && mine.collection.apiId === apiId) return mine.collection;
  const answer = mine.last
    // Whoever is here by its turn may be somebody else, in a game of theirs.
    .then(() => (mine.isOfThisStay() ? askForMoney(mine, apiId) : noAnswer))
    .catch(() => noAnswer);
  const arrival = answer.then(
    ({ kind }) => kind !== 'refused' && new Promise((resolve) => setTimeout(resolve, HANDED_OVER_AFTER)),
  );
  const collection = { apiId, answer, arrival };
  mine.collection = collection;
  mine.last = arrival.then(() => {
    if (mine.collection === collection) mine.collection = undefined;
  });
  return collection;
}

async function askForMoney({ isOfThisStay }: Moves, apiId?: Id): Promise<Outcome> {
  const isFailureTold = failures.watch();
  const answer = await HttpApiMap.userInfo.setRecovery(apiId === undefined ? {} : { 'search.apiId': apiId });
  if (!answer) {
    const outcome = unknownMove();
    if (isFailureTold()) failures.tell(outcome);
    return outcome;
  }
  if (answer.code !== '0') return refused(answer);
  const names = apiId === undefined ? await noted() : [];
  // Whoever has come in meanwhile may have noted money of their own.
  if (names.includes(member()) && isOfThisStay()) {
    await CacheTool.set(
      'inGame',
      names.filter((name) => name !== member()),
    );
  }
  return done(undefined);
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
    if (!mine.isOfThisStay()) return undefined;
    if (username) await CacheTool.set('inGame', [...new Set([...(await noted()), username])]);
    const linked = await HttpApiMap.origin.getGameUrl(link);
    if (!linked && mine.isOfThisStay()) appEvents.emit('exit_game', {});
    return linked;
  });
  mine.last = answer.catch(() => undefined);
  return answer;
}

/** A guest is about to come back as a member of that name: what they have left with a provider is the member's. */
export async function renameLeftover(username: string): Promise<void> {
  const names = await noted();
  const guest = member();
  if (!names.includes(guest)) return;
  await CacheTool.set(
    'inGame',
    names.map((name) => (name === guest ? nameOf(username) : name)),
  );
}

/**
 * Whether the member who is here has left money with a provider before this stay. Only the first who asks is told so,
 * and has it collected.
 */
export async function takeLeftover(): Promise<boolean> {
  const names = await noted();
  const mine = moves();
  if (mine.isLeftoverTaken || !names.includes(member())) return false;
  mine.isLeftoverTaken = true;
  return true;
}

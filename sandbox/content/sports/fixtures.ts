/*
 * Makes up the match schedule afresh at each call instead of storing it. Provider, league and
 * starting hour form an event id, and that id seeds the rolls that choose the clubs and the
 * scores, so a match keeps its clubs from call to call. Only the clock moves it on, from not
 * started through running to completed. The rolls come from one sequence, so adding or moving a
 * call to roll changes what follows it.
 */
import type { MatchEvent } from '../../../src/sportsInfo/request/records.ts';
import { picture } from '../files.ts';
import { crestOf, matchProviders, sports } from './leagues.ts';

const HOUR = 3_600_000;
const MATCH = 2 * HOUR;
/** Matches kick off through the day, in this order. */
const STARTS = [11, 14, 16, 18, 19, 20, 21, 22, 23, 1, 3, 9];

export interface Fixture extends MatchEvent {
  eventId: string;
  leagueId: number;
  startsAt: number;
  /** As the phone counts it. */
  day: string;
}

/** The same numbers for the same match, whenever it is asked for. */
export function rollFor(seed: string): (sides: number) => number {
  // Folds the seed into one number, starting from 7: '31' gives 7 * 31 + 51 = 268, then 268 * 31 +
  // 49 = 8357.
  let state = [...seed].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 2147483647, 7);
  return (sides) => {
    // The product stays below 2 ** 53, so it is exact and the sequence is the same everywhere.
    state = (state * 16807) % 2147483647;
    return state % sides;
  };
}

/**
 * Uses local parts, as an ISO string would give the UTC day. fixturesOn compares this text for
 * equality, so the padding matters.
 */
const dayText = (date: Date) =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, '0'))
    .join('-');

type Score = Pick<
  MatchEvent,
  'homeScore' | 'awayScore' | 'htHomeScore' | 'htAwayScore' | 'soccerInfo' | 'sessionScores'
>;

function scoreOf(sport: number, roll: (sides: number) => number, part: number): Score {
  if (sport === 2) {
    // A part of 0.3 gives ceil(1.2) = 2 periods; at the very start the result would be 0, hence
    // the minimum of 1. Earlier periods keep their points, since later ones roll after them.
    const periods = Math.max(1, Math.ceil(part * 4));
    const sessionScores = Array.from({ length: periods }, () => ({
      homeScore: 17 + roll(15),
      awayScore: 17 + roll(15),
    }));
    const sum = (side: 'homeScore' | 'awayScore') => sessionScores.reduce((all, one) => all + one[side], 0);
    return { homeScore: sum('homeScore'), awayScore: sum('awayScore'), sessionScores };
  }
  if (sport !== 1) return { homeScore: roll(4), awayScore: roll(3) };
  const [homeScore, awayScore] = [roll(4), roll(3)];
  const isSecondHalf = part > 0.5;
  // Half-time scores stay empty through the first hour. Afterwards the minimum keeps them from
  // exceeding the full score: 1 goal and a roll of 2 give 1.
  return {
    homeScore,
    awayScore,
    htHomeScore: isSecondHalf ? Math.min(homeScore, roll(3)) : '',
    htAwayScore: isSecondHalf ? Math.min(awayScore, roll(2)) : '',
    soccerInfo: {
      homeRedCard: roll(9) ? 0 : 1,
      homeYellowCard: roll(4),
      awayYellowCard: roll(4),
      awayRedCard: roll(9) ? 0 : 1,
      // Nobody counts the corners of some leagues.
      homeCorner: roll(6) ? roll(9) : null,
      awayCorner: roll(6) ? roll(8) : null,
    },
  };
}

function fixture(apiId: number, sport: number, league: (typeof sports)[0]['leagues'][0], at: Date): Fixture {
  const [leagueId, leagueName, , clubs] = league;
  const eventId = `${apiId}${leagueId}${at.getTime() / HOUR}`;
  const roll = rollFor(eventId);
  const home = roll(clubs.length);
  // The guest is 1 to length - 1 places further on, so never the home club itself: of 6 clubs with
  // home 4, the rolls 0 to 4 give 5, 0, 1, 2, 3. This needs at least two clubs.
  const [homeName = '', awayName = ''] = [
    clubs[home],
    clubs[(home + 1 + roll(clubs.length - 1)) % clubs.length],
  ];
  const startsAt = at.getTime();
  const part = (Date.now() - startsAt) / MATCH;
  const isPostponed = roll(23) === 0;
  // After 30 minutes part is 0.25, so the match is running; after three hours it is 1.5,
  // completed. A postponed one stays pending at any hour.
  const status = isPostponed ? 'pending' : part < 0 ? 'notStarted' : part < 1 ? 'running' : 'completed';
  return {
    apiId,
    eventId,
    leagueId,
    startsAt,
    day: dayText(at),
    sportTypeId: sport,
    status,
    eventTime: startsAt,
    leagueName,
    homeName,
    awayName,
    homeIconUrl: picture(`team/${crestOf(homeName)}`),
    awayIconUrl: picture(`team/${crestOf(awayName)}`),
    ...(status === 'running' || status === 'completed'
      ? scoreOf(sport, roll, Math.min(1, part))
      : { homeScore: 0, awayScore: 0, htHomeScore: '', htAwayScore: '' }),
  };
}

/** Every match from yesterday to five days ahead, in the order in which they begin. */
export function allFixtures(): Fixture[] {
  const today = new Date();
  return matchProviders
    .flatMap(({ apiId, sports: played }) =>
      sports
        .filter(({ id }) => played.includes(id))
        .flatMap(({ id, leagues }) =>
          leagues.flatMap((league, place) =>
            [-1, 0, 1, 2, 3, 4, 5].flatMap((offset) => {
              // Football leagues play three times a day, the others once. The first one takes
              // places 0, 5 and 8 of STARTS: 11, 20 and 23 o'clock.
              const hours = id === 1 ? [place, place + 5, place + 8] : [place + id];
              return hours.map((hour) => {
                const start = STARTS[hour % STARTS.length];
                return fixture(
                  apiId,
                  id,
                  league,
                  new Date(today.getFullYear(), today.getMonth(), today.getDate() + offset, start),
                );
              });
            }),
          ),
        ),
    )
    .sort((one, other) => one.startsAt - other.startsAt);
}

/** One match is on at any hour: a visitor at night must see one, too. */
export const fixturesOn = (day: string): Fixture[] => allFixtures().filter((one) => one.day === day);

import type { MatchEventLeague } from '../request/records';

type Id = MatchEventLeague['leagueId'];

/** Leagues under one letter. */
export interface LeagueSection {
  letter: string;
  leagues: readonly MatchEventLeague[];
}

const OTHERS = '#';

/** Letters in the order in which the server's list has them; what begins with no capital letter comes last. */
export function sectionsOf(leagues: readonly MatchEventLeague[]): LeagueSection[] {
  const groups = new Map<string, MatchEventLeague[]>();
  for (const league of leagues) {
    const letter = /^[A-Z]/.exec(league.indexCode ?? '')?.[0] ?? OTHERS;
    groups.set(letter, [...(groups.get(letter) ?? []), league]);
  }
  const others = groups.get(OTHERS);
  groups.delete(OTHERS);
  if (others) groups.set(OTHERS, others);
  return [...groups].map(([letter, group]) => ({ letter, leagues: group }));
}

/** What is ticked; without a choice all leagues are. */
export const tickedIn = (leagues: readonly MatchEventLeague[], chosen: readonly Id[] | undefined): Set<Id> =>
  new Set(leagues.map(({ leagueId }) => leagueId).filter((id) => !chosen || chosen.includes(id)));

export function toggled(ticked: ReadonlySet<Id>, id: Id): Set<Id> {
  const next = new Set(ticked);
  if (!next.delete(id)) next.add(id);
  return next;
}

/** What was ticked no longer is, and the other way round. */
export const inverted = (leagues: readonly MatchEventLeague[], ticked: ReadonlySet<Id>): Set<Id> =>
  new Set(leagues.map(({ leagueId }) => leagueId).filter((id) => !ticked.has(id)));

/** What the server is asked for: all leagues are none in particular. */
export const askedFor = (leagues: readonly MatchEventLeague[], chosen: readonly Id[]): readonly Id[] =>
  chosen.length === leagues.length ? [] : chosen;

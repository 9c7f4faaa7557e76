/*
 * Holds the schedule's providers, the current choice and the paged matches that belong to it.
 * Opening loads the providers and chooses the first one's first sport for today. After that,
 * control runs one way: a setter makes a new choice object, and the effect that watches it starts
 * a search.
 */
import { useEffect, useRef, useState } from 'react';
import { usePagedList } from '@/common/components/records/usePagedList';
import { infoPages, tell } from '../infoPageServices/infoPages';
import { getPeriod } from '../infoUtils/getPeriod';
import { ScheduleContainer } from '../request/infoContainers';
import type { MatchEvent, MatchProvider } from '../request/records';

const { getMatchList, getSportTypeList } = ScheduleContainer.store;

type Id = number | string;

export interface ScheduleDay {
  /** "MM-DD". */
  short: string;
  /** "YYYY-MM-DD". */
  ydm: string;
}

/** What the schedule shows the matches of. */
interface Choice extends ScheduleDay {
  apiId: Id;
  sportTypeId: Id;
  /** Those ticked last; whoever opens another provider or sport begins with all. */
  leagues?: readonly Id[];
  /** What the server is asked for: none in particular where all are ticked, or none. */
  leagueId?: readonly Id[];
}

interface Query {
  apiId: Id;
  sportTypeId: Id;
  eventTime: string;
  leagueId?: readonly Id[];
}

/**
 * A function, so that a reload after midnight begins with the new day.
 */
const today = (): ScheduleDay => ({
  short: getPeriod('today', 'MM-DD'),
  ydm: getPeriod('today', 'YYYY-MM-DD'),
});

/**
 * The leagues are set to undefined on purpose: change() spreads these fields over the old choice,
 * and a field left out would keep the ids of the previous provider.
 */
const firstSportOf = ({ apiId, list }: MatchProvider) => ({
  apiId,
  sportTypeId: list?.[0]?.sportTypeId ?? 0,
  leagues: undefined,
  leagueId: undefined,
});

export function useSchedule() {
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [providers, setProviders] = useState<readonly MatchProvider[]>([]);
  const [choice, choose] = useState<Choice>();
  /** The first question about a provider's sport says nothing of leagues; all others do. */
  const isNew = useRef(true);
  // Made in a state initialiser so that the source stays the same across renders. Its closure is
  // just as old, which is why isNew is a ref.
  const [source] = useState(() =>
    infoPages<Query, MatchEvent>((query) => {
      // The query is spread last, so its own leagueId wins and the empty list only fills a gap.
      // After a change of sport, the first request has no such field and the next page sends [].
      const asked = isNew.current ? query : { leagueId: [], ...query };
      isNew.current = false;
      return getMatchList(asked);
    }),
  );
  const matches = usePagedList(source, { tell });
  const { search } = matches;

  const load = async () => {
    setPhase('loading');
    const answer = await getSportTypeList({});
    if (answer?.code !== '0') {
      if (answer?.message) tell(answer.message);
      setPhase('failed');
      return;
    }
    const [first] = answer.data ?? [];
    setProviders(answer.data ?? []);
    setPhase('shown');
    // Without providers the phase is "shown" all the same, but no choice is made and so no search
    // starts.
    if (first) choose({ ...today(), ...firstSportOf(first) });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the schedule opens
  useEffect(() => void load(), []);

  useEffect(() => {
    if (!choice) return;
    const { apiId, sportTypeId, ydm: eventTime, leagueId } = choice;
    // An absent leagueId is left out, not passed as undefined, which would overwrite the empty
    // list that the source puts in.
    void search({ apiId, sportTypeId, eventTime, ...(leagueId && { leagueId }) });
  }, [choice, search]);

  // Builds on the latest choice, so two changes in a row both count; before the first choice it
  // does nothing.
  const change = (fields: Partial<Choice>) => choose((now) => now && { ...now, ...fields });
  return {
    phase,
    providers,
    choice,
    matches,
    reload: () => void load(),
    setProvider: (provider: MatchProvider) => {
      // Set ahead of the change, because the search that reads it follows from the render that the
      // change causes.
      isNew.current = true;
      change(firstSportOf(provider));
    },
    setSport: (sportTypeId: Id) => {
      isNew.current = true;
      change({ sportTypeId, leagues: undefined, leagueId: undefined });
    },
    setDay: ({ short, ydm }: ScheduleDay) => change({ short, ydm }),
    setLeagues: (leagues: readonly Id[], leagueId: readonly Id[]) => change({ leagues, leagueId }),
  };
}

/*
 * Draws the match list under a tab bar, with one panel open at most. `useSchedule` holds the
 * providers, the choice and the matches, while this component keeps just which panel is open. A
 * pick in a panel or on the bar closes what is open and goes to one of the hook's setters; the
 * list is drawn from what the hook returns.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLanguage } from '@/core/i18n/useLanguage';
import { useHistory } from '@/core/navigation/useHistory';
import { InfoList } from '../infoWidgetKit/InfoList';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { NoData } from '../infoWidgetKit/NoData';
import type { MatchEvent } from '../request/records';
import { asMember } from '../signIn';
import { theme } from '../theme/infoTheme';
import { ProviderList } from './ProviderList';
import { ScheduleFilter } from './ScheduleFilter';
import { ScheduleRow } from './ScheduleRow';
import { ScheduleTabBar } from './ScheduleTabBar';
import { ScheduleTimeSelect } from './ScheduleTimeSelect';
import { useSchedule } from './useSchedule';

/** The matches of a day, by provider, sport and league. */
export default function Schedule() {
  useLanguage();
  const history = useHistory();
  const schedule = useSchedule();
  // One value for the three panels, so opening one closes another; undefined means that none is
  // open.
  const [open, setOpen] = useState<'providers' | 'days' | 'leagues'>();
  const close = () => setOpen(undefined);
  const { phase, providers, choice, matches } = schedule;
  // Ids come as numbers or texts, and "1" and 1 both become 1 here. Without a choice this is NaN,
  // but then no row is drawn.
  const sport = Number(choice?.sportTypeId);

  // Keeps the same function until `history` or `sport` changes, so that the list isn't given a new
  // `renderRow` at each drawing. As a hook it must stand above the early returns below.
  const drawRow = useCallback(
    (match: MatchEvent) => {
      const { apiId, eventId, sportTypeId, status } = match;
      const isCompleted = status === 'completed';
      const enter = () =>
        history.push('streamRoom', { apiId, eventId, sportTypeId, isCompleted, isFrom: 'schedule' });
      return <ScheduleRow match={match} sport={sport} onPress={() => asMember(enter)} />;
    },
    [history, sport],
  );

  if (phase === 'loading') return <InnerLoading />;
  if (phase === 'failed') return <LoadFailed onRetry={schedule.reload} />;
  // From here on `choice` is set, which the bar and the panels need.
  if (!choice) return <NoData />;
  // May find nothing; the bar then gets no name and an empty list of sports.
  const provider = providers.find(({ apiId }) => apiId === choice.apiId);
  // A second press on the same button closes its panel: with 'days' open, 'days' gives undefined,
  // while 'providers' switches over.
  const toggle = (what: typeof open) => setOpen((now) => (now === what ? undefined : what));
  return (
    <View style={styles.page}>
      <ScheduleTabBar
        provider={providers.length > 1 ? provider?.apiName : undefined}
        sports={provider?.list ?? []}
        choice={choice}
        open={open}
        onProviders={() => toggle('providers')}
        onDays={() => toggle('days')}
        onLeagues={() => setOpen('leagues')}
        onSport={(sportTypeId) => {
          // The bar lies outside the area that a dropdown covers, so a sport can be pressed while
          // one is open.
          close();
          schedule.setSport(sportTypeId);
        }}
      />
      <View style={styles.body}>
        <InfoList list={matches} rowHeight={104} isUneven renderRow={drawRow} />
        {open === 'providers' ? (
          <ProviderList
            providers={providers}
            chosen={choice.apiId}
            onClose={close}
            onChoose={(next) => {
              close();
              schedule.setProvider(next);
            }}
          />
        ) : null}
        {open === 'days' ? (
          <ScheduleTimeSelect
            chosen={choice.short}
            onClose={close}
            onChoose={(day) => {
              close();
              schedule.setDay(day);
            }}
          />
        ) : null}
      </View>
      {open === 'leagues' ? (
        <ScheduleFilter choice={choice} onClose={close} onChoose={schedule.setLeagues} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.themes_16 },
  body: { flex: 1 },
});

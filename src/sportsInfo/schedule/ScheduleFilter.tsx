/*
 * Asks for the leagues of one provider and sport when it opens, and keeps the ticks as a draft of
 * its own. The list, the footer's buttons and the title all work on that draft. It reaches the
 * caller through `onChoose` when the member confirms; closing in another way drops it.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AboveLowerInset, LowerInset } from '@/common/components/LowerInset';
import { AppModal } from '@/common/components/modal/AppModal';
import { t } from '@/core/i18n/i18n';
import { tell } from '../infoPageServices/infoPages';
import { HeaderView } from '../infoWidgetKit/HeaderView';
import { InnerLoading } from '../infoWidgetKit/InnerLoading';
import { LoadFailed } from '../infoWidgetKit/LoadFailed';
import { NoData } from '../infoWidgetKit/NoData';
import { ScheduleContainer } from '../request/infoContainers';
import type { MatchEventLeague } from '../request/records';
import { theme } from '../theme/infoTheme';
import { askedFor, inverted, sectionsOf, tickedIn, toggled } from './leagueChoice';
import { ScheduleFilterFooter } from './ScheduleFilterFooter';
import { ScheduleLeagueList } from './ScheduleLeagueList';

type Id = number | string;

interface Props {
  /**
   * `leagues` is left out as long as nothing was narrowed.
   */
  choice: { apiId: Id; sportTypeId: Id; leagues?: readonly Id[] };
  /** What is ticked, and what the server is to be asked for. */
  onChoose: (leagues: readonly Id[], asked: readonly Id[]) => void;
  onClose: () => void;
}

/** Narrows the schedule to the leagues that are ticked. */
export function ScheduleFilter({
  choice: { apiId, sportTypeId, leagues: chosen },
  onChoose,
  onClose,
}: Props) {
  // The list and the state of its loading share one value, so a list can't stand beside a failure.
  const [leagues, setLeagues] = useState<readonly MatchEventLeague[] | 'loading' | 'failed'>('loading');
  // Each change puts a new set in place of the old one; React wouldn't redraw for a set that was
  // altered in place.
  const [ticked, setTicked] = useState<ReadonlySet<Id>>(new Set());
  // While `leagues` is a state text there are no sections. Ticking doesn't sort the leagues again,
  // since only `leagues` is watched.
  const sections = useMemo(() => (typeof leagues === 'string' ? [] : sectionsOf(leagues)), [leagues]);

  const load = async () => {
    setLeagues('loading');
    const answer = await ScheduleContainer.store.getLeagueList({ apiId, sportTypeId });
    // A call that failed gives undefined, which lands in the other branch together with every code
    // but the text "0".
    if (answer?.code === '0') {
      // A success without a list counts as an empty one and ends in NoData, not in LoadFailed.
      const list = answer.data?.list ?? [];
      setLeagues(list);
      // Set only now, since the ticks are picked from the loaded list. With `chosen` undefined
      // this is the same call that ticks all in the footer, so an unnarrowed schedule opens with
      // every league ticked.
      setTicked(tickedIn(list, chosen));
    } else {
      if (answer?.message) tell(answer.message);
      setLeagues('failed');
    }
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the filter opens
  useEffect(() => void load(), []);

  const title = t('view.info.schedule.scheduleFilter')(ticked.size);
  const drawBody = () => {
    if (leagues === 'loading') return <InnerLoading />;
    if (leagues === 'failed') return <LoadFailed onRetry={() => void load()} />;
    if (!leagues.length) return <NoData />;
    // Comparing sizes is enough as long as league ids don't repeat: 12 ticks for 12 leagues is
    // all, and the footer's button then clears them.
    const isAll = ticked.size === leagues.length;
    return (
      <>
        <ScheduleLeagueList
          sections={sections}
          ticked={ticked}
          onToggle={(id) => setTicked((now) => toggled(now, id))}
        />
        <ScheduleFilterFooter
          count={ticked.size}
          isAll={isAll}
          onAll={() => setTicked(isAll ? new Set() : tickedIn(leagues, undefined))}
          onInvert={() => setTicked(inverted(leagues, ticked))}
          onSure={() => {
            // An array even when nothing is ticked, so it can't be mistaken for undefined, which
            // stands for all.
            const chosenNow = [...tickedIn(leagues, [...ticked])];
            onChoose(chosenNow, askedFor(leagues, chosenNow));
            // Comes last, as the caller takes the filter off the screen on it.
            onClose();
          }}
        />
      </>
    );
  };
  return (
    <AppModal
      label={title}
      isAnimation={false}
      innerStyle={styles.page}
      avoidKeyboard={false}
      onBack={onClose}
    >
      <HeaderView name={title} onClose={onClose} />
      <AboveLowerInset>{drawBody()}</AboveLowerInset>
      <LowerInset />
    </AppModal>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', borderRadius: 0, backgroundColor: theme.themes_16 },
});

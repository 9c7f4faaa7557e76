/*
 * Offers a row of days in a dropdown and hands the pressed one to the parent. The days are worked
 * out on each render. Yesterday and today show a word alone; the others show what getDays gives,
 * with the date below.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { hasMouse } from '@/platform/pointer';
import { getDays } from '../infoUtils/getDays';
import { getPeriod } from '../infoUtils/getPeriod';
import { theme } from '../theme/infoTheme';
import { Dropdown } from './Dropdown';
import type { ScheduleDay } from './useSchedule';

interface Props {
  /** "MM-DD". */
  chosen: string;
  /**
   * A press doesn't call onClose as well, so the parent has to close the dropdown itself if it
   * should go.
   */
  onChoose: (day: ScheduleDay) => void;
  onClose: () => void;
}

/** Yesterday, today and the five days to come. */
export function ScheduleTimeSelect({ chosen, onChoose, onClose }: Props) {
  // Keyed by the date as getPeriod writes it by default. That must be the same form as day.short,
  // or the words would not be found.
  const near = {
    [getPeriod('yesterday')]: t('view.info.schedule.yesterday'),
    [getPeriod('today')]: t('view.info.schedule.today'),
  };
  return (
    <Dropdown onClose={onClose}>
      <ScrollView horizontal showsHorizontalScrollIndicator={hasMouse} contentContainerStyle={styles.days}>
        {getPeriod('latest', 'MM-DD', 'array').map((day) => {
          // Month and day are enough here, as a date can't come twice within a week.
          const isChosen = day.short === chosen;
          const ink = isChosen && styles.chosenText;
          return (
            <AppPressable
              key={day.short}
              style={[styles.day, isChosen && styles.chosen]}
              onPress={() => onChoose(day)}
              aria-pressed={isChosen}
            >
              <Text style={[styles.name, ink]} numberOfLines={2}>
                {near[day.short] ?? getDays(day.day)}
              </Text>
              {near[day.short] ? null : <Text style={[styles.date, ink]}>{day.short}</Text>}
            </AppPressable>
          );
        })}
      </ScrollView>
    </Dropdown>
  );
}

/**
 * A fixed size keeps days with one line as large as those with two.
 */
const styles = StyleSheet.create({
  days: { padding: 12, gap: 8 },
  day: {
    width: 66,
    height: 54,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderRadius: 10,
    backgroundColor: theme.themes_18,
  },
  chosen: { backgroundColor: theme.themes_10 },
  name: { fontSize: 13, textAlign: 'center', color: theme.themes_s03 },
  date: { fontSize: 12, color: theme.themes_s03 },
  chosenText: { color: theme.themes_6 },
});

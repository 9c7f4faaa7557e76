/*
 * Draws the bar from which the schedule's provider, day, sport and leagues are chosen. It reports
 * presses and keeps no state; open comes from the parent and serves only to tell screen readers
 * which list is unfolded. Sports go to the tabs by position and come back as ids, so both ways
 * must read the same array.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { gradientFill } from '@/common/components/gradientFill';
import { t } from '@/core/i18n/i18n';
import { screenWidth } from '@/core/screenMetrics';
import { LineBreak } from '../infoWidgetKit/LineBreak';
import { TabBar } from '../infoWidgetKit/TabBar';
import type { SportType } from '../request/records';
import { theme } from '../theme/infoTheme';

/** The sports need the room more than the word beside the funnel. */
const isNarrow = screenWidth < 360;

interface Props {
  /** Left out where there is only one. */
  provider?: string;
  sports: readonly SportType[];
  /**
   * short is the day as the button shows it. The sport's id is matched strictly, so "1" doesn't
   * find 1, and without a match the tabs get the index -1.
   */
  choice: { sportTypeId: number | string; short: string };
  /** Which of the lists below the bar is open. */
  open?: string;
  /**
   * The bar reports just the press; whether that opens or closes a list is the parent's to decide.
   */
  onProviders: () => void;
  onDays: () => void;
  onLeagues: () => void;
  /**
   * Gets the id of the tab at the reported position, or 0 if that position has no sport.
   */
  onSport: (sportTypeId: number | string) => void;
}

export function ScheduleTabBar({
  provider,
  sports,
  choice,
  open,
  onProviders,
  onDays,
  onLeagues,
  onSport,
}: Props) {
  // Only undefined hides the provider; an empty name would still draw its button. The filter keeps
  // its aria-label on narrow screens, where the word beside the icon is gone. That width is tested
  // once, when the module loads.
  return (
    <View style={styles.bar}>
      {provider === undefined ? null : (
        <AppPressable
          style={[styles.provider, gradientFill(theme.themes_3, 90)]}
          onPress={onProviders}
          hitSlop={10}
          aria-expanded={open === 'providers'}
        >
          <Text style={styles.providerText} numberOfLines={1}>
            {provider}
          </Text>
          <Image source={theme.SPORT_BTN_ARROWDOWN01} style={styles.arrow} aria-hidden />
        </AppPressable>
      )}
      <AppPressable style={styles.button} onPress={onDays} aria-expanded={open === 'days'}>
        <Text style={styles.text}>{choice.short}</Text>
        <Image source={theme.COMMON_IMG_DATE} style={styles.icon} aria-hidden />
      </AppPressable>
      <LineBreak style={styles.line} />
      <TabBar
        titles={sports.map(({ sportTypeName = '' }) => sportTypeName)}
        index={sports.findIndex(({ sportTypeId }) => sportTypeId === choice.sportTypeId)}
        onIndex={(index) => onSport(sports[index]?.sportTypeId ?? 0)}
        style={styles.sports}
      />
      <LineBreak style={styles.line} />
      <AppPressable style={styles.button} onPress={onLeagues} aria-label={t('view.info.schedule.filter')}>
        <Image source={theme.COMMON_IMG_FILTER01} style={styles.icon} aria-hidden />
        {isNarrow ? null : (
          <Text style={styles.text} numberOfLines={1}>
            {t('view.info.schedule.filter')}
          </Text>
        )}
      </AppPressable>
    </View>
  );
}

/**
 * The sports start from a basis of 0 and grow into whatever the other parts leave. The provider's
 * greatest width of 84 keeps a long name from taking that room.
 */
const styles = StyleSheet.create({
  bar: {
    height: 49,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: theme.themes_17,
  },
  provider: {
    height: 24,
    maxWidth: 84,
    marginRight: 4,
    paddingHorizontal: 8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    borderRadius: 12,
  },
  providerText: { flexShrink: 1, fontSize: 12, fontWeight: 'bold', color: theme.themes_6 },
  arrow: { width: 8, height: 8 },
  button: { height: 49, paddingHorizontal: 6, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 13, color: theme.themes_15 },
  icon: { width: 14, height: 14 },
  line: { marginVertical: 17, marginHorizontal: 2 },
  sports: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});

/*
 * Draws the upper part of a task's card: picture, name, description, the effect so far, the period
 * and the count of claimed steps. It holds no state and works nothing out about the task; the
 * section brings the name and the count ready made. Its two buttons only report to the parent,
 * which opens the rules or the steps.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { stringFromTimestampYMD } from '@/common/tools/formatDate';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { DONE, MONEY, TEXT } from './taskInk';
import type { TaskSection } from './useTaskSections';

interface Props {
  section: TaskSection;
  /**
   * Looked up in the answer's dict by the parent; without an entry the line stays blank.
   */
  description?: string;
  timezone: string;
  /**
   * Only told to screen readers here; the steps themselves are drawn by the parent below this
   * header.
   */
  isOpen: boolean;
  onToggle: () => void;
  onRules: () => void;
}

/** What a task is about and how far the member has come. */
export function TaskSectionHeader({ section, description, timezone, isOpen, onToggle, onRules }: Props) {
  // The foot sets claimed against the number of steps: one 'received' and one 'underway' read
  // (1/2). A step whose reward waits to be taken doesn't count yet.
  const { config, details, name, claimed } = section;
  // Both ends of the period go through here, so they are told in the same time zone and with dots
  // between the parts. A missing moment is passed on as it is.
  const day = (moment?: number) => stringFromTimestampYMD(moment, timezone, '.');
  // Both buttons carry the task's name in their labels, since every card has the same two and a
  // screen reader couldn't tell them apart otherwise.
  return (
    <View style={styles.head}>
      <View style={styles.row}>
        <RemoteImage uri={config.taskIcon} style={styles.picture} />
        <View style={styles.texts}>
          <View style={styles.row}>
            <Text style={styles.name} numberOfLines={2} role="heading">
              {name}
            </Text>
            <AppPressable
              hitSlop={14}
              onPress={onRules}
              aria-label={`${name} ${t('view.local.minePage.task.alertTitle')}`}
            >
              <Image source={require('@/images/wallet/question.webp')} style={styles.icon} tintColor={TEXT} />
            </AppPressable>
          </View>
          <Text style={styles.about} numberOfLines={2}>
            {description}
          </Text>
          <View style={[styles.row, styles.standing]}>
            <RemoteImage uri={config.currencyIcon} style={styles.coin} placeholder={false} />
            <Text style={styles.effect}>{config.effect}</Text>
            <AppPressable
              style={styles.button}
              hitSlop={{ top: 6, bottom: 6 }}
              onPress={onToggle}
              aria-expanded={isOpen}
              aria-label={`${name} ${t('view.local.minePage.task.detail')}`}
            >
              <Text style={styles.buttonText} numberOfLines={1} adjustsFontSizeToFit>
                {t('view.local.minePage.task.detail')}
              </Text>
            </AppPressable>
          </View>
        </View>
      </View>
      <View style={styles.foot}>
        <Text style={styles.period}>{`${day(config.startTime)}- ${day(config.endTime)}`}</Text>
        <Text style={styles.period}>
          (<Text style={{ color: MONEY }}>{claimed}</Text>/{details.length})
        </Text>
      </View>
    </View>
  );
}

/**
 * Only the picture grows with the screen: at a factor of 1.2 its side is 99.6, while the icons
 * keep their fixed sizes.
 */
const { WIDTH_PERCENT } = UIMacro;
/**
 * Used for the button's fill and for choosing the ink on it; the two have to come from the same
 * colour to stay legible.
 */
const { button_background_color } = AppTheme.TASK;

/**
 * The name may shrink, so a long one wraps and leaves room for the question mark beside it. The
 * automatic left margin holds the detail button at the right edge, also after it has moved to a
 * second line.
 */
const styles = StyleSheet.create({
  head: { gap: 10, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // A long sum sends the button to a line of its own.
  standing: { flexWrap: 'wrap', rowGap: 6 },
  picture: { width: 83 * WIDTH_PERCENT, height: 83 * WIDTH_PERCENT, borderRadius: 14 },
  texts: { flex: 1, gap: 6, marginLeft: 10 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', color: TEXT },
  icon: { width: 15, height: 15, marginLeft: 6 },
  about: { fontSize: 12, lineHeight: 16, color: TEXT },
  coin: { width: 16, height: 16 },
  effect: { marginHorizontal: 5, fontSize: 14, fontWeight: 'bold', color: MONEY },
  button: {
    marginLeft: 'auto',
    minWidth: 90,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 17,
    backgroundColor: button_background_color,
  },
  buttonText: { fontSize: 13, color: inkOn(button_background_color, '#ffffff') },
  foot: { flexDirection: 'row', justifyContent: 'space-between' },
  period: { fontSize: 12, color: DONE },
});

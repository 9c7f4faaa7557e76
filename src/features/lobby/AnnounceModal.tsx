/*
 * Shows announcements in a modal, each on its own page of a carousel, under a title picked by
 * type. A single announcement of type 4 also gets a box to tick, and each tick is passed to
 * notToday at once. Closing is left to the caller.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { Announcement } from '@/api/origin';
import { AppModal } from '@/common/components/modal/AppModal';
import { Carousel } from '@/common/components/pager/Carousel';
import { announcementText } from '@/common/tools/announcementText';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { notToday } from '@/common/tools/notToday';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { NotTodayBox } from '@/features/popups/NotTodayBox';
import { AppTheme } from '@/theme/AppTheme';

const { WIDTH_PERCENT, HEIGHT_PERCENT } = UIMacro;

/** The site's general announcements, and those for whoever has just registered or signed in. */
const titles = {
  1: 'view.local.home.announcement',
  3: 'view.local.home.registerAnnouncement',
  4: 'view.local.home.loginAnnouncement',
} as const;

/**
 * Follows the keys of titles, so a new type begins with a title there, and 2 is no type.
 */
type AnnouncementType = keyof typeof titles;

interface Props {
  announcements: readonly Announcement[];
  timezone: string;
  onClose: () => void;
  type?: AnnouncementType;
}

/** Shows announcements in full. */
export function AnnounceModal({ announcements, timezone, onClose, type = 1 }: Props) {
  const [isHushed, setHushed] = useState(false);
  const count = announcements.length;
  // An empty list draws no modal and doesn't call onClose, so the caller has to notice that case
  // by itself.
  if (!count) return null;
  // A lone announcement has a height of its own, shows its time only for type 1, and is the only
  // one that can have the box.
  const isAlone = count === 1;
  // Both lines work from the value of this render, so the box and the kept choice agree: from
  // false, both get true. The box doesn't wait for the choice to be kept.
  const hush = () => {
    setHushed(!isHushed);
    void notToday.choose('AnnounceShowOneTimes', !isHushed);
  };
  // The carousel asks for pages by number. A number without an announcement falls back to an empty
  // object, so reading its fields doesn't throw.
  const draw = (index: number) => {
    const { content = '', publishTime } = announcements[index] ?? {};
    return (
      <ScrollView
        style={isAlone ? styles.alone : styles.page}
        contentContainerStyle={styles.entry}
        nestedScrollEnabled
      >
        <Text style={styles.text}>{announcementText(content, type)}</Text>
        {isAlone && type !== 1 ? null : (
          <Text style={styles.time}>{stringFromTimestampWithHms(publishTime, timezone, '.')}</Text>
        )}
      </ScrollView>
    );
  };
  return (
    <AppModal header={t(titles[type])} closeIcon onClose={onClose} innerStyle={styles.box}>
      <Carousel width={WIDTH} count={count} renderItem={draw} dot={styles.dot} activeDot={styles.activeDot} />
      {type === 4 && isAlone ? (
        <NotTodayBox
          text={t('view.local.home.loginPage.noMoreReminder')}
          isOn={isHushed}
          onToggle={hush}
          style={styles.notToday}
        />
      ) : null}
    </AppModal>
  );
}

/**
 * The carousel and the modal's box need the same width. Rounding keeps it whole: a WIDTH_PERCENT
 * of 1.04 gives 332.8, which becomes 333. It must stay above the styles, which read it as the
 * module loads.
 */
const WIDTH = Math.round(320 * WIDTH_PERCENT);

const styles = StyleSheet.create({
  box: { width: WIDTH, backgroundColor: '#fff', overflow: 'hidden' },
  page: { height: 215 * WIDTH_PERCENT, marginBottom: 35 * WIDTH_PERCENT },
  alone: { height: 240 * HEIGHT_PERCENT },
  entry: { padding: 20 },
  text: { fontSize: 15, lineHeight: 22, color: '#333' },
  time: { marginTop: 25, marginRight: 10, fontSize: 14, textAlign: 'right', color: '#767676' },
  dot: { width: 7, height: 7, backgroundColor: AppTheme.COLOR_L },
  activeDot: { backgroundColor: AppTheme.COLOR_2 },
  notToday: { marginHorizontal: 20, marginBottom: 12 },
});

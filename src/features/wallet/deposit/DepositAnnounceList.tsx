/*
 * Shows the given announcements in one scrolling dialog, under a title chosen by their kind. Each
 * text passes through `announcementText` together with the kind, and a publishing time may follow
 * at the end. The dialog has no mask closing, so the close icon is the way out that it asks for.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import type { Announcement } from '@/api/origin';
import { AppModal } from '@/common/components/modal/AppModal';
import { type AnnouncementKind, announcementText } from '@/common/tools/announcementText';
import { stringFromTimestampWithHms } from '@/common/tools/formatDate';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';

/**
 * `satisfies` ties the table to `AnnouncementKind`: a new kind without a title fails to compile,
 * while the keys keep their exact types for `t`.
 */
const titles = {
  1: 'view.local.home.announcement',
  2: 'view.local.home.depositAnnouncement',
  3: 'view.local.home.registerAnnouncement',
  4: 'view.local.home.loginAnnouncement',
} as const satisfies Record<AnnouncementKind, string>;

interface Props {
  announcements: readonly Announcement[];
  onClose: () => void;
  timezone?: string;
  type?: AnnouncementKind;
}

/** Announcements of one kind below each other, in full. */
export default function DepositAnnounceList({ announcements, onClose, timezone, type = 1 }: Props) {
  const [first] = announcements;
  // With an empty list not even the dialog appears, so a caller may pass what it has. Past this
  // line `first` is known to exist.
  if (!first) return null;
  // The time stands once, below all texts, so it is shown only where it can belong to just one of
  // them. One announcement of kind 4 gets it; two of kind 1 don't, nor does a single one of kind
  // 2.
  const hasTime = announcements.length === 1 && type !== 2;
  return (
    <AppModal header={t(titles[type])} closeIcon onClose={onClose} innerStyle={styles.box}>
      <ScrollView contentContainerStyle={styles.entries}>
        {announcements.map(({ content }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: announcements have nothing else to tell them apart
          <Text key={index} style={styles.text}>
            {announcementText(content, type)}
          </Text>
        ))}
        {hasTime ? (
          <Text style={styles.time}>{stringFromTimestampWithHms(first.publishTime, timezone, '.')}</Text>
        ) : null}
      </ScrollView>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  box: { height: 380 * UIMacro.WIDTH_PERCENT, maxHeight: '80%', backgroundColor: '#fff', overflow: 'hidden' },
  entries: { gap: 16, padding: 20 },
  text: { fontSize: 15, lineHeight: 23, color: '#333' },
  time: { fontSize: 14, textAlign: 'right', color: '#767676' },
});

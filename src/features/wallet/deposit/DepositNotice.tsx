/*
 * Shows the announcements as one running line, or a standing warning where there are none. Two
 * local flags steer it: one opens the full list over the page, the other takes the bar away. Both
 * last only as long as the component stays mounted, and later announcements don't bring a closed
 * bar back.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Announcement } from '@/api/origin';
import { AppPressable } from '@/common/components/AppPressable';
import { FirstUse } from '@/common/components/FirstUse';
import { ScrollingText } from '@/common/components/ScrollingText';
import { announcementText } from '@/common/tools/announcementText';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { readable } from '@/theme/engine/contrast';

const loadList = () => import('./DepositAnnounceList');

interface Props {
  /** News of banks and payments. */
  announcements: readonly Announcement[];
}

/** What a payer has to know first, in one running line. A press shows announcements in full. */
export function DepositNotice({ announcements }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [isClosed, setClosed] = useState(false);
  // The spaces part one announcement from the next in the running line: A and B become "A    B
  // ". An empty list gives an empty string, which below brings the standing text and turns the
  // press off.
  const news = announcements.map(({ content }) => `${announcementText(content, 2)}    `).join('');
  if (isClosed) return null;
  const text = news || t('view.local.deposit.depositCenterContainer.warmPrompt');
  // The running line is a single one, so a line break and the blanks around it shrink to one
  // space. The label for screen readers keeps its breaks and loses only the blanks at its ends.
  return (
    <View style={styles.bar}>
      <AppPressable
        style={styles.line}
        onPress={() => setOpen(true)}
        disabled={!news}
        role={news ? 'button' : 'none'}
        aria-label={text.trim()}
      >
        <Image source={require('@/images/index_icon_notice.webp')} style={styles.icon} tintColor={INK} />
        <ScrollingText text={text.replace(/\s*\n\s*/g, ' ')} style={styles.text} />
      </AppPressable>
      <AppPressable
        style={styles.close}
        onPress={() => setClosed(true)}
        aria-label={t('view.local.lineDetection.close')}
      >
        <Image
          source={require('@/images/pop_up_icon_close.webp')}
          style={styles.cross}
          resizeMode="contain"
          tintColor={INK}
        />
      </AppPressable>
      {isOpen ? (
        <FirstUse load={loadList} props={{ announcements, type: 2, onClose: () => setOpen(false) }} />
      ) : null}
    </View>
  );
}

/**
 * Used further up, but only while drawing, when the module has long been evaluated. Calling the
 * component during loading would fail here.
 */
const INK = readable(AppTheme.NOTICE_FONT_COLOR, AppTheme.NOTICE_BG_COLOR);

/**
 * The cross is 10 by 10, yet its press area is 40 wide and as high as the bar; the line takes the
 * remaining width.
 */
const styles = StyleSheet.create({
  bar: { height: 34, flexDirection: 'row', alignItems: 'center', backgroundColor: AppTheme.NOTICE_BG_COLOR },
  line: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: 8, paddingLeft: 15 },
  icon: { width: 18, height: 14 },
  text: { fontSize: 12, color: INK },
  close: { width: 40, height: '100%', alignItems: 'center', justifyContent: 'center' },
  cross: { width: 10, height: 10 },
});

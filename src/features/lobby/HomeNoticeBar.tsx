/*
 * Runs the site's announcements through one line, and opens them in full in a dialog. The line
 * keeps the first text that isn't empty for as long as it is mounted, while the dialog takes the
 * list of the latest render, so after a refresh the two can differ. A press merely asks for the
 * dialog; `usePopup` has the last word on when it shows.
 */
import { memo, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Announcement } from '@/api/origin';
import { AppPressable } from '@/common/components/AppPressable';
import { ScrollingText } from '@/common/components/ScrollingText';
import { textIn } from '@/core/http/read';
import { usePopup } from '@/features/popups/usePopup';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { AnnounceModal } from './AnnounceModal';

interface Props {
  announcement?: readonly Announcement[] | null;
  timezone: string;
}

const NONE: readonly Announcement[] = [];

/**
 * Line breaks and tabs become spaces, and four spaces follow each text to part it from the next.
 * An entry without content adds nothing: the texts 'a\nb' and null give 'a b' and four spaces.
 */
const inOneLine = (list: readonly Announcement[]) =>
  list.map(({ content }) => (content ? `${textIn(content).replace(/\s/g, ' ')}    ` : '')).join('');

/** The site's announcements run through one line; a press shows them in full. */
export const HomeNoticeBar = memo(function HomeNoticeBar({ announcement, timezone }: Props) {
  const list = announcement ?? NONE;
  // The first one stays: a text that changes under the reader's eyes would begin anew.
  const [text, setText] = useState('');
  const first = text || inOneLine(list);
  // Setting state while rendering makes React render again at once, and it can't loop: by then
  // `text` equals `first`. An empty line changes nothing, so a list that comes later still gets
  // its turn.
  if (first !== text) setText(first);
  const [isWanted, setWanted] = useState(false);
  const isShown = usePopup('announcements', isWanted && list.length > 0);
  if (!text) return <View style={styles.gap} />;
  return (
    <>
      <AppPressable
        style={styles.bar}
        onPress={() => setWanted(true)}
        hitSlop={{ top: 4, bottom: 4 }}
        aria-label={text.trim()}
      >
        <Image source={require('@/images/index_icon_notice.webp')} style={styles.icon} />
        <ScrollingText text={text} style={styles.text} />
      </AppPressable>
      {isShown ? (
        <AnnounceModal announcements={list} timezone={timezone} onClose={() => setWanted(false)} />
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({
  gap: { height: 10 },
  bar: { height: 36, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 10 },
  icon: { width: 20, height: 15 },
  text: { fontSize: 13, color: onPage(AppTheme.COLOR_5) },
});

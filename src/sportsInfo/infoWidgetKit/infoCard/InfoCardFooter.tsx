/*
 * Draws the bottom line of a tip's card: three counts with their icons, a divider and the time of
 * publishing, then a mark at the far end once the tip has a result above 0. The counts are a
 * component of their own that returns a fragment, so its parent must supply the row layout and the
 * gaps.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { AppPressable } from '@/common/components/AppPressable';
import { t } from '@/core/i18n/i18n';
import { numberToK } from '../../infoUtils/numberToK';
import { showTime } from '../../infoUtils/showTime';
import type { SchemeRecord } from '../../request/records';
import { theme } from '../../theme/infoTheme';
import { LineBreak } from '../LineBreak';

/** How often a tip was read, talked about and liked, and when it came out. */
export function SchemeCounts({ data }: { data: SchemeRecord }) {
  const { readCount, commentCount, likeCount, publishTime } = data;
  // The order here is the order on screen. A count that is missing is drawn as 0 further down.
  const counts = [
    [theme.COMMON_IMG_WATCH, readCount],
    [theme.COMMON_IMG_COMMENT, commentCount],
    [theme.COMMON_IMG_GOOD01, likeCount],
  ];
  return (
    <>
      {counts.map(([icon, count], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the three never change places
        <View key={index} style={styles.count}>
          <Image source={icon} style={styles.icon} aria-hidden />
          <Text style={styles.text}>{numberToK(count ?? 0)}</Text>
        </View>
      ))}
      <LineBreak style={styles.line} />
      <Text style={styles.text}>{showTime(publishTime)}</Text>
    </>
  );
}

/**
 * Without `onOpen` the line is still drawn but takes no press. `Number` lets a result sent as text
 * count as well: '2' passes the test, while 0 and a missing result, which becomes NaN, show no
 * mark.
 */
export function InfoCardFooter({ data, onOpen }: { data: SchemeRecord; onOpen?: () => void }) {
  return (
    <AppPressable style={styles.footer} onPress={onOpen} disabled={!onOpen}>
      <SchemeCounts data={data} />
      {Number(data.result) > 0 ? <Text style={styles.end}>{t('view.info.brokeNews.end')}</Text> : null}
    </AppPressable>
  );
}

const styles = StyleSheet.create({
  footer: { minHeight: 30, flexDirection: 'row', alignItems: 'center', gap: 10 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 12, height: 12 },
  line: { alignSelf: 'center', height: 10 },
  text: { fontSize: 12, color: theme.themes_8 },
  end: { marginLeft: 'auto', fontSize: 12, fontWeight: 'bold', color: theme.themes_15 },
});

/*
 * Draws promotion applications as a long list of cards, each with a coloured band for its state
 * above the name, audit and time. The records come ready through `myContext`, with times already
 * turned into text, so nothing is fetched here. The count sent along with the list decides between
 * the cards and the notice that there are none.
 */
import { useCallback, useContext } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { PromotionRecordRow } from '@/api/activity';
import type { Id } from '@/api/types';
import { LongList } from '@/common/components/longPage/LongList';
import { LongPage } from '@/common/components/longPage/LongPage';
import { ListFooter } from '@/common/components/records/ListFooter';
import { ListEmpty } from '@/common/components/records/ListNotice';
import { formatMoney } from '@/common/tools/formatMoney';
import { myContext } from '@/common/tools/myContext';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { inkOn } from '@/theme/engine/contrast';
import { onPage } from '@/theme/ink';
import type { Colour } from '@/theme/themeValues';

/** As the server sends it, but for the time, which is a text to show. */
type ShownPromotion = Omit<PromotionRecordRow, 'applyTime'> & { applyTime?: string };

/** What `myContext` holds where the records show. */
export interface ShownPromotions {
  list: readonly ShownPromotion[];
  /**
   * May come as a number or as text, so `Record` parses it before comparing.
   */
  totalCount?: Id;
}

const WAITING = '#FCB308';
const PAID = '#4CD964';
/**
 * Object keys are strings, so the entry for 2 is found by a `checkState` of '2'.
 */
const BANDS: Record<string, Colour> = { 0: WAITING, 1: WAITING, 2: PAID, success: PAID };
/**
 * A state that is missing or not listed gets the grey band.
 */
const bandOf = (state = ''): Colour => BANDS[state] ?? '#CCCCCC';

/**
 * The whole list comes in one answer, so the footer is told that the end is reached and there is
 * nothing to retry.
 */
const ALL_SHOWN = { isEnd: true, nextFailed: false, retry: async () => undefined };
/**
 * Given as the row height together with `isUneven`, because a long name or state wraps and makes
 * its card taller.
 */
const LOWEST_CARD = 130;

function Card({ promotion }: { promotion: ShownPromotion }) {
  const { checkState, checkStateName, preferentialValue, preferentialAudit } = promotion;
  const band = bandOf(checkState);
  // The band can have one of three colours, so the text colour is worked out from it and not
  // fixed.
  const ink = { color: inkOn(band, '#ffffff') };
  return (
    <View style={styles.card}>
      <View style={[styles.band, { backgroundColor: band }]}>
        <Text style={[styles.sum, ink]}>{formatMoney(preferentialValue)}</Text>
        <Text style={[styles.state, ink]}>{checkStateName}</Text>
      </View>
      <View style={styles.body}>
        <Text style={styles.name}>{promotion.activityName}</Text>
        <Text style={styles.text}>
          {preferentialAudit ? `${preferentialAudit} ` : ''}
          {promotion.preferentialAuditName}
        </Text>
        <Text style={styles.text}>{promotion.applyTime}</Text>
      </View>
    </View>
  );
}

/** The promotions that the member applied for, and what came of each. */
export function Record() {
  // The cast is unchecked: whoever renders `Record` must provide a `ShownPromotions`, as
  // `openPromotionRecords` does.
  const { list, totalCount } = useContext(myContext) as ShownPromotions;
  const drawCard = useCallback(
    (row: number) => {
      // An index past the end of the list draws nothing.
      const promotion = list[row];
      return promotion ? <Card promotion={promotion} /> : null;
    },
    [list],
  );
  // The count decides, not the list: a count of 0 shows the notice even if a row came along. A
  // missing count parses to NaN, and the negated `> 0` treats that as none, where `<= 0` would let
  // it through.
  if (!(Number.parseInt(String(totalCount), 10) > 0)) {
    return <ListEmpty text={t('view.local.promotion.promotionRecord.noPreferentialRecord')} />;
  }
  return (
    <LongPage style={styles.page}>
      <LongList count={list.length} rowHeight={LOWEST_CARD} isUneven renderRow={drawCard} />
      <ListFooter list={ALL_SHOWN} />
    </LongPage>
  );
}

/**
 * Themes without a background of their own for these cards use the general section colour.
 */
const FILL = AppTheme.PROMOTIONRECORDSBOTTOMBG ?? AppTheme.SECTION_COLOR;

const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { marginTop: 12, marginHorizontal: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: FILL },
  band: {
    minHeight: 38,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 6,
  },
  sum: { fontSize: 16, fontWeight: '600' },
  state: { flexShrink: 1, fontSize: 13, textAlign: 'right' },
  body: { gap: 4, padding: 14, paddingTop: 10 },
  name: { fontSize: 15, lineHeight: 20, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  text: { minHeight: 18, fontSize: 12, lineHeight: 18, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
});

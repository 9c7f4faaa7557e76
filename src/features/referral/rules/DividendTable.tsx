/*
 * Draws the tiers of the team dividend as a table, with a note and a chart below it. measure picks
 * the leading columns, and the header and the rows test the same two flags so that their cells
 * line up. Pressing a row's link puts that tier's detail lines into state, which opens a popup
 * over the table; closing it sets the state back to undefined. With a measure other than 1, 2 or 3
 * the table is left out, while note and chart remain.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { RuleDetailData } from '@/api/share';
import { AppPressable } from '@/common/components/AppPressable';
import { RemoteImage } from '@/common/components/RemoteImage';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage, onWhite } from '@/theme/ink';

type Tier = NonNullable<RuleDetailData['teamRecomendRulse']>[number];

interface Props {
  tiers: readonly Tier[];
  /** What the tiers go by: 1 friends who count, 2 what they have bet, 3 both. */
  measure: number;
  chart: string;
}

/** What a team has to come to for which share of its bets. */
export function DividendTable({ tiers, measure, chart }: Props) {
  // Undefined means closed. An empty list is truthy and opens the popup with no lines; pressing
  // another tier replaces the lines in place.
  const [details, setDetails] = useState<readonly string[]>();
  const byPlayers = measure === 1 || measure === 3;
  const byBets = measure === 2 || measure === 3;
  // A flag that is false leaves false in its place, which the filter drops: measure 2 gives bets,
  // share and cap, measure 3 all four titles. The order must match the cells of a row, and the
  // titles must differ, since they serve as keys.
  const titles = [
    byPlayers && t('view.local.nationalPromotion.teamEffectivePlayers'),
    byBets && t('view.local.nationalPromotion.teamEffectiveBetAmount'),
    t('view.local.nationalPromotion.smokingProportional'),
    t('view.local.nationalPromotion.bonusCap'),
  ].filter((title) => typeof title === 'string');
  const cell = (text: string) => <SumText style={[styles.cell, styles.text]}>{text}</SumText>;
  // In a row, an empty string or undefined for maxReward reads as no upper limit, whereas 0 is
  // formatted as an amount. Undefined players or bets count as 0.
  return (
    <View>
      {byPlayers || byBets ? (
        <View style={styles.table}>
          <View style={[styles.row, styles.head]}>
            {titles.map((title) => (
              <Text key={title} style={[styles.cell, styles.text]}>
                {title}
              </Text>
            ))}
          </View>
          {tiers.map(({ effectivePlayers = 0, effectiveBetting, maxReward, pumpDetail }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a tier keeps its place
            <View key={index} style={styles.row}>
              {byPlayers
                ? cell(`≥${effectivePlayers} ${t('view.local.nationalPromotion.people').trim()}`)
                : null}
              {byBets ? cell(`≥${formatMoney(effectiveBetting || 0)}`) : null}
              <AppPressable
                style={styles.cell}
                aria-label={`${t('view.local.nationalPromotion.view')} ${index + 1}`}
                onPress={() => setDetails(recordsIn(pumpDetail))}
              >
                <Text style={[styles.text, styles.link]}>{t('view.local.nationalPromotion.view')}</Text>
              </AppPressable>
              {cell(
                maxReward === '' || maxReward === undefined
                  ? t('view.local.nationalPromotion.noUpperLimit')
                  : formatMoney(maxReward),
              )}
            </View>
          ))}
        </View>
      ) : null}
      <Text style={styles.note}>{t('view.local.nationalPromotion.proportion').trim()}</Text>
      <RemoteImage uri={chart} style={styles.chart} resizeMode="contain" />
      {details ? <PumpDetailPopup lines={details} onClose={() => setDetails(undefined)} /> : null}
    </View>
  );
}

/** The shares of one tier, over the table. */
function PumpDetailPopup({ lines, onClose }: { lines: readonly string[]; onClose: () => void }) {
  // The popup is 200 high and its head takes 45, which leaves 155 for the lines: three one-line
  // rows of 45 fit whole, and a longer list scrolls. nestedScrollEnabled lets it scroll on Android
  // inside a page that scrolls too.
  return (
    <View style={styles.popup}>
      <View style={styles.popupHead}>
        <Text style={styles.popupTitle}>{t('view.local.nationalPromotion.smokingProportional')}</Text>
        <AppPressable
          style={styles.close}
          hitSlop={10}
          onPress={onClose}
          aria-label={t('view.local.lineDetection.close')}
        >
          <Text style={styles.cross}>✕</Text>
        </AppPressable>
      </View>
      <ScrollView nestedScrollEnabled tabIndex={0}>
        {lines.map((line, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line keeps its place, and two may say the same
          <Text key={index} style={styles.line} numberOfLines={2}>
            {line}
          </Text>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Worked out once, when the module loads. A screen 400 wide gives 400 * 0.9 - 20 = 340, and the
 * chart's height then keeps the ratio of 827 to 375, about 750.
 */
const chartWidth = UIMacro.SCREEN_WIDTH * 0.9 - 20;

/**
 * The popup's ground is white in any theme, so its text takes fixed colours instead of the
 * theme's. The title's side padding of 40 clears the close button, which reaches 10 + 24 = 34 in
 * from the right.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, borderRadius: 8, borderColor: AppTheme.LINE_COLOR, overflow: 'hidden' },
  row: { minHeight: 45, flexDirection: 'row', alignItems: 'center' },
  head: { backgroundColor: AppTheme.MINOR_BG_COLOR },
  cell: { flex: 1, paddingHorizontal: 3, paddingVertical: 6 },
  text: { fontSize: 12, textAlign: 'center', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  link: { textDecorationLine: 'underline', color: onPage(AppTheme.PRIMARY_BTN) },
  note: { marginVertical: 12, fontSize: 13, lineHeight: 20, color: onPage(AppTheme.ASSIST_FONT_COLOR) },
  chart: { width: chartWidth, height: (chartWidth * 827) / 375, alignSelf: 'center' },
  popup: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    width: 198,
    height: 200,
    borderRadius: 10,
    backgroundColor: '#ffffff',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.3)',
  },
  popupHead: { height: 45, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: '#e5e8ef' },
  popupTitle: { paddingHorizontal: 40, fontSize: 14, textAlign: 'center', color: onWhite('#333333') },
  close: {
    position: 'absolute',
    right: 10,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cross: { fontSize: 16, color: '#555555' },
  line: { minHeight: 45, padding: 12, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#333333' },
});

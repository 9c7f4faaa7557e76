/*
 * Shows the rules of the programme as up to two cards, both fed by the summary of the friend-share
 * controller. One flag opens the card on mutual rewards, whose sentence is built from three
 * figures; the other opens the dividend card, with a table of one row for each tier. The flags are
 * independent, so both cards, one or neither may appear.
 */
import { StyleSheet, Text, View } from 'react-native';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { CardTitle, ReferralCard } from '../ReferralCard';
import { useFriendShareController } from './FriendShareContext';

/** What a friend brings, and what comes of friends' bets. */
export function ShareRewardRules() {
  const { summary } = useFriendShareController();
  // The two sums fall back to 0 when undefined, while effectAmount has no default, because its
  // absence changes the sentence.
  const {
    isReward,
    isBonus,
    witchWithdraw = 0,
    money = 0,
    effectAmount,
    gradientTempArrayList: tiers,
  } = summary;
  // Number.parseInt needs only leading digits: '500.00' gives 500 and counts as a figure, and so
  // does 0. An undefined amount becomes the text 'undefined', which gives NaN, and the translation
  // then receives undefined in its place.
  const hasBets = !Number.isNaN(Number.parseInt(String(effectAmount), 10));
  return (
    <>
      {isReward ? (
        <>
          <CardTitle>{t('view.local.mySharePage.mutualRewards')}</CardTitle>
          <ReferralCard
            cardData={{
              subTitle: t('view.local.mySharePage.sharedReward')(
                witchWithdraw,
                hasBets ? effectAmount : undefined,
                money,
              ),
            }}
          />
        </>
      ) : null}
      {isBonus ? (
        <>
          <CardTitle>{t('view.local.mySharePage.shareDividend')}</CardTitle>
          <ReferralCard
            cardData={{ subTitle: t('view.local.mySharePage.bonusEffectiveDividendRatio').trim() }}
          >
            <View style={styles.table}>
              <View style={[styles.row, styles.head]}>
                <Text style={styles.cell}>{t('view.local.mySharePage.shareNumberValidBettingFriends')}</Text>
                <Text style={styles.cell}>{t('view.local.mySharePage.dividendSharingRatio')}</Text>
              </View>
              {recordsIn(tiers).map(({ playerNum, proportion }, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a tier keeps its place
                <View key={index} style={styles.row}>
                  <Text style={styles.cell}>{t('view.local.mySharePage.above')(playerNum ?? 0)}</Text>
                  <Text style={styles.cell}>{`${proportion ?? 0}%`}</Text>
                </View>
              ))}
            </View>
          </ReferralCard>
        </>
      ) : null}
    </>
  );
}

/**
 * The hidden overflow clips the shaded head row to the rounded corners of the table.
 */
const styles = StyleSheet.create({
  table: {
    marginTop: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppTheme.LINE_COLOR,
    overflow: 'hidden',
  },
  row: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  head: { backgroundColor: AppTheme.MINOR_BG_COLOR },
  cell: {
    flex: 1,
    padding: 6,
    fontSize: 13,
    textAlign: 'center',
    color: onPage(AppTheme.MAIN_TXT_COLOR),
  },
});

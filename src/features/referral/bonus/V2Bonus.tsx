/*
 * Shows one bonus that may be claimed, above the list of its records. The answer of getV2Bonus
 * fills the card; until there is data, AnswerPhase takes its place. Pressing the button hands the
 * ids and the request to claimBonuses, which reloads the registered pages afterwards, this one
 * among them. The card therefore changes through a new answer, not through local state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LongPage } from '@/common/components/longPage/LongPage';
import { RemoteImage } from '@/common/components/RemoteImage';
import { SumText } from '@/common/components/SumText';
import { TitledPage } from '@/common/components/TitledPage';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { ClaimButton } from '../ClaimButton';
import { claimBonuses, useBonusPage } from '../claimBonuses';
import { CardTitle, ReferralCard } from '../ReferralCard';
import { AllPersonRecommendV2Container } from '../referralContainers';
import { V2BonusRecords } from './V2BonusRecords';

/** The bonus that waits for the member, and what was settled before. */
function V2BonusView({ store }: ScreenProps<typeof AllPersonRecommendV2Container>) {
  // Holds the data for the card and the reload that a claim needs. The records below load by
  // themselves, so they don't wait for this answer.
  const answer = useAnswer(store.getV2Bonus);
  const { data } = answer;
  // Registers the reload for as long as the page is mounted. Without it the card would go on
  // offering a bonus that was just claimed.
  useBonusPage(answer.reload);
  // The button appears when canReceiveReward reads as 1; any other figure, or none, shows the note
  // instead. A missing shareMoney is formatted as 0. The ids go out as one string: 3 and 5 become
  // "3,5".
  return (
    <TitledPage title={t('view.local.nationalPromotion.myBonuses')}>
      <LongPage>
        <CardTitle>{t('view.local.nationalPromotion.getDividend')}</CardTitle>
        <ReferralCard>
          {data ? (
            <RemoteImage uri={data.medal} style={styles.medal} resizeMode="cover">
              <View style={styles.content}>
                <SumText style={styles.sum}>{formatMoney(data.shareMoney || 0)}</SumText>
                {figureIn(data.canReceiveReward) === 1 ? (
                  <ClaimButton onPress={() => void claimBonuses(data.ids, store.getUnReceiveReward)} />
                ) : (
                  <Text style={styles.nothing}>{t('view.local.nationalPromotion.dividendIsPayable')}</Text>
                )}
              </View>
            </RemoteImage>
          ) : (
            <AnswerPhase answer={answer} />
          )}
        </ReferralCard>
        <CardTitle>{t('view.local.nationalPromotion.detailRecord')}</CardTitle>
        <V2BonusRecords />
      </LongPage>
    </TitledPage>
  );
}

/**
 * The container supplies the store whose requests are used above.
 */
export default AllPersonRecommendV2Container(V2BonusView);

// Sites choose the medal themselves: the veil keeps the amount readable on any.
const styles = StyleSheet.create({
  medal: { height: 150, borderRadius: 10 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(10, 20, 50, 0.35)',
  },
  sum: { fontSize: 26, fontWeight: '700', textAlign: 'center', color: '#ffffff' },
  nothing: {
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 6,
    overflow: 'hidden',
    fontSize: 13,
    textAlign: 'center',
    color: '#ffffff',
    backgroundColor: 'rgba(60, 66, 84, 0.85)',
  },
});

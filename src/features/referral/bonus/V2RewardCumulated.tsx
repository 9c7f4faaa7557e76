/*
 * Shows a ladder of reward grades with the member's count on it, then the records of friends
 * behind that count. The ladder waits for getV2RewardCumulated, with AnswerPhase in its place
 * until data is there. The records make their own request and can be searched meanwhile.
 */
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LongPage } from '@/common/components/longPage/LongPage';
import { TitledPage } from '@/common/components/TitledPage';
import type { ScreenProps } from '@/containers/createContainer';
import { figureIn } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { RewardGradeLadder } from '../myShare/RewardGradeLadder';
import { CardTitle, ReferralCard } from '../ReferralCard';
import { AllPersonRecommendV2Container } from '../referralContainers';
import { V2RewardRecords } from './V2RewardRecords';

/** The extra rewards for many friends, and who counts so far. */
function V2RewardCumulatedView({ store }: ScreenProps<typeof AllPersonRecommendV2Container>) {
  const answer = useAnswer(store.getV2RewardCumulated);
  // The empty object lets both fields be read before the answer has come; they are undefined then,
  // and the ladder isn't drawn. Once there is data, a count that can't be read as a figure becomes
  // 0, so the ladder starts from none reached.
  const { playerRecomdReceived, rewardGrads } = answer.data ?? {};
  return (
    <TitledPage title={t('view.local.nationalPromotion.additionalReferralBonus')}>
      <LongPage>
        <CardTitle>{t('view.local.nationalPromotion.rewardCumulated')}</CardTitle>
        <ReferralCard>
          {answer.data ? (
            <RewardGradeLadder
              grades={recordsIn(rewardGrads)}
              received={figureIn(playerRecomdReceived) ?? 0}
            />
          ) : (
            <AnswerPhase answer={answer} />
          )}
        </ReferralCard>
        <CardTitle>{t('view.local.nationalPromotion.detailRecord')}</CardTitle>
        <V2RewardRecords />
      </LongPage>
    </TitledPage>
  );
}

export default AllPersonRecommendV2Container(V2RewardCumulatedView);

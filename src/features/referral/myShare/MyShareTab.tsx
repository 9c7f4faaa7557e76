/*
 * Builds the member's promotion page from a single answer: pending bonus, invitation, the site's
 * text, team, rewards and dividends. Until the answer has data, a phase view takes the place of
 * the page. The site's settings and the member's own figures together decide which cards appear,
 * and the programme's version decides whether the ladder and the links to further pages do.
 * Claiming a bonus goes through the shared claim helper with the store's request.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { Amount } from '@/api/types';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { requestReadPermission } from '@/common/device/requestReadPermission';
import { formatMoney } from '@/common/tools/formatMoney';
import type { ScreenProps } from '@/containers/createContainer';
import { figureIn, leadingDecimal } from '@/core/decimals';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import type { SiteConfig } from '@/store/slices/config';
import { claimBonuses, useBonusPage } from '../claimBonuses';
import { CardTitle } from '../ReferralCard';
import { MyShareContainer } from '../referralContainers';
import { AboutCard } from './AboutCard';
import { FigureCard, FigureHead } from './FigureCard';
import { InvitationCard } from './InvitationCard';
import { PendingBonusBanner } from './PendingBonusBanner';
import { RewardGradeLadder } from './RewardGradeLadder';
import { TeamCard } from './TeamCard';

/**
 * The settings of the site that this view reads next to the container's own requests.
 */
type Own = Pick<SiteConfig, 'promotionVersion' | 'showReward' | 'showDividend'>;

/** Members see what they have earned even where the site has ended that part of the programme. */
const isAny = (...figures: (Amount | undefined)[]) => figures.some((figure) => leadingDecimal(figure)?.gt(0));

/** What the member has to hand on, and what has come of it. */
function MyShareView({ store }: ScreenProps<typeof MyShareContainer, Own>) {
  const { promotionVersion, showReward, showDividend, getNewMyShare, getUnReceiveReward } = store;
  const answer = useAnswer(getNewMyShare);
  const { data } = answer;
  // Handed the same reload that belongs to the answer shown on this page.
  useBonusPage(answer.reload);
  // The void makes the effect return undefined; React would take any other returned value for a
  // clean-up function. The empty list runs it once for each mount.
  useEffect(() => void requestReadPermission(), []);
  // All hooks stand above this return, because React needs them in the same order in every render.
  if (!data) return <AnswerPhase answer={answer} />;

  // The empty defaults let the fields below be read when a whole section is absent from the
  // answer.
  const { shareMsg, myBonus = {}, myReward = {}, myTeam, rewardGridMap } = data;
  // The count needs its default here since it is put straight into a text; the sums get their 0
  // where they are formatted.
  const { todayNewDirectSubordinate = 0, todayRecommendedReward, totalRecommendedReward } = myReward;
  const { yesterdayBonus, yesterdayTeamBonus, bonusesReceived } = myBonus;
  // Beyond the ladder, this also decides whether the head of the dividend card leads anywhere.
  const isV2 = promotionVersion === 'v2';
  // Without grades, the ladder and its heading are both left out.
  const grades = recordsIn(rewardGridMap?.rewardGrads);
  // A card shows if its setting is on or one of its figures is above zero: with showReward off, a
  // total of 12.5 still brings up the rewards, while zeros and missing figures do not. The ladder
  // sits inside the rewards card and disappears with it. The banner's canReceive is false only
  // where canReceiveReward reads as 0.
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <CardTitle>{t('view.local.nationalPromotion.promotionInfoTitle')}</CardTitle>
      <PendingBonusBanner
        sum={myBonus.shareMoney}
        canReceive={figureIn(myBonus.canReceiveReward) !== 0}
        onReceive={() => void claimBonuses(myBonus.ids, getUnReceiveReward)}
      />
      <InvitationCard data={data} />
      {shareMsg ? <AboutCard text={shareMsg} /> : null}
      <CardTitle>{t('view.local.nationalPromotion.promotionOverview')}</CardTitle>
      <TeamCard team={myTeam} />
      {showReward || isAny(todayNewDirectSubordinate, todayRecommendedReward, totalRecommendedReward) ? (
        <FigureCard
          title={t('view.local.nationalPromotion.myReferralsTitle')}
          icon={require('@/images/share/promotion_icon_recommend.webp')}
          rows={[
            [
              t('view.local.nationalPromotion.todayReferralCount'),
              `${todayNewDirectSubordinate} ${t('view.local.nationalPromotion.people').trim()}`,
            ],
            [t('view.local.nationalPromotion.todayRewards'), formatMoney(todayRecommendedReward || 0)],
            [t('view.local.nationalPromotion.rewardCumulated'), formatMoney(totalRecommendedReward || 0)],
          ]}
        >
          {isV2 && grades.length ? (
            <>
              <FigureHead
                title={t('view.local.nationalPromotion.additionalReferralBonus')}
                onPress={() => navigation.push('V2RewardCumulated')}
              />
              <RewardGradeLadder
                grades={grades}
                received={figureIn(rewardGridMap?.playerRecommendReceived) ?? 0}
              />
            </>
          ) : null}
        </FigureCard>
      ) : null}
      {showDividend || isAny(yesterdayBonus, yesterdayTeamBonus, bonusesReceived) ? (
        <FigureCard
          title={t('view.local.nationalPromotion.myBonuses')}
          icon={require('@/images/share/promotion_icon_dividend.webp')}
          onPress={isV2 ? () => navigation.push('V2Bonus') : undefined}
          rows={[
            [t('view.local.nationalPromotion.yesterdayBonuses'), formatMoney(yesterdayBonus || 0)],
            [t('view.local.nationalPromotion.yesterdayTeamBonuses'), formatMoney(yesterdayTeamBonus || 0)],
            [t('view.local.nationalPromotion.accumulatedBonusesReceived'), formatMoney(bonusesReceived || 0)],
          ]}
        />
      ) : null}
      <LowerInset />
    </ScrollView>
  );
}

/**
 * The container supplies the store from which the view takes its requests and settings.
 */
export const MyShareTab = MyShareContainer(MyShareView);

/**
 * The gap separates only what is rendered, so a card left out leaves no double space.
 */
const styles = StyleSheet.create({ content: { gap: 12, paddingBottom: 24 } });

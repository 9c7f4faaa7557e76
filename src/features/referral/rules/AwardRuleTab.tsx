/*
 * Fetches the rules once and lays them out as a scrolling page of titled cards. Until there is
 * data, the phase of the answer takes the place of the whole page. After that, two flags of the
 * site's config decide whether the sections on rewards and on bonuses appear, while the title of
 * the general rules is there in either case. Within a section, a card is left out when its text is
 * missing.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import type { ScreenProps } from '@/containers/createContainer';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { CardTitle, ReferralCard } from '../ReferralCard';
import { AwardRuleContainer } from '../referralContainers';
import { DividendTable } from './DividendTable';
import { RewardText } from './RewardText';
import { RuleHtml } from './RuleHtml';

/** The rules of the programme's first generation. */
function AwardRuleView({ store, redux }: ScreenProps<typeof AwardRuleContainer>) {
  const rules = useAnswer(store.getRuleDetail);
  const { showReward, showDividend } = redux.config;
  if (!rules.data) return <AnswerPhase answer={rules} />;
  // The recommendRule text carries the whole bonus card: without it the table is not drawn either,
  // even if relationChart is there.
  const { adviceReward, moneyArray, detailRule, recommendRule, relationChart } = rules.data;
  // The spellings are those of the answer's fields and have to match them; the rest of the view
  // uses the new names. The measure may come as a number or as text, and parsing its text form
  // handles both alike.
  const { teamRecomendRulse: tiers, showTpye: measure } = rules.data;
  return (
    <ScrollView contentContainerStyle={styles.content} tabIndex={0}>
      {showReward ? (
        <>
          <CardTitle>{t('view.local.nationalPromotion.reward')}</CardTitle>
          <ReferralCard
            cardData={{ subTitle: <RewardText sentence={adviceReward} amounts={moneyArray} /> }}
          />
        </>
      ) : null}
      <CardTitle>{t('view.local.nationalPromotion.recommendedRules')}</CardTitle>
      {detailRule ? <ReferralCard cardData={{ subTitle: detailRule }} /> : null}
      {showDividend ? (
        <>
          <CardTitle>{t('view.local.nationalPromotion.bonusCalculation')}</CardTitle>
          {recommendRule ? (
            <ReferralCard>
              <RuleHtml html={recommendRule} background={AppTheme.SECTION_COLOR} height={60} />
              {relationChart ? (
                <DividendTable
                  tiers={recordsIn(tiers)}
                  measure={Number.parseInt(String(measure), 10)}
                  chart={relationChart}
                />
              ) : null}
            </ReferralCard>
          ) : null}
        </>
      ) : null}
      <LowerInset />
    </ScrollView>
  );
}

export const AwardRuleTab = AwardRuleContainer(AwardRuleView);

const styles = StyleSheet.create({ content: { paddingBottom: 30 } });

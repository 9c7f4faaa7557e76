/*
 * Loads the second-generation rules through the store and lays them out as one scrolling page: an
 * introduction first, then a section for each way to earn. Until the answer holds data,
 * AnswerPhase stands in for the page. Two config switches, showDividend and showReward, decide
 * which introduction, sections and numbers appear, and the sections also need relationChart. The
 * translated titles are collected once in a list that feeds both the earning-mode line and the
 * numbering, so the two agree.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AnswerPhase } from '@/common/components/answer/AnswerPhase';
import { useAnswer } from '@/common/components/answer/useAnswer';
import { LowerInset } from '@/common/components/LowerInset';
import { RemoteImage } from '@/common/components/RemoteImage';
import type { ScreenProps } from '@/containers/createContainer';
import { t } from '@/core/i18n/i18n';
import { UIMacro } from '@/core/screenMetrics';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { AllPersonRecommendV2Container } from '../referralContainers';
import { HIGHLIGHT, RewardText } from './RewardText';
import { RuleHtml } from './RuleHtml';

interface SectionProps {
  title: string;
  chart?: string;
  /** Of the chart. */
  height: number;
  children: ReactNode;
}

/**
 * The chart spans the section's width and its height is scaled by unit, so 280 becomes 280 * unit.
 * Without a chart address the children follow the title directly.
 */
function Section({ title, chart, height, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <Text style={styles.title} role="heading">
        {title}
      </Text>
      {chart ? (
        <RemoteImage uri={chart} style={[styles.chart, { height: height * unit }]} resizeMode="contain" />
      ) : null}
      {children}
    </View>
  );
}

/** The rules of the programme's second generation: one section for each way to earn. */
function AwardRuleViewV2({ store, redux }: ScreenProps<typeof AllPersonRecommendV2Container>) {
  const rules = useAnswer(store.getV2RuleDetail);
  const { showReward, showDividend } = redux.config;
  if (!rules.data) return <AnswerPhase answer={rules} />;
  const { content1, content2, relationChart, bonusContent2 } = rules.data;
  const { adviceReward, moneyArray, cumulatedAdviceReward, cumulatedMoneyArray } = rules.data;
  const bonus = t('view.local.nationalPromotion.dividendRuleTitle');
  const reward = t('view.local.nationalPromotion.reward');
  const cumulated = t('view.local.nationalPromotion.cumulatedAdviceReward');
  // The order here sets the numbers: with the dividend shown the bonus is 1, the reward 2 and the
  // cumulated reward 3; without it the reward becomes 1 and the cumulated reward 2. Keep it in
  // step with the order of the sections below.
  const ways = [...(showDividend ? [bonus] : []), reward, cumulated];
  // Looks the title up in ways, so pass one of the strings listed there: another would give
  // indexOf -1 and the number 0. With showReward off, the bonus section stands alone and goes
  // unnumbered.
  const numbered = (title: string) => (showReward ? `${ways.indexOf(title) + 1}. ${title}` : title);
  return (
    <ScrollView contentContainerStyle={styles.content} tabIndex={0}>
      <View style={styles.section}>
        <Text style={styles.title} role="heading">
          {t('view.local.nationalPromotion.promoteRulesTitle')}
        </Text>
        <Text style={styles.text}>{showDividend ? content1 : content2}</Text>
        {showReward ? (
          <Text style={[styles.text, styles.mode]}>
            {`${t('view.local.nationalPromotion.earningMode')}＝${ways.join('＋')}`}
          </Text>
        ) : null}
      </View>
      {showDividend && relationChart ? (
        <Section title={numbered(bonus)} chart={relationChart.bounsChart} height={280}>
          {bonusContent2 ? (
            <RuleHtml html={bonusContent2} background={AppTheme.SECTION_COLOR} height={100} />
          ) : null}
        </Section>
      ) : null}
      {showReward && relationChart ? (
        <>
          <Section title={numbered(reward)} chart={relationChart.recommendRewardChart} height={185}>
            <Text style={styles.text}>
              <RewardText sentence={adviceReward} amounts={moneyArray} />
            </Text>
          </Section>
          <Section title={numbered(cumulated)} chart={relationChart.recommendGrandRewardChart} height={210}>
            <Text style={styles.text}>
              <RewardText sentence={cumulatedAdviceReward} amounts={cumulatedMoneyArray} />
            </Text>
          </Section>
        </>
      ) : null}
      <LowerInset />
    </ScrollView>
  );
}

export const AwardRuleTabV2 = AllPersonRecommendV2Container(AwardRuleViewV2);

/**
 * Read when a section renders, by which time the module has loaded, so it may stand below Section.
 */
const unit = UIMacro.WIDTH_PERCENT;

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 14, paddingHorizontal: 14, paddingBottom: 30 },
  section: { gap: 10, padding: 14, borderRadius: 10, backgroundColor: AppTheme.SECTION_COLOR },
  title: { fontSize: 16, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  text: { fontSize: 14, lineHeight: 22, color: onPage(AppTheme.MAIN_TXT_COLOR) },
  mode: { color: HIGHLIGHT },
  chart: { width: '100%' },
});

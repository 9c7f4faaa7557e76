/*
 * Shows how far a member is in a promotion that pays by bets, profit or loss, and lets them sign
 * up. The cards are drawn from the `result` prop, whereas the button and the note below it follow
 * a local standing that starts out as the same result. Signing up replaces that standing, or hands
 * a refusal to the parent through `onRefused`.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ApplyDetail, ApplyResult } from '@/api/activity';
import type { Id } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { ListRow } from '@/common/components/ListRow';
import { success } from '@/common/components/modal/success';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { applyStyles } from './applyStyles';
import { ConditionRow } from './ConditionRow';
import { type Apply, signUp } from './PromotionApplyWorker';

/**
 * Milliseconds.
 */
const CONGRATULATED = 2000;

interface Props {
  code?: string;
  result: ApplyResult;
  searchId: Id;
  apply: Apply;
  onRefused: (result: ApplyResult) => void;
}

const countsBets = (code: string | undefined) => code === 'effective_transaction';

function nameOfReached(code: string | undefined, { preferentialCode }: ApplyDetail): string {
  // Bets are counted whatever `preferentialCode` says. For the other kinds 'loss_ge' names losses,
  // and any other code names earnings.
  if (countsBets(code)) return t('view.local.promotion.promotionApplyStatus.validBets');
  return preferentialCode === 'loss_ge'
    ? t('view.local.promotion.promotionApplyStatus.currentLosses')
    : t('view.local.promotion.promotionApplyStatus.currentEarnings');
}

/** The steps that pay, each with its place in the site's list. */
function stepsOf(code: string | undefined, details: readonly ApplyDetail[]) {
  return details.flatMap(({ standard, satisfy = false, preferentialCode }, index) => {
    // An empty array drops the entry from `flatMap`. Only 'profit_ge' entries are listed as steps
    // unless the promotion counts bets.
    if (!countsBets(code) && preferentialCode !== 'profit_ge') return [];
    // The sign of `standard` picks the word: 500 and 0 read as profit, -500 as loss.
    const what = countsBets(code)
      ? t('view.local.promotion.promotionApplyStatus.validBetsFull')
      : Number(standard) >= 0
        ? t('view.local.promotion.promotionApplyStatus.profit')
        : t('view.local.promotion.promotionApplyStatus.Loss');
    const condition = t('view.local.promotion.promotionApplyStatus.conditions');
    // The number is the place in the unfiltered list. With profit_ge, loss_ge, profit_ge the steps
    // are numbered 1 and 3. That also keeps the texts distinct, which the rows rely on for their
    // keys.
    return { text: `${condition}${index + 1}: ${what.trim()} ${formatMoney(standard)}`, satisfy };
  });
}

/** For promotions that pay by what the member bets, wins or loses: how far they are, and the way to take part. */
export function SpecialApplyPanel({ code, result, searchId, apply, onRefused }: Props) {
  // Read from the prop and not from the standing, so an answer to the sign-up that has no details
  // doesn't empty the cards.
  const { applyDetails = [] } = result;
  const [first] = applyDetails;
  const [{ hasApply, tips }, setStanding] = useState(result);
  // `hasApply` is true while the member can still sign up. An answer without data becomes `{
  // status: 1 }`, has no `hasApply` and so counts as joined.
  const hasJoined = !hasApply;
  const steps = stepsOf(code, applyDetails);

  const join = async () => {
    // `setStanding` goes along for a lost answer: `signUp` then resolves to nothing but may still
    // deliver the current standing, which updates the button.
    const answer = await signUp(apply, searchId, setStanding);
    if (!answer) return;
    // The status may be text, so '1' counts as joined too. Any other status is a refusal, and the
    // parent replaces this panel.
    if (Number(answer.status) !== 1) {
      onRefused(answer);
      return;
    }
    setStanding(answer);
    // `success` is called at once; the timer gets the function it returns and runs that after the
    // delay.
    setTimeout(
      success(t('view.local.promotion.promotionApplyStatus.youHaveSuccessfullyApplied')),
      CONGRATULATED,
    );
  };
  return (
    <>
      {first ? (
        <View style={applyStyles.card}>
          <ListRow title={nameOfReached(code, first)} hideLine>
            <Text style={styles.sum}>{formatMoney(first.reached)}</Text>
          </ListRow>
        </View>
      ) : null}
      {steps.length ? (
        <View style={applyStyles.card}>
          {steps.map(({ text, satisfy }, index) => (
            <ConditionRow key={text} text={text} isMet={satisfy} isLast={index === steps.length - 1} />
          ))}
        </View>
      ) : null}
      <View style={applyStyles.outcome}>
        <AppPressable
          style={[applyStyles.button, hasJoined && styles.joined]}
          onPress={() => void join()}
          disabled={hasJoined}
        >
          <Text style={applyStyles.buttonText}>
            {hasJoined
              ? t('view.local.promotion.promotionApplyStatus.haveAttend')
              : t('view.local.promotion.promotionApplyStatus.participateSignUp')}
          </Text>
        </AppPressable>
        <Text style={applyStyles.faint}>
          {hasJoined ? `${t('view.local.promotion.promotionApplyStatus.awardTime')} ` : ''}
          {tips}
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  sum: { fontSize: 16, fontWeight: '600', color: onPage(AppTheme.MAIN_TXT_COLOR) },
  joined: { opacity: 0.6 },
});

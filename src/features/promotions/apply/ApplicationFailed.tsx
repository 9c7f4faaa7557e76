/*
 * Shows a failed application: the reasons first, then the picture, the verdict and a button to
 * customer service. The promotion's code selects its kind, and the kind decides whether reasons
 * are shown and whether they come as a list or as a single line. The button leaves this view only
 * through the callback given to openCustomerService.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import type { ApplyResult } from '@/api/activity';
import { AppPressable } from '@/common/components/AppPressable';
import { openCustomerService, showServiceTab } from '@/common/tools/openCustomerService';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';
import { kindOf } from '../kinds';
import { applyStyles } from './applyStyles';
import { ConditionRow } from './ConditionRow';

interface Props {
  code?: string;
  result: ApplyResult;
  onClose: () => void;
}

function Reasons({ code, result: { applyDetails = [], applyResult } }: Omit<Props, 'onClose'>) {
  const { listsConditions, isPerDeposit } = kindOf(code);
  // Without a deposit there is nothing that could fall short.
  if (isPerDeposit) return null;
  // A kind that lists conditions gets one row per detail. Otherwise, or when the details are
  // empty, applyResult becomes the only row and counts as not met.
  const conditions =
    listsConditions && applyDetails.length ? applyDetails : [{ condition: applyResult, satisfy: false }];
  // Without this an absent applyResult would leave a card with one blank row. One condition with
  // text is enough to draw them all.
  if (!conditions.some(({ condition }) => condition)) return null;
  return (
    <View style={applyStyles.card}>
      {conditions.map(({ condition = '', satisfy = false }, index) => (
        <ConditionRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two conditions may read the same
          key={index}
          text={condition}
          isMet={satisfy}
          isLast={index === conditions.length - 1}
        />
      ))}
    </View>
  );
}

/** The member gets nothing yet, and reads why. */
export function ApplicationFailed({ code, result, onClose }: Props) {
  const askService = () =>
    openCustomerService(() => {
      // This view closes before the service tab is shown, so it does not stay open over it.
      onClose();
      showServiceTab();
    });
  return (
    <>
      <Reasons code={code} result={result} />
      <View style={applyStyles.outcome}>
        <Image source={require('@/images/promotion/icon_apply_fail.webp')} style={applyStyles.picture} />
        <Text style={applyStyles.faint}>
          {t('view.local.promotion.promotionApplyStatus.youNotMetActivityParticipationConditions')}
        </Text>
        <Text style={[applyStyles.headline, styles.failed]}>
          {t('view.local.promotion.promotionApplyStatus.activityApplicationFailed')}
        </Text>
        <AppPressable style={[applyStyles.button, styles.button]} onPress={() => void askService()}>
          <Text style={applyStyles.buttonText}>
            {t('view.local.promotion.promotionApplyStatus.contactCustomerService')}
          </Text>
        </AppPressable>
      </View>
    </>
  );
}

/**
 * Only what differs from the shared applyStyles is set here, so these entries come second in the
 * style arrays.
 */
const styles = StyleSheet.create({
  failed: { color: onPage(AppTheme.WARNING_FONT_COLOR) },
  button: { marginTop: 14 },
});

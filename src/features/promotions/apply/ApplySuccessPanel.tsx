/*
 * Draws the end of a granted application: a card with the conditions, if the result lists some,
 * and below it a picture, the server's own words and a fixed headline. It holds no state and calls
 * nothing back, so what it shows follows from `result` alone.
 */
import { Image, Text, View } from 'react-native';
import type { ApplyResult } from '@/api/activity';
import { formatMoney } from '@/common/tools/formatMoney';
import { t } from '@/core/i18n/i18n';
import { onPage } from '@/theme/ink';
import { applyStyles } from './applyStyles';
import { ConditionRow } from './ConditionRow';

const GRANTED = onPage('#4CD964');

/** The application has gone through. */
export function ApplySuccessPanel({ result: { applyDetails = [], applyResult } }: { result: ApplyResult }) {
  // An amount of 0 is written behind its condition too, while a missing or empty one leaves the
  // condition alone. An empty or missing `applyDetails` draws no card.
  return (
    <>
      {applyDetails.length ? (
        <View style={applyStyles.card}>
          {applyDetails.map(({ condition = '', money, satisfy = false }, index) => (
            <ConditionRow
              // biome-ignore lint/suspicious/noArrayIndexKey: two conditions may read the same
              key={index}
              text={money || money === 0 ? `${condition} ${formatMoney(money)}` : condition}
              isMet={satisfy}
              isLast={index === applyDetails.length - 1}
            />
          ))}
        </View>
      ) : null}
      <View style={applyStyles.outcome}>
        <Image source={require('@/images/promotion/icon_apply_success.webp')} style={applyStyles.picture} />
        <Text style={applyStyles.faint}>{applyResult}</Text>
        <Text style={[applyStyles.headline, { color: GRANTED }]}>
          {t('view.local.promotion.promotionApplyStatus.successfulApplication')}
        </Text>
      </View>
    </>
  );
}

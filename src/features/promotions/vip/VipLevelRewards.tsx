/*
 * Lists the rewards of the member's current grade, each with icon, title, sum and a button that
 * reflects its state. The state code is turned into a number once, and that number picks the label
 * and look and decides whether a press counts. Claiming is left to the parent: onClaim gets the
 * reward's way, and the new state arrives with the next list in the props.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { VipReward } from '@/api/vip';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { figureIn } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { AppTheme } from '@/theme/AppTheme';
import { RewardIcon } from './RewardIcon';
import { VipButton } from './VipButton';
import { VipLineBlock } from './VipLineBlock';
import { HAS_HIDDEN_TOTALS } from './VipTotals';
import { OUTSTANDING, TITLE } from './vipInk';
import { getTransactionWayStatus } from './vipRewards';

interface Props {
  vipGradsCurrent: readonly VipReward[];
  onClaim: (transactionWay: string) => void;
}

/**
 * Only these two codes carry behaviour: the first lets a press through, the second disables the
 * button. The other states differ just in label and look.
 */
const [CLAIMABLE, CLAIMED] = [10, 40];

/** How a reward's button looks in each state that the site knows. */
const states = {
  [CLAIMABLE]: { label: () => t('view.local.vip.privilege.10'), look: 'solid' },
  30: { label: () => t('view.local.vip.privilege.30'), look: 'framed' },
  [CLAIMED]: { label: () => t('view.local.vip.privilege.40'), look: 'solid' },
  50: { label: () => t('view.local.vip.privilege.50'), look: 'pale' },
} as const;

/** What the member's grade brings, and the way to it. */
export function VipLevelRewards({ vipGradsCurrent, onClaim }: Props) {
  return (
    <View>
      {/* Without the totals there is nothing above to be set apart. */}
      {HAS_HIDDEN_TOTALS ? null : <VipLineBlock style={styles.line} />}
      <Text style={styles.heading} role="heading">
        {t('view.local.vip.levelRewards')}
      </Text>
      <View style={styles.rewards}>
        {vipGradsCurrent.map(({ transactionWay, gift, checkState }) => {
          const { title, icon } = getTransactionWayStatus(transactionWay);
          // The code may come as text or as a figure. Both "10" and 10 end up as 10, which the
          // strict comparisons below rely on.
          const standing = figureIn(checkState);
          // A code outside the table gives undefined despite the cast, and the reward is then
          // drawn without a button. Codes 30 and 50 have a live button, but the check in onPress
          // drops their presses. A gift of 0 disables the button even in the claimable state.
          const state = states[standing as keyof typeof states];
          return (
            <View key={transactionWay} style={styles.reward}>
              <RewardIcon icon={icon} />
              <Text style={styles.title} numberOfLines={2}>
                {title}
              </Text>
              <SumText style={styles.gift}>{formatMoney(gift, 2, undefined, false)}</SumText>
              {state ? (
                <VipButton
                  text={state.label()}
                  look={state.look}
                  disabled={figureIn(gift) === 0 || standing === CLAIMED}
                  onPress={() => standing === CLAIMABLE && onClaim(transactionWay)}
                />
              ) : null}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The columns of a row stretch to equal height and the title takes up the spare room, so sums and
 * buttons line up even when one title needs two lines and another only one.
 */
const styles = StyleSheet.create({
  line: {
    alignSelf: 'center',
    width: '92%',
    height: 1.5,
    marginTop: 20,
    marginBottom: 15,
    backgroundColor: AppTheme.VIP_SHORT_LINE_BLOCK,
  },
  heading: { fontSize: 18, textAlign: 'center', color: TITLE },
  rewards: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 16, paddingHorizontal: 6 },
  reward: { width: '33.3%', alignItems: 'center', gap: 6, paddingHorizontal: 3 },
  title: { flexGrow: 1, fontSize: 13, lineHeight: 17, textAlign: 'center', color: TITLE },
  gift: { marginBottom: 4, fontSize: 16, fontWeight: 'bold', color: OUTSTANDING },
});

/*
 * Draws the two targets of one grade and, below them, a card with the rewards that the grade
 * brings. The targets come from the grade, the sums reached so far from the member's record, and
 * the detail decides which of the two conditions appear at all. VipTarget does the comparing and
 * shows the button, while this component supplies where a press leads: the saving page or the home
 * tab. The card does not depend on the detail, so it is there even before that has loaded.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { VipDetail, VipGrade, VipPrivilegeData } from '@/api/vip';
import { ShadowBoxView } from '@/common/components/ShadowBoxView';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { recordsIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { openSaving } from '@/core/navigation/openSaving';
import { openTab } from '@/core/navigation/openTab';
import { AppTheme } from '@/theme/AppTheme';
import { RewardIcon } from './RewardIcon';
import { VipLineBlock } from './VipLineBlock';
import { VipTarget } from './VipTarget';
import { OUTSTANDING, TITLE } from './vipInk';
import { getTransactionWayStatus } from './vipRewards';

interface Props {
  grade: VipGrade;
  record: VipPrivilegeData;
  /**
   * Undefined until the detail has loaded. Neither target is drawn then, as nothing tells which
   * conditions count.
   */
  detail?: VipDetail;
}

/** What a grade asks for, and what it brings. */
export function VipGradePrivileges({ grade, record, detail }: Props) {
  // Only the length of each list is used here: keyTwo switches the deposit target on and keyThree
  // the stake target. An empty or absent list hides its target, and the line between them needs
  // both.
  const { keyTwo, keyThree } = detail?.vipDetails ?? {};
  // The empty default keeps the word "undefined" out of the heading when a grade has no alias.
  const { gradAlias = '', depositAmount, effectiveAmount, vipGradsNow } = grade;
  return (
    <View style={styles.page}>
      {keyTwo?.length ? (
        <VipTarget
          title={t('view.local.vip.targetDeposit')}
          target={depositAmount}
          total={record.totalDepositAmount}
          action={t('view.local.deposit.withdrawal.modalNotEnoughMoney.goDeposit')}
          onPress={() => openSaving()}
        />
      ) : null}
      {keyTwo?.length && keyThree?.length ? <VipLineBlock style={styles.line} /> : null}
      {keyThree?.length ? (
        <VipTarget
          title={t('view.local.vip.targetEffectiveStake')}
          target={effectiveAmount}
          total={record.totalEffectiveAmount}
          action={t('view.local.vip.toBet')}
          onPress={() => openTab('home', { shouldLogin: false })}
        />
      ) : null}
      <ShadowBoxView style={styles.card}>
        <Text style={styles.heading}>{t('view.local.vip.privilege.nextGradReward')(` ${gradAlias}`)}</Text>
        <View style={styles.rewards}>
          {recordsIn(vipGradsNow).map(({ transactionWay, gift }) => {
            // The way is the key that finds title and icon, and it is also the React key of the
            // row, so it has to be unique within one grade's rewards.
            const { title, icon } = getTransactionWayStatus(transactionWay);
            return (
              <View key={transactionWay} style={styles.reward}>
                <RewardIcon icon={icon} />
                <View style={styles.texts}>
                  <Text style={styles.title}>{title}</Text>
                  <SumText style={styles.gift}>{formatMoney(gift, 2, undefined, false)}</SumText>
                </View>
              </View>
            );
          })}
        </View>
      </ShadowBoxView>
    </View>
  );
}

/**
 * Two rewards at 48 percent share a row, and space-between puts the remaining 4 percent between
 * them. A third wraps to the next row.
 */
const styles = StyleSheet.create({
  page: { marginTop: 18, paddingHorizontal: 16 },
  line: { height: 1.5, marginVertical: 14, backgroundColor: AppTheme.VIP_SHORT_LINE_BLOCK },
  card: {
    marginTop: 20,
    padding: 14,
    borderRadius: 12,
    backgroundColor: AppTheme.COLOR_10,
    shadowOpacity: 0.12,
    shadowRadius: 10,
    shadowOffset: { width: 0, height: 2 },
  },
  heading: {
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.VIP_SHORT_LINE_BLOCK,
    fontSize: 14,
    lineHeight: 20,
    color: TITLE,
  },
  rewards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 14,
    paddingTop: 14,
  },
  reward: { width: '48%', flexDirection: 'row', alignItems: 'center', gap: 8 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 13, color: TITLE },
  gift: { fontSize: 15, fontWeight: 'bold', color: OUTSTANDING },
});

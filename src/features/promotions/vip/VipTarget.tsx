/*
 * Shows one target with the sum reached so far and a button that leads to the action that raises
 * it. Once the sum exceeds the target, the button reads as complete and is disabled.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { toDecimal } from '@/core/decimals';
import { t } from '@/core/i18n/i18n';
import { VipButton } from './VipButton';
import { TITLE, WARN, WEAK } from './vipInk';

interface Props {
  title: string;
  target?: Amount;
  total?: Amount;
  /** What brings the member nearer to it. */
  action: string;
  onPress: () => void;
}

/**
 * One format for target and progress, so that the same sum reads alike in both places.
 */
const money = (amount?: Amount) => formatMoney(amount, 2, undefined, false);

/** One of the two things that a grade asks for. It has to be passed, not just met. */
export function VipTarget({ title, target = 0, total = 0, action, onPress }: Props) {
  // Strictly greater: 400 of 400 is still open, 4000.01 of 4000 is done. A total that cannot be
  // read gives undefined, which counts as not done and keeps the button usable.
  const isDone = toDecimal(total)?.gt(toDecimal(target) ?? 0);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <SumText style={styles.target}>{money(target)}</SumText>
        <Text style={styles.progress}>{`(${money(total)} / ${money(target)})`}</Text>
      </View>
      <VipButton text={isDone ? t('view.local.vip.complete') : action} disabled={isDone} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 14, color: TITLE },
  target: { fontSize: 18, fontWeight: 'bold', color: WARN },
  progress: { fontSize: 12, color: WEAK },
});

import { Image, StyleSheet, Text, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { formatMoney } from '@/common/tools/formatMoney';
import { accMul } from '@/common/tools/products';
import { playMusic } from '@/core/sound/playSound';
import { tagLook } from '../deposit/choiceLook';
import type { DepositTerms } from './depositTerms';

interface Props {
  amounts: readonly Amount[];
  terms: DepositTerms;
  chosen: string;
  onChoose: (amount: string) => void;
}

/** Amounts that the member can take with one touch. */
export function QuickAmounts({ amounts, terms, chosen, onChoose }: Props) {
  const { inDiamonds, isCoin, diamondRate } = terms;
  return (
    <View style={styles.grid}>
      {amounts.map((sum) => {
        const amount = inDiamonds ? String(accMul(Math.trunc(Number(sum)), diamondRate)) : String(sum);
        const look = amount === chosen ? tagLook.chosen : tagLook.plain;
        return (
          <AppPressable
            key={amount}
            style={[styles.button, look.box]}
            aria-pressed={amount === chosen}
            onPress={() => {
              void playMusic();
              onChoose(amount);
            }}
          >
            <View style={styles.amount}>
              {inDiamonds ? (
                <Image source={require('@/images/wallet/diamond.webp')} style={styles.diamond} />
              ) : null}
              <Text style={[styles.text, { color: look.ink }]} numberOfLines={1}>
                {inDiamonds || isCoin ? amount : formatMoney(sum)}
              </Text>
            </View>
            {inDiamonds ? (
              <Text style={[styles.money, { color: look.ink }]} numberOfLines={1}>
                {formatMoney(sum)}
              </Text>
            ) : null}
          </AppPressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  button: {
    // Three in a row, whatever is left over of their gaps.
    flexBasis: '30%',
    flexGrow: 1,
    maxWidth: '33%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
  },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  diamond: { width: 14, height: 14 },
  text: { flexShrink: 1, fontSize: 14 },
  money: { paddingBottom: 3, fontSize: 12 },
});

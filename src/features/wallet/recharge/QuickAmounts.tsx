/*
 * Lays out preset sums as a grid of buttons, three to a row, and hands the touched one to onChoose
 * as a string. It remembers no choice: a button looks pressed when its amount equals the chosen
 * prop, so typing the same amount marks it too.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { Amount } from '@/api/types';
import { AppPressable } from '@/common/components/AppPressable';
import { SumText } from '@/common/components/SumText';
import { formatMoney } from '@/common/tools/formatMoney';
import { accMul } from '@/common/tools/products';
import { playMusic } from '@/core/sound/playSound';
import { tagLook } from '../deposit/choiceLook';
import type { DepositTerms } from './depositTerms';

interface Props {
  /**
   * The resulting amounts serve as React keys, so they must differ, in diamonds also after the
   * fraction is cut.
   */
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
        // In diamonds the sum loses its fraction before it is converted: 10.8 at a diamondRate of
        // 10 gives 100, not 108. The result is a string in both cases, because chosen is one.
        const amount = inDiamonds ? String(accMul(Math.trunc(Number(sum)), diamondRate)) : String(sum);
        // Compares text, not numbers: '100' and '100.0' would not match.
        const look = amount === chosen ? tagLook.chosen : tagLook.plain;
        return (
          <View key={amount} style={styles.cell}>
            <AppPressable
              style={[styles.button, look.box]}
              aria-pressed={amount === chosen}
              hitSlop={{ top: 2, bottom: 2 }}
              onPress={() => {
                // Not awaited, so the choice does not wait for the sound.
                void playMusic();
                onChoose(amount);
              }}
            >
              <View style={styles.amount}>
                {inDiamonds ? (
                  <Image source={require('@/images/wallet/diamond.webp')} style={styles.diamond} />
                ) : null}
                <SumText style={[styles.text, { color: look.ink }]}>
                  {inDiamonds || isCoin ? amount : formatMoney(sum)}
                </SumText>
              </View>
              {inDiamonds ? (
                <SumText style={[styles.money, { color: look.ink }]}>{formatMoney(sum)}</SumText>
              ) : null}
            </AppPressable>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Each cell carries this gap at its right and bottom, and the grid's negative margins take back
 * the outer ones. In a width of 300 the grid measures 308, a cell about 102.7 and its button about
 * 94.7; three buttons and two gaps make 300 again.
 */
const GAP = 8;

const styles = StyleSheet.create({
  // The gaps belong to the cells: three of them fill a row to the point.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -GAP, marginBottom: -GAP },
  cell: { width: '33.33%', paddingRight: GAP, paddingBottom: GAP },
  button: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 6,
  },
  amount: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: 3 },
  diamond: { width: 14, height: 14 },
  text: { flexShrink: 1, fontSize: 14 },
  money: { paddingBottom: 3, fontSize: 12 },
});

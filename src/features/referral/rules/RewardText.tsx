import { Text } from 'react-native';
import type { Amount } from '@/api/types';
import { formatMoney } from '@/common/tools/formatMoney';
import { figureIn } from '@/core/decimals';
import { textIn } from '@/core/http/read';
import { AppTheme } from '@/theme/AppTheme';
import { onPage } from '@/theme/ink';

interface Piece {
  text: string;
  /** Follows the text. */
  amount?: string;
}

const PLACEHOLDER = /\{\d*\}/;

/** The sentence around its amounts. The first placeholder takes the first amount, whatever number it holds. */
export function buildRewardText(sentence = '', amounts: readonly Amount[] = []): Piece[] {
  if (!sentence) return [];
  return textIn(sentence)
    .split(PLACEHOLDER)
    .map((text, place) => {
      const amount = amounts[place];
      return amount && figureIn(amount) !== 0 ? { text, amount: formatMoney(amount) } : { text };
    });
}

interface Props {
  sentence?: string;
  amounts?: readonly Amount[];
}

/** A promise of the site with its amounts made plain. It stands in a text. */
export function RewardText({ sentence, amounts }: Props) {
  return buildRewardText(sentence, amounts).map(({ text, amount }, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a piece keeps its place
    // biome-ignore lint/plugin: the text that it stands in has a colour
    <Text key={place}>
      {text}
      {amount ? <Text style={{ color: HIGHLIGHT }}>{amount}</Text> : null}
    </Text>
  ));
}

export const HIGHLIGHT = onPage(AppTheme.WARNING_FONT_COLOR);

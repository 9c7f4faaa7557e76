import type { WinnerRecord } from '@/api/activity';
import { formatNum } from '@/common/tools/formatNum';
import { textIn } from '@/core/http/read';
import { t } from '@/core/i18n/i18n';
import { wheelKinds } from './wheelKinds';

/** Nobody's name is told whole. One that is all digits may come as a number. */
export function maskedName(sent: unknown): string {
  const name = textIn(sent);
  return `${name.slice(0, 1)}**${name.slice(-2)}`;
}

export const lineOf = ({ playerName, rotaryType, money }: WinnerRecord): string =>
  t('view.local.promotion.roulette.playerGetAwards')(
    maskedName(playerName),
    wheelKinds[rotaryType]?.label() ?? '',
    String(formatNum(money, 0)),
  );

/** The line that is lit next, however many there are by now. */
export const nextLit = (lit: number, lines: number): number => (lit + 1 < lines ? lit + 1 : 0);

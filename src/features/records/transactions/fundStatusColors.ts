import type { Colour } from '@/theme/themeValues';
import { FAILURE, INK, NEUTRAL, SUCCESS } from '../table/recordColours';

const fundStatusColors: Record<string, Colour> = {
  success: SUCCESS,
  failure: FAILURE,
  process: NEUTRAL,
  pending: NEUTRAL,
  // As the server spells it: the money is on its way to the member's account.
  lssuing: SUCCESS,
  pending_pay: NEUTRAL,
  reject: FAILURE,
};

export const fundStatusColour = (status = ''): Colour => fundStatusColors[status] ?? INK;

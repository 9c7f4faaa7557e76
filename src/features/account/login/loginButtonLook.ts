import { gradientFill } from '@/common/components/gradientFill';
import { AppTheme } from '@/theme/AppTheme';
import { contrast, readable, readableUnder } from '@/theme/engine/contrast';

const WHITE = '#ffffff';
/** Less contrast than this and a thing melts into the page. */
export const APART = 1.8;

/** The theme's own colour where it stands out from the page, white where the page has that colour itself. */
const standsOut = AppTheme.COLOR_1.every((stop) => contrast(AppTheme.COLOR_2, stop) >= APART);

export const loginButtonLook = standsOut
  ? {
      fill: gradientFill(readableUnder(WHITE, [AppTheme.COLOR_3, AppTheme.COLOR_2])),
      text: { color: WHITE },
    }
  : { fill: { backgroundColor: WHITE }, text: { color: readable(AppTheme.COLOR_2, WHITE) } };

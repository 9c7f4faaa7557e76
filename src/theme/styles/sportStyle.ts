/*
 * Shapes the cards of hot matches by the theme's `SPORTTHEMES` number. Three variants share the
 * builder `wide` and differ in the picture's offset, the strip's height and the place of the dots;
 * two others are written out. Sizes are mostly multiplied by the screen factors, while small
 * margins and paddings stay fixed.
 */
import { centred, type StyleContext, type StyleEntries } from './StyleContext';

type SportEntry =
  | 'bgImage'
  | 'wrapper'
  | 'itemWrapper'
  | 'tabWrap'
  | 'containerStyle'
  | 'matchWrapper'
  | 'teamText'
  | 'pBtnIcon';

/** The cards of hot matches in the lobby. */
export function sportStyle(context: StyleContext): StyleEntries<SportEntry> {
  const { theme, WIDTH_PERCENT, HEIGHT_PERCENT } = context;
  // The picture is wider than its card and sticks out on both sides: 337 starting at -9 leaves 8
  // beyond the right edge of 320, before scaling. `top` and `tabHeight` are unscaled too; 5 and
  // 200 become 6 and 240 at a factor of 1.2.
  const wide = (
    top: number,
    tabHeight: number,
    dots: StyleEntries<'dots'>['dots'],
  ): StyleEntries<SportEntry> => ({
    bgImage: {
      position: 'absolute',
      left: -9 * WIDTH_PERCENT,
      top: top * HEIGHT_PERCENT,
      width: 337 * WIDTH_PERCENT,
      height: 135 * HEIGHT_PERCENT,
    },
    wrapper: {
      position: 'relative',
      width: 320 * WIDTH_PERCENT,
      height: 130 * HEIGHT_PERCENT,
      marginBottom: 20,
      marginTop: 5,
    },
    itemWrapper: { width: 320 * WIDTH_PERCENT, height: '100%', flexDirection: 'row', ...centred },
    tabWrap: { width: '100%', height: tabHeight * HEIGHT_PERCENT, marginVertical: 5 * WIDTH_PERCENT },
    containerStyle: { position: 'absolute', width: '100%', marginHorizontal: 4, ...dots },
    matchWrapper: {
      width: 120 * WIDTH_PERCENT,
      height: '100%',
      paddingTop: 20,
      flexDirection: 'column',
      ...centred,
    },
  });
  // Puts the dots 15 above the bottom edge, where case 2 has them at 0.
  const raisedDots = { bottom: 15, paddingTop: 15, paddingBottom: 5 };
  switch (theme.SPORTTHEMES) {
    // A smaller card, 262 by 97, with the teams pushed to its two ends and `pBtnIcon` hidden.
    case 1:
      return {
        wrapper: {
          position: 'relative',
          width: 262 * WIDTH_PERCENT,
          height: 97 * HEIGHT_PERCENT,
          marginBottom: 20,
          marginTop: 5,
        },
        itemWrapper: {
          width: 262 * WIDTH_PERCENT,
          height: '100%',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
        },
        pBtnIcon: { display: 'none' },
      };
    case 2:
      return wide(-3, 150, { bottom: 0, paddingTop: 5, paddingBottom: 15 });
    case 3:
      // Case 2 with raised dots and a fixed size for the team names.
      return { ...wide(-3, 150, raisedDots), teamText: { fontSize: 14 } };
    case 4:
      return { ...wide(5, 200, raisedDots), teamText: { fontSize: 14 } };
    // Replaces the background picture alone; the card around it stays the screen's.
    case 5:
      return {
        bgImage: {
          position: 'absolute',
          top: 5 * HEIGHT_PERCENT,
          width: 355 * WIDTH_PERCENT,
          height: 97 * HEIGHT_PERCENT,
        },
      };
    default:
      return {};
  }
}

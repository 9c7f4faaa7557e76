/*
 * Styles the buttons of the risk warning and the text of the line check, each behind its own theme
 * switch. Both functions answer the value 1 alone and otherwise return an empty record, which
 * leaves the screen as it is.
 */
import { centred, type StyleContext, type StyleEntries } from './StyleContext';

type RiskEntry =
  'buttonViewStyle' | 'buttonSection' | 'button' | 'buttonBottom' | 'bottomBtnText' | 'todayBtnContainer';

/** The buttons of the risk warning for guests and of the transfer prompt. */
export function riskBtnStyle({ theme, HEIGHT_PERCENT }: StyleContext): StyleEntries<RiskEntry> {
  if (theme.RISKWARNINGTHEMES !== 1) return {};
  // Shared by three entries so that they stay equally high: a factor of 1.2 gives 54.
  // `todayBtnContainer` has a layout too, but `display: 'none'` keeps it off the screen.
  const row = { width: '100%', height: 45 * HEIGHT_PERCENT } as const;
  return {
    buttonViewStyle: {
      position: 'relative',
      flex: 1,
      top: -30 * HEIGHT_PERCENT,
      justifyContent: 'center',
      alignItems: 'flex-start',
      flexDirection: 'column',
      marginHorizontal: 16,
      marginBottom: 16,
    },
    buttonSection: row,
    button: { ...row, borderRadius: 26, ...centred, marginBottom: 5 },
    buttonBottom: { ...row, ...centred },
    bottomBtnText: { fontSize: 16, color: theme.STREAMER_HOT_FONT_COLOR, textAlign: 'center' },
    todayBtnContainer: {
      marginTop: 15,
      justifyContent: 'flex-start',
      width: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      display: 'none',
    },
  };
}

/** The text of the start-up screen while it looks for a line. */
export function lineCheckStyle({ theme }: StyleContext): StyleEntries<'processTxt'> {
  // The colour is a literal, so this text looks the same whatever the theme's colours are.
  return theme.LINECHECKTHEMES === 1
    ? { processTxt: { color: '#2194ff', fontSize: 14, textAlign: 'center' } }
    : {};
}

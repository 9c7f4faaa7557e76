/*
 * Styles the tab strips of list screens by `TABBARTHEMES`, and the deposit strip by
 * `SAVINGTHEMES`. Both draw on the same `tab`, `tabTxt` and `underline`, so a change to one of
 * these shows in several variants.
 */
import { centred, type StyleContext, type StyleEntries } from './StyleContext';

type TabEntry = 'secondaryTabWrapper' | 'tab' | 'underlineStyle' | 'tabTxt';

const tab = {
  height: 41,
  ...centred,
  paddingLeft: 0,
  paddingRight: 0,
  marginLeft: 12,
  marginRight: 12,
} as const;
const tabTxt = { fontSize: 17 };

/**
 * The variants share this line and differ in `bottom`, its distance from the lower edge: 8, 4, 5
 * or 4.5.
 */
const underline = ({ theme }: StyleContext, bottom: number) => ({
  borderRadius: 3,
  backgroundColor: theme.TAB_UNDERLINE_COLOR,
  height: 1,
  bottom,
});

/** The tab strips of list screens. */
export function tabBarStyle(context: StyleContext): StyleEntries<TabEntry> {
  // Variant 4 paints background and border in the page's colour, so the strip has no visible
  // frame.
  const page = context.theme.MAIN_BG_COLOR;
  switch (context.theme.TABBARTHEMES) {
    case 1:
      return { tab, underlineStyle: underline(context, 8) };
    case 2:
      return { tab, underlineStyle: underline(context, 4), tabTxt };
    case 3:
      return { tabTxt };
    case 4:
      return {
        secondaryTabWrapper: { backgroundColor: page, borderColor: page },
        tab,
        underlineStyle: underline(context, 4),
        tabTxt,
      };
    case 5:
      return { underlineStyle: underline(context, 5), tabTxt };
    default:
      return {};
  }
}

/** The tab strip above the deposit pages, laid over `tabBarStyle`. */
export function savingTabStyle(context: StyleContext): StyleEntries<TabEntry> {
  // Answers 6 alone; the values 1 and 2 of the same switch belong to `savingStyle`.
  return context.theme.SAVINGTHEMES === 6 ? { tab, underlineStyle: underline(context, 4.5), tabTxt } : {};
}

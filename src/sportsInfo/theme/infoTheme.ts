import { changeOpacity } from '@/theme/changeOpacity';
import { pictures } from './pictures';
import { roles } from './roles';

const white = '#FFFFFF';
const gold = '#EFC76A';

/**
 * The package is yellow on near-black whatever the app around it looks like: its pictures and the colours of results
 * count on that.
 */
const yellowBlack = {
  ...pictures,
  /** Red: results that won, rates of return. */
  com_1: '#FF4D4D',
  com_2: '#FFAE21',
  /** Green: winning streaks. */
  com_3: '#4CD964',
  com_4: '#0890FC',
  com_5: '#FFEB00',
  com_6: '#FFFFFF',
  /** Text on white. */
  com_7: '#333333',
  com_8: '#7D7D7D',
  com_9: '#000000',
  color_a: '#141414',
  color_b: changeOpacity(white, 0.9),
  color_c: changeOpacity(white, 0.4),
  STATUSBAR: 'light-content',
  /** Accent: texts and icons. */
  themes_1: '#F6BD00',
  /** Text of tags, and of links to longer lists. */
  themes_2: gold,
  /** Accent buttons. */
  themes_3: ['#FFD60A', '#FFBB00'],
  /** Page headers. */
  themes_4: ['#373737', '#373737'],
  /** Behind tags. */
  themes_5: changeOpacity(gold, 0.1),
  /** Text on the accent. */
  themes_6: changeOpacity('#333333', 0.99),
  themes_7: ['#1C1C1C', '#1C1C1C'],
  /** Muted text: counts, introductions, times. */
  themes_8: '#918F8E',
  themes_9: changeOpacity(white, 0.7),
  /** Accent: backgrounds and underlines. */
  themes_10: '#FFD60A',
  themes_11: changeOpacity('#FFE180', 0.2),
  /** What is hot, or on. */
  themes_12: '#F66B00',
  /** Titles of pages. */
  themes_13: '#F9F9F9',
  themes_14: changeOpacity('#FFEAA5', 0.05),
  /** Main text. */
  themes_15: changeOpacity(white, 0.99),
  /** Pages. */
  themes_16: '#151313',
  /** Cards and panels. */
  themes_17: '#242121',
  /** Hairlines. */
  themes_18: changeOpacity(white, 0.1),
  /** What is live. */
  themes_s01: ['#FF4D4D', '#F66B00'],
  themes_s02: '#242424',
  /** Secondary text, borders of pills. */
  themes_s03: changeOpacity(white, 0.6),
  themes_s04: changeOpacity('#000000', 0.99),
  themes_s05: '#5E5C5C',
  themes_s06: ['#FFA865', '#FF6E2D'],
  themes_s07: '#F5F5F5',
  themes_s08: changeOpacity('#333333', 0.6),
  themes_s09: changeOpacity(white, 0.15),
  ...roles,
} as const;

export type InfoTheme = typeof yellowBlack;

/** The package's look under a theme's name; there is one so far, and it serves every name. */
export const getInfoTheme = (_name?: string): InfoTheme => yellowBlack;

export const theme = getInfoTheme();

import { render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import { solidColour } from '@/theme/colour';
import { buildTheme } from '@/theme/engine/buildTheme';
import { contrast, covered, LEGIBLE, READABLE } from '@/theme/engine/contrast';
import { resolveTheme } from '@/theme/resolveTheme';
import type { Theme } from '@/theme/Theme';
import themeRegistry from '@/theme/themeRegistry.json';
import type { Colour } from '@/theme/themeValues';

/*
 * Draws the shared components in every theme and holds each text against what lies behind it. Only the app's own files
 * are loaded anew for a theme: components of two Reacts don't mix.
 */

const outside = [
  'react',
  'react/jsx-runtime',
  'react-native',
  'react-redux',
  'react-native-safe-area-context',
  '@react-navigation/native',
  '@react-native-async-storage/async-storage',
  'expo-image',
];
const packages = Object.fromEntries(outside.map((name) => [name, require(name)]));

function load(name: string): () => React.ReactElement {
  let samples: typeof import('./LookSamples') | undefined;
  jest.isolateModules(() => {
    for (const [path, loaded] of Object.entries(packages)) jest.doMock(path, () => loaded);
    jest.doMock('@/theme/chosenTheme', () => jest.requireActual(resolveTheme(name)));
    samples = require('./LookSamples');
  });
  if (!samples) throw new Error(name);
  return samples.LookSamples;
}

interface Drawn {
  type: string;
  props: { style?: unknown; placeholder?: string; placeholderTextColor?: Colour; value?: string };
  children: (Drawn | string)[] | null;
}

/** What lies behind a text. */
interface Ground {
  fills: readonly Colour[];
  isBrand: boolean;
}

/** The tab bar's colour, unless pages and cards have it too. */
function ownBarOf({ TABBAR_BG_COLOR, MAIN_BG_COLORS, SECTION_COLOR, MINOR_BG_COLOR }: Partial<Theme>) {
  const bar = TABBAR_BG_COLOR ? solidColour(TABBAR_BG_COLOR) : '';
  return [MAIN_BG_COLORS, SECTION_COLOR, MINOR_BG_COLOR].flat().includes(bar) ? [] : bar;
}

/** Colours that an operator has settled for the brand: the app chooses only what is written on them. */
const brandOf = ({ NAV_COLORS, COLOR_1, PRIMARY_BTN, SIGN, ...theme }: Theme) =>
  [
    ownBarOf(theme),
    NAV_COLORS,
    COLOR_1,
    PRIMARY_BTN,
    SIGN.button_color,
    theme.COLOR_2,
    theme.ELECTRONIC_NAV_COLORS,
    theme.ALERT_BTN_RIGHT_COLOR,
    theme.RECOMMEND_BTNCOLOR || [],
  ].flat();

/** Each text that can't be read, with its colour and the one behind it. */
function unreadable(theme: Theme, page: Drawn): string[] {
  const brand = new Set<Colour>(brandOf(theme));
  const found: string[] = [];
  const check = (text: string, colour: Colour, { fills, isBrand }: Ground) => {
    const least = isBrand ? LEGIBLE : READABLE;
    const worst = Math.min(...fills.map((fill) => contrast(colour, fill)));
    if (worst < least) found.push(`${text}: ${colour} on ${fills.join(', ')} (${worst.toFixed(1)})`);
  };
  const walk = (node: Drawn | string, colour: Colour, ground: Ground): void => {
    if (typeof node === 'string') {
      if (node.trim()) check(node, colour, ground);
      return;
    }
    const { style, placeholder, placeholderTextColor = '#999999', value } = node.props;
    const own = StyleSheet.flatten(style as TextStyle) ?? {};
    const ink = typeof own.color === 'string' ? own.color : colour;
    const gradient = String(own.backgroundImage ?? '').match(/#[\da-f]{3,6}|rgba?\([^)]*\)/gi);
    const layers = gradient ?? (typeof own.backgroundColor === 'string' ? [own.backgroundColor] : []);
    const behind = layers.length ? lay(layers, ground, brand) : ground;
    if (node.type === 'TextInput' && placeholder)
      check(value || placeholder, value ? ink : placeholderTextColor, behind);
    for (const child of node.children ?? []) walk(child, ink, behind);
  };
  walk(page, '#000000', { fills: theme.MAIN_BG_COLORS, isBrand: false });
  return found;
}

/** What is seen of a background: itself, or through a veil what lies under it as well. */
function lay(layers: readonly Colour[], under: Ground, brand: ReadonlySet<Colour>): Ground {
  if (layers[0] === 'transparent') return under;
  const isVeil = /^rgba\(.*[ ,]0?\.\d+\)$/.test(String(layers[0]));
  if (!isVeil) return { fills: layers, isBrand: layers.some((layer) => brand.has(layer)) };
  const fills = under.fills.flatMap((fill) => layers.map((layer) => covered(fill, layer)));
  return { fills, isBrand: under.isBrand };
}

test.each(Object.keys(themeRegistry))('%s can be read', async (name) => {
  const LookSamples = load(name);
  await render(<LookSamples />);
  const theme = buildTheme(require(resolveTheme(name)).default);
  expect(unreadable(theme, screen.toJSON() as unknown as Drawn)).toEqual([]);
});

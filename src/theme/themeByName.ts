import type { ThemeEntry } from './engine/buildTheme';
import themeRegistry from './themeRegistry.json';

/**
 * Takes the place of `chosenTheme` in the one build that holds all looks, for looking at them side by side: the page's
 * address names the look. Operators' builds carry theirs alone.
 */
const files = (
  require as unknown as { context(folder: string, deep: boolean, names: RegExp): (name: string) => unknown }
).context('.', true, /^\.\/(schemes|templates|palettes)\/(?!.*\.test\.).*\.ts$/);
const name = new URLSearchParams(location.search).get('theme') ?? 'black';
const file = themeRegistry[name as keyof typeof themeRegistry];

export default (files(`./${file}.ts`) as { default: ThemeEntry }).default;

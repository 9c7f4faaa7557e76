/*
 * Checks for each registered theme that the status bar's icons stand out from the header and from
 * the sign-in page. `ink` works out its colours while it is being imported, so every case builds a
 * theme, puts it in place of `AppTheme` and only then loads `ink`.
 */
import type { StatusBarStyle } from 'react-native';
import { buildTheme } from './engine/buildTheme';
import { contrast, LEGIBLE } from './engine/contrast';
import { resolveTheme } from './resolveTheme';
import themeRegistry from './themeRegistry.json';
import type { Gradient } from './themeValues';

/**
 * Takes the lowest contrast among the stops, so a gradient passes only if the icons show on its
 * worst part.
 */
const best = (icons: StatusBarStyle, fill: Gradient) =>
  Math.min(...fill.map((stop) => contrast(icons === 'light-content' ? '#ffffff' : '#000000', stop)));

test.each(Object.keys(themeRegistry))("the status bar's icons show on the headers of %s", (name) => {
  const AppTheme = buildTheme(require(resolveTheme(name)).default);
  // A registry of its own makes `ink` run again for this theme; otherwise the values of the first
  // theme would be reused.
  jest.isolateModules(() => {
    // `doMock` isn't hoisted as `mock` is, so it can use the theme built above, but it must come
    // before the `require` of `ink`.
    jest.doMock('./AppTheme', () => ({ AppTheme }));
    const { HEADER_BAR, HEADER_FILL, BRAND_BAR } = require('./ink');
    expect(best(HEADER_BAR, HEADER_FILL)).toBeGreaterThanOrEqual(LEGIBLE);
    expect(best(BRAND_BAR, AppTheme.COLOR_1)).toBeGreaterThanOrEqual(LEGIBLE);
  });
});

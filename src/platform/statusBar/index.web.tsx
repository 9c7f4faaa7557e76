import { solidColour } from '@/theme/colour';
import { HEADER_FILL } from '@/theme/ink';
import type { BarOptions, BarProps } from './types';

// Phones colour their own bars by it; until the app is there, by the page's.
document.querySelector('meta[name=theme-color]')?.setAttribute('content', solidColour(HEADER_FILL));

/** The bar above a page is the browser's own. */
export const StatusBar = (_props: BarProps) => null;
export const useStatusBar = (): BarOptions => ({});

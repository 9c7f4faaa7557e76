import type { BarOptions, BarProps } from './types';

/** The bar above a page is the browser's own. */
export const StatusBar = (_props: BarProps) => null;
export const useStatusBar = (): BarOptions => ({});

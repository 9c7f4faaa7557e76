import type { Slop } from './types';

/** A phone knows by `hitSlop` how far beyond its edges a button can be touched. */
export const TouchRoom = (_props: { slop: Slop }) => null;

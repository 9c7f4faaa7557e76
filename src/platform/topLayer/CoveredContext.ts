import { createContext } from 'react';

/** Whether something lies over this place, near or far above it: what moves by itself there rests. */
export const CoveredContext = createContext(false);

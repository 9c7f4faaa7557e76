import { createContext } from 'react';

/** Through it a screen hands one record to the rows and panels that it opens. */
export const myContext = createContext<unknown>(null);

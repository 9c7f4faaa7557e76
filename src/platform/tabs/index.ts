/*
 * Stands in for browser tabs where the app is alone, with shared texts kept in memory.
 */
import { ownTexts } from './ownTexts';
import type { PageName, SignOfLife } from './types';

export const hasOtherTabs = false;

export const sharedTexts = ownTexts();

export const pageName: PageName = { own: 'app', last: '' };

export const signOfLife: SignOfLife = { give() {}, end() {}, pages: async () => undefined };

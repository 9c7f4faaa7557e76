import { ownTexts } from './ownTexts';
import type { PageName } from './types';

export const hasOtherTabs = false;

export const sharedTexts = ownTexts();

export const pageName: PageName = { own: 'app', last: '' };

import { ownTexts } from './ownTexts';

export const sharedTexts = ownTexts();

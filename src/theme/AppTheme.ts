import chosenTheme from '@/theme/chosenTheme';
import { buildTheme } from './engine/buildTheme';

/** The look of this build, made once when the app loads. */
export const AppTheme = buildTheme(chosenTheme);

/*
 * Builds, once as the module loads, the greeting that GameLoadingView runs.
 */
import { greetOnce } from '@/common/tools/greetOnce';

export const greetFirstGame = greetOnce('008');

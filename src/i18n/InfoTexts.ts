import type { Translation } from './Area';
import type { info } from './zh-CN/info';

/** The package's texts in another language than zh-CN, with the one text that zh-CN does without. */
export type InfoTexts = Translation<typeof info> & { program: { letMeSayAFewWords: string } };

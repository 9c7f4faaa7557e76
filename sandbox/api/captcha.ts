import { say } from '../content/say.ts';
import { type PuzzleKind, puzzleOfRegistering } from '../state/Settings.ts';
import { type ApiTable, type Call, ok } from './types.ts';

const TYPES: Record<PuzzleKind, string> = { slider: '0', words: '1', none: '2' };

/** Old accounts are always taken over behind a puzzle, whatever the site asks of others. */
function puzzleBefore(purpose: string, { settings }: Call['state']): PuzzleKind {
  if (purpose === 'register') return puzzleOfRegistering(settings);
  if (purpose === 'importPlayer') return settings.loginPuzzle === 'words' ? 'words' : 'slider';
  return settings.loginPuzzle;
}

/** Taps come as a list, the slider's place as a number. */
function parsed(value: string): unknown {
  try {
    return JSON.parse(value);
  } catch {
    return value;
  }
}

export const captcha: ApiTable = {
  '/mobile-api/v5/captcha/init.html': async ({ state, fields: { type, locale } }) => {
    // Some forms don't say who they are; that of signing in is the one that may not.
    const purpose = type || 'login';
    const kind = puzzleBefore(purpose, state);
    if (kind === 'none') {
      return { ...ok({ captchaType: '2', randomKey: '', captchaData: {} }), isOpenCaptcha: false };
    }
    const puzzle = await state.puzzles[kind](purpose, locale);
    return { ...ok({ captchaType: TYPES[kind], ...puzzle }), isOpenCaptcha: true };
  },
  '/mobile-api/v5/captcha/check.html': ({ state, fields: { randomKey = '', randomVal = '', locale } }) => {
    const isPassed = state.puzzles.solve(randomKey, parsed(randomVal));
    return {
      ...ok(isPassed),
      message: isPassed ? '' : say(locale, '验证失败，请重试', 'Not quite, please try again'),
    };
  },
};

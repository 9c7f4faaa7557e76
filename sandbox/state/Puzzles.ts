import { randomInt, randomUUID } from 'node:crypto';
import { readFile } from 'node:fs/promises';
import type { CaptchaPuzzle } from '../../src/api/account.ts';
import { gaps, PICTURE, PIECE, WORDS_TO_TAP, wordPictures } from '../content/puzzles.ts';
import { say } from '../content/say.ts';

interface Point {
  x: number;
  y: number;
}

interface Puzzle {
  /** The form it stands before, such as "login". */
  purpose: string;
  /** The piece's place as text, or the words' places in order. */
  answer: string | Point[];
  until: number;
  isPassed: boolean;
}

const LIFE = 10 * 60_000;
/** How far beside it still counts, in pixels of the picture. */
const SLACK = { slider: 12, word: 46 };

/** Whoever reads a file's name would know the answer: the pictures travel inside the puzzle. */
async function pictureOf(name: string): Promise<string> {
  const data = await readFile(`sandbox/pictures/captcha/${name}.webp`);
  return `data:image/webp;base64,${data.toString('base64')}`;
}

function anyOf<Entry>(entries: Entry[]): [entry: Entry, index: number] {
  const index = randomInt(entries.length);
  return [entries[index] as Entry, index];
}

function shuffled<Entry>(entries: Entry[]): Entry[] {
  const rest = [...entries];
  return entries.map(() => rest.splice(randomInt(rest.length), 1)[0] as Entry);
}

const isPoint = (value: unknown): value is Point =>
  typeof value === 'object' && value !== null && Number.isFinite((value as Point).x + (value as Point).y);

function fits(answer: Puzzle['answer'], given: unknown): boolean {
  if (typeof answer === 'string') {
    return /^\d+$/.test(String(given)) && Math.abs(Number(given) - Number(answer)) <= SLACK.slider;
  }
  return (
    Array.isArray(given) &&
    given.length === answer.length &&
    answer.every(
      ({ x, y }, index) =>
        isPoint(given[index]) && Math.hypot(given[index].x - x, given[index].y - y) <= SLACK.word,
    )
  );
}

/** Puzzles that tell people from programs. Each is tried once, and a passed one opens one form once. */
export class Puzzles {
  private puzzles = new Map<string, Puzzle>();

  async slider(purpose: string): Promise<{ randomKey: string; captchaData: CaptchaPuzzle }> {
    const [{ x, y }, index] = anyOf(gaps);
    const [target, slider] = await Promise.all([pictureOf(`gap-${index}`), pictureOf(`piece-${index}`)]);
    const { width: imageWidth, height: imageHeight } = PICTURE;
    const sizes = { imageWidth, imageHeight, cutWidth: PIECE, cutHeight: PIECE, randomY: y };
    return { randomKey: this.keep(purpose, String(x)), captchaData: { ...sizes, target, slider } };
  }

  async words(purpose: string, locale?: string): Promise<{ randomKey: string; captchaData: CaptchaPuzzle }> {
    const language = say(locale, 'zh', 'en');
    const [picture] = anyOf(wordPictures.filter((entry) => entry.language === language));
    const asked = shuffled(picture.words).slice(0, WORDS_TO_TAP);
    const captchaData = {
      imageWidth: PICTURE.width,
      imageHeight: PICTURE.height,
      target: await pictureOf(`words-${wordPictures.indexOf(picture)}`),
      clickWordList: asked.map(([word]) => word),
      checkNum: WORDS_TO_TAP,
    };
    const answer = asked.map(([, x, y]) => ({ x, y }));
    return { randomKey: this.keep(purpose, answer), captchaData };
  }

  /** For tests, which can't see the picture. */
  answerOf(randomKey: string): string | Point[] | undefined {
    return this.puzzles.get(randomKey)?.answer;
  }

  solve(randomKey: string, given: unknown): boolean {
    const puzzle = this.puzzles.get(randomKey);
    if (!puzzle || puzzle.isPassed || puzzle.until < Date.now()) return false;
    puzzle.isPassed = fits(puzzle.answer, given);
    if (!puzzle.isPassed) this.puzzles.delete(randomKey);
    return puzzle.isPassed;
  }

  /** Whether this passed puzzle opens the form. It opens nothing else after that. */
  spend(randomKey: string | undefined, purpose: string): boolean {
    const puzzle = this.puzzles.get(randomKey ?? '');
    if (!puzzle?.isPassed || puzzle.purpose !== purpose || puzzle.until < Date.now()) return false;
    this.puzzles.delete(randomKey ?? '');
    return true;
  }

  /** Lets a person who has passed one form through the next as well. */
  carryOver(randomKey: string | undefined, purpose: string): void {
    if (!randomKey) return;
    this.puzzles.set(randomKey, { purpose, answer: '', isPassed: true, until: Date.now() + LIFE });
  }

  private keep(purpose: string, answer: Puzzle['answer']): string {
    const now = Date.now();
    for (const [key, { until }] of this.puzzles) if (until < now) this.puzzles.delete(key);
    const randomKey = randomUUID().replaceAll('-', '');
    this.puzzles.set(randomKey, { purpose, answer, isPassed: false, until: now + LIFE });
    return randomKey;
  }
}

import type { Sent } from './readFields.ts';

/** What a call answers instead of what it would have. Without status and body only the delay counts. */
export interface SetAnswer {
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Milliseconds until the answer starts. */
  delay?: number;
  /** Ends the connection without an answer: at once, or when what was asked for is done. */
  cut?: boolean | 'afterwards';
  /** Answers this way until a reset or another set answer, not only once. */
  always?: boolean;
}

/** One request, as it arrived. */
export interface Asked {
  method: string;
  path: string;
  fields: Sent;
  headers: Record<string, string | string[] | undefined>;
}

const KEPT = 2000;
/** So soon a browser sends a POST again whose connection has broken. Whoever presses again takes longer. */
const SENT_AGAIN_WITHIN = 1000;

const keyOf = (path: string) => path.replace(/\.html$/, '');

/** Where a test reaches into the site: the answers it set, and what was asked. */
export class Interference {
  private answers = new Map<string, SetAnswer[]>();
  private requests: Asked[] = [];
  private unanswered?: { request: string; at: number };

  /** `path` with or without ".html". Answers for one path are given in turn; a new one ends a lasting one. */
  next(path: string, answer: SetAnswer): void {
    const waiting = (this.answers.get(keyOf(path)) ?? []).filter(({ always }) => !always);
    this.answers.set(keyOf(path), [...waiting, answer]);
  }

  take(path: string): SetAnswer | undefined {
    const waiting = this.answers.get(keyOf(path));
    const answer = waiting?.[0];
    if (answer && !answer.always) waiting.shift();
    return answer;
  }

  /** The answer to this request is cut off after the site has done what was asked for. */
  cutOff(request: Asked): void {
    this.unanswered = { request: JSON.stringify(request), at: Date.now() };
  }

  /** Whether the browser has sent it again by itself. */
  isSentAgain(request: Asked): boolean {
    const { unanswered } = this;
    if (unanswered?.request !== JSON.stringify(request)) return false;
    this.unanswered = undefined;
    return Date.now() - unanswered.at < SENT_AGAIN_WITHIN;
  }

  note(request: Asked): void {
    this.requests.push(request);
    if (this.requests.length > KEPT) this.requests.shift();
  }

  asked(path?: string): Asked[] {
    return this.requests.filter((request) => path === undefined || keyOf(request.path) === keyOf(path));
  }

  reset(): void {
    this.answers.clear();
    this.requests = [];
    this.unanswered = undefined;
  }
}

import { randomInt } from 'node:crypto';
import type { Phone } from './Members.ts';

export interface TextMessage extends Phone {
  code: string;
  text: string;
  sentAt: number;
}

const CODE_LIFE = 10 * 60_000;
const PAUSE = 60_000;
const WRONG_TRIES = 5;
const KEPT = 50;

const keyOf = ({ areaCode, number }: Phone) => `${areaCode} ${number}`;

/** The phones that the site writes to: nothing leaves the machine, the page /sms shows it all. */
export class TextMessages {
  /** Newest first. */
  readonly sent: TextMessage[] = [];
  private open = new Map<string, { code: string; until: number; triesLeft: number }>();

  /** Sends a code; false when the last one is too fresh. A new code ends the one before. */
  sendCode(phone: Phone, write: (code: string) => string): boolean {
    const last = this.sent.find((message) => keyOf(message) === keyOf(phone));
    if (last && Date.now() - last.sentAt < PAUSE) return false;
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    this.open.set(keyOf(phone), { code, until: Date.now() + CODE_LIFE, triesLeft: WRONG_TRIES });
    this.sent.unshift({ ...phone, code, text: write(code), sentAt: Date.now() });
    this.sent.length = Math.min(this.sent.length, KEPT);
    return true;
  }

  /** Whether this code was sent to this phone. It counts once, and guessing ends it. */
  accept(phone: Phone, code: string | undefined): boolean {
    const open = this.open.get(keyOf(phone));
    if (!open || open.until < Date.now()) return false;
    const fits = code?.trim() === open.code;
    open.triesLeft -= 1;
    if (fits || open.triesLeft === 0) this.open.delete(keyOf(phone));
    return fits;
  }
}

import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** Cheaper than a real site's: every test begins with a new site and its members. */
const hashOf = (text: string, salt: Buffer) => scryptSync(text, salt, 32, { N: 4096 });

/** A password that can be checked and not be read. */
export class Secret {
  private readonly salt = randomBytes(16);
  private readonly hash: Buffer;

  constructor(text: string) {
    this.hash = hashOf(text, this.salt);
  }

  fits(text: string): boolean {
    return timingSafeEqual(hashOf(text, this.salt), this.hash);
  }
}

import { randomUUID } from 'node:crypto';

/** The kinds of account elsewhere, as the app numbers them. */
export const SOCIAL_TYPES = { facebook: '0', google: '1' } as const;

/** What the made-up sign-in page of other companies has vouched for. */
export class SocialAccounts {
  private tokens = new Map<string, { tpType: string; account: string }>();

  tokenFor(tpType: string, account: string): string {
    const token = randomUUID();
    this.tokens.set(token, { tpType, account });
    return token;
  }

  accountOf(tpType: string | undefined, token: string): string | undefined {
    const known = this.tokens.get(token);
    return known?.tpType === tpType ? known?.account : undefined;
  }
}

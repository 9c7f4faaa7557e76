import { session } from '@/core/session';
import type { WithdrawalLimits } from './amountRules';

/** What the site has given a member for paying out. Nothing is sent without its limits. */
export class WithdrawalPass {
  limits: WithdrawalLimits | undefined;
  /** Of the last load. */
  token = '';
  /** Came with the last refusal and goes before the other. */
  private nextToken = '';

  /** For one submission: a token works once. */
  takeToken(): string {
    const token = this.nextToken || this.token;
    this.nextToken = '';
    return token;
  }

  renew(token = ''): void {
    this.nextToken = token;
  }
}

let pass: WithdrawalPass | undefined;

/** The pass of the member who is here. It outlives the pages and ends with the session. */
export function withdrawalPass(): WithdrawalPass {
  if (!pass) {
    pass = new WithdrawalPass();
    session.keep(() => {
      pass = undefined;
    });
  }
  return pass;
}

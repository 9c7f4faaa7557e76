/** A call that ended without an answer; with the server's own status where it had one. */
interface Failure {
  response?: { status: number };
}

/** With this status the site refuses in words of its own, which the member reads. */
export const REFUSED = 608;

const told = new WeakSet<object>();
let latest: Failure | undefined;
let lossNotices = 0;

/**
 * What the member knows of requests that ended badly. The request core notes every call without an answer, whoever
 * shows something about one says so, and whoever speaks for a press tells the rest: nothing is told twice or never.
 */
export const failures = {
  /** A call has ended without an answer. */
  note(failure: Failure): void {
    latest = failure;
  },

  /** The member sees why, or called the request off: nobody else needs to say it. For answers that refuse, too. */
  tell(end: object): void {
    told.add(end);
  },

  isTold: (end: object): boolean => told.has(end),

  /** A notice says that the connection has failed. It covers other lost answers until the result is called. */
  tellLoss(): () => void {
    lossNotices += 1;
    return () => {
      lossNotices -= 1;
    };
  },

  isLossTold: (): boolean => lossNotices > 0,

  /** To be taken when a question is asked. It tells whether the member knows why no answer has come since. */
  watch(): () => boolean {
    const before = latest;
    return () => latest !== undefined && latest !== before && told.has(latest);
  },

  /** The same for a refusal: what was asked for has not been done, and the member knows why. */
  watchRefusal(): () => boolean {
    const before = latest;
    return () => latest !== before && latest?.response?.status === REFUSED;
  },
};

const told = new WeakSet<object>();
/** The last call that ended without an answer. */
let latest: object | undefined;
let wordsOnMove = '';
let lossNotices = 0;

/**
 * What the member knows of requests that ended badly. The request core notes every call without an answer, whoever
 * shows something about one says so, and whoever speaks for a press tells the rest: nothing is told twice or never.
 */
export const failures = {
  /** A call has ended without an answer. */
  note(failure: object): void {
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

  /** A call that moves money has ended; `words` are what the site says in place of an answer, "" for nothing. */
  noteMove(words: string): void {
    wordsOnMove = words;
  },

  /**
   * What the site has said of the last move that got lost: to be asked as soon as the call has ended. Even a refusal
   * doesn't mean that nothing was done: browsers send a call again by themselves, and the site refuses the second.
   */
  wordsOnMove: (): string => wordsOnMove,
};

const AGAIN_AFTER = 2000;

/**
 * For a question that changes nothing: on a poor network a single call may get lost, so it is asked once more while
 * nothing has come. The first answer counts.
 */
export function askTwice<Answer>(ask: (isAgain: boolean) => Promise<Answer>): Promise<Answer> {
  return new Promise((resolve, reject) => {
    let other: Promise<unknown> | undefined;
    const again = setTimeout(() => {
      other = ask(true).then(resolve, () => undefined);
    }, AGAIN_AFTER);
    ask(false)
      .finally(() => clearTimeout(again))
      .then(resolve, async (failure) => {
        // The answer to the other one may still come.
        await other;
        reject(failure);
      });
  });
}

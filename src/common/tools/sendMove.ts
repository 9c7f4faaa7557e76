import { failures } from '@/core/http/failures';
import type { ApiEnvelope } from '@/core/http/types';

interface Moved<Answer> {
  /** "done" also where nobody knows: there is no refusal to tell then. */
  kind: 'done' | 'refused';
  /** Missing where nobody knows what has become of it. */
  answer?: Answer;
  /** What the site says; "" for nothing. */
  message?: string;
}

/** Makes a call that moves money, and says what has become of it. For `claim` and `MoneyOrder`, who tell the member. */
export async function sendMove<Answer extends ApiEnvelope<unknown>>(
  call: () => Promise<Answer | undefined | false>,
  accepts: (answer: Answer) => boolean,
  refusal?: (answer: Answer) => string | undefined,
): Promise<Moved<Answer>> {
  const answer = await call().catch(() => undefined);
  // The site gives every answer a code: what has none came from something on the way, which knows nothing.
  if (!answer || answer.code === undefined) return { kind: 'done', message: failures.wordsOnMove() };
  const moved: Moved<Answer> = {
    kind: accepts(answer) ? 'done' : 'refused',
    answer,
    message: refusal?.(answer) || answer.message,
  };
  // The request core may have told it already, as when the member has signed in elsewhere.
  if (failures.isTold(answer)) failures.tell(moved);
  return moved;
}

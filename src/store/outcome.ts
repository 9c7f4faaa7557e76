import { failures } from '@/core/http/failures';
import { t } from '@/core/i18n/i18n';

/**
 * All that can come of an action that asks the server; it resolves to one of these and never throws. `Data` is what a
 * screen needs of the answer: what belongs to everybody is in the store by then.
 */
export type Outcome<Data = undefined> =
  | { kind: 'done'; data: Data }
  /** The server said no, in its own words where it has any. */
  | Refusal
  /**
   * No answer came, none that can be read, or none that still concerns whoever is here. With words where more is to be
   * said of it than that.
   */
  | { kind: 'noAnswer'; message?: string };

export interface Refusal {
  kind: 'refused';
  code?: string;
  message?: string;
}

export const done = <Data>(data: Data) => ({ kind: 'done', data }) as const;

export function refused(answer: { code?: string; message?: string }): Refusal {
  const refusal: Refusal = { kind: 'refused', code: answer.code, message: answer.message };
  // What the member has read of the answer needn't be said of the outcome.
  if (failures.isTold(answer)) failures.tell(refusal);
  return refusal;
}

export const noAnswer = { kind: 'noAnswer' } as const;

/**
 * The same for a call that moves money, which may be on its way: nobody should hear that it failed, unless the site says
 * so. To be made as soon as the call has ended.
 */
export const unknownMove = () =>
  ({
    kind: 'noAnswer',
    message: failures.wordsOnMove() || t('view.local.deposit.deposit.depositDetail.depositDigiccySuccessDec'),
  }) as const;

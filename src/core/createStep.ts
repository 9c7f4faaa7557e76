import { t } from './i18n/i18n';
import { AppToast } from './overlay/AppToast';

interface StepOptions<Answer> {
  /** Whether the server did what was asked; without it, the code "0" says so. */
  accepts?: (answer: Answer) => boolean;
  /** What the member reads of a refusal, in place of the server's own words. */
  refusal?: string;
  /** How long that stays, in seconds. */
  seconds?: number;
}

/**
 * The way of every button that asks the server: veil, call, test, message. Gives the function that goes it, one
 * call at a time: a press while one is on its way does nothing. It resolves to an answer that was accepted;
 * otherwise to nothing, and the member has been told why.
 */
export function createStep() {
  let busy = false;
  return async function step<Answer extends { code?: string; message?: string }>(
    call: () => Promise<Answer | undefined>,
    { accepts = ({ code }) => code === '0', refusal, seconds }: StepOptions<Answer> = {},
  ): Promise<Answer | undefined> {
    if (busy) return undefined;
    busy = true;
    AppToast.loading();
    let message: string | undefined;
    try {
      const answer = await call();
      if (answer && accepts(answer)) return answer;
      // Of a request without an answer the request core has told already.
      if (answer) message = refusal || answer.message || t('view.local.error.errorToast');
    } catch (fault) {
      if (__DEV__) console.warn(fault);
      message = t('view.local.error.errorToast');
    } finally {
      busy = false;
      AppToast.close(message ? () => AppToast.error(String(message), seconds) : undefined);
    }
    return undefined;
  };
}

import { failures } from './http/failures';
import { t } from './i18n/i18n';
import { AppToast } from './overlay/AppToast';

/** The server's answer, or what an action made of it. */
interface Answered {
  /** Of an action: "done", "refused", "noAnswer", or a finer one. */
  kind?: string;
  code?: string;
  message?: string;
}

interface StepOptions<Answer> {
  /** Whether the server did what was asked; without it, the code "0" or the kind "done" says so. */
  accepts?: (answer: Answer) => boolean;
  /** What the member reads of a refusal, in place of the server's own words. */
  refusal?: string;
  /** How long that stays, in seconds. */
  seconds?: number;
  /** Follows a refusal at once, as when a used-up captcha needs a new picture. */
  onRefused?: (answer: Answer) => void;
  /** false leaves the screen free while the call is on its way. */
  veil?: boolean;
}

const isDone = ({ kind, code }: Answered) => (kind ? kind === 'done' : code === '0');

/**
 * The way of every form and button that asks the server: veil, call, test, message. Gives the function that goes
 * it, one call at a time: a press while one is on its way does nothing.
 * It resolves to an answer that was accepted; otherwise to nothing, and the member has been told why.
 * Whoever reads that no answer came presses again, and what moves money would move twice: a call marked `MOVES_MONEY`
 * goes by `claim` or by `MoneyOrder`.
 * `onBusy` is told when a call begins and when it has ended, whatever came of it; `toast` says it in another look.
 */
export function createStep(
  onBusy?: (busy: boolean) => void,
  toast: Pick<typeof AppToast, 'loading' | 'close' | 'error'> = AppToast,
) {
  let busy = false;
  const setBusy = (now: boolean) => {
    busy = now;
    onBusy?.(now);
  };
  return async function step<Answer extends Answered>(
    call: () => Promise<Answer | undefined | false>,
    { accepts = isDone, refusal, seconds, onRefused, veil = true }: StepOptions<Answer> = {},
  ): Promise<Answer | undefined> {
    if (busy) return undefined;
    setBusy(true);
    if (veil) toast.loading();
    const isFailureTold = failures.watch();
    let message: string | undefined;
    try {
      const answer = await call();
      if (!answer || answer.kind === 'noAnswer') {
        if (!isFailureTold())
          message = (answer || undefined)?.message || t('view.local.error.500.errorToast');
      } else {
        if (accepts(answer)) return answer;
        // Without words of its own the server has still answered: the connection is not to blame.
        if (!failures.isTold(answer)) {
          message = refusal || answer.message || t('view.local.common.operatedFail');
        }
        onRefused?.(answer);
      }
    } catch (fault) {
      if (__DEV__) console.warn(fault);
      message = t('view.local.error.errorToast');
    } finally {
      setBusy(false);
      if (message) toast.close(() => toast.error(String(message), seconds));
      else if (veil) toast.close();
    }
    return undefined;
  };
}

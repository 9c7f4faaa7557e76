import type { ErrorInput, SuccessInput } from '@/core/http/HttpCorvoService';
import { messageIn } from '@/core/http/messageIn';
import { navigation } from '@/core/navigation/navigation';
import { infoSettings } from '../infoSettings';
import { Toast } from '../infoWidgetKit/Toast';

/** Codes of a body that end the session, though the answer's status is 200. */
const ENDS: readonly unknown[] = ['1001', '600', '1005'];
/** Statuses that have a text of their own. */
const TEXTS = [303, 400, 404, 500, 502, 603];
const SERVER_MESSAGE_SECONDS = 2;

/** Many requests may fail for one reason: the session ends once. */
let isEnding = false;

function endSession(status: number): boolean {
  if (isEnding) return false;
  isEnding = true;
  infoSettings._onHandleLoginOut(status, () => {
    isEnding = false;
  });
  return true;
}

const say = (text: string, seconds?: number) => Toast.close(() => Toast.error(text, seconds));
const textOf = (key: string) => String(infoSettings._i18n.t(`view.info.error.${key}` as never));

/** For the package's own transport: what an answer with status 200 may still say. */
export function success({ res }: Pick<SuccessInput, 'res'>): SuccessInput['res'] {
  const { code } = (res.data ?? {}) as { code?: unknown };
  if (ENDS.includes(code)) {
    say(messageIn(res.data));
    infoSettings._onHandleLoginOut(String(code));
  }
  return res;
}

/** For the package's own transport: what the member sees of a request that failed, by its HTTP status. */
export function error({ err }: Pick<ErrorInput, 'err'>): void {
  const status = err.response?.status ?? -1;
  const words = messageIn(err.response?.data);
  if (status === 503) return;
  if (TEXTS.includes(status)) say(textOf(`${status}.errorToast`));
  else if (status === 605 || status === 607) navigation.openErrorPage(`error${status}`);
  else if (status === 600) endSession(status);
  else if (status === 606) {
    if (endSession(status)) say(words || textOf('errorToast'), SERVER_MESSAGE_SECONDS);
  } else if (status === 608) say(words || textOf('errorToast'), SERVER_MESSAGE_SECONDS);
  else if (status === 801) say(textOf('801.errorToast'));
  else say(words || textOf('errorToast'));
}

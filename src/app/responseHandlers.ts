import { fetchCode } from '@/core/fetchCode';
import { failures } from '@/core/http/failures';
import type { ErrorInput, SuccessInput } from '@/core/http/HttpCorvoService';
import { messageIn } from '@/core/http/messageIn';
import { lookUp, t } from '@/core/i18n/i18n';
import { navigation } from '@/core/navigation/navigation';
import { AppToast } from '@/core/overlay/AppToast';
import { systemAlert } from '@/platform/alert';
import type { endSession as EndSession } from './sessionEnd';

/** Its code comes with the main stack: before that nobody is signed in. */
async function endSession(...given: Parameters<typeof EndSession>): Promise<boolean | undefined> {
  const file = await fetchCode(() => import('./sessionEnd')).catch(() => undefined);
  return file ? file.endSession(...given) : false;
}

/** Statuses that have a text of their own. */
const TEXTS: ReadonlySet<number> = new Set([303, 400, 404, 500, 502, 603]);
/** The site is too busy for the moment. That is news only to whoever waits for this very answer. */
const BUSY = 503;
/** Nobody knows what has become of the call. */
const isUnknown = (status: number) => status === -1 || status === 603 || (status >= 500 && status < 600);
/** The session has ended, or the site is closed: everybody has to know. */
const FOR_ALL: ReadonlySet<number> = new Set([600, 605, 606, 607]);
const SERVER_MESSAGE_SECONDS = 2;

let alerting = false;

/** The loading veil goes first: a toast asked for while another is up would be lost. */
function say(text: string, seconds?: number): void {
  AppToast.close(() => AppToast.error(text, seconds));
}

/** Why the session has ended must be read, whatever else is up. */
function sayEnd(words: string): void {
  const text = words || t('view.local.error.606.kickedOut');
  AppToast.close(() => AppToast.notice(text, 'fail', { duration: SERVER_MESSAGE_SECONDS }));
}

/** What the member sees of a request that failed, by its HTTP status. */
export async function errorHanding({ err }: ErrorInput): Promise<void> {
  const status = err.response?.status ?? -1;
  if (status === BUSY || (err.isBackground && !FOR_ALL.has(status))) return;
  if (err.tellsNoAnswer && !FOR_ALL.has(status)) return;
  failures.tell(err);
  if (isUnknown(status) && failures.isLossTold()) return;
  const words = messageIn(err.response?.data);
  const message = words || t('view.local.error.errorToast');
  if (TEXTS.has(status)) {
    say(String(lookUp(`view.local.error.${status}.errorToast`)));
  } else if (status === 309 || status === 310) {
    if (alerting) return;
    alerting = true;
    await systemAlert(
      String(status),
      t(`view.local.error.${status}.errorToast`),
      t('view.local.lineDetection.close'),
    );
    alerting = false;
  } else if (status === 605 || status === 607) {
    navigation.openErrorPage(`error${status}`);
  } else if (status === 600 || status === 606) {
    const isEnd = await endSession(status === 600 ? 'known' : 'report', { request: err });
    if (isEnd && status === 606) sayEnd(words);
    else if (isEnd === undefined && !err.isBackground) say(message);
  } else if (status === 608) {
    say(words || t('view.local.common.operatedFail'), SERVER_MESSAGE_SECONDS);
  } else if (status === 801) {
    say(t('view.local.error.801.errorToast'));
  } else {
    say(message);
  }
}

/** An answer may come with status 200 and still say in its body that the session is over. */
export async function successHanding({ res }: SuccessInput): Promise<void> {
  const body = res.data as { code?: unknown } | null | undefined;
  const code = typeof body === 'object' ? body?.code : undefined;
  const options = { request: res, toLogin: !res.url.includes('info-api') };
  if (code === '1001' || code === '600') {
    await endSession('known', options);
  } else if (body && code === '1005') {
    failures.tell(body);
    if ((await endSession('report', options)) !== false) sayEnd(messageIn(body));
  }
}

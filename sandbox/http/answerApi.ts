/*
 * Looks up the path in `apiTable`, runs the entry found there with a `Call`, and sends its result
 * as JSON. The sent fields become texts first, and the session comes from the request's headers. A
 * `false` result means nothing was written, so the caller can still answer otherwise.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { apiTable } from '../api/apiTable.ts';
import { type Call, Refusal } from '../api/types.ts';
import type { SiteState } from '../state/SiteState.ts';
import { addressOf } from './addressOf.ts';
import type { Sent } from './readFields.ts';
import { sessionOf } from './sessionOf.ts';

export function sendJson(response: ServerResponse, status: number, body: unknown): void {
  response.statusCode = status;
  response.setHeader('Content-Type', 'application/json; charset=utf-8');
  response.setHeader('Cache-Control', 'no-store');
  response.end(JSON.stringify(body));
}

const asTexts = (sent: Sent) =>
  Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [
      name,
      typeof value === 'object' ? JSON.stringify(value) : String(value),
    ]),
  );

/** Answers a call of the site's catalogue; false when there is none at this path. */
export async function answerApi(
  request: IncomingMessage,
  response: ServerResponse,
  path: string,
  sent: Sent,
  state: SiteState,
): Promise<boolean> {
  // An own-property check keeps a path such as `constructor` from finding something inherited.
  const answer = Object.hasOwn(apiTable, path) ? apiTable[path] : undefined;
  if (!answer) return false;
  const call: Call = {
    fields: asTexts(sent),
    session: sessionOf(request, state),
    state,
    siteUrl: addressOf(request),
    headers: request.headers,
    answerHeaders: {},
  };
  try {
    const body = await answer(call);
    // Read only after the handler has finished, since it may fill `answerHeaders` while it runs.
    for (const [name, value] of Object.entries(call.answerHeaders)) response.setHeader(name, value);
    sendJson(response, 200, body);
  } catch (error) {
    // Only a `Refusal` becomes a JSON error with its own status; anything else goes to the caller.
    if (!(error instanceof Refusal)) throw error;
    sendJson(response, error.status, { code: String(error.status), message: error.message });
  }
  return true;
}

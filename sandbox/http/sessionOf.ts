import type { IncomingMessage } from 'node:http';
import type { Session } from '../state/Sessions.ts';
import type { SiteState } from '../state/SiteState.ts';

/** Whose request this is, by the token or else by the cookie. */
export function sessionOf({ headers }: IncomingMessage, { sessions }: SiteState): Session {
  const [, sid] = /(?:^|;\s*)SID=([^;]+)/.exec(headers.cookie ?? '') ?? [];
  const token = headers.usertoken;
  return sessions.find(sid, typeof token === 'string' ? token : undefined);
}

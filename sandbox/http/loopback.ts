import type { IncomingMessage, ServerResponse } from 'node:http';

const LOOPBACK = /^(localhost|127(\.\d{1,3}){3}|\[::1\])$/;

/** Whether a page that this machine serves itself is asking. */
export function isLoopbackOrigin(origin: string): boolean {
  return URL.canParse(origin) && LOOPBACK.test(new URL(origin).hostname);
}

/** Whether the request comes from this machine, and neither through its gateway nor from a foreign page open on it. */
export function isFromHere(request: IncomingMessage): boolean {
  if (request.headers['x-forwarded-host']) return false;
  const from = request.socket.remoteAddress ?? '';
  const here = from === '::1' || /^(::ffff:)?127\./.test(from);
  return here && (!request.headers.origin || isLoopbackOrigin(request.headers.origin));
}

/** The page may stand on another port or loopback name than the line it talks to. */
export function allowLoopbackOrigin(request: IncomingMessage, response: ServerResponse): void {
  const { origin } = request.headers;
  response.setHeader('Vary', 'Origin');
  if (!origin || !isLoopbackOrigin(origin)) return;
  response.setHeader('Access-Control-Allow-Origin', origin);
  response.setHeader('Access-Control-Allow-Credentials', 'true');
  response.setHeader('Access-Control-Expose-Headers', 'usertoken');
  if (request.method !== 'OPTIONS') return;
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST');
  response.setHeader('Access-Control-Max-Age', '600');
  // The app sends headers of its own; which ones is its business.
  const wanted = request.headers['access-control-request-headers'];
  if (wanted) response.setHeader('Access-Control-Allow-Headers', wanted);
}

import type { IncomingMessage } from 'node:http';

/** What was asked of a gateway before this site, if there is one. */
export function outerAddress({ headers }: IncomingMessage): URL | undefined {
  const address = `${headers['x-forwarded-proto']}://${headers['x-forwarded-host']}/`;
  return /^https?:\/\/[\w.:[\]-]+\/$/.test(address) && URL.canParse(address) ? new URL(address) : undefined;
}

/**
 * Where this site was reached. Browsers tell; the phone app names the site it wants instead, without a port, and
 * then it is the address that the connection came in on.
 */
export function addressOf(request: IncomingMessage): string {
  const outer = outerAddress(request);
  if (outer) return outer.href;
  const { host = '' } = request.headers;
  if (/:\d+$/.test(host)) return `http://${host}/`;
  const address = (request.socket.localAddress ?? '127.0.0.1').replace('::ffff:', '');
  return `http://${address.includes(':') ? `[${address}]` : address}:${request.socket.localPort}/`;
}

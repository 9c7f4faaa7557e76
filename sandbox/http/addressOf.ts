import type { IncomingMessage } from 'node:http';

/**
 * Where this site was reached. Browsers tell; the phone app names the site it wants instead, without a port, and
 * then it is the address that the connection came in on.
 */
export function addressOf({ headers: { host = '' }, socket }: IncomingMessage): string {
  if (/:\d+$/.test(host)) return `http://${host}/`;
  const address = (socket.localAddress ?? '127.0.0.1').replace('::ffff:', '');
  return `http://${address.includes(':') ? `[${address}]` : address}:${socket.localPort}/`;
}

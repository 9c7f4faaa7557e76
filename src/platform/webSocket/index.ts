import type { OpenSocket } from './types';

/** The phone's constructor takes a third argument, which the browser's type doesn't know. */
type PhoneSocket = new (
  url: string,
  protocols: string | string[] | undefined,
  options: { headers: Record<string, string> },
) => WebSocket;

export const openSocket: OpenSocket = (url, protocols, headers) =>
  new (WebSocket as unknown as PhoneSocket)(url, protocols, { headers });

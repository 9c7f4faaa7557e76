/** Starts a connection. The headers go with the handshake where the platform allows any. */
export type OpenSocket = (
  url: string,
  protocols: string | string[] | undefined,
  headers: Record<string, string>,
) => WebSocket;

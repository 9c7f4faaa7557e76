import type { OpenSocket } from './types';

/** A browser writes the handshake itself: whoever the server must know stands in the address. */
export const openSocket: OpenSocket = (url, protocols) => new WebSocket(url, protocols);

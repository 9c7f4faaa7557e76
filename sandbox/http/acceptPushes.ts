/*
 * Decides for each WebSocket upgrade whether it becomes a push connection. The request is noted
 * first, so refused ones are recorded too; then come a set answer, the path, whether pushes are
 * shut, and the member's session.
 */
import type { IncomingMessage, Server } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { SiteState } from '../state/SiteState.ts';
import type { Interference } from './Interference.ts';

const PATH = '/quelvar/websocket/mobile-api';

/** Lets the apps of signed-in members hold a socket open. A set answer for the path refuses the next one. */
export function acceptPushes(server: Server, interference: Interference, current: () => SiteState): void {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: 65_536 });
  // An upgrade brings a bare socket and no response object, so the HTTP answer is written by hand.
  const refuse = (socket: Duplex, status: string) =>
    socket.end(`HTTP/1.1 ${status}\r\nConnection: close\r\n\r\n`);

  server.on('upgrade', (request: IncomingMessage, socket: Duplex, head: Buffer) => {
    // Without a listener, an error on the socket would be thrown and could end the process.
    socket.on('error', () => socket.destroy());
    if (!URL.canParse(request.url ?? '', 'http://localhost')) {
      refuse(socket, '400 Bad Request');
      return;
    }
    const { pathname, searchParams } = new URL(request.url ?? '', 'http://localhost');
    const fields = Object.fromEntries(searchParams);
    interference.note({ method: 'GET', path: pathname, fields, headers: request.headers });
    // Fetched for each request, so a state that has been replaced is not used any longer.
    const state = current();
    const session = state.sessions.find(undefined, fields.userToken);
    const set = interference.take(pathname);
    if (set) refuse(socket, `${set.status ?? 503} Refused`);
    else if (pathname !== PATH) refuse(socket, '404 Not Found');
    else if (state.pushes.isShut) refuse(socket, '503 Service Unavailable');
    else if (!session.member || session.takenOver) refuse(socket, '401 Unauthorized');
    else sockets.handleUpgrade(request, socket, head, (opened) => state.pushes.accept(opened, session));
  });
}

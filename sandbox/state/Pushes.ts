import type { WebSocket } from 'ws';
import type { Member } from './Members.ts';
import type { Session } from './Sessions.ts';

export type PushKind =
  | 'SYS_ANN'
  | 'MCENTER_READ_COUNT'
  | 'PLAYER_ADVISORY_REPLY'
  | 'RED_PACKET_REMINDER'
  | 'activity_apply_after_deposit'
  | 'activity_update'
  | 'live_room_status_changed'
  | 'live_user_balance_change'
  | 'user_balance_add'
  | 'user_balance_add_event'
  | 'user_balance_change';

export type Push = [kind: PushKind, body?: Record<string, unknown>];

const GONE = 1000;

/** The sockets that members' apps hold open, and what goes over them. */
export class Pushes {
  /** What the apps have said, their empty heartbeats left out. */
  readonly heard: string[] = [];
  /** Nobody gets in, as while the site restarts. Setting it back lets the apps come again by themselves. */
  isShut = false;
  private sockets = new Map<WebSocket, Session>();
  private messages = 0;

  accept(socket: WebSocket, session: Session): void {
    this.sockets.set(socket, session);
    socket.on('close', () => this.sockets.delete(socket));
    socket.on('error', () => socket.terminate());
    socket.on('message', (data) => {
      const text = String(data);
      if (text) this.heard.push(text);
    });
  }

  /** Sends these in one frame. Gives the number of apps that got it. */
  send(member: Member, ...pushes: Push[]): number {
    const frame = pushes.map(([subscribeType, body = {}]) => {
      this.messages += 1;
      return { subscribeType, msgBody: JSON.stringify(body), messageId: `m${this.messages}` };
    });
    this.partWithTheGone();
    let reached = 0;
    for (const [socket, session] of this.sockets) {
      if (session.member !== member || socket.readyState !== socket.OPEN) continue;
      socket.send(JSON.stringify(frame));
      reached += 1;
    }
    return reached;
  }

  /** Hangs up on apps whose session has ended: they ask why at once. */
  partWithTheGone(): void {
    for (const [socket, session] of this.sockets) {
      if (!session.member || session.takenOver) socket.close(GONE);
    }
  }

  /** Cuts every connection, as a bad line would. */
  drop(): void {
    for (const socket of this.sockets.keys()) socket.terminate();
  }

  shut(): void {
    this.isShut = true;
    this.drop();
  }
}

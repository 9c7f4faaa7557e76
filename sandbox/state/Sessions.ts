import { randomUUID } from 'node:crypto';
import type { Member } from './Members.ts';

export interface Session {
  sid: string;
  /** Proves who is signed in; goes out in the answer header `usertoken` and comes back as `userToken`. */
  token?: string;
  member?: Member;
  /** The member has signed in elsewhere since. */
  takenOver?: boolean;
  wrongPasswords: number;
}

/** The server's memory of its visitors. */
export class Sessions {
  private sessions = new Map<string, Session>();

  open(): Session {
    const session: Session = { sid: randomUUID().replaceAll('-', ''), wrongPasswords: 0 };
    this.sessions.set(session.sid, session);
    return session;
  }

  withSid(sid: string | undefined): Session | undefined {
    return sid ? this.sessions.get(sid) : undefined;
  }

  withToken(token: string | undefined): Session | undefined {
    return token ? [...this.sessions.values()].find((session) => session.token === token) : undefined;
  }

  /** A member is signed in at one place; the place before learns it with its next call. */
  signIn(session: Session, member: Member): string {
    for (const other of this.sessions.values()) {
      if (other !== session && other.member === member) other.takenOver = true;
    }
    session.member = member;
    session.token = randomUUID();
    session.takenOver = false;
    session.wrongPasswords = 0;
    member.signedInAt = Date.now();
    return session.token;
  }

  signOut(session: Session): void {
    session.member = undefined;
    session.token = undefined;
    session.takenOver = false;
  }
}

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
  /** What the pictures with codes say that this visitor was shown last, by kind. */
  codes: Map<string, string>;
  /** A right password that is not enough; the token comes back with what was missing. */
  held?: { member: Member; token: string; password?: string; triesLeft: number };
  /** A forgotten password on its way to a new one. */
  recovery?: { member: Member; id: string; isProven: boolean };
}

/** The server's memory of its visitors. */
export class Sessions {
  private sessions = new Map<string, Session>();

  /** Whose request this is. A newcomer is remembered once the cookie is handed out. */
  find(sid: string | undefined, token: string | undefined): Session {
    const signedIn = token && [...this.sessions.values()].find((session) => session.token === token);
    const known = signedIn || this.sessions.get(sid ?? '');
    return known ?? { sid: randomUUID().replaceAll('-', ''), wrongPasswords: 0, codes: new Map() };
  }

  /** Remembers a visitor; the answer is the cookie that brings the visitor back. */
  keep(session: Session): string {
    this.sessions.set(session.sid, session);
    return `SID=${session.sid}; Path=/; SameSite=Lax`;
  }

  /** A member is signed in at one place; the place before learns it with its next call. */
  signIn(session: Session, member: Member): string {
    this.takeOver(member);
    session.member = member;
    session.token = randomUUID();
    session.takenOver = false;
    session.wrongPasswords = 0;
    session.held = undefined;
    member.signedInBefore = member.signedInAt;
    member.signedInAt = Date.now();
    return session.token;
  }

  /** What a sign-in elsewhere does to those who are here. */
  takeOver(member: Member): void {
    for (const session of this.of(member)) session.takenOver = true;
  }

  signOut(session: Session): void {
    session.member = undefined;
    session.token = undefined;
    session.takenOver = false;
  }

  /** Nobody who came in with an old password stays. */
  signOutAll(member: Member): void {
    for (const session of this.of(member)) this.signOut(session);
  }

  private of(member: Member): Session[] {
    return [...this.sessions.values()].filter((session) => session.member === member);
  }
}

/** Whether the visitor typed the code of the picture. One picture serves one try. */
export function passesCode({ codes }: Session, kind: string, typed: string | undefined): boolean {
  const code = codes.get(kind);
  codes.delete(kind);
  return code !== undefined && typed?.trim() === code;
}

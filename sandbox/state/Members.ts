import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';
import type { Cents } from './money.ts';

export interface Member {
  username: string;
  nickname: string;
  realName: string;
  guest: boolean;
  balance: Cents;
  /** What lies in the wallets of the game providers, by provider id. */
  wallets: Map<number, Cents>;
  withdrawing: Cents;
  transferring: Cents;
  signedInAt: number;
  signedInBefore: number;
  unread: { notices: number; messages: number };
}

export interface MemberSeed {
  username: string;
  password: string;
  nickname?: string;
  realName?: string;
  guest?: boolean;
  balance?: Cents;
  wallets?: Record<number, Cents>;
  unread?: Member['unread'];
}

interface Lock {
  salt: Buffer;
  hash: Buffer;
}

const hashOf = (password: string, salt: Buffer) => scryptSync(password, salt, 32);

/** Everybody who has an account. Names are told apart without regard to case. */
export class Members {
  private members = new Map<string, Member>();
  private locks = new Map<string, Lock>();

  add({ username, password, wallets = {}, ...given }: MemberSeed): Member {
    const salt = randomBytes(16);
    const member: Member = {
      username,
      nickname: '',
      realName: '',
      guest: false,
      balance: 0,
      withdrawing: 0,
      transferring: 0,
      signedInAt: 0,
      signedInBefore: 0,
      unread: { notices: 0, messages: 0 },
      ...given,
      wallets: new Map(Object.entries(wallets).map(([apiId, sum]) => [Number(apiId), sum])),
    };
    this.members.set(username.toLowerCase(), member);
    this.locks.set(username.toLowerCase(), { salt, hash: hashOf(password, salt) });
    return member;
  }

  named(username: string): Member | undefined {
    return this.members.get(username.toLowerCase());
  }

  /** The member whose name and password these are. */
  check(username: string, password: string): Member | undefined {
    const lock = this.locks.get(username.toLowerCase());
    const salt = lock?.salt ?? Buffer.alloc(16);
    const fits = timingSafeEqual(hashOf(password, salt), lock?.hash ?? Buffer.alloc(32));
    return lock && fits ? this.named(username) : undefined;
  }
}

import type { BoundBankCard } from '../../src/api/types.ts';
import { Ledger } from './Ledger.ts';
import { Mailbox } from './Mailbox.ts';
import type { Cents } from './money.ts';
import { Secret } from './Secret.ts';
import { Tries } from './Tries.ts';

export interface Phone {
  /** With its plus sign. */
  areaCode: string;
  number: string;
}

export interface Bet {
  id: number;
  apiId: number;
  gameId: number;
  stake: Cents;
  won: Cents;
  at: number;
  /** Its game isn't over yet. */
  isOpen?: boolean;
  /** The stake went back. */
  isCancelled?: boolean;
}

/**
 * What holds a member's money back, as the withdrawal page learns it: "1101" all of it is frozen, "1024" nothing is
 * paid out.
 */
export type Hold = '1101' | '1024';

/** What stands between some accounts' right password and their session. */
export type Hurdle = 'importPlayer' | 'realName' | 'unusualPlace';

export interface Member {
  username: string;
  nickname: string;
  realName: string;
  guest: boolean;
  phone?: Phone;
  securityPassword?: Secret;
  /** At the passwords that a signed-in member is asked for. */
  tries: { loginPassword: Tries; securityPassword: Tries };
  /** Where money is paid out to, by the code of the way. */
  payoutAccounts: Map<string, BoundBankCard>;
  /** The accounts elsewhere that sign in here, by the kind that the app sends. */
  social: Map<string, string>;
  hurdle?: Hurdle;
  /** Devices that have signed in; they needn't solve a puzzle to do so again by themselves. */
  devices: Set<string>;
  readonly ledger: Ledger;
  /** What the ledger's main purse holds. */
  readonly balance: Cents;
  hold?: Hold;
  /** Each lets one withdrawal through. */
  withdrawalTokens: Set<string>;
  /** When each game was opened, by game id. */
  played: Map<number, number[]>;
  /** Ids of marked games. */
  favourites: Set<number>;
  /** Newest first. */
  bets: Bet[];
  /** Signing in for the day: days in a row, the last of them by the site's clock, and the gifts for many. */
  sign: { streak: number; lastDay: number; gifts: number };
  /** Red packets left to open on a day. */
  packets: { day: number; left: number; token?: string };
  signedInAt: number;
  signedInBefore: number;
  readonly mail: Mailbox;
}

export interface MemberSeed
  extends Partial<Pick<Member, 'nickname' | 'realName' | 'guest' | 'phone' | 'hurdle' | 'hold' | 'balance'>> {
  username: string;
  password: string | Secret;
  securityPassword?: string | Secret;
  payoutAccounts?: Record<string, BoundBankCard>;
  /** Ids of marked games. */
  favourites?: number[];
  /** What lies in the wallets of the game providers, by provider id. */
  wallets?: Record<number, Cents>;
}

const NOBODYS = new Secret('');

const secretOf = (password: string | Secret) =>
  typeof password === 'string' ? new Secret(password) : password;

/** Everybody who has an account. Names are told apart without regard to case. */
export class Members {
  private members = new Map<string, Member>();
  private passwords = new Map<string, Secret>();

  add({
    password,
    securityPassword,
    payoutAccounts = {},
    favourites = [],
    balance = 0,
    wallets = {},
    ...given
  }: MemberSeed): Member {
    const ledger = new Ledger();
    ledger.set('main', balance);
    for (const [apiId, sum] of Object.entries(wallets)) ledger.set(`provider:${Number(apiId)}`, sum);
    const member: Member = {
      nickname: '',
      realName: '',
      guest: false,
      tries: { loginPassword: new Tries(), securityPassword: new Tries() },
      withdrawalTokens: new Set(),
      social: new Map(),
      devices: new Set(),
      ledger,
      get balance() {
        return ledger.of('main');
      },
      played: new Map(),
      favourites: new Set(favourites),
      bets: [],
      sign: { streak: 0, lastDay: 0, gifts: 0 },
      packets: { day: 0, left: 0 },
      signedInAt: 0,
      signedInBefore: 0,
      mail: new Mailbox(),
      ...given,
      securityPassword: securityPassword ? secretOf(securityPassword) : undefined,
      payoutAccounts: new Map(Object.entries(payoutAccounts)),
    };
    this.members.set(member.username.toLowerCase(), member);
    this.setPassword(member, password);
    return member;
  }

  named(username: string): Member | undefined {
    return this.members.get(username.toLowerCase());
  }

  all(): Member[] {
    return [...this.members.values()];
  }

  find(isWanted: (member: Member) => boolean): Member | undefined {
    return this.all().find(isWanted);
  }

  /** The member whose name and password these are. Their phone number does for the name, and blanks don't count. */
  check(given: string, password: string): Member | undefined {
    const name = given.trim();
    const member = this.named(name) ?? this.find(({ phone }) => phone?.number === name);
    // A name that nobody has takes as long as a wrong password.
    const secret = this.passwords.get(member?.username.toLowerCase() ?? '') ?? NOBODYS;
    return secret.fits(password) ? member : undefined;
  }

  setPassword({ username }: Member, password: string | Secret): void {
    this.passwords.set(username.toLowerCase(), secretOf(password));
  }

  rename(member: Member, username: string): void {
    const password = this.passwords.get(member.username.toLowerCase()) ?? NOBODYS;
    this.members.delete(member.username.toLowerCase());
    this.passwords.delete(member.username.toLowerCase());
    member.username = username;
    this.members.set(username.toLowerCase(), member);
    this.passwords.set(username.toLowerCase(), password);
  }
}

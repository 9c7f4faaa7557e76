import { demoFriends } from '../content/friends.ts';
import { effectiveBets, paidIn } from './activity.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { SiteState } from './SiteState.ts';

const DAY = 86_400_000;
const WEEK = 7 * DAY;

interface Span {
  from: number;
  until: number;
}

/** Somebody whom a member has brought to the site. */
export interface Friend {
  username: string;
  joinedAt: number;
  /** As the app's records tell it: 1 is normal, 2 disabled. */
  status: number;
  paidIn(): Cents;
  bets(span?: Span): Cents;
  /** Whom they have brought themselves, and how many of those count. */
  team(): [all: number, counting: number];
}

/** Who has brought whom. */
export class Friends {
  private readonly codes = new Map<Member, string>();
  private readonly teams = new Map<Member, Friend[]>();

  /** What a member's link and picture name them by. */
  codeOf(member: Member): string {
    const code =
      this.codes.get(member) ?? (1_234_567_890 + this.codes.size * 7_654_321).toString(36).toUpperCase();
    this.codes.set(member, code);
    return code;
  }

  of(member: Member): readonly Friend[] {
    return this.teams.get(member) ?? [];
  }

  /** A new member came by this code. False when it is nobody's. */
  join(code: string | undefined, newcomer: Member, state: SiteState): boolean {
    const [host] = [...this.codes].find(([, own]) => own === code?.toUpperCase()) ?? [];
    if (!host || host === newcomer) return false;
    this.add(host, {
      get username() {
        return newcomer.username;
      },
      joinedAt: Date.now(),
      status: 1,
      paidIn: () => paidIn(newcomer, state),
      bets: (span) => effectiveBets(newcomer, span),
      team: () => [this.of(newcomer).length, 0],
    });
    return true;
  }

  /** Friends who were there before the site was started. */
  addPast(host: Member): void {
    const now = Date.now();
    for (const { username, joinedDaysAgo, paidIn: paid, weeklyBets, team, status = 1 } of demoFriends) {
      const joinedAt = now - joinedDaysAgo * DAY;
      this.add(host, {
        username,
        joinedAt,
        status,
        paidIn: () => paid,
        bets: ({ from, until } = { from: 0, until: now }) => {
          const time = Math.min(until, now) - Math.max(from, joinedAt);
          return Math.max(0, Math.floor((weeklyBets * time) / WEEK));
        },
        team: () => team,
      });
    }
  }

  private add(host: Member, friend: Friend): void {
    this.teams.set(host, [...this.of(host), friend]);
  }
}

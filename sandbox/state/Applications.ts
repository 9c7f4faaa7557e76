import { credit } from './credit.ts';
import type { Member } from './Members.ts';
import type { Cents } from './money.ts';
import type { OrderStatus } from './Orders.ts';
import type { SiteState } from './SiteState.ts';

export interface Application {
  id: number;
  member: Member;
  /** The promotion's id. */
  promotion: string;
  /** The deposit that the bonus is for. */
  deposit?: string;
  bonus: Cents;
  at: number;
  status: OrderStatus;
}

/** What members have applied for. The site looks at each for a while before it pays, and pays it once. */
export class Applications {
  /** Newest first. */
  readonly all: readonly Application[] = [];
  /** Milliseconds until an application is granted by itself. */
  reviewTime = 8000;
  private readonly state: SiteState;

  constructor(state: SiteState) {
    this.state = state;
  }

  of(member: Member, promotion?: string): Application[] {
    return this.all.filter(
      (application) => application.member === member && (!promotion || application.promotion === promotion),
    );
  }

  apply(details: Pick<Application, 'member' | 'promotion' | 'deposit' | 'bonus'>): Application {
    const application: Application = {
      ...details,
      id: this.state.nextId(),
      at: Date.now(),
      status: 'pending',
    };
    (this.all as Application[]).unshift(application);
    setTimeout(() => this.grant(application.id), this.reviewTime).unref();
    return application;
  }

  /** False when it was decided before. */
  grant(id: number): boolean {
    const application = this.all.find((entry) => entry.id === id);
    if (application?.status !== 'pending') return false;
    application.status = 'success';
    credit(this.state, application.member, application.bonus);
    return true;
  }
}

/** The same in both languages that the site speaks. */
export type Texts = [chinese: string, english: string];

export interface RebateLine {
  apiId: string;
  gameType: Texts;
  settleTime: number;
  effectiveTransaction: number;
  rakeback: number;
}

export interface Notice {
  id: number;
  at: number;
  title: Texts;
  content: Texts;
  isRead: boolean;
  /** What it was written for; a member's app knows "RETURN_RABBET_SUCCESS". */
  eventType?: string;
  detail?: RebateLine[];
}

export interface Reply {
  at: number;
  title: Texts;
  content: Texts;
}

export interface Enquiry {
  id: number;
  at: number;
  title: string;
  content: string;
  /** False from each new reply on. */
  isRead: boolean;
  replies: Reply[];
}

type Letter = Notice | Enquiry;

const unread = (letters: readonly Letter[]) => letters.filter(({ isRead }) => !isRead).length;

/** What the site has written to a member, and the member to the site. Newest first. */
export class Mailbox {
  notices: Notice[] = [];
  enquiries: Enquiry[] = [];
  /** Announcements that the member has opened. */
  readonly seen = new Set<string>();

  get unread(): { notices: number; messages: number } {
    return { notices: unread(this.notices), messages: unread(this.enquiries) };
  }

  /** Removes what is named by ids joined by ",". */
  drop(kind: 'notices' | 'enquiries', ids = ''): void {
    const named = new Set(ids.split(','));
    const rest = (letters: readonly Letter[]) => letters.filter(({ id }) => !named.has(String(id)));
    Object.assign(this, { [kind]: rest(this[kind]) });
  }

  markRead(kind: 'notices' | 'enquiries', ids = ''): void {
    const named = new Set(ids.split(','));
    for (const letter of this[kind]) if (named.has(String(letter.id))) letter.isRead = true;
  }

  reply(enquiry: Enquiry, reply: Reply): void {
    enquiry.replies.push(reply);
    enquiry.isRead = false;
  }
}

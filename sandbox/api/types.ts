import { say } from '../content/say.ts';
import type { Member } from '../state/Members.ts';
import type { Session } from '../state/Sessions.ts';
import type { SiteState } from '../state/SiteState.ts';

/** A call's fields as texts, whichever way they came. */
export type Fields = Record<string, string | undefined>;

/** One call: what was sent, by whom, and to which site. */
export interface Call {
  fields: Fields;
  session: Session;
  state: SiteState;
  /** Where the site was reached, with a slash at the end. */
  siteUrl: string;
  /** Names in lower case. */
  headers: Record<string, string | string[] | undefined>;
  /** For the few answers that come with headers of their own. */
  answerHeaders: Record<string, string>;
}

/** What each path answers, as JSON. */
export type ApiTable = Record<string, (call: Call) => unknown>;

/** An answer with an HTTP status other than 200. */
export class Refusal extends Error {
  readonly status: number;

  constructor(status: number, message: string) {
    super(message);
    this.status = status;
  }
}

export const ok = <Data>(data: Data) => ({ code: '0', data, message: '' });
/** In the language of whoever asks. */
export const tell = ({ fields: { locale } }: Call, chinese: string, english: string): string =>
  say(locale, chinese, english);
export const refused = (code: string, message: string) => ({ code, message });

/** For calls that need a signed-in member. The cookie alone signs nobody in: the token must come along. */
export function forMembers(answer: (call: Call & { member: Member }) => unknown): (call: Call) => unknown {
  return (call) => {
    const { member, token, takenOver } = call.session;
    const { locale } = call.fields;
    if (!member || call.headers.usertoken !== token) {
      return refused('1001', say(locale, '请先登录', 'Please sign in first'));
    }
    if (takenOver) {
      throw new Refusal(606, say(locale, '您的账号在其他设备登录', 'You have signed in on another device'));
    }
    return answer({ ...call, member });
  };
}

/** For what a guest has to sign up first. */
export const forFullMembers = (
  answer: (call: Call & { member: Member }) => unknown,
): ((call: Call) => unknown) =>
  forMembers((call) =>
    call.member.guest
      ? refused('1', tell(call, '请先升级为正式账号', 'Please sign up as a member first'))
      : answer(call),
  );

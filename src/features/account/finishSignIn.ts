import type { MemberRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials, type KeptSignIn } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { session } from '@/core/session';
import { setPushAlias } from '@/platform/pushNotices';
import { getUserAssert } from '@/store/actions/fundActions';
import { getUserInfo } from '@/store/actions/userActions';
import { currentStore } from '@/store/currentStore';

interface Arrival {
  /** Whom the device remembers from now on; without it, it goes on remembering whom it did. */
  keep?: KeptSignIn;
  /** What they came in with, where `keep` doesn't say so. */
  password?: string;
  /** The app signed the member in again by itself. */
  isAuto?: boolean;
  /** The member's record where the road has loaded it already, and the balances with it. */
  loaded?: MemberRecord;
}

/**
 * The end of every road in, once a session has begun: the member's record, what the device remembers, the word to
 * the rest of the app, the balances. Resolves to the record; to nothing when it can't be had, and then nobody has
 * been told that a member is in.
 */
export async function finishSignIn({
  keep,
  password,
  isAuto = false,
  loaded,
}: Arrival): Promise<MemberRecord | undefined> {
  const store = currentStore();
  const isStillHere = session.mark();
  // The lobby looks for it a moment after the session has begun. It goes with the next sweep.
  if (isAuto) void CacheTool.set('fromLogin', true, 1);
  // Asked before another one takes its place.
  const wasRemembered = credentials.hasPassword();
  const answer = loaded ? undefined : await store.dispatch(getUserInfo());
  const member = answer?.kind === 'done' ? answer.data : loaded;
  if (!member) return undefined;
  const ownName = member.user?.username ?? '';
  const username = keep?.username || ownName;
  // Notices for the member come to the phone of this name, so it goes with the session: the next one here may be
  // somebody else.
  setPushAlias(ownName);
  session.keep(() => setPushAlias(''));
  if (keep) await credentials.keep({ ...keep, username });
  else credentials.hold(password);
  const hadPassword = await wasRemembered;
  // The site may have ended the session meanwhile: the word of that must stay the last one.
  if (!isStillHere()) return undefined;
  const isGuest = Boolean(member.user?.guestPlayer);
  appEvents.emit('loginSuccess', {
    ...(isAuto && { type: 'autoLogin' }),
    username: isGuest ? '' : username,
    hadPassword,
  });
  if (!loaded) await store.dispatch(getUserAssert());
  return member;
}

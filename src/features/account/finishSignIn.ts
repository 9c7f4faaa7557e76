import type { MemberRecord } from '@/api/types';
import { CacheTool } from '@/core/cache/CacheTool';
import { credentials, type KeptSignIn } from '@/core/credentials';
import { appEvents } from '@/core/events';
import { textIn } from '@/core/http/read';
import { session } from '@/core/session';
import { guardSession } from '@/features/gesture/guardSession';
import { setPushAlias } from '@/platform/pushNotices';
import { getUserAssert } from '@/store/actions/fundActions';
import { letIn, meetMember } from '@/store/actions/sessionActions';
import { currentStore } from '@/store/currentStore';

interface Arrival {
  /** What the member came in with; a guest has nothing. The device remembers it from now on. */
  by?: KeptSignIn;
  /** The app signed the member in again by itself: the device goes on remembering what it did. */
  isAuto?: boolean;
  /** Whoever this is has just signed in elsewhere, with nothing on the phone to help them. */
  isProven?: boolean;
}

/**
 * The end of every road in, once a session has begun: whose it is, their gesture lock, what the device remembers, the
 * word to the rest of the app, the balances. Resolves to the member's record; to nothing when it can't be had, and then
 * the session has ended and nobody has been told of it.
 */
export async function finishSignIn({
  by,
  isAuto = false,
  isProven = false,
}: Arrival): Promise<MemberRecord | undefined> {
  const { dispatch } = currentStore();
  const isStillHere = session.mark();
  const member = await dispatch(meetMember());
  if (!member || !isStillHere()) return undefined;
  const ownName = textIn(member.user?.username);
  const typed = by?.username ?? '';
  const isGuest = Boolean(member.user?.guestPlayer);
  // Notices for the member come to the phone of this name, so it goes with the session: the next one here may be
  // somebody else.
  setPushAlias(ownName);
  session.keep(() => setPushAlias(''));
  const name = ownName || typed;
  await credentials.hold(name, { password: by?.password, typed });
  // Somebody else's account elsewhere proves nothing about this member.
  const mayStartAnew = isProven && (await credentials.isSpent(name));
  if (!isGuest) await guardSession(mayStartAnew);
  if (by && !isAuto) await credentials.keep({ ...by, username: typed || ownName });
  // The site may have ended the session meanwhile: the word of that must stay the last one.
  if (!isStillHere()) return undefined;
  // The lobby looks for it as soon as somebody is in. It goes with the next sweep.
  if (isAuto) void CacheTool.set('fromLogin', true, 1);
  dispatch(letIn(member));
  appEvents.emit('loginSuccess', {
    ...(isAuto && { type: 'autoLogin' }),
    username: isGuest ? '' : (!isAuto && typed) || ownName,
  });
  await dispatch(getUserAssert());
  return member;
}
